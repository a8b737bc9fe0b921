import type { ShopRoutes } from '@/core/navigation/params/shop';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { lazyScreen } from '../lazyScreen';
import { ScreenToCome } from '../ScreenToCome';

export const shopScreens: ScreenTable<ShopRoutes> = {
  Shop: lazyScreen(() => import('@/shop/landing/Shop'), 'Shop'),
  ProductListing: lazyScreen(() => import('@/shop/product/ProductListing'), 'ProductListing'),
  ImagePreview: lazyScreen(() => import('@/shop/reviews/ImagePreview'), 'ImagePreview'),
  Filter: ScreenToCome,
  Cart: ScreenToCome,
  Checkout: ScreenToCome,
  OrderConfirmation: ScreenToCome,
  MyOrders: ScreenToCome,
  OrderDetails: ScreenToCome,
};
