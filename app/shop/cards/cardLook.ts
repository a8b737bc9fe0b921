import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

/** What the cards of a product and of a bundle share, so that they line up. */
export const cardLook = ScaledSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  image: {
    width: '64@ms',
    height: '64@ms',
    borderRadius: 8,
    backgroundColor: Colors.GHOST_WHITE_1,
  },
  content: { flex: 1, gap: 2 },
  lastLine: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    marginTop: 6,
  },
  prices: { flexGrow: 1, flexBasis: 0, minWidth: '80@ms', justifyContent: 'flex-end' },
  pricesBelow: { minWidth: '100%' },
});
