import type { ImageSourcePropType } from 'react-native';

import { global_images } from '@/core/constants/global_images';

import { PAYMENT_INSTRUMENTS } from './shopConstants';

/** The picture of a card network. Any other network gets `payment_card`. */
export const CARD_IMAGE: Readonly<Record<string, ImageSourcePropType | undefined>> = {
  [PAYMENT_INSTRUMENTS.Amex]: global_images.amex_card,
  [PAYMENT_INSTRUMENTS.MasterCard]: global_images.master_card,
  [PAYMENT_INSTRUMENTS.Visa]: global_images.visa_card,
};
