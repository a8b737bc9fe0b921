import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { getCart } from '@/core/requests/CoreApi';
import { useAskAgain } from '@/core/requests/failedLoads';
import { useLoad } from '@/core/requests/useLoad';
import { useReloadEachTime, useReloadOnReturn } from '@/core/requests/useReloadOnReturn';
import { getProductDetails } from '@/core/shop/cartOperations';
import { fetchGWPByCartValueCampaigns, fetchUpsellProducts } from '@/core/shop/shopRequests';
import { useAppSelector } from '@/core/store/hooks';
import { unknownCart } from '@/core/store/slices/shop';
import { bugReports } from '@/platform/outside/bugReports/bugReports';

import { useMissingRows } from '../order/refillCart';
import { resumeKeptOrder } from '../order/resumeKeptOrder';
import { createCartChanges, fetchCartAndDisableOOSItems } from './cartChanges';
import type { Quantities } from './cartChanges';
import { rowsOf } from './cartRules';
import { currentCart, refreshCart } from './loadCart';

const logCartViewedEvent = () => {
  const cart = currentCart();
  logEvent(events.cart_viewed.id, {
    cart_id: cart.cartId,
    products: getProductDetails(rowsOf(cart)),
    no_products_in_cart: cart.count,
    no_unique_products: cart.items.size,
  });
};

/** What an unpaid order has taken out of the cart may still be on its way back. */
const openCart = async () => {
  await resumeKeptOrder();
  return fetchCartAndDisableOOSItems();
};

/** Another window may have ordered what is gone by now, and was closed before it was paid. */
const refresh = async () => {
  await resumeKeptOrder();
  await refreshCart();
};

/** The cart for as long as its screen is open: loading it, and changing it. */
export const useCart = () => {
  const cart = useAppSelector(({ shop }) => shop.cart);
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.token));
  const isChanging = useAppSelector(({ shop }) => shop.isLoading);
  const [quantities, setQuantities] = useState<Quantities>(() => new Map());
  const [changes] = useState(() => createCartChanges(setQuantities));
  const { status, body, isReloading, isStale, reload } = useLoad(openCart, []);

  useLoad(fetchGWPByCartValueCampaigns, []);
  useLoad(fetchUpsellProducts, isSignedIn ? [] : null);

  useEffect(() => {
    logCartViewedEvent();
    // A quantity set just before leaving still counts.
    return () => void changes.settle();
  }, [changes]);

  // The checkout may have found a row sold out, or ordered it.
  useReloadEachTime(reload);
  useReloadOnReturn(refresh);
  useFocusEffect(useCallback(() => bugReports.setScreen('Cart'), []));

  const isFirstLoad = status === 'loading';
  const isMissing = status === 'failed' || isStale;
  // What comes back by itself, however often it is tried, keeps nobody from the rest.
  const isRefilling = useMissingRows().length > 0;
  // The store waits for other answers of the shop too, and one without a body never ends that.
  const isLoading = isFirstLoad || isReloading || (isChanging && !isMissing && !isRefilling);
  // A failed fetch empties the store's cart, which is not the person's cart being empty.
  const isLost = Boolean(body?.cartId) && cart === unknownCart;
  useAskAgain(isLost && !isLoading, getCart);
  const hasFailed = !isLoading && (isMissing || isLost);
  return { cart, quantities, changes, isFirstLoad, isLoading, hasFailed, reload };
};
