import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import type { ServerOrderItem } from '@/core/shop/records';

import { addItems } from '../cart/addItems';
import { currentCart } from '../cart/loadCart';

/** Gives whether all of it is in the cart now. */
const addAgain = async (items: readonly ServerOrderItem[]) => {
  const added = (await addItems(items)) ?? [];
  for (const item of added)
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
  return added.length === items.length;
};

export const buyAgain = (item: ServerOrderItem) => {
  logEvent(events.buy_again_clicked.id);
  return addAgain([item]);
};

export const reorderAll = async (items: readonly ServerOrderItem[]) => {
  logEvent(events.reorder_all_clicked.id);
  const isSold = ({ product }: ServerOrderItem) =>
    product?.configuration && product.configuration.isPublished !== false;
  const available = items.filter(isSold);
  if (available.length > 0) await addAgain(available);
  return {
    isAnyAvailable: available.length > 0,
    unavailable: items.filter((item) => !isSold(item)),
  };
};
