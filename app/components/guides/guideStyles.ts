import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { typography } from '../text/typography';

const row = { flexDirection: 'row', alignItems: 'center' } as const;

// A triangle: the border of a box without a size.
const pointer = {
  width: 0,
  height: 0,
  alignSelf: 'center',
  borderLeftWidth: 10,
  borderRightWidth: 10,
  borderLeftColor: Colors.TRANSPARENT,
  borderRightColor: Colors.TRANSPARENT,
} as const;

/** The look of a guided tour's bubble. */
export const guideStyles = ScaledSheet.create({
  bubble: {
    width: '100%',
    minHeight: '150@ms',
    justifyContent: 'space-between',
    padding: '20@ms',
    paddingBottom: '16@ms',
    borderRadius: '12@ms',
    backgroundColor: Colors.WHITE,
  },
  upPointer: {
    ...pointer,
    marginBottom: -1,
    borderBottomWidth: 12,
    borderBottomColor: Colors.WHITE,
  },
  downPointer: { ...pointer, marginTop: -1, borderTopWidth: 12, borderTopColor: Colors.WHITE },
  heading: typography.section,
  content: { ...typography.small, marginTop: '8@ms' },
  // With large texts the dots stand over the buttons.
  bottomRow: {
    ...row,
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    rowGap: 8,
    marginTop: '16@ms',
  },
  buttons: row,
  dotRow: { marginRight: 'auto', marginLeft: '-5@ms', paddingVertical: 0 },
  activeDot: {
    width: '8@ms',
    height: '8@ms',
    marginHorizontal: '4@ms',
    borderRadius: '4@ms',
    backgroundColor: Colors.LIGHT_BLUE,
  },
  inactiveDot: {
    width: '8@ms',
    height: '8@ms',
    marginHorizontal: '2@ms',
    borderRadius: '4@ms',
    backgroundColor: Colors.GRAY_40,
  },
  skip: { minHeight: 44, justifyContent: 'center', paddingHorizontal: '16@ms' },
  skipText: { ...typography.smallStrong, color: Colors.COMET },
  buttonFrame: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', minWidth: '92@ms', minHeight: 44 },
  button: { backgroundColor: Colors.LIGHT_BLUE },
  buttonText: { ...typography.smallStrong, color: Colors.WHITE },

  referralGuideHeader: { ...typography.smallStrong, marginTop: '12@ms' },
  referralGuideContet: typography.small,
});
