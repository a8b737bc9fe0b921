import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

export const { gradientTextStyle } = ScaledSheet.create({
  gradientTextStyle: { fontFamily: fonts.PRIMARY_FONT_REGULAR, fontSize: '14@ms' },
});
