import type { ShopRoutes } from '@/core/navigation/params/shop';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { lazyScreen } from '../lazyScreen';
import { withNumberingPlans } from '../withNumberingPlans';

export const shopScreens: ScreenTable<ShopRoutes> = {
  Shop: lazyScreen(() => import('@/shop/landing/Shop'), 'Shop'),
  ProductListing: lazyScreen(() => import('@/shop/product/ProductListing'), 'ProductListing'),
  ImagePreview: lazyScreen(() => import('@/shop/reviews/ImagePreview'), 'ImagePreview'),
  Cart: lazyScreen(() => import('@/shop/cart/Cart'), 'Cart'),
  Checkout: lazyScreen(() => withNumberingPlans(import('@/shop/checkout/Checkout')), 'Checkout'),
  OrderConfirmation: lazyScreen(() => import('@/shop/orders/OrderConfirmation'), 'OrderConfirmation'),
  MyOrders: lazyScreen(() => import('@/shop/orders/MyOrders'), 'MyOrders'),
  OrderDetails: lazyScreen(() => import('@/shop/orders/OrderDetails'), 'OrderDetails'),
  PurchaseHistory: lazyScreen(() => import('@/shop/purchases/PurchaseHistory'), 'PurchaseHistory'),
};
