import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

const type = (fontFamily: string, size: number, color: string = Colors.JAGUAR) => ({
  fontFamily,
  fontSize: `${size}@ms` as const,
  lineHeight: `${Math.round(size * 1.4)}@ms` as const,
  color,
});

/** The type of the shop's pages and cards. */
export const shopText = ScaledSheet.create({
  heading: type(fonts.PRIMARY_FONT_BOLD, 22),
  section: type(fonts.PRIMARY_FONT_SEMI_BOLD, 18),
  large: type(fonts.PRIMARY_FONT_SEMI_BOLD, 16),
  strong: type(fonts.PRIMARY_FONT_SEMI_BOLD, 14),
  medium: type(fonts.PRIMARY_FONT_MEDIUM, 14),
  body: type(fonts.PRIMARY_FONT_REGULAR, 14),
  caption: type(fonts.PRIMARY_FONT_REGULAR, 12, Colors.COMET),
  warning: type(fonts.PRIMARY_FONT_MEDIUM, 12, Colors.ALIZARIN),
  badge: { ...type(fonts.PRIMARY_FONT_BOLD, 10, Colors.WHITE), textTransform: 'uppercase' },
  accent: { color: Colors.CERULEAN },
  capitals: { textTransform: 'capitalize' },
  struck: { textDecorationLine: 'line-through' },
});
