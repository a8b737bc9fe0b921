import type { Id } from '@/core/records/Id';

export type ShopRoutes = {
  Shop: undefined;
  ProductListing: { categoryId?: Id; variantColor?: string; isBanner?: boolean };
  ImagePreview: { imageUrl: string };
  Cart: { comingFrom?: 'checkout' } | undefined;
  Checkout: undefined;
  OrderConfirmation: { orderId: string };
  MyOrders: undefined;
  OrderDetails: { orderId: string };
};
