import type { Id } from '@/core/records/Id';

export type ShopRoutes = {
  Shop: undefined;
  ProductListing: {
    categoryId?: Id;
    variantColor?: string;
    isBanner?: boolean;
    /** The page's name in links, where the catalogue that tells its id could not be had. */
    pageCode?: string;
  };
  ImagePreview: { imageUrl: string };
  Cart: { comingFrom?: 'checkout' } | undefined;
  Checkout: undefined;
  OrderConfirmation: { orderId: string };
  MyOrders: undefined;
  OrderDetails: { orderId: string };
  PurchaseHistory: { source?: 'MyProfile' } | undefined;
};
