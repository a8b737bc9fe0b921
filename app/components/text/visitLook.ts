import { cardOutline } from '@/components/layout/cardOutline';
import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { font } from './font';

/** What the screens about visits have in common. */
export const look = ScaledSheet.create({
  title: font.bold(22),
  heading: font.semiBold(18),
  strong: font.semiBold(16),
  body: font.regular(16),
  smallStrong: font.semiBold(14),
  small: font.regular(14),
  caption: font.regular(12, Colors.COMET),
  quiet: { color: Colors.COMET },
  accent: { color: Colors.CERULEAN },
  centred: { textAlign: 'center' },
  underlined: { textDecorationLine: 'underline' },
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
