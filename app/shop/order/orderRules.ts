import type { ServerOrder } from '@/core/shop/records';
import type { ShopCart } from '@/core/store/slices/shop';
import type { TextKey } from '@/localization/translations';

import { isSameSet } from '../cart/cartRules';
import type { KeptOrder, Purchase } from './orderStates';

/** Whether this is the order that the purchase has made, and not the same purchase of another day. */
export const isOrderOf = (order: ServerOrder, purchase: Purchase) =>
  !purchase.knownOrders.includes(String(order.id)) &&
  order.paymentMethod === purchase.paymentMode &&
  isSameSet(
    (order.items ?? []).map((item) => [item.productId, item.orderedQuantity].join()),
    purchase.rows.map((row) => [row.productId, row.quantity].join()),
  );

/** Whether the cart still holds something of it. An order takes all of its rows out; people take some. */
export const isInCart = ({ rows }: Purchase, { items }: ShopCart) =>
  rows.some(({ productId, isGift }) => !isGift && items.has(String(productId)));

type OrderPayment = 'paid' | 'notPaid' | 'cancelled' | 'waiting';

/** What an order says of its payment. */
export const paymentOf = ({ status, paymentInfo }: ServerOrder): OrderPayment => {
  if (!status) return paymentInfo ? 'paid' : 'waiting';
  if (status === 'Pending') return 'waiting';
  if (status === 'Cancelled') return 'cancelled';
  // Whatever else happens to an order, such as running out of stock, happens to a paid one.
  return status === 'Failed' ? 'notPaid' : 'paid';
};

/** What can be said of an order that has not ended, in words that hold until it has. */
export const wordsOf = ({ state, order }: KeptOrder): TextKey => {
  if (state === 'givenUp') return 'cart_refilling';
  return order ? 'checking_payment' : 'checking_order';
};
