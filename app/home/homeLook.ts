import { cardOutline } from '@/components/layout/cardOutline';
import { font } from '@/components/text/font';
import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

/** From the side edges to what the page holds. */
export const EDGE = 20;

export const homeLook = ScaledSheet.create({
  heading: font.semiBold(18),
  label: font.medium(16),
  text: font.regular(14, Colors.COMET),
  card: { ...cardOutline, backgroundColor: Colors.SNOW },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
});
