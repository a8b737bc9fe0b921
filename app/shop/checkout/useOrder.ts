import { useEffect, useEffectEvent, useRef } from 'react';

import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { showMessage } from '@/core/messages/showMessage';
import { notePlace } from '@/core/navigation/place';
import { showHeldFailure } from '@/core/requests/apiCall';
import { isErrorRecord } from '@/core/requests/errorRecord';
import { currentSession } from '@/core/requests/session/session';
import { useSend } from '@/core/requests/useSend';
import { englishText, translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';
import type { PaymentProvider } from '@/platform/outside/payments/usePaymentProvider';

import { chargeCard } from '../order/chargeCard';
import type { ChargeEnd } from '../order/chargeCard';
import { keptOrder, useKeptOrder } from '../order/keptOrder';
import { inTurn, openCheckout, placeOrder, settleOrder } from '../order/orderKeeper';
import type { PlacingEnd } from '../order/orderKeeper';
import { wordsOf } from '../order/orderRules';
import { costsAsShown } from './checkoutRules';
import type { OrderDraft } from './checkoutRules';

const THROTTLE = 2000;

type End = Exclude<PlacingEnd | ChargeEnd, undefined>;

/** The other ends speak for themselves. */
const messages: Partial<
  Record<Extract<End, string>, readonly [title: TextKey, description: TextKey]>
> = {
  unreachable: ['something_went_wrong_title', 'something_went_wrong_description'],
  underWay: ['not_confirmed_yet', 'checking_order'],
  changed: ['order_changed', 'order_changed_description'],
  missing: ['order_changed', 'order_gone_description'],
  elsewhere: ['not_confirmed_yet', 'order_elsewhere'],
  declined: ['payment_declined', 'payment_declined_description'],
};

const say = (end: End) => {
  if (isErrorRecord(end)) return showHeldFailure(end);
  const message = messages[end];
  if (message)
    showMessage({ title: translations[message[0]], description: translations[message[1]] });
};

const pay = async (draft: OrderDraft, provider: PaymentProvider, isRetry: boolean) => {
  const kept = keptOrder();
  if (!kept?.order || kept.isLeft) return undefined;
  // Whoever looks what became of a card sends no other, and it may well have paid.
  if (kept.state === 'unclear') return chargeCard(provider);
  logEvent(events.payment_info_filled.id, {
    order_id: kept.order.id,
    cart_id: draft.cart.cartId,
    payment_method: englishText(draft.method),
  });
  if (isRetry) logEvent(events.payment_unsuccessful.id);
  return kept.state === 'paid' ? undefined : chargeCard(provider, isRetry);
};

const orderAndPay = async (
  draft: OrderDraft,
  provider: PaymentProvider,
  isWanted: () => boolean,
): Promise<End | undefined> => {
  if (keptOrder()?.order) return pay(draft, provider, true);
  const end = await placeOrder(draft, isWanted);
  const kept = keptOrder();
  if (end || !kept?.order || kept.isLeft) return end;
  // No card is asked for before the person has seen what it would be charged.
  const isAsShown = kept.state === 'paid' || costsAsShown(kept.order, draft);
  return isAsShown ? pay(draft, provider, false) : 'changed';
};

/** The order of an open checkout. However often the button is pressed, there is one. */
export const useOrder = (provider: PaymentProvider, onDone: (orderId: string) => void) => {
  const { send, isSending } = useSend();
  const kept = useKeptOrder();
  const own = kept?.isLeft ? undefined : kept;
  const isOpen = useRef(false);
  const lastPress = useRef(-Infinity);

  const show = useEffectEvent(onDone);
  useEffect(() => {
    isOpen.current = true;
    const isInFront = notePlace();
    const close = openCheckout((orderId) => {
      const isHere = isInFront();
      if (isHere) show(orderId);
      return isHere;
    });
    return () => {
      isOpen.current = false;
      close();
    };
  }, []);

  const onProceedToPayment = (draft: OrderDraft) => {
    if (Math.abs(Date.now() - lastPress.current) < THROTTLE) return;
    lastPress.current = Date.now();
    const session = currentSession();
    void send(async () => {
      const end = await inTurn(() => orderAndPay(draft, provider, () => isOpen.current));
      if (end && isOpen.current && session === currentSession()) say(end);
      await settleOrder();
      return {};
    });
  };

  return {
    order: own?.order,
    isBusy: isSending,
    /** Nothing that the order is made of may change. */
    isLocked: isSending || own !== undefined,
    /** What is not known yet of the order, once the answer is overdue. */
    doubt: own?.state === 'unclear' && !isSending ? wordsOf(own) : undefined,
    onProceedToPayment,
  };
};
