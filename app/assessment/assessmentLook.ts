import { font } from '@/components/text/font';
import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

/** What the assessment's screens have in common. */
export const assessmentLook = ScaledSheet.create({
  column: { paddingHorizontal: 24 },
  heading: { ...font.bold(22), textAlign: 'center' },
  text: font.regular(16),
  note: font.regular(14),
  bold: { fontFamily: fonts.PRIMARY_FONT_BOLD },
  dimmed: { color: Colors.GRAY_35 },
  centred: { textAlign: 'center' },
  link: { color: Colors.CERULEAN, textDecorationLine: 'underline' },
  label: { marginTop: 24, marginBottom: 8 },
  field: {
    minHeight: '48@ms',
    paddingHorizontal: '14@ms',
    borderWidth: 1,
    borderColor: Colors.GRAY_90,
    borderRadius: '8@ms',
    boxShadow: 'none',
  },
  submit: { marginTop: '40@ms' },
  pressed: { opacity: 0.6 },
});
