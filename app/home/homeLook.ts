import { cardOutline } from '@/components/layout/cardOutline';
import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

/** From the side edges to what the page holds. */
export const EDGE = 20;

export const homeLook = ScaledSheet.create({
  card: { ...cardOutline, backgroundColor: Colors.SNOW },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
  // As high as a product of the shop: what lies below stays where it is when they come.
  awaitedProducts: { width: '300@ms', height: '273@ms', borderRadius: 12 },
});
