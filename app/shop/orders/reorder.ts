import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { isBody } from '@/core/requests/answers';
import { getCart } from '@/core/requests/CoreApi';
import { handleCartUpdation } from '@/core/shop/cartOperations';
import type { ServerOrderItem } from '@/core/shop/records';

import { currentCart } from '../cart/loadCart';

/** Gives whether it is in the cart now. */
const addAgain = async (item: ServerOrderItem, shouldFetchCart: boolean) => {
  if (!isBody(await handleCartUpdation(item, false, shouldFetchCart))) return false;
  logEvent(events.product_added.id, {
    cart_id: currentCart().cartId,
    product_id: item.productId,
    sku: item.sku,
    name: item.productName,
    category: item.product?.catalogue?.category,
    colour: item.color,
    price: item.price,
    quantity: item.orderedQuantity,
  });
  return true;
};

export const buyAgain = (item: ServerOrderItem) => {
  logEvent(events.buy_again_clicked.id);
  return addAgain(item, true);
};

export const reorderAll = async (items: readonly ServerOrderItem[]) => {
  logEvent(events.reorder_all_clicked.id);
  const isSold = ({ product }: ServerOrderItem) =>
    product?.configuration && product.configuration.isPublished !== false;
  const available = items.filter(isSold);
  for (const item of available) await addAgain(item, false);
  if (available.length > 0) await getCart();
  return {
    isAnyAvailable: available.length > 0,
    unavailable: items.filter((item) => !isSold(item)),
  };
};
