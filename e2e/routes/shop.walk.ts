import type { ShopRoutes } from '@/core/navigation/params/shop';

import { backendPort } from '../../settings/settings';
import { walk } from './walk';

const MARKET = '?countrycode=SG&locale=sg-en';

const fillCart = (ask: (method: string, path: string, body?: unknown) => Promise<unknown>) =>
  ask('POST', `/ims/v1/carts${MARKET}`, { itemId: '1111', quantity: 2 });

const longStreet = '12 Tiong Bahru Road, The Residences at the Old Market';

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
    params: { imageUrl: `http://localhost:${backendPort()}/pictures/smiles/10.png` },
    shows: (texts) => texts.photo_of_review,
  },
  Cart: {
    person: 'wira',
    setUp: fillCart,
    shows: 'Checkout (1)',
    andThen: async (phone, texts) => {
      await phone.type(texts.promo_code, 'SMILE');
      await phone.press(new RegExp(`^${texts.add_to_cart}: `));
      await phone.sees('Checkout (2)');
      await phone.choose(new RegExp(`^${texts.delete} `));
      await phone.sees('Checkout (1)');
    },
  },
  Checkout: [
    { person: 'wira', setUp: fillCart, shows: (texts) => texts.Checkout_enter_your_postcode },
    {
      person: 'wira',
      setUp: async (ask) => {
        await fillCart(ask);
        await ask('POST', `/ums/v1/users/wira/address${MARKET}`, {
          firstName: 'Wira',
          lastName: 'Tan',
          street1: `${longStreet}, Block C`,
          zip: '168731',
          country: 'SG',
          email: 'wira@example.com',
          isdCode: '+65',
          phoneNumber: '81234567',
        });
      },
      shows: (texts) => texts.how_would_you_like_to_pay,
      andThen: async (phone, texts) => {
        await phone.press(texts.edit);
        await phone.press(texts.edit);
        await phone.type(texts.address, longStreet);
        await phone.sees(longStreet);
        await phone.press(texts.close);
        await phone.press(texts.continue);
        await phone.press(texts.proceed_to_payment);
        await phone.seesView('RNCWebView');
      },
    },
  ],
  OrderConfirmation: { person: 'wira', params: { orderId: '100400' }, shows: '4242' },
  MyOrders: { person: 'wira', shows: 'Order #100400' },
  OrderDetails: {
    person: 'wira',
    params: { orderId: '100393' },
    shows: (texts) => texts.reorder_all,
  },
  PurchaseHistory: { person: 'winnie', shows: '2 pairs' },
});
