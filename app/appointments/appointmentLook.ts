import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

const regular = { fontFamily: fonts.PRIMARY_FONT_REGULAR, color: Colors.JAGUAR } as const;
const semiBold = { fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD, color: Colors.JAGUAR } as const;

/** What the screens about visits have in common. */
export const look = ScaledSheet.create({
  title: {
    fontFamily: fonts.PRIMARY_FONT_BOLD,
    fontSize: '22@ms',
    lineHeight: '31@ms',
    color: Colors.JAGUAR,
  },
  heading: { ...semiBold, fontSize: '18@ms', lineHeight: '25@ms' },
  strong: { ...semiBold, fontSize: '16@ms', lineHeight: '22@ms' },
  body: { ...regular, fontSize: '16@ms', lineHeight: '22@ms' },
  smallStrong: { ...semiBold, fontSize: '14@ms', lineHeight: '20@ms' },
  small: { ...regular, fontSize: '14@ms', lineHeight: '20@ms' },
  caption: { ...regular, fontSize: '12@ms', lineHeight: '17@ms', color: Colors.COMET },
  quiet: { color: Colors.COMET },
  accent: { color: Colors.CERULEAN },
  centred: { textAlign: 'center' },
  underlined: { textDecorationLine: 'underline' },
  shrinks: { flexShrink: 1 },
  fills: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  touchable: { minHeight: 44, justifyContent: 'center' },
  touchableRow: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  page: { paddingHorizontal: 20, gap: 24 },
  group: { gap: 12 },
  divider: { height: 1, backgroundColor: Colors.GRAY_92 },
  card: {
    padding: '16@ms',
    borderWidth: 1,
    borderColor: Colors.GRAY_92,
    borderRadius: 12,
    backgroundColor: Colors.SNOW,
  },
});
