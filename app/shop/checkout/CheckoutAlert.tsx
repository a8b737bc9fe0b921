import { useState } from 'react';

import { TextAlert } from '@/components/dialogs/TextAlert';
import type { TextAlertProps } from '@/components/dialogs/TextAlert';
import { CHECKOUT_VALIDATION_AMOUNT, currencyList } from '@/core/constants/countries';
import { formatCurrency } from '@/localization/formatters';
import { formatString, translations } from '@/localization/translations';

import type { CheckoutAlertType } from './checkoutConstants';

type Props = {
  kind?: CheckoutAlertType;
  countryCode: string;
  /** An order or a payment waits for its answer. */
  isOrdering: boolean;
  onContinueWithCheckout: () => void;
  onCancelCheckout: () => void;
  handleResumeCheckout: () => void;
  dropCheckout: () => void;
};

export const CheckoutAlert = ({ kind, countryCode, isOrdering, ...handlers }: Props) => {
  // It keeps its words while it fades.
  const [shown, setShown] = useState(kind);
  if (kind && kind !== shown) setShown(kind);

  const limit = formatCurrency(CHECKOUT_VALIDATION_AMOUNT[countryCode], currencyList[countryCode]);
  const alerts: Record<CheckoutAlertType, TextAlertProps> = {
    TOTAL_EXCEEDED: {
      title: formatString(translations.your_order_is_above_limit, limit),
      description: formatString(translations.your_order_is_above_limit_description, limit),
      primaryText: translations.big_back,
      onClickPrimary: handlers.onCancelCheckout,
    },
    OOS: {
      title: translations.cart_checkout_alert_title,
      description: translations.cart_checkout_alert_content,
      primaryText: translations.continue,
      onClickPrimary: handlers.onContinueWithCheckout,
      secondaryText: translations.cancel,
      onClickSecondary: handlers.onCancelCheckout,
    },
    EXIT_TO: {
      title: translations.leaving_so_soon,
      description: isOrdering
        ? translations.order_under_way_description
        : translations.leaving_so_soon_description,
      primaryText: translations.resume,
      onClickPrimary: handlers.handleResumeCheckout,
      secondaryText: translations.leave,
      onClickSecondary: handlers.dropCheckout,
    },
  };
  return <TextAlert {...(shown && alerts[shown])} isVisible={kind !== undefined} />;
};
