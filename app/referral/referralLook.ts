import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

export const HEADING_GRADIENT = [Colors.PURPLE_HEART, Colors.BITTERSWEET_1] as const;

export const look = ScaledSheet.create({
  heading: {
    fontFamily: fonts.PRIMARY_FONT_BOLD,
    fontSize: '22@ms',
    lineHeight: '31@ms',
    color: Colors.JAGUAR,
  },
  section: {
    fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD,
    fontSize: '18@ms',
    lineHeight: '25@ms',
    color: Colors.JAGUAR,
  },
  body: {
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: '16@ms',
    lineHeight: '22@ms',
    color: Colors.JAGUAR,
  },
  small: {
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: '14@ms',
    lineHeight: '20@ms',
    color: Colors.JAGUAR,
  },
  caption: {
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: '12@ms',
    lineHeight: '17@ms',
    color: Colors.COMET,
  },
  strong: { fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD },
  link: { color: Colors.CERULEAN, textDecorationLine: 'underline' },
  onDark: { color: Colors.WHITE },
  centred: { textAlign: 'center' },
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  group: { gap: 12 },
  groups: { gap: 24 },
  greyBox: { paddingHorizontal: 16, borderRadius: 12, backgroundColor: Colors.GHOST_WHITE_1 },
  lineAbove: { borderTopWidth: 1, borderTopColor: Colors.GRAY_90 },
  pressed: { opacity: 0.7 },
  disabled: { opacity: 0.4 },
});
