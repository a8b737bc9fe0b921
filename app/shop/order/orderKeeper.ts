import { showMessage } from '@/core/messages/showMessage';
import { isBody } from '@/core/requests/answers';
import { fetchPastPurchases } from '@/core/requests/CoreApi';
import type { ErrorRecord } from '@/core/requests/errorRecord';
import { silent } from '@/core/requests/onFailure';
import { refreshProfile } from '@/core/requests/refreshProfile';
import { hasEnded, mayStillArrive } from '@/core/requests/sendOnce';
import { isSignedIn } from '@/core/requests/session/session';
import { takingTurns } from '@/core/requests/takingTurns';
import { untilLoaded } from '@/core/requests/untilLoaded';
import { getCouponsList, toShopOrder } from '@/core/shop/shopMappers';
import { currentBuyer } from '@/core/shop/shopMarket';
import { fetchOrderDetails } from '@/core/shop/shopRequests';
import { LONGEST_HOLD } from '@/core/requests/useIsHeld';
import { SHOP_ORDER_ID_CLEAR } from '@/core/store/ActionTypes';
import type { ShopCart } from '@/core/store/slices/shop';
import { store } from '@/core/store/store';
import { formatString, translations } from '@/localization/translations';
import { withinTime } from '@/platform/device/timeLimit';

import { selectedRows } from '../cart/cartRules';
import { loadCart } from '../cart/loadCart';
import { isMoved } from '../checkout/address/isMoved';
import { isSamePurchase, soldOutRows } from '../checkout/checkoutRules';
import type { OrderDraft } from '../checkout/checkoutRules';
import { PAYMENT_METHODS } from '../checkout/paymentMethods';
import { findCharge } from './chargeCard';
import { fetchKnownOrders, findOrder } from './findOrder';
import type { FoundOrder } from './findOrder';
import { changeOrder, forgetOrder, keptOrder, takeUpOrder } from './keptOrder';
import { logOrderCompleted } from './orderCompleted';
import { createOrder } from './orderRequests';
import { isInCart } from './orderRules';
import { nextSteps } from './orderStates';
import type { KeptOrder, OrderEvent, Purchase } from './orderStates';
import { dropCodes, giveBack, refillCart } from './refillCart';
import { untilSettled } from './untilSettled';

const takeTurn = takingTurns();

/** An order takes one step at a time, whoever asks for it. After one that breaks, nobody knows how far it came. */
export const inTurn = <Result>(step: () => Promise<Result>) =>
  takeTurn(async () => {
    try {
      return await step();
    } catch (error) {
      await changeOrder({ type: 'unheard' });
      throw error;
    }
  });

const purchaseOf = (draft: OrderDraft, knownOrders: Purchase['knownOrders']): Purchase => ({
  rows: selectedRows(draft.cart).map(({ productId, name, quantity, isGift }) => ({
    productId,
    name,
    quantity,
    isGift,
  })),
  couponCodes: getCouponsList(draft.cart.coupons),
  paymentMode: PAYMENT_METHODS[draft.method].mode,
  isCharged: PAYMENT_METHODS[draft.method].isCharged,
  knownOrders,
});

/** What the state of the order does not tell of a try to place it. */
export type PlacingEnd =
  | 'unreachable'
  | 'underWay'
  | 'elsewhere'
  | 'soldOut'
  | 'changed'
  | 'missing'
  | ErrorRecord
  | undefined;

/** What is certain of an order whose answer was lost: nothing, as long as it can still arrive. */
const newsOf = (found: FoundOrder, kept: KeptOrder): OrderEvent | undefined => {
  if (typeof found === 'object') return { type: 'ordered', order: found };
  if (!kept.isOver && mayStillArrive(kept.sentAt)) return undefined;
  return { type: found === 'gone' ? 'lost' : 'notOrdered' };
};

/** What has left the cart may have been ordered, in another window or by one that was closed. */
const whereaboutsOf = async (draft: OrderDraft, cart: ShopCart): Promise<PlacingEnd> => {
  if (selectedRows(draft.cart).every(({ productId }) => cart.items.has(String(productId))))
    return 'changed';
  if (!(await takeUpOrder())) return 'elsewhere';
  return keptOrder()?.isLeft ? 'underWay' : 'missing';
};

/** How another try ends because of an order whose answer was lost; "free" where it may go out. */
const besideDoubtful = async (
  doubtful: KeptOrder,
  draft: OrderDraft,
): Promise<PlacingEnd | 'free'> => {
  const { purchase } = doubtful;
  const found = await findOrder(purchase);
  if (!found) return 'unreachable';
  const news = newsOf(found, doubtful);
  const { isCharged } = purchase;
  // Who orders other things by now has taken those out by hand.
  const isReplaced = found === 'gone' && !isInCart(purchase, draft.cart);
  // Where it waits for a card, another may be sent at once. Any other is delivered, however late it arrives.
  if (found === 'not made' ? isCharged || news : isCharged && isReplaced) return 'free';
  if (news) await changeOrder(news);
  return news ? undefined : 'underWay';
};

const noteAnswer = async (
  answer: Awaited<ReturnType<typeof createOrder>>,
  purchase: Purchase,
): Promise<PlacingEnd> => {
  if (answer && isBody(answer)) {
    await changeOrder({ type: 'ordered', order: answer });
    return undefined;
  }
  // A network that loses a reply can send the request again by itself: that one is refused.
  const found = await findOrder(purchase);
  if (found && typeof found === 'object') await changeOrder({ type: 'ordered', order: found });
  else if (found === 'not made' && hasEnded(answer)) {
    await changeOrder({ type: 'notOrdered' });
    return answer;
  } else await changeOrder({ type: 'unheard', isOver: !found && hasEnded(answer) });
  return undefined;
};

