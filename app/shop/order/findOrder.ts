import { sameId } from '@/core/records/Id';
import type { Id } from '@/core/records/Id';
import { isBody, isTurnedDown } from '@/core/requests/answers';
import { fetchOrders } from '@/core/requests/CoreApi';
import { silent } from '@/core/requests/onFailure';
import { readOrders } from '@/core/shop/shopMappers';
import { fetchOrderDetails } from '@/core/shop/shopRequests';

import { loadCart } from '../cart/loadCart';
import { readOrderReply } from './orderRequests';
import { isInCart, isOrderOf, paymentOf } from './orderRules';
import type { PlacedOrder, Purchase } from './orderStates';

const fetchLatestOrders = async () => {
  const orders = await fetchOrders({ offset: 0 });
  return isBody(orders) ? readOrders(orders) : undefined;
};

/** The numbers of the person's latest orders, to know a new one by. */
export const fetchKnownOrders = async () =>
  (await fetchLatestOrders())?.map(({ id }) => String(id));

export type FoundOrder = PlacedOrder | 'not made' | 'gone';

/**
 * Looks for the order whose answer was lost. It was not made as long as the cart holds its rows; where
 * they are gone and no order is to be found, nobody can tell. Nothing, where that could not be looked up.
 */
export const findOrder = async (purchase: Purchase): Promise<FoundOrder | undefined> => {
  const orders = await fetchLatestOrders();
  if (!orders) return undefined;
  const found = orders.find((order) => isOrderOf(order, purchase));
  const order = found && readOrderReply(found);
  if (order) return order;
  const cart = await loadCart();
  return cart && (isInCart(purchase, cart) ? 'not made' : 'gone');
};

/**
 * What the order says of its payment, or nothing where it could not be looked up. One that the server
 * does not know waits for good. Where it cannot show the order itself, the list of orders tells as well.
 */
export const findPayment = async (orderId: Id) => {
  const order = await fetchOrderDetails(orderId, silent);
  if (order && isBody(order)) return paymentOf(order);
  if (isTurnedDown(order)) return 'waiting';
  const orders = await fetchLatestOrders();
  const listed = orders?.find(({ id }) => sameId(id, orderId));
  return listed ? paymentOf(listed) : orders && 'waiting';
};
