import { Colors } from '@/core/constants/Colors';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';

import { typography } from '../text/typography';

export const surveyStyles = ScaledSheet.create({
  content: { paddingHorizontal: '20@ms', paddingBottom: '24@ms', gap: '16@ms' },
  // The stepper's lines meet its dots where it stands 28 from the window's edges.
  steps: { paddingVertical: 6, paddingHorizontal: 28 - moderateScale(20) },
  heading: {
    ...typography.heading,
    textAlign: 'center',
  },
  picture: { width: '100%', height: 'auto', aspectRatio: 315 / 184, borderRadius: '12@ms' },
  question: { ...typography.section, textAlign: 'center' },
  questionInSmallWindow: { fontSize: '16@ms', lineHeight: '22@ms' },

  answer: { gap: '16@ms' },
  textHeader: typography.small,
  textBox: {
    minHeight: '96@ms',
    alignItems: 'stretch',
    paddingHorizontal: '14@ms',
    paddingVertical: '12@ms',
    borderColor: Colors.GRAY_90,
    borderRadius: '12@ms',
    boxShadow: 'none',
  },
  text: { lineHeight: '22@ms', textAlignVertical: 'top', color: Colors.JAGUAR },

  legend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: '20@ms',
    rowGap: 4,
  },
  legendEntry: { flexDirection: 'row', alignItems: 'center', gap: '6@ms' },
  legendDot: { width: 8, height: 8, borderRadius: 4 },
  caption: { ...typography.caption, color: Colors.VIDIV_SILVER },

  done: { alignItems: 'center', gap: '24@ms', padding: '20@ms', paddingBottom: '48@ms' },
  tick: { width: '88@ms', height: '88@ms' },
  thanks: { ...typography.body, textAlign: 'center' },
});
