import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

export const sheetLook = ScaledSheet.create({
  title: {
    flexShrink: 1,
    fontFamily: fonts.PRIMARY_FONT_BOLD,
    fontSize: '18@ms',
    lineHeight: '25@ms',
    color: Colors.JAGUAR,
  },
  subHeading: {
    fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD,
    fontSize: '16@ms',
    lineHeight: '22@ms',
    color: Colors.JAGUAR,
  },
  text: {
    flexShrink: 1,
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: '14@ms',
    lineHeight: '20@ms',
    color: Colors.JAGUAR,
  },
  centred: { textAlign: 'center' },
  group: { gap: 8 },
});
