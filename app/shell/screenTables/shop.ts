import type { ShopRoutes } from '@/core/navigation/params/shop';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { lazyScreen, preloadScreen } from '../lazyScreen';
import { withNumberingPlans } from '../withNumberingPlans';

const OrderConfirmation: ScreenTable<ShopRoutes>['OrderConfirmation'] = lazyScreen(() => import('@/shop/orders/OrderConfirmation'), 'OrderConfirmation');

export const shopScreens: ScreenTable<ShopRoutes> = {
  Shop: lazyScreen(() => import('@/shop/landing/Shop'), 'Shop'),
  ProductListing: lazyScreen(() => import('@/shop/product/ProductListing'), 'ProductListing'),
  ImagePreview: lazyScreen(() => import('@/shop/reviews/ImagePreview'), 'ImagePreview'),
  Cart: lazyScreen(() => import('@/shop/cart/Cart'), 'Cart'),
  Checkout: lazyScreen(async () => {
    const checkout = await withNumberingPlans(import('@/shop/checkout/Checkout'));
    // Whoever has paid is to read so, also where a browser could not load it any more.
    preloadScreen(OrderConfirmation).catch(() => {});
    return checkout;
  }, 'Checkout'),
  OrderConfirmation,
  MyOrders: lazyScreen(() => import('@/shop/orders/MyOrders'), 'MyOrders'),
  OrderDetails: lazyScreen(() => import('@/shop/orders/OrderDetails'), 'OrderDetails'),
  PurchaseHistory: lazyScreen(() => import('@/shop/purchases/PurchaseHistory'), 'PurchaseHistory'),
};
