import type { ServerAddress } from '@/core/records/User';
import type { ServerOrder } from '@/core/shop/records';
import { PAYMENT_MODES } from '@/core/shop/shopConstants';
import type { ShopCart } from '@/core/store/slices/shop';
import type { TextKey } from '@/localization/translations';

import type { KeptOrder, Purchase } from './orderStates';

const placeOf = (address?: ServerAddress | null) =>
  [
    address?.firstName,
    address?.lastName,
    address?.street1,
    address?.zip,
    address?.city,
    address?.district,
    address?.ward,
    address?.area,
  ].join();

const isSameSet = (one: readonly string[], other: readonly string[]) =>
  one.length === other.length && one.every((each) => other.includes(each));

/**
 * Whether this is the order that the purchase has made. Where it is not known which there were before,
 * it must not be the same purchase of another day.
 */
export const isOrderOf = (order: ServerOrder, purchase: Purchase) =>
  order.paymentMethod === (purchase.isCash ? PAYMENT_MODES.COD : PAYMENT_MODES.Card) &&
  isSameSet(
    (order.items ?? []).map((item) => [item.productId, item.orderedQuantity].join()),
    purchase.rows.map((row) => [row.productId, row.quantity].join()),
  ) &&
  (purchase.knownOrders
    ? !purchase.knownOrders.includes(order.id)
    : (purchase.isCash || order.status === 'Pending') &&
      order.totalAmount === purchase.totalAmount &&
      placeOf(order.orderAddress) === placeOf(purchase.shippingAddress));

/** Whether the cart still holds all of it. An order takes its rows out. */
export const isInCart = ({ rows }: Purchase, { items }: ShopCart) =>
  rows.every(
    ({ productId, quantity, isGift }) =>
      isGift || (items.get(productId)?.quantity ?? 0) >= quantity,
  );

/** What an order's status says of its payment: nothing where it may still come, or is not told. */
export const paymentOf = (status?: string): 'paid' | 'notPaid' | 'waiting' | undefined => {
  if (!status) return undefined;
  if (status === 'Pending') return 'waiting';
  // Whatever else happens to an order, such as running out of stock, happens to a paid one.
  return status === 'Failed' || status === 'Cancelled' ? 'notPaid' : 'paid';
};

/** What can be said of an order that has not ended, in words that hold until it has. */
export const wordsOf = ({ state, order }: KeptOrder): TextKey => {
  if (state === 'givenUp') return 'cart_refilling';
  return order ? 'checking_payment' : 'checking_order';
};
