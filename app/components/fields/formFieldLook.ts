import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { typography } from '../text/typography';

/** What the fields of a form have in common, whatever stands in their boxes. */
export const fieldLook = ScaledSheet.create({
  label: { ...typography.smallStrong, marginBottom: '8@ms' },
  box: {
    minHeight: '50@mvs',
    paddingHorizontal: '14@ms',
    borderWidth: 1,
    borderColor: Colors.GRAY_90,
    borderRadius: '8@ms',
    backgroundColor: Colors.WHITE,
  },
  text: {
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: '16@ms',
    color: Colors.JAGUAR,
  },
  focusedBox: { borderColor: Colors.LIGHT_BLUE },
  lockedBox: { backgroundColor: Colors.WHITE_SMOKE_1 },
  lockedText: { color: Colors.GRAY_35 },
  failedBox: { borderColor: Colors.ALIZARIN },
  failedText: { color: Colors.ALIZARIN },
});
