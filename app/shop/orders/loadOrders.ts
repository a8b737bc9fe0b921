import { PAGINATION_LIMIT } from '@/core/constants/limits';
import { sameId } from '@/core/records/Id';
import { isBody } from '@/core/requests/answers';
import { fetchOrders } from '@/core/requests/CoreApi';
import type { Page } from '@/core/requests/usePagedList';
import type { ShopOrder } from '@/core/shop/records';
import { readOrders, toShopOrder } from '@/core/shop/shopMappers';
import { fetchOrderDetails } from '@/core/shop/shopRequests';

export const getOrders = async (offset: number): Promise<Page<ShopOrder> | undefined> => {
  const answer = await fetchOrders({ offset });
  if (!isBody(answer)) return undefined;
  const rows = readOrders(answer).map(toShopOrder);
  return { rows, next: rows.length < PAGINATION_LIMIT ? undefined : offset + PAGINATION_LIMIT };
};

/** From the reply itself: the store's details may be those of an earlier order. */
export const getOrderDetailsByID = async (orderId: string) => {
  const answer = await fetchOrderDetails(orderId);
  return answer && isBody(answer) && sameId(answer.id, orderId) ? toShopOrder(answer) : undefined;
};
