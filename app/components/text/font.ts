import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';

const inFamily =
  (fontFamily: string) =>
  (size: number, color: string = Colors.JAGUAR) => ({
    fontFamily,
    fontSize: `${size}@ms` as const,
    lineHeight: `${Math.round(size * 1.4)}@ms` as const,
    color,
  });

/**
 * Type for a `ScaledSheet`: moderately scaled, on lines 1.4 times as high. Screens take theirs from
 * `typography`; this is for the few texts outside the scale.
 */
export const font = {
  regular: inFamily(fonts.PRIMARY_FONT_REGULAR),
  medium: inFamily(fonts.PRIMARY_FONT_MEDIUM),
  semiBold: inFamily(fonts.PRIMARY_FONT_SEMI_BOLD),
  bold: inFamily(fonts.PRIMARY_FONT_BOLD),
};
