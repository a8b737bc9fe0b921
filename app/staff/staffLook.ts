import { font } from '@/components/text/font';
import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

export const ACCENT = Colors.DEEP_SKY_BLUE;

export const staffLook = ScaledSheet.create({
  body: font.regular(16),
  note: font.regular(14, Colors.COMET),
  title: font.semiBold(18, ACCENT),
  semiBold: { fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD },
  centred: { textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
  fill: { flex: 1 },
  pressed: { opacity: 0.5 },
});
