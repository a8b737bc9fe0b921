import type { Id } from '@/core/records/Id';

export type ShopRoutes = {
  Shop: undefined;
  ProductListing: { categoryId?: Id; variantColor?: string; isBanner?: boolean };
  ImagePreview: { imageUrl: string };
  Filter: undefined;
  Cart: undefined;
  Checkout: undefined;
  OrderConfirmation: undefined;
  MyOrders: undefined;
  OrderDetails: undefined;
};
