import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { answerOf } from '@/core/requests/answers';
import { isErrorRecord, showHeldFailure } from '@/core/requests/apiCall';
import { currentSession } from '@/core/requests/session/session';
import { ShowNotification } from '@/core/requests/ShowNotification';
import { useSend } from '@/core/requests/useSend';
import { SHOP_ORDER_ID_CLEAR } from '@/core/store/ActionTypes';
import { useAppDispatch } from '@/core/store/hooks';
import { formatString, translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';
import type { PaymentProvider } from '@/platform/outside/payments/usePaymentProvider';

import { isCash, totalOf } from './checkoutRules';
import type { OrderDraft } from './checkoutRules';
import type { PlacedOrder } from './orderRequests';
import { createCardPayment, isUnclear } from './payment/cardPayment';
import type { CardPayment, PaymentEnd } from './payment/cardPayment';
import { placeOrder, refillCart } from './placeOrder';
import type { Placing } from './placeOrder';

const THROTTLE = 2000;

type End = Placing['kind'] | PaymentEnd | 'unheard';
type Placed = { order: PlacedOrder; draft: OrderDraft; payByCard: CardPayment };

/** The other ends have spoken for themselves, or need no words. */
const messages: Partial<
  Record<Extract<End, string>, readonly [title: TextKey, description: TextKey]>
> = {
  unreachable: ['something_went_wrong_title', 'something_went_wrong_description'],
  changed: ['order_changed', 'order_changed_description'],
  gone: ['order_changed', 'order_gone_description'],
  declined: ['payment_declined', 'payment_declined_description'],
  unheard: ['order_not_confirmed', 'order_unheard_description'],
  unconfirmed: ['order_not_confirmed', 'order_not_confirmed_description'],
};

const say = (end: End) => {
  if (isErrorRecord(end)) return showHeldFailure(end);
  const message = messages[end];
  if (message)
    ShowNotification({ title: translations[message[0]], description: translations[message[1]] });
};

const sayOrdered = (orderId: string) =>
  ShowNotification({
    title: translations.order_confirmation_heading,
    description: formatString(translations.order_id, orderId),
  });

/** What checkouts that were left still have under way. No new order overtakes it. */
let leftBehind: Promise<unknown> = Promise.resolve();

/** From the press of the button to the paid order. However often it is pressed, there is one order. */
export const useOrder = (provider: PaymentProvider, onDone: (orderId: string) => void) => {
  const dispatch = useAppDispatch();
  const { send, isSending } = useSend();
  const [placed, setPlaced] = useState<Placed>();
  /** An order was sent without an answer, and the cart does not show that it failed. */
  const [isInDoubt, setIsInDoubt] = useState(false);
  // A request that timed out can still arrive, so this outlasts the doubt.
  const mayExist = useRef(false);
  const mayBePaid = useRef(false);
  /** What an order to be paid by card has taken out of the cart, or may have. */
  const taken = useRef<OrderDraft>(undefined);
  const running = useRef<Promise<string | undefined>>(undefined);
  const isLeft = useRef(false);
  const [session] = useState(currentSession);
  const lastPress = useRef(-Infinity);

  useEffect(() => {
    const clearOrderId = () => void dispatch({ type: SHOP_ORDER_ID_CLEAR });
    clearOrderId();
    return clearOrderId;
  }, [dispatch]);

  /** An order can be paid only while its checkout is open. How it ended is told wherever the person is. */
  const settle = useEffectEvent(async () => {
    const orderId = await running.current;
    if (session !== currentSession()) return;
    if (orderId) sayOrdered(orderId);
    else if (taken.current && !mayBePaid.current) await refillCart(taken.current);
  });
  useEffect(() => {
    isLeft.current = false;
    return () => {
      isLeft.current = true;
      leftBehind = Promise.all([leftBehind, answerOf(() => settle())]);
    };
  }, []);

  /** Whoever has left cannot try again, and is told only of what may have been bought. */
  const tell = (end: End, mayBeBought = false) => {
    if (!isLeft.current) say(end);
    else if (mayBeBought && session === currentSession()) say('unheard');
  };

  /** Gives the order's id once there is nothing left to pay. */
  const initiatePayment = async ({ order, draft, payByCard }: Placed, isRetry: boolean) => {
    logEvent(events.payment_info_filled.id, {
      order_id: order.id,
      cart_id: draft.cart.cartId,
      payment_method: translations[draft.method],
    });
    if (isRetry) logEvent(events.payment_unsuccessful.id);
    const end = isCash(draft.method) ? 'paid' : await payByCard(provider);
    mayBePaid.current = end === 'paid' || isUnclear(end);
    tell(end, isUnclear(end));
    return end === 'paid' ? order.id : undefined;
  };

  const orderAndPay = async (draft: OrderDraft) => {
    await leftBehind;
    const placing = await placeOrder(draft, mayExist.current, () => !isLeft.current);
    if (placing.kind === 'placed' || placing.kind === 'failed')
      taken.current = isCash(draft.method) ? undefined : draft;
    if (placing.kind === 'placed') {
      const { order } = placing;
      const made = { order, draft, payByCard: createCardPayment(order) };
      setPlaced(made);
      if (isLeft.current && !isCash(draft.method)) return undefined;
      if (isCash(draft.method) || order.totalAmount === totalOf(draft))
        return initiatePayment(made, false);
      // No card is asked for before the person has seen what it would be charged.
      tell('changed');
      return undefined;
    }
    if (placing.kind === 'failed') {
      mayExist.current = true;
      setIsInDoubt(placing.isInDoubt);
      tell(placing.error ?? 'unconfirmed', isCash(draft.method));
    } else {
      if (placing.kind !== 'unreachable') setIsInDoubt(false);
      tell(placing.kind);
    }
    return undefined;
  };

  const onProceedToPayment = (draft: OrderDraft) => {
    if (Math.abs(Date.now() - lastPress.current) < THROTTLE) return;
    lastPress.current = Date.now();
    const run = () =>
      (running.current = placed ? initiatePayment(placed, true) : orderAndPay(draft));
    void send(run, {
      onSuccess: (orderId) => {
        // Whoever has left is told by `settle`.
        if (isLeft.current) return;
        running.current = undefined;
        onDone(orderId);
      },
    });
  };

  return {
    order: placed?.order,
    isBusy: isSending,
    /** Nothing that the order is made of may change. */
    isLocked: isSending || isInDoubt || placed !== undefined,
    onProceedToPayment,
  };
};
