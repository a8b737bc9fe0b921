import { font } from '@/components/text/font';
import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

/** What the pages of this feature share, besides the app's type. */
export const look = ScaledSheet.create({
  /** Over a picture as large as the screen, and for a price. */
  display: font.semiBold(28),
  dark: { color: Colors.JAGUAR },
  pressed: { opacity: 0.7 },
});
