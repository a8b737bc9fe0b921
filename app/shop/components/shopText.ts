import { font } from '@/components/text/font';
import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

/** The type of the shop's pages and cards. */
export const shopText = ScaledSheet.create({
  heading: font.bold(22),
  section: font.semiBold(18),
  large: font.semiBold(16),
  strong: font.semiBold(14),
  medium: font.medium(14),
  body: font.regular(14),
  caption: font.regular(12, Colors.COMET),
  warning: font.medium(12, Colors.ALIZARIN),
  badge: { ...font.bold(10, Colors.WHITE), textTransform: 'uppercase' },
  accent: { color: Colors.CERULEAN },
  capitals: { textTransform: 'capitalize' },
  struck: { textDecorationLine: 'line-through' },
});
