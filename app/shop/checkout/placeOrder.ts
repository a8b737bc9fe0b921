import { listOf } from '@/core/records/readRecord';
import { isBody } from '@/core/requests/answers';
import { fetchOrders } from '@/core/requests/CoreApi';
import { isServerOrder } from '@/core/shop/records';
import { store } from '@/core/store/store';

import { selectedRows } from '../cart/cartRules';
import { loadCart } from '../cart/loadCart';
import { isOrderOf, isSamePurchase, paymentModeOf, soldOutRows } from './checkoutRules';
import type { OrderDraft } from './checkoutRules';
import { createOrder, readPlacedOrder } from './orderRequests';
import type { PlacedOrder } from './orderRequests';

export type Placing =
  | { kind: 'placed'; order: PlacedOrder }
  /**
   * The request failed, and has said so. The order may exist even after a refusal: a network that
   * loses a reply can send the request again by itself.
   */
  | { kind: 'failed' }
  /** The reply named no order. */
  | { kind: 'unconfirmed' }
  // Nothing was sent in these cases.
  | { kind: 'unreachable' | 'soldOut' | 'changed' | 'gone' };

/** The order whose reply was lost is the person's latest. */
const findOrder = async (draft: OrderDraft): Promise<Placing> => {
  const orders = await fetchOrders({ offset: 0 });
  if (!isBody(orders)) return { kind: 'unreachable' };
  const [latest] = listOf(orders, isServerOrder);
  const order = latest && isOrderOf(latest, draft) && readPlacedOrder(latest);
  return order ? { kind: 'placed', order } : { kind: 'gone' };
};

/**
 * Orders what was shown, if the server's cart still is that. An order takes its rows out of the
 * cart: that is how one whose reply was lost is known, and not made again.
 */
export const placeOrder = async (draft: OrderDraft, mayExist: boolean): Promise<Placing> => {
  const cart = await loadCart();
  if (!cart) return { kind: 'unreachable' };
  if (mayExist && selectedRows(cart).length === 0) return findOrder(draft);
  if (soldOutRows(cart).length > 0) return { kind: 'soldOut' };
  if (!isSamePurchase(draft.cart, cart)) return { kind: 'changed' };

  const answer = await createOrder({
    user: store.getState().auth.user,
    cartId: cart.cartId,
    cartItems: selectedRows(cart),
    cartSubTotal: cart.subTotal,
    coupons: cart.coupons,
    paymentMethod: paymentModeOf(draft.method),
    shippingAddress: draft.shippingAddress,
    billingAddress: draft.billingAddress,
  });
  if (!answer) return { kind: 'unconfirmed' };
  return isBody(answer) ? { kind: 'placed', order: answer } : { kind: 'failed' };
};
