import { useState } from 'react';

import { isBody, isRefused } from '@/core/requests/answers';
import { lookFirst } from '@/core/requests/lookFirst';
import { useSend } from '@/core/requests/useSend';
import { logCouponFailEvent, logCouponSuccessEvent } from '@/core/shop/cartOperations';
import { validateCoupon } from '@/core/shop/checkoutRequests';
import { COUPON_APPLIED_MESSAGE_TIMEOUT } from '@/core/shop/shopConstants';
import { getCouponsList } from '@/core/shop/shopMappers';
import type { ShopCart } from '@/core/store/slices/shop';
import { useTimeout } from '@/platform/device/useTimeout';

import { getCouponValidationData, isSameSet, selectedRows } from './cartRules';
import { currentCart, refreshCart } from './loadCart';

export const handleValidateCoupon = (cart: ShopCart, couponCodes: readonly string[]) =>
  validateCoupon({
    ...getCouponValidationData(selectedRows(cart)),
    shippingCharges: cart.shippingCharges,
    couponCodes,
    cartId: cart.cartId,
  });

type Message = 'coupon_applied_success' | 'invalid_promo_code' | 'something_wrong';

/** Applies and removes codes, one at a time. `readCart` gives the cart once nothing else changes it. */
export const usePromoCodes = (readCart: () => ShopCart | Promise<ShopCart>) => {
  const { send, isSending, sendingName } = useSend<string>();
  const [outcome, setOutcome] = useState<{ message: Message }>();

  useTimeout(() => setOutcome(undefined), COUPON_APPLIED_MESSAGE_TIMEOUT, outcome);

  /** For a cart that another device has changed since, the server refuses every code. */
  const latestCart = async () => {
    const shown = await readCart();
    return isBody(await lookFirst(refreshCart)) ? currentCart() : shown;
  };

  /** Only the answer may be lost: the cart then tells what has become of its codes. */
  const putOnCart = async (cart: ShopCart, codes: readonly string[]) => {
    const answer = await handleValidateCoupon(cart, codes);
    if (isBody(answer) || isRefused(answer) || !isBody(await lookFirst(refreshCart))) return answer;
    const { coupons, discountAmount } = currentCart();
    const wanted = codes.map((code) => code.trim().toUpperCase());
    const held = getCouponsList(coupons).map((code) => code.toUpperCase());
    return isSameSet(held, wanted) ? { discountAmount } : answer;
  };

  const apply = async (code: string) => {
    const cart = await latestCart();
    // The other device may have applied the same one, and the server takes none twice.
    const others = getCouponsList(cart.coupons).filter(
      (each) => each.toUpperCase() !== code.trim().toUpperCase(),
    );
    const result = await putOnCart(cart, [...others, code]);
    if (isBody(result)) logCouponSuccessEvent(cart.cartId, code, result);
    else logCouponFailEvent(cart.cartId, code, result ?? { error: true });
    const failure = isRefused(result) ? 'invalid_promo_code' : 'something_wrong';
    setOutcome({ message: isBody(result) ? 'coupon_applied_success' : failure });
    return isBody(result) || isRefused(result) ? 'judged' : undefined;
  };

  const remove = async (code: string) => {
    const cart = await latestCart();
    await putOnCart(
      cart,
      getCouponsList(cart.coupons).filter((each) => each !== code),
    );
  };

  return {
    /** How the last code fared, for a few seconds. */
    message: outcome?.message,
    isBusy: isSending,
    isApplying: isSending && sendingName === undefined,
    removingCouponId: sendingName,
    /** Gives whether the server has judged the code. */
    onApplyPromoCode: (code: string) => send(() => apply(code)),
    onRemovePromoCode: (code: string): void => void send(() => remove(code), { name: code }),
  };
};

export type PromoCodes = ReturnType<typeof usePromoCodes>;
