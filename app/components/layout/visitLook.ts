import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { cardOutline } from './cardOutline';

/** What the screens about visits have in common, besides their type. */
export const look = ScaledSheet.create({
  // In the browser a long word would keep its width.
  shrinks: { flexShrink: 1, minWidth: 0 },
  fills: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  touchable: { minHeight: 44, justifyContent: 'center' },
  touchableRow: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  page: { paddingHorizontal: 20, gap: 24 },
  group: { gap: 12 },
  divider: { height: 1, backgroundColor: Colors.GRAY_92 },
  card: { ...cardOutline, padding: '16@ms', backgroundColor: Colors.SNOW },
});
