import { isBody } from '@/core/requests/answers';
import type { ErrorRecord } from '@/core/requests/apiCall';
import { fetchOrders } from '@/core/requests/CoreApi';
import { handleCartUpdation } from '@/core/shop/cartOperations';
import { readOrders } from '@/core/shop/shopMappers';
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
   * It was sent, and no order is known. Without an error, the reply named none. It is in doubt where
   * the cart does not show that it failed.
   */
  | { kind: 'failed'; error?: ErrorRecord; isInDoubt: boolean }
  // Nothing was sent in these cases.
  | { kind: 'unreachable' | 'soldOut' | 'changed' | 'gone' | 'cancelled' };

/** The order whose reply was lost is the person's latest. */
const findOrder = async (draft: OrderDraft): Promise<Placing> => {
  const orders = await fetchOrders({ offset: 0 });
  if (!isBody(orders)) return { kind: 'unreachable' };
  const [latest] = readOrders(orders);
  const order = latest && isOrderOf(latest, draft) && readPlacedOrder(latest);
  return order ? { kind: 'placed', order } : { kind: 'gone' };
};

/**
 * The order may exist even after a refusal: a network that loses a reply can send the request again
 * by itself. Whoever is told that it failed would buy it all once more.
 */
const afterFailure = async (draft: OrderDraft, error?: ErrorRecord): Promise<Placing> => {
  const cart = await loadCart();
  const isEmptied = cart !== undefined && selectedRows(cart).length === 0;
  const found = isEmptied ? await findOrder(draft) : undefined;
  if (found?.kind === 'placed') return found;
  return { kind: 'failed', error, isInDoubt: !cart || isEmptied };
};

/**
 * Orders what was shown, if the server's cart still is that. An order takes its rows out of the
 * cart: that is how one whose reply was lost is known, and not made again.
 */
export const placeOrder = async (
  draft: OrderDraft,
  mayExist: boolean,
  isWanted: () => boolean,
): Promise<Placing> => {
  const cart = await loadCart();
  if (!isWanted()) return { kind: 'cancelled' };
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
  return answer && isBody(answer) ? { kind: 'placed', order: answer } : afterFailure(draft, answer);
};

/** Gives back to the cart what an order that stays unpaid has taken out of it. */
export const refillCart = async (draft: OrderDraft) => {
  const cart = await loadCart();
  if (!cart) return;
  const taken = selectedRows(draft.cart).filter(
    ({ productId, isGift }) => !isGift && !cart.items.has(productId),
  );
  for (const row of taken)
    await handleCartUpdation(
      { productId: row.productId, qty: row.quantity },
      false,
      row === taken.at(-1),
    );
};
