import { cardOutline } from '@/components/layout/cardOutline';
import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

/** From the side edges to what the page holds. */
export const EDGE = 20;

export const homeLook = ScaledSheet.create({
  card: { ...cardOutline, backgroundColor: Colors.SNOW },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
});
