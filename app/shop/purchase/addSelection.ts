import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';

import { addItems } from '../cart/addItems';
import { currentCart } from '../cart/loadCart';
import type { Line } from './choice';

/** Gives the lines that went into the cart; nothing where none did. */
export type AddToCart = (lines: readonly Line[]) => Promise<readonly Line[] | undefined>;

/** A row that had been left out of checkout is selected again: what was just added is to be bought. */
export const addSelection: AddToCart = async (lines) => {
  const { cartId } = currentCart();
  const items = lines.map((line) => ({ productId: line.variant.productId, qty: line.qty, line }));
  const added = (await addItems(items, true))?.map(({ line }) => line) ?? [];
  for (const { catalogue, variant, qty } of added)
    logEvent(events.product_added.id, {
      cart_id: cartId,
      product_id: variant.productId,
      sku: variant.sku,
      name: catalogue.name,
      category: catalogue.category,
      colour: variant.colorLabel,
      price: variant.price,
      quantity: qty,
    });
  return added.length > 0 ? added : undefined;
};
