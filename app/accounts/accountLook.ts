import { font } from '@/components/text/font';
import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

/** The texts that the sign-in and profile screens have in common. */
export const accountLook = ScaledSheet.create({
  heading: font.bold(22),
  subheading: font.semiBold(16),
  text: font.regular(16),
  note: font.regular(14, Colors.GRAY_35),
  smallPrint: font.regular(12, Colors.COMET),
  link: {
    fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD,
    color: Colors.JAGUAR,
    textDecorationLine: 'underline',
  },
});
