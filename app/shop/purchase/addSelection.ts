import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { isBody } from '@/core/requests/answers';
import { takingTurns } from '@/core/requests/takingTurns';
import { handleCartUpdation } from '@/core/shop/cartOperations';

import { currentCart, loadCart } from '../cart/loadCart';
import type { Line } from './choice';

/** Gives the lines that went into the cart; nothing where none did. */
export type AddToCart = (lines: readonly Line[]) => Promise<readonly Line[] | undefined>;

const logProductAddedEvent = (cartId: string | undefined, { catalogue, variant, qty }: Line) =>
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

/**
 * One after the other, for the first may have to make the cart. It is reloaded with the last. A row that
 * had been left out of checkout is selected again: what was just added is what is to be bought.
 */
const addInTurn: AddToCart = async (lines) => {
  const { cartId, count, items } = currentCart();
  // Its rows could not be read without a catalogue.
  if (count > 0 && items.size === 0) await loadCart();
  const added: Line[] = [];
  for (const line of lines) {
    const item = { productId: line.variant.productId, qty: line.qty };
    if (!isBody(await handleCartUpdation(item, true, line === lines.at(-1)))) continue;
    added.push(line);
    logProductAddedEvent(cartId, line);
  }
  return added.length > 0 ? added : undefined;
};

const takeTurn = takingTurns();

/** An add counts from the cart in the store, so it waits for one whose page or sheet was closed on it. */
export const addSelection: AddToCart = (lines) => takeTurn(() => addInTurn(lines));
