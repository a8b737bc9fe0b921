import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { fieldOf, textOr } from '@/core/records/readRecord';
import { isRefused } from '@/core/requests/answers';
import { isErrorRecord, showHeldFailure } from '@/core/requests/apiCall';
import type { ErrorRecord, ExtraPayload } from '@/core/requests/apiCall';
import { getCart } from '@/core/requests/CoreApi';
import { silent } from '@/core/requests/onFailure';
import { store } from '@/core/store/store';

import type { ShopCartItem } from './records';
import { CART_ACTIONS, CART_PRODUCT_STATUSES } from './shopConstants';
import type { CartAction, CartProductStatus } from './shopConstants';
import { createCart, updateCart } from './shopRequests';

// Who changes several rows one after the other has the cart reloaded with the last change only.

export const updateCartItem = ({
  cartId,
  productId,
  quantity,
  action = CART_ACTIONS.UpdateItem,
  status,
  shouldFetchCart = true,
  onFailure,
}: {
  cartId?: string;
  productId: string;
  quantity: number;
  action?: CartAction;
  status?: CartProductStatus;
  shouldFetchCart?: boolean;
  onFailure?: ExtraPayload;
}) =>
  updateCart(
    { quantity, itemId: productId, id: cartId, action, status },
    shouldFetchCart,
    onFailure,
  );

/** Without a cart yet, the first product makes one. */
export const addToCart = (
  cartId: string | undefined,
  productId: string,
  quantity: number,
  shouldFetchCart = true,
  onFailure?: ExtraPayload,
): Promise<unknown> =>
  cartId
    ? updateCartItem({
        cartId,
        productId,
        quantity,
        action: CART_ACTIONS.AddItem,
        shouldFetchCart,
        onFailure,
      })
    : createCart({ itemId: productId, quantity }, shouldFetchCart, onFailure);

export const deleteCartItem = (
  cartId: string | undefined,
  productId: string,
  quantity: number,
  shouldFetchCart?: boolean,
) =>
  updateCartItem({
    cartId,
    productId,
    quantity,
    action: CART_ACTIONS.RemoveItem,
    shouldFetchCart,
  });

export const getItemQuantityAndStatusInCart = (
  productId: string,
  items: ReadonlyMap<string, ShopCartItem>,
  withStatus = true,
): { quantity: number; status?: string } => {
  const item = items.get(productId);
  return { quantity: item?.quantity ?? 0, ...(withStatus && item && { status: item.status }) };
};

/** Puts units beside those in the cart. `reactivate` selects a row again that had been left out of checkout. */
export const handleCartUpdation = async (
  item: { productId: string; qty?: number; orderedQuantity?: number },
  reactivate = false,
  shouldFetchCart = true,
): Promise<unknown> => {
  const { cartId, items } = store.getState().shop.cart;
  const { productId } = item;
  const units = item.qty || (item.orderedQuantity ?? 0);
  const { quantity, status } = getItemQuantityAndStatusInCart(productId, items);
  const isLeftOut = status === CART_PRODUCT_STATUSES.InActive;
  const answer = await (quantity === 0
    ? addToCart(cartId, productId, units, shouldFetchCart, silent)
    : updateCartItem({
        cartId,
        productId,
        quantity: quantity + units,
        status: reactivate && isLeftOut ? CART_PRODUCT_STATUSES.Active : undefined,
        shouldFetchCart,
        onFailure: silent,
      }));
  if (!isErrorRecord(answer)) return answer;

  // Only the reply may be lost, and whoever is told of a failure adds the units once more.
  if (!isRefused(answer)) {
    if (!shouldFetchCart) await getCart();
    const row = store.getState().shop.cart.items.get(productId);
    if (row?.quantity === quantity + units) return row;
  }
  showHeldFailure(answer);
  return answer;
};

/** Cart rows as the analytics events carry them. */
export const getProductDetails = (rows: readonly ShopCartItem[]) =>
  rows.map(({ productId, sku, name, category, colorLabel, price, quantity }) => ({
    product_id: productId,
    sku,
    name,
    category,
    colour: colorLabel,
    price,
    quantity,
  }));

export const logCouponSuccessEvent = (
  cartId: string | undefined,
  coupon: string,
  result?: { readonly discountAmount?: number },
): void => {
  logEvent(events.coupon_code_applied.id, {
    cart_id: cartId,
    coupon,
    coupon_name: coupon,
    discount: result?.discountAmount,
  });
};

const reasonOf = ({ details }: ErrorRecord) => {
  const error = fieldOf(details, 'error');
  if (fieldOf(error, 'code') === 'CPN_ERR') return "Coupon doesn't exist";
  return textOr(fieldOf(error, 'message'), 'No answer from the server');
};

export const logCouponFailEvent = (
  cartId: string | undefined,
  coupon: string,
  result: ErrorRecord,
): void => {
  logEvent(events.coupon_code_failed.id, {
    cart_id: cartId,
    coupon,
    failed_reason: reasonOf(result),
  });
};

let uniqueKeys = 0;

/** A key for list elements that are nothing but a place: it differs at each drawing. */
export const generateUniqueKey = (): string => {
  uniqueKeys += 1;
  return `custom_key_${uniqueKeys}`;
};
