import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

/** From the side edges to what the page holds. */
export const EDGE = 20;

export const homeLook = ScaledSheet.create({
  heading: {
    fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD,
    fontSize: '18@ms',
    lineHeight: '25@ms',
    color: Colors.JAGUAR,
  },
  label: {
    fontFamily: fonts.PRIMARY_FONT_MEDIUM,
    fontSize: '16@ms',
    lineHeight: '22@ms',
    color: Colors.JAGUAR,
  },
  text: {
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: '14@ms',
    lineHeight: '20@ms',
    color: Colors.GRAY_40,
  },
  card: {
    borderWidth: 1,
    borderColor: Colors.GRAY_92,
    borderRadius: 12,
    backgroundColor: Colors.SNOW,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
  guideStyle: { marginTop: '62@mvs' },
});
