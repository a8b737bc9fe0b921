import type { ShopRoutes } from '@/core/navigation/params/shop';

import { toCome, walk } from '../walk';

export const shop = walk<ShopRoutes>({
  Shop: toCome,
  ProductListing: toCome,
  Filter: toCome,
  Cart: toCome,
  Checkout: toCome,
  OrderConfirmation: toCome,
  MyOrders: toCome,
  OrderDetails: toCome,
});
