import { isBody, isTurnedDown } from '@/core/requests/answers';
import { isErrorRecord } from '@/core/requests/apiCall';
import { silent } from '@/core/requests/onFailure';
import { addToCart, updateCartItem } from '@/core/shop/cartOperations';
import { CART_PRODUCT_STATUSES } from '@/core/shop/shopConstants';
import { getCouponsList } from '@/core/shop/shopMappers';

import { isSelected } from '../cart/cartRules';
import { currentCart, loadCart } from '../cart/loadCart';
import { handleValidateCoupon } from '../cart/usePromoCodes';
import { keptOrder } from './keptOrder';
import type { Purchase } from './orderStates';

type Row = Purchase['rows'][number];

const putBack = ({ productId, quantity }: Row) => {
  const { cartId, items } = currentCart();
  const held = items.get(productId);
  if (!held) return addToCart(cartId, productId, quantity, false, silent);
  if (held.quantity >= quantity && isSelected(held)) return 'there';
  return updateCartItem({
    cartId,
    productId,
    quantity: Math.max(held.quantity, quantity),
    status: CART_PRODUCT_STATUSES.Active,
    shouldFetchCart: false,
    onFailure: silent,
  });
};

const GIVES_UP_AFTER = 10 * 60_000;
const failingSince = new WeakMap<Purchase, number>();

/** A server that has failed on a row for so long will not take it any more, and would hold up the checkout. */
const failsForGood = (purchase: Purchase, answer: unknown) => {
  if (!isErrorRecord(answer) || !answer.statusCode) return false;
  const since = failingSince.get(purchase) ?? Date.now();
  failingSince.set(purchase, since);
  return Date.now() - since > GIVES_UP_AFTER;
};

/**
 * Gives back to the cart what an unpaid order has taken out of it, with its promo codes. It counts from
 * what the cart holds, so it may be repeated. Gives the rows that are no longer to be had, and nothing
 * while an answer is missing.
 */
export const refillCart = async (
  purchase: Purchase,
): Promise<{ missing: readonly Row[] } | undefined> => {
  const { rows, couponCodes } = purchase;
  if (!(await loadCart())) return undefined;
  const missing: Row[] = [];
  // A gift comes and goes by itself.
  for (const row of rows.filter(({ isGift }) => !isGift)) {
    // Whoever has signed in meanwhile gets nothing of it.
    if (!keptOrder()) return undefined;
    const answer = await putBack(row);
    if (isBody(answer)) continue;
    if (!isTurnedDown(answer) && !failsForGood(purchase, answer)) return undefined;
    missing.push(row);
  }

  const cart = await loadCart();
  if (!cart || !keptOrder()) return undefined;
  const applied = getCouponsList(cart.coupons);
  const lost = couponCodes.filter((code) => !applied.includes(code));
  if (lost.length > 0) {
    const answer = await handleValidateCoupon(cart, [...applied, ...lost]);
    if (!isBody(answer) && !isTurnedDown(answer) && !failsForGood(purchase, answer))
      return undefined;
  }
  return { missing };
};
