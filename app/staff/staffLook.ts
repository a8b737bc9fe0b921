import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

export const ACCENT = Colors.DEEP_SKY_BLUE;

export const staffLook = ScaledSheet.create({
  title: { ...typography.section, color: ACCENT },
  row: { flexDirection: 'row', alignItems: 'center' },
  fill: { flex: 1 },
  pressed: { opacity: 0.5 },
});
