import { font } from '@/components/text/font';
import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

/** What the habit screens have in common. */
export const habitStyles = ScaledSheet.create({
  title: font.bold(22),
  section: font.semiBold(18),
  strong: font.semiBold(16),
  body: font.regular(16),
  small: font.regular(14),
  touchArea: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  buttonFrame: { minHeight: '48@ms' },
  greyButton: { backgroundColor: Colors.GRAY_92 },
  blueButton: { backgroundColor: Colors.LIGHT_BLUE },
  onBlue: { color: Colors.WHITE },
});
