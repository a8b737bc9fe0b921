import { font } from '@/components/text/font';
import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

/** What the photo screens have in common. */
export const photoLook = ScaledSheet.create({
  heading: font.bold(22),
  section: font.semiBold(18),
  strong: font.semiBold(16),
  text: font.regular(16),
  note: font.regular(14, Colors.GRAY_35),
  onDark: font.regular(14, Colors.WHITE),
  centred: { textAlign: 'center' },
  pressed: { opacity: 0.6 },
});
