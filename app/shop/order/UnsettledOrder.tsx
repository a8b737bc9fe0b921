import { useCallback, useEffect } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { EmptyState } from '@/components/loading/EmptyState';
import { Colors } from '@/core/constants/Colors';
import { askFailedAgain } from '@/core/requests/failedLoads';
import { useSend } from '@/core/requests/useSend';
import { getLanguage, translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';
import { usePaymentProvider } from '@/platform/outside/payments/usePaymentProvider';

import { PaymentWindow } from '../checkout/payment/PaymentWindow';
import { purchaseLook as look } from '../summaries/purchaseLook';
import { chargeCard } from './chargeCard';
import { keptOrder } from './keptOrder';
import { inTurn, settleOrder } from './orderKeeper';

type Props = {
  news: TextKey;
  /** "Check again" was pressed in the cart. */
  isAskedFor?: boolean;
};

/**
 * Fills a page that waits for what becomes of an order left earlier. Where the bank still asks, "Check again" leads
 * back there: whoever came to buy something else reads first what the bank would ask about.
 */
export const UnsettledOrder = ({ news, isAskedFor = false }: Props) => {
  const { provider, page } = usePaymentProvider(getLanguage());
  const { send } = useSend();
  const goOn = useCallback(() => {
    void send(async () => {
      await inTurn(async () => keptOrder()?.state === 'unclear' && chargeCard(provider));
      await settleOrder();
      return {};
    });
  }, [send, provider]);
  useEffect(() => {
    if (isAskedFor) goOn();
    else void settleOrder();
  }, [goOn, isAskedFor]);

  const checkAgain = () => {
    askFailedAgain();
    goOn();
  };
  return (
    <>
      <View role="status" style={look.wide}>
        <EmptyState
          title={translations.not_confirmed_yet}
          description={translations[news]}
          action={{ text: translations.check_again, onPress: checkAgain }}
        />
        <ActivityIndicator aria-hidden color={Colors.LIGHT_BLUE} />
      </View>
      {page && <PaymentWindow page={page} />}
    </>
  );
};
