import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

export const CARD_PADDING = 16;
export const CHECK_SIZE = 48;

export const cardStyles = ScaledSheet.create({
  card: { borderRadius: 12 },
  active: { backgroundColor: Colors.LIGHT_BLUE_20 },
  inactive: { backgroundColor: Colors.SOLITUDE },
  completed: { backgroundColor: Colors.WHISPER },
  sample: { backgroundColor: Colors.WHITE },
  row: {
    minHeight: '88@ms',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: CARD_PADDING,
  },
  texts: { flex: 1, paddingTop: 4, paddingBottom: 14 },
  check: { width: CHECK_SIZE, height: CHECK_SIZE, alignItems: 'center', justifyContent: 'center' },
});
