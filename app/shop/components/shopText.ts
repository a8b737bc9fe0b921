import { font } from '@/components/text/font';
import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

/** What the shop's texts have besides the app's type. */
export const shopText = ScaledSheet.create({
  warning: font.semiBold(12, Colors.ALIZARIN),
  badge: { ...font.bold(10, Colors.WHITE), textTransform: 'uppercase' },
  struck: { textDecorationLine: 'line-through' },
});
