import { Platform } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

export const ACCENT = Colors.DEEP_SKY_BLUE;

export const staffLook = ScaledSheet.create({
  body: {
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: '16@ms',
    lineHeight: '22@ms',
    color: Colors.JAGUAR,
  },
  note: {
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: '14@ms',
    lineHeight: '20@ms',
    color: Colors.GRAY_40,
  },
  title: {
    fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD,
    fontSize: '18@ms',
    lineHeight: '25@ms',
    color: ACCENT,
  },
  semiBold: { fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD },
  centred: { textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
  fill: { flex: 1 },
  pressed: { opacity: 0.5 },
});

/** For what stays drawn out of sight: neither a screen reader nor the Tab key goes there. */
export const outOfReach = (isAway: boolean): object => ({
  'aria-hidden': isAway,
  ...(Platform.OS === 'web' && { inert: isAway }),
});
