import { font } from '@/components/text/font';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

export const sheetLook = ScaledSheet.create({
  title: { ...font.bold(18), flexShrink: 1 },
  subHeading: font.semiBold(16),
  text: { ...font.regular(14), flexShrink: 1 },
  centred: { textAlign: 'center' },
  group: { gap: 8 },
});
