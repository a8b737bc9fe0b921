import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

/** The texts that the sign-in and profile screens have in common. */
export const accountLook = ScaledSheet.create({
  heading: {
    fontFamily: fonts.PRIMARY_FONT_BOLD,
    fontSize: '22@ms',
    lineHeight: '31@ms',
    color: Colors.JAGUAR,
  },
  subheading: {
    fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD,
    fontSize: '16@ms',
    lineHeight: '23@ms',
    color: Colors.JAGUAR,
  },
  text: {
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: '16@ms',
    lineHeight: '23@ms',
    color: Colors.JAGUAR,
  },
  note: {
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: '14@ms',
    lineHeight: '20@ms',
    color: Colors.GRAY_35,
  },
  smallPrint: {
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: '12@ms',
    lineHeight: '17@ms',
    color: Colors.GRAY_40,
  },
  link: {
    fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD,
    color: Colors.JAGUAR,
    textDecorationLine: 'underline',
  },
});
