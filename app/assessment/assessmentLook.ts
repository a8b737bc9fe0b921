import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

/** What the assessment's screens have in common. */
export const assessmentLook = ScaledSheet.create({
  column: { paddingHorizontal: 24 },
  label: { marginTop: 24, marginBottom: 8 },
  field: {
    // As high as the phone field and the lists below it.
    minHeight: '50@mvs',
    paddingHorizontal: '14@ms',
    borderWidth: 1,
    borderColor: Colors.GRAY_90,
    borderRadius: '8@ms',
    boxShadow: 'none',
  },
  submit: { marginTop: '40@ms' },
  pressed: { opacity: 0.6 },
});
