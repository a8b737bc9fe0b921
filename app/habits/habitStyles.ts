import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

const touchArea = {
  minWidth: 44,
  minHeight: 44,
  alignItems: 'center',
  justifyContent: 'center',
} as const;

/** What the habit screens have in common. */
export const habitStyles = ScaledSheet.create({
  touchArea,
  /** Its ring ends where the cards end. */
  addButton: { ...touchArea, marginRight: -9 },
  buttonFrame: { minHeight: '48@ms' },
  greyButton: { backgroundColor: Colors.GRAY_92 },
  blueButton: { backgroundColor: Colors.LIGHT_BLUE },
});
