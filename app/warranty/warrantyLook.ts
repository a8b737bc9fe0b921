import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

const textOf = (fontFamily: string, size: number, color: string = Colors.JAGUAR) =>
  ({
    fontFamily,
    fontSize: `${size}@ms`,
    lineHeight: `${Math.round(size * 1.4)}@ms`,
    color,
  }) as const;

/** What the warranty's pages have in common. */
export const look = ScaledSheet.create({
  heading: textOf(fonts.PRIMARY_FONT_BOLD, 28),
  section: textOf(fonts.PRIMARY_FONT_SEMI_BOLD, 20),
  subtitle: textOf(fonts.PRIMARY_FONT_MEDIUM, 16),
  body: textOf(fonts.PRIMARY_FONT_REGULAR, 16),
  name: textOf(fonts.PRIMARY_FONT_MEDIUM, 14),
  text: textOf(fonts.PRIMARY_FONT_REGULAR, 14),
  quiet: textOf(fonts.PRIMARY_FONT_REGULAR, 14, Colors.GRAY_40),
  caption: textOf(fonts.PRIMARY_FONT_REGULAR, 12, Colors.GRAY_40),
  strong: { fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD },
  underlined: { textDecorationLine: 'underline' },
  centred: { textAlign: 'center' },
  /** The groups of a page, one under the other. */
  groups: { gap: 24, paddingHorizontal: 24 },
  group: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
  panel: { padding: 16, borderRadius: 8, backgroundColor: Colors.WHITE_SMOKE },
  divider: { height: 1, backgroundColor: Colors.GRAY_92 },
  /** For a `CustomButton`, which would fill its parent. */
  buttonFrame: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', minHeight: '48@ms' },
  buttonText: textOf(fonts.PRIMARY_FONT_SEMI_BOLD, 16),
});
