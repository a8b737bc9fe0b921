import { Colors } from '@/core/constants/Colors';

const imageStyle = { aspectRatio: 27 / 37 } as const;

/** Texts and pictures stand here by their keys: the language may change after this has loaded. */
export const ONBOARDING_CAROUSEL_DATA = [
  {
    id: 1,
    backgroundColors: [Colors.NAVY_BLUE_2, Colors.DODGER_BLUE_2],
    gradientAngle: 180,
    caption: 'refill_purchase_see_your_smile_transform',
    content: 'refill_purchase_book_appointments_track_aligner_montior',
    image: 'exclusive_promotions',
    bottomTabImage: 'bottomSheetBlue',
    imageStyle,
  },
  {
    id: 2,
    backgroundColors: [Colors.PERSIAN_GREEN, Colors.MEDIUM_TURQUOISE],
    gradientAngle: 192,
    caption: 'refill_purchase_shop_oral_products',
    content: 'refill_purchase_browse_our_full_products',
    image: 'shop_oral_care',
    bottomTabImage: 'bottomSheetGreen',
    imageStyle,
  },
  {
    id: 3,
    backgroundColors: [Colors.TURBO, Colors.PUMPKIN],
    gradientAngle: 0,
    caption: 'refill_purchase_activate_your_warranty',
    content: 'refill_purchase_activate_your_warranty_content',
    image: 'activate_warranty_onboarding',
    bottomTabImage: 'bottomSheetOrange',
    imageStyle,
  },
] as const;
