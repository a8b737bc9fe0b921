import { useEffect, useEffectEvent, useState } from 'react';

import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { useSend } from '@/core/requests/useSend';
import { deleteCartItem, getProductDetails } from '@/core/shop/cartOperations';
import { getCouponsList } from '@/core/shop/shopMappers';
import { useAppSelector } from '@/core/store/hooks';
import { unknownCart } from '@/core/store/slices/shop';
import type { ShopCart } from '@/core/store/slices/shop';
import { getLanguage } from '@/localization/translations';
import { usePaymentProvider } from '@/platform/outside/payments/usePaymentProvider';

import { selectedRows } from '../cart/cartRules';
import { loadCart } from '../cart/loadCart';
import { usePromoCodes } from '../cart/usePromoCodes';
import { useAddresses } from './address/useAddresses';
import { CHECKOUT_ALERT_TYPES } from './checkoutConstants';
import { isAboveLimit, soldOutRows, totalOf } from './checkoutRules';
import { useOrder } from './useOrder';
import { canPayBy, paymentMethodsIn } from './paymentMethods';
import type { PaymentMethod } from './paymentMethods';

export const logCheckoutStartedEvent = (cart: ShopCart, total: number) =>
  logEvent(events.checkout_started.id, {
    cart_id: cart.cartId,
    coupon: getCouponsList(cart.coupons).join(','),
    discount: cart.discountAmount,
    products: getProductDetails(selectedRows(cart)),
    total,
    subtotal: cart.subTotal,
    shipping: cart.shippingCharges,
    currency: cart.currency,
    no_products_in_cart: cart.count,
    no_unique_products: selectedRows(cart).length,
  });

const deleteSoldOutRows = async (cart: ShopCart) => {
  for (const { productId, quantity } of soldOutRows(cart))
    await deleteCartItem(cart.cartId, productId, quantity, false);
  await loadCart();
};

/** What the checkout shows and allows, beginning with the cart as it was just fetched. */
export const useCheckout = (opening: ShopCart, onOrdered: (orderId: string) => void) => {
  const { provider, page } = usePaymentProvider(getLanguage());
  const { order, isLocked, ...ordering } = useOrder(provider, onOrdered);

  // The order empties the store's cart, and so does a failed fetch: the copy follows neither.
  const [cart, setCart] = useState(opening);
  const stored = useAppSelector(({ shop }) => shop.cart);
  if (!isLocked && stored !== unknownCart && stored !== cart) setCart(stored);

  const addresses = useAddresses(cart.cartId, isLocked);
  const { countryCode, isEditShipping, savedAddress, shippingAddress, billingAddress } = addresses;
  const codes = usePromoCodes(() => cart);
  const deletion = useSend();
  const [chosen, setMethod] = useState<PaymentMethod>('digital_payment');
  const method = canPayBy(chosen)
    ? chosen
    : (paymentMethodsIn(countryCode).find(canPayBy) ?? chosen);
  // Whoever swaps one code for another passes over the limit on the way.
  const [isLimitDue, setIsLimitDue] = useState(true);

  const draft = { cart, countryCode, method, savedAddress, shippingAddress, billingAddress };
  const total = order?.totalAmount ?? totalOf(draft);
  const logStart = useEffectEvent(() => {
    if (selectedRows(cart).length > 0) logCheckoutStartedEvent(cart, total);
  });
  useEffect(() => logStart(), []);

  const hasSoldOut = soldOutRows(cart).length > 0;
  const isTooMuch = isAboveLimit(cart, countryCode);
  const obstacle = () => {
    if (isLocked || deletion.isSending) return undefined;
    if (hasSoldOut) return CHECKOUT_ALERT_TYPES.OOS;
    return isTooMuch && isLimitDue ? CHECKOUT_ALERT_TYPES.TOTAL_EXCEEDED : undefined;
  };

  const proceed = () => {
    if (isEditShipping) return addresses.onUpdateAddress();
    setIsLimitDue(true);
    if (!isTooMuch && addresses.validateBilling()) ordering.onProceedToPayment(draft);
  };

  return {
    cart,
    total,
    addresses,
    method,
    setMethod,
    codes: {
      ...codes,
      onRemovePromoCode: (code: string) => {
        setIsLimitDue(false);
        codes.onRemovePromoCode(code);
      },
    },
    hasOrder: order !== undefined,
    isLocked,
    doubt: ordering.doubt,
    isBusy: ordering.isBusy || deletion.isSending,
    obstacle: obstacle(),
    paymentPage: page,
    proceed,
    isOrdering: ordering.isBusy,
    onContinueWithCheckout: () => void deletion.send(() => deleteSoldOutRows(cart)),
  };
};
