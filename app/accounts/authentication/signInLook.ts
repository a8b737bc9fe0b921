import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/scaledSizes';

/** The texts that the sign-in screens have in common. */
export const signInLook = ScaledSheet.create({
  heading: {
    fontFamily: fonts.PRIMARY_FONT_BOLD,
    fontSize: '22@ms',
    lineHeight: '31@ms',
    color: Colors.JAGUAR,
  },
  text: {
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: '16@ms',
    lineHeight: '23@ms',
    color: Colors.GRAY_35,
  },
  note: {
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: '14@ms',
    lineHeight: '20@ms',
    color: Colors.GRAY_35,
  },
  link: {
    fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD,
    color: Colors.JAGUAR,
    textDecorationLine: 'underline',
  },
});
