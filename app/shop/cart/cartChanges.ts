import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import type { Id } from '@/core/records/Id';
import { isBody } from '@/core/requests/answers';
import { getCart } from '@/core/requests/CoreApi';
import {
  deleteCartItem,
  getProductDetails,
  handleCartUpdation,
  updateCartItem,
} from '@/core/shop/cartOperations';
import type { ShopCartItem, UpsellProduct } from '@/core/shop/records';
import { CART_PRODUCT_STATUSES } from '@/core/shop/shopConstants';

import { isAllSelected, isSelectable, isSelected, rowsOf, selectedRows } from './cartRules';
import { currentCart, inCartTurn, loadCart } from './loadCart';

const QUANTITY_DELAY = 500;

const setSelected = async (rows: readonly ShopCartItem[], isWanted: boolean) => {
  const { cartId } = currentCart();
  const status = isWanted ? CART_PRODUCT_STATUSES.Active : CART_PRODUCT_STATUSES.InActive;
  for (const { productId, quantity } of rows)
    await updateCartItem({ cartId, productId, quantity, status, shouldFetchCart: false });
};

export const fetchCartAndDisableOOSItems = async () => {
  const cart = await loadCart();
  const soldOut = cart ? selectedRows(cart).filter(({ isOutOfStock }) => isOutOfStock) : [];
  if (soldOut.length === 0) return cart;
  await setSelected(soldOut, false);
  return loadCart();
};

export type Quantities = ReadonlyMap<Id, number>;

/**
 * Sends the cart's changes in turn, each on the cart that the one before has left. Quantities wait
 * until the steppers rest, but go before any other change; `showQuantities` gets those still waiting.
 */
export const createCartChanges = (showQuantities: (waiting: Quantities) => void) => {
  const waiting = new Map<Id, number>();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let refusals = 0;

  const sendQuantities = async () => {
    clearTimeout(timer);
    const sent = [...waiting];
    if (sent.length === 0) return;
    const { cartId } = currentCart();
    for (const [productId, quantity] of sent) {
      const answer = await updateCartItem({ cartId, productId, quantity, shouldFetchCart: false });
      if (!isBody(answer)) refusals += 1;
    }
    await getCart();
    for (const [productId, quantity] of sent)
      if (waiting.get(productId) === quantity) waiting.delete(productId);
    showQuantities(new Map(waiting));
  };

  const inTurn = async (change?: () => Promise<unknown>) => {
    await inCartTurn(() => sendQuantities().then(change));
  };

  const withRow = (productId: Id, change: (row: ShopCartItem) => Promise<void>) =>
    void inTurn(async () => {
      const row = currentCart().items.get(String(productId));
      if (row) await change(row);
    });

  return {
    /** Sends what waits. Gives whether the server took every quantity. */
    settle: async () => {
      const before = refusals;
      await inTurn();
      return refusals === before;
    },

    onChangeCartQuantity: (productId: Id, quantity: number) => {
      waiting.set(productId, quantity);
      showQuantities(new Map(waiting));
      clearTimeout(timer);
      timer = setTimeout(() => void inTurn(), QUANTITY_DELAY);
    },

    onSelectCartItem: (productId: Id) =>
      withRow(productId, async (row) => {
        await setSelected([row], !isSelected(row));
        await getCart();
      }),

    onSelectAll: () =>
      void inTurn(async () => {
        const rows = rowsOf(currentCart()).filter(isSelectable);
        if (rows.length === 0) return;
        await setSelected(rows, !isAllSelected(currentCart()));
        await getCart();
      }),

    onDeleteCartItem: (productId: Id) =>
      withRow(productId, async (row) => {
        const { cartId } = currentCart();
        if (isBody(await deleteCartItem(cartId, productId, row.quantity)))
          logEvent(events.product_removed.id, { cart_id: cartId, ...getProductDetails([row])[0] });
      }),

    addUpsellProductToCart: ({ id, sku, name, catalogue, color, price }: UpsellProduct) =>
      inTurn(async () => {
        const { cartId, items } = currentCart();
        if (items.has(String(id)) || !isBody(await handleCartUpdation({ productId: id, qty: 1 })))
          return;
        logEvent(events.product_added.id, {
          cart_id: cartId,
          product_id: id,
          sku,
          name,
          category: catalogue?.category,
          colour: color,
          price,
          quantity: 1,
          location: 'upsell',
        });
      }),
  };
};
