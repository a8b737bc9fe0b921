import { isBody } from '@/core/requests/answers';
import { fetchOrders } from '@/core/requests/CoreApi';
import { readOrders } from '@/core/shop/shopMappers';

import { loadCart } from '../cart/loadCart';
import { readPlacedOrder } from './orderRequests';
import { isInCart, isOrderOf } from './orderRules';
import type { PlacedOrder, Purchase } from './orderStates';

/** The numbers of the person's latest orders, to know a new one by. */
export const fetchKnownOrders = async () => {
  const orders = await fetchOrders({ offset: 0 });
  return isBody(orders) ? readOrders(orders).map(({ id }) => id) : undefined;
};

export type FoundOrder = PlacedOrder | 'not made' | 'gone';

/**
 * Looks for the order whose answer was lost. It was not made as long as the cart holds its rows; where
 * they are gone and no order is to be found, nobody can tell. Nothing, where that could not be looked up.
 */
export const findOrder = async (purchase: Purchase): Promise<FoundOrder | undefined> => {
  const orders = await fetchOrders({ offset: 0 });
  if (!isBody(orders)) return undefined;
  const found = readOrders(orders).find((order) => isOrderOf(order, purchase));
  const order = found && readPlacedOrder(found);
  if (order) return order;
  const cart = await loadCart();
  return cart && (isInCart(purchase, cart) ? 'not made' : 'gone');
};
