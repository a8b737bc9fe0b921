import { font } from '@/components/text/font';
import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

/** What the warranty's pages have in common. */
export const look = ScaledSheet.create({
  heading: font.bold(28),
  section: font.semiBold(20),
  subtitle: font.medium(16),
  body: font.regular(16),
  name: font.medium(14),
  text: font.regular(14),
  quiet: font.regular(14, Colors.COMET),
  caption: font.regular(12, Colors.COMET),
  strong: { fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD },
  underlined: { textDecorationLine: 'underline' },
  centred: { textAlign: 'center' },
  /** The groups of a page, one under the other. */
  groups: { gap: 24, paddingHorizontal: 24 },
  group: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1, minWidth: 0 },
  panel: { padding: 16, borderRadius: 8, backgroundColor: Colors.WHITE_SMOKE },
  divider: { height: 1, backgroundColor: Colors.GRAY_92 },
  /** For a `CustomButton`, which would fill its parent. */
  buttonFrame: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', minHeight: '48@ms' },
  buttonText: font.semiBold(16),
});
