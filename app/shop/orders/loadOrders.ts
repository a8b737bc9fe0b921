import { PAGINATION_LIMIT } from '@/core/constants/limits';
import { listOf } from '@/core/records/readRecord';
import { isBody } from '@/core/requests/answers';
import { fetchOrders } from '@/core/requests/CoreApi';
import type { Page } from '@/core/requests/usePagedList';
import { isServerOrder } from '@/core/shop/records';
import type { ServerOrder, ShopOrder } from '@/core/shop/records';
import { formatCoupons } from '@/core/shop/shopMappers';
import { fetchOrderDetails } from '@/core/shop/shopRequests';

const toShopOrder = (order: ServerOrder): ShopOrder => ({
  ...order,
  coupons: formatCoupons(order.coupons),
});

export const getOrders = async (offset: number): Promise<Page<ShopOrder> | undefined> => {
  const answer = await fetchOrders({ offset });
  if (!isBody(answer)) return undefined;
  const rows = listOf(answer, isServerOrder).map(toShopOrder);
  return { rows, next: rows.length < PAGINATION_LIMIT ? undefined : offset + PAGINATION_LIMIT };
};

/** From the reply itself: the store's details may be those of an earlier order. */
export const getOrderDetailsByID = async (orderId: string) => {
  const answer = await fetchOrderDetails(orderId);
  return answer && isBody(answer) && String(answer.id) === orderId
    ? toShopOrder(answer)
    : undefined;
};
