import type { ShopRoutes } from '@/core/navigation/params/shop';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { ScreenToCome } from '../ScreenToCome';

export const shopScreens: ScreenTable<ShopRoutes> = {
  Shop: ScreenToCome,
  ProductListing: ScreenToCome,
  Filter: ScreenToCome,
  Cart: ScreenToCome,
  Checkout: ScreenToCome,
  OrderConfirmation: ScreenToCome,
  MyOrders: ScreenToCome,
  OrderDetails: ScreenToCome,
};
