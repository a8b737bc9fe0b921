import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

/** Above and below the lines: accents reach out of them, and only what lies in the box is filled. */
const ROOM = 4;

export const { gradientTextStyle, gradientTextFrame } = ScaledSheet.create({
  gradientTextStyle: {
    paddingVertical: ROOM,
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: '14@ms',
  },
  gradientTextFrame: { alignSelf: 'flex-start', marginVertical: -ROOM },
});