/** Orders what was shown, if the server's cart and the saved address still are that. */
export const placeOrder = async (
  draft: OrderDraft,
  isWanted: () => boolean,
): Promise<PlacingEnd> => {
  const doubtful = keptOrder();
  const before = doubtful ? await besideDoubtful(doubtful, draft) : 'free';
  if (before !== 'free') return before;

  const [cart, knownOrders] = await Promise.all([loadCart(), fetchKnownOrders(), refreshProfile()]);
  if (!cart || !knownOrders) return 'unreachable';
  if (soldOutRows(cart).length > 0) return 'soldOut';
  if (!isSamePurchase(draft.cart, cart)) return whereaboutsOf(draft, cart);
  if (isMoved(draft, store.getState().auth.user)) return 'changed';
  if (!isWanted()) return undefined;

  // Nothing is sent before it is kept. An earlier try may have arrived since: it is then found as this one.
  const purchase = purchaseOf(draft, doubtful?.purchase.knownOrders ?? knownOrders);
  const begun = { state: 'placing', purchase, sentAt: Date.now(), isLeft: false } as const;
  if (!(await takeUpOrder(begun))) return currentBuyer() ? 'elsewhere' : 'unreachable';
  // Whoever left before there was an order to keep has not been noted.
  if (!isWanted()) await changeOrder({ type: 'left' });
  const kept = keptOrder();
  // One that another window has left goes first.
  if (kept?.purchase !== purchase) return kept?.order ? undefined : 'underWay';
  const answer = await createOrder({
    user: store.getState().auth.user,
    cartId: cart.cartId,
    cartItems: selectedRows(cart),
    cartSubTotal: cart.subTotal,
    coupons: cart.coupons,
    paymentMethod: purchase.paymentMode,
    shippingAddress: draft.shippingAddress,
    billingAddress: draft.billingAddress,
  });
  return noteAnswer(answer, purchase);
};

const tellOrdered = async (orderId: string) => {
  showMessage({
    title: translations.order_confirmation_heading,
    description: formatString(translations.order_id, orderId),
  });
  const order = await fetchOrderDetails(orderId, silent);
  if (order && isBody(order)) logOrderCompleted(toShopOrder(order));
};

const tell = (description: string) =>
  showMessage({ title: translations.not_confirmed_yet, description });

const findOut = async (kept: KeptOrder) => {
  if (kept.order) return findCharge(kept);
  const found = await findOrder(kept.purchase);
  return found && newsOf(found, kept);
};

/** The open checkout, which shows what has become of its order. */
let showOrdered: ((orderId: string) => boolean) | undefined;

/** Takes the order as far as it goes by itself: true once it has ended or waits for the person. */
const goOn = async (): Promise<true | undefined> => {
  if (!isSignedIn()) return true;
  if (!(await takeUpOrder())) return undefined;
  const kept = keptOrder();
  if (!kept) return true;
  switch (nextSteps[kept.state]) {
    case 'wait':
      return true;
    case 'find out': {
      const event = await findOut(kept);
      if (!event) return undefined;
      const next = await changeOrder(event);
      // Whoever still waits at the checkout may try again.
      if (event.type === 'notPaid' && next?.state === 'placed')
        showMessage({
          title: translations.payment_declined,
          description: translations.payment_declined_description,
        });
      return goOn();
    }
    case 'fill the cart': {
      if (!(await giveBack(kept.purchase))) return undefined;
      await forgetOrder();
      void refillCart();
      // Only who left before a card was charged expects it. At an open checkout, the shop has cancelled the order.
      if (!kept.isLeft || kept.charge)
        showMessage({
          title: kept.isLeft ? translations.payment_declined : translations.order_changed,
          description: translations.cart_refilling,
        });
      return true;
    }
    case 'confirm': {
      const orderId = String(kept.order?.id ?? '');
      await dropCodes();
      await forgetOrder();
      void untilLoaded(fetchPastPurchases);
      if (kept.isLeft || !showOrdered?.(orderId)) void tellOrdered(orderId);
      return true;
    }
    case 'forget':
      await forgetOrder();
      // Whoever left was told that it might still go through.
      if (kept.isLeft && !kept.purchase.isCharged) tell(translations.cart_kept);
      return true;
    case 'warn':
      await forgetOrder();
      tell(translations.order_gone_description);
      return true;
  }
};

/** Goes on with the order now, and later again and again where its answers are still missing. */
export const settleOrder = untilSettled(() => inTurn(goOn));

/** `show` gives whether it could show the order. What this gives is to be called when the checkout closes. */
export const openCheckout = (show: (orderId: string) => boolean) => {
  showOrdered = show;
  return () => {
    if (showOrdered === show) showOrdered = undefined;
    store.dispatch({ type: SHOP_ORDER_ID_CLEAR });
    void changeOrder({ type: 'left' }).then(settleOrder);
  };
};

/** Takes up what an earlier start or session has left. What is quick to come back to the cart is waited for. */
export const resumeOrder = async () => {
  if (!keptOrder()) await inTurn(takeUpOrder);
  void settleOrder();
  await withinTime(LONGEST_HOLD, refillCart).catch(() => {});
};
