import { font } from '@/components/text/font';
import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

/** The kinds of text that the pages of this feature share. */
export const look = ScaledSheet.create({
  heading: font.bold(22),
  display: {
    fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD,
    fontSize: '28@ms',
    lineHeight: '36@ms',
    color: Colors.JAGUAR,
  },
  section: font.semiBold(18),
  strong: font.semiBold(16),
  text: font.regular(16),
  label: font.semiBold(14),
  quiet: font.regular(14, Colors.COMET),
  caption: font.regular(12, Colors.COMET),
  dark: { color: Colors.JAGUAR },
  white: { color: Colors.WHITE },
  centred: { textAlign: 'center' },
  pressed: { opacity: 0.7 },
});
