/*
 * Keeps the styles and heading colours that several referral screens share.
 */
import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

export const HEADING_GRADIENT = [Colors.PURPLE_HEART, Colors.BITTERSWEET_1] as const;

/**
 * In fill, minWidth 0 lets a long text shrink inside a row; on the web a flex item would otherwise
 * stay as wide as its content.
 */
export const look = ScaledSheet.create({
  fill: { flex: 1, minWidth: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  group: { gap: 12 },
  groups: { gap: 24 },
  greyBox: { paddingHorizontal: 16, borderRadius: 12, backgroundColor: Colors.GHOST_WHITE_1 },
  lineAbove: { borderTopWidth: 1, borderTopColor: Colors.GRAY_90 },
  pressed: { opacity: 0.7 },
  disabled: { opacity: 0.4 },
});
