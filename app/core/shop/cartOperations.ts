import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import type { Id } from '@/core/records/Id';
import { fieldOf, textOr } from '@/core/records/readRecord';
import { showMessage } from '@/core/messages/showMessage';
import { isBody } from '@/core/requests/answers';
import type { ExtraPayload } from '@/core/requests/apiCall';
import type { ErrorRecord } from '@/core/requests/errorRecord';
import { getCart } from '@/core/requests/CoreApi';
import { silent } from '@/core/requests/onFailure';
import { lastTry, sendOnce, tellEnd } from '@/core/requests/sendOnce';
import { store } from '@/core/store/store';
import { translations } from '@/localization/translations';

import type { ShopCartItem } from './records';
import { CART_ACTIONS, CART_PRODUCT_STATUSES } from './shopConstants';
import type { CartAction, CartProductStatus } from './shopConstants';
import { getCountry } from './shopMarket';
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
  cartId?: Id;
  productId: Id;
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
  cartId: Id | undefined,
  productId: Id,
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
  cartId: Id | undefined,
  productId: Id,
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
  productId: Id,
  items: ReadonlyMap<string, ShopCartItem>,
  withStatus = true,
): { quantity: number; status?: string } => {
  const item = items.get(String(productId));
  return { quantity: item?.quantity ?? 0, ...(withStatus && item && { status: item.status }) };
};

const unitsInCart = (productId: Id) =>
  getItemQuantityAndStatusInCart(productId, store.getState().shop.cart.items, false).quantity;

const nameOfRow = (productId: Id) => `cart ${getCountry().countryCode} ${productId}`;

/** "2+1" for one more where there were two. */
const partsOf = (what = '') => what.split('+').map(Number);

type Addition = {
  productId: Id;
  /** What the row held before. */
  before: number;
  units: number;
  /** Selects a row again that had been left out of checkout. */
  reactivate?: boolean;
};

/** Fills a row up. An answer that is lost or late does not put the units there twice. */
export const fillRow = ({ productId, before, units, reactivate = false }: Addition) => {
  const { cartId, items } = store.getState().shop.cart;
  const { quantity: held, status } = getItemQuantityAndStatusInCart(productId, items);
  const isLeftOut = status === CART_PRODUCT_STATUSES.InActive;
  const quantity = before + units;
  return sendOnce<unknown>({
    name: nameOfRow(productId),
    what: `${before}+${units}`,
    isMade: async (what) => {
      if (!isBody(await getCart())) return undefined;
      const [base = 0, added = 0] = partsOf(what);
      return unitsInCart(productId) >= base + added;
    },
    send: () =>
      held === 0
        ? addToCart(cartId, productId, quantity, false, silent)
        : updateCartItem({
            cartId,
            productId,
            quantity,
            status: reactivate && isLeftOut ? CART_PRODUCT_STATUSES.Active : undefined,
            shouldFetchCart: false,
            onFailure: silent,
          }),
    isBrief: true,
  });
};

/** Puts units beside those in the cart. */
export const handleCartUpdation = async (
  item: { productId: Id; qty?: number; orderedQuantity?: number },
  reactivate = false,
  shouldFetchCart = true,
): Promise<unknown> => {
  const { productId } = item;
  const units = item.qty || (item.orderedQuantity ?? 0);
  const held = unitsInCart(productId);
  // Whoever was told of a failure tries the same again, although it may have arrived since.
  const [base = 0, added = 0] = partsOf(await lastTry(nameOfRow(productId)));
  const before = held === base + added ? base : held;
  const end = await fillRow({ productId, before, units, reactivate });
  if (end.was === 'made' && shouldFetchCart) await getCart();
  if (end.was === 'open')
    void end.later.then((wasMade) => wasMade && showMessage({ title: translations.added_to_cart }));
  return tellEnd(end);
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
  cartId: Id | undefined,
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
  cartId: Id | undefined,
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
