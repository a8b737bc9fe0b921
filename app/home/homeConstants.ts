import type { ImageSourcePropType } from 'react-native';

import { global_images } from '@/core/constants/global_images';

export const PRODUCT_IDS = {
  MY_DORVIKCLEAR_JOURNEY: 1,
  ASSESS_MY_SMILE: 2,
  MY_WARRANTY: 3,
  REFER_OR_SHOP: 4,
} as const;

export type HomeTile = {
  id: (typeof PRODUCT_IDS)[keyof typeof PRODUCT_IDS];
  title:
    | 'my_dorvikclear_journey'
    | 'check_my_smile'
    | 'my_warranty'
    | 'refer_a_friend_small'
    | 'shop_dorvik_now';
  image: ImageSourcePropType;
  resizeMode: 'contain' | 'cover';
  screen?: 'WarrantyRedirection' | 'ReferAFriend' | 'Shop';
};

export const HOME_TILES_FIRST_ROW: readonly HomeTile[] = [
  {
    id: PRODUCT_IDS.MY_DORVIKCLEAR_JOURNEY,
    title: 'my_dorvikclear_journey',
    image: global_images.treatment_monitoring,
    resizeMode: 'contain',
  },
  {
    id: PRODUCT_IDS.ASSESS_MY_SMILE,
    title: 'check_my_smile',
    image: global_images.smile_assess,
    resizeMode: 'contain',
  },
];

export const WARRANTY_TILE: HomeTile = {
  id: PRODUCT_IDS.MY_WARRANTY,
  title: 'my_warranty',
  image: global_images.activate_warranty,
  screen: 'WarrantyRedirection',
  resizeMode: 'contain',
};

export const REFER_TILE: HomeTile = {
  id: PRODUCT_IDS.REFER_OR_SHOP,
  title: 'refer_a_friend_small',
  image: global_images.refer_a_friend_revamp_img,
  screen: 'ReferAFriend',
  resizeMode: 'cover',
};

export const SHOP_TILE: HomeTile = {
  id: PRODUCT_IDS.REFER_OR_SHOP,
  title: 'shop_dorvik_now',
  image: global_images.shop_happy_img,
  screen: 'Shop',
  resizeMode: 'cover',
};

/** By what the shop rail holds; its kind is also the key of its heading. */
export const WELCOME_TEXT = {
  past_purchases: 'welcome_back_customer',
  recommended_for_you: 'welcome_customer',
} as const;

export type RailKind = keyof typeof WELCOME_TEXT;
