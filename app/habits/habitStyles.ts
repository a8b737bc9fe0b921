import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

const regular = { fontFamily: fonts.PRIMARY_FONT_REGULAR, color: Colors.JAGUAR } as const;
const semiBold = { fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD, color: Colors.JAGUAR } as const;

/** What the habit screens have in common. */
export const habitStyles = ScaledSheet.create({
  title: {
    ...semiBold,
    fontFamily: fonts.PRIMARY_FONT_BOLD,
    fontSize: '22@ms',
    lineHeight: '31@ms',
  },
  section: { ...semiBold, fontSize: '18@ms', lineHeight: '25@ms' },
  strong: { ...semiBold, fontSize: '16@ms', lineHeight: '22@ms' },
  body: { ...regular, fontSize: '16@ms', lineHeight: '23@ms' },
  small: { ...regular, fontSize: '14@ms', lineHeight: '20@ms' },
  link: { ...semiBold, fontSize: '14@ms', lineHeight: '20@ms', color: Colors.LIGHT_BLUE },
  touchArea: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  buttonFrame: { minHeight: '48@ms' },
  greyButton: { backgroundColor: Colors.GRAY_92 },
  blueButton: { backgroundColor: Colors.LIGHT_BLUE },
  onBlue: { color: Colors.WHITE },
});
