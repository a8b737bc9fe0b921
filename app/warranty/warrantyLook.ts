import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

/** What the warranty's pages have in common, besides their type. */
export const look = ScaledSheet.create({
  /** The groups of a page, one under the other. */
  groups: { gap: 24, paddingHorizontal: 24 },
  group: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1, minWidth: 0 },
  panel: { padding: 16, borderRadius: 8, backgroundColor: Colors.WHITE_SMOKE },
  divider: { height: 1, backgroundColor: Colors.GRAY_92 },
  /** For a `CustomButton`, which would fill its parent. */
  buttonFrame: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', minHeight: '48@ms' },
});
