import { LinearProgress } from '@/components/progress/LinearProgress';
import { formatCurrency } from '@/localization/formatters';
import { formatString, translations } from '@/localization/translations';

import { roundAmount } from './cartRules';

type Props = { threshold: number; amount: number; currency?: string };

/** How far the cart is from its free gift. */
export const GiftBar = ({ threshold, amount, currency }: Props) => (
  <LinearProgress
    threshold={threshold}
    current={amount}
    text={
      amount >= threshold
        ? translations.congratulations_on_free_gift
        : formatString(
            translations.you_are_only_$x_away,
            formatCurrency(roundAmount(threshold - amount), currency),
          )
    }
  />
);
