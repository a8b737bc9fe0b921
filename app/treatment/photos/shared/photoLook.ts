import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

const regular = { fontFamily: fonts.PRIMARY_FONT_REGULAR, color: Colors.JAGUAR };
const semiBold = { fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD, color: Colors.JAGUAR };

/** What the photo screens have in common. */
export const photoLook = ScaledSheet.create({
  heading: {
    ...regular,
    fontFamily: fonts.PRIMARY_FONT_BOLD,
    fontSize: '22@ms',
    lineHeight: '31@ms',
  },
  section: { ...semiBold, fontSize: '18@ms', lineHeight: '25@ms' },
  strong: { ...semiBold, fontSize: '16@ms', lineHeight: '23@ms' },
  text: { ...regular, fontSize: '16@ms', lineHeight: '23@ms' },
  note: { ...regular, fontSize: '14@ms', lineHeight: '20@ms', color: Colors.GRAY_35 },
  onDark: { ...regular, fontSize: '14@ms', lineHeight: '20@ms', color: Colors.WHITE },
  centred: { textAlign: 'center' },
  pressed: { opacity: 0.6 },
});
