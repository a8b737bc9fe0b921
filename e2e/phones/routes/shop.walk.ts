import type { ShopRoutes } from '@/core/navigation/params/shop';

import { toCome, walk } from '../walk';

export const shop = walk<ShopRoutes>({
  Shop: { person: 'hana', leadsTo: 'NewHome', shows: (texts) => texts.shop_button },
  ProductListing: {
    person: 'wira',
    params: { categoryId: 'dorvik-sonic' },
    shows: '27 reviews',
    andThen: async (phone, texts) => {
      await phone.press('Reviews (27)');
      await phone.sees(texts.app_reviews_show_more);
      await phone.press('Shop Product Image grin-routine');
      await phone.sees(texts.select_quantity);
    },
  },
  ImagePreview: {
    person: null,
    params: { imageUrl: 'https://pictures.example/review.png' },
    shows: (texts) => texts.photo_of_review,
  },
  Filter: toCome,
  Cart: toCome,
  Checkout: toCome,
  OrderConfirmation: toCome,
  MyOrders: toCome,
  OrderDetails: toCome,
});
