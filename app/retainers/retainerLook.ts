import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

/** The kinds of text that the pages of this feature share. */
export const look = ScaledSheet.create({
  heading: {
    fontFamily: fonts.PRIMARY_FONT_BOLD,
    fontSize: '22@ms',
    lineHeight: '31@ms',
    color: Colors.JAGUAR,
  },
  display: {
    fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD,
    fontSize: '28@ms',
    lineHeight: '36@ms',
    color: Colors.JAGUAR,
  },
  section: {
    fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD,
    fontSize: '18@ms',
    lineHeight: '25@ms',
    color: Colors.JAGUAR,
  },
  strong: {
    fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD,
    fontSize: '16@ms',
    lineHeight: '22@ms',
    color: Colors.JAGUAR,
  },
  text: {
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: '16@ms',
    lineHeight: '22@ms',
    color: Colors.JAGUAR,
  },
  label: {
    fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD,
    fontSize: '14@ms',
    lineHeight: '20@ms',
    color: Colors.JAGUAR,
  },
  quiet: {
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: '14@ms',
    lineHeight: '20@ms',
    color: Colors.COMET,
  },
  caption: {
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: '12@ms',
    lineHeight: '17@ms',
    color: Colors.COMET,
  },
  dark: { color: Colors.JAGUAR },
  white: { color: Colors.WHITE },
  centred: { textAlign: 'center' },
  pressed: { opacity: 0.7 },
});
