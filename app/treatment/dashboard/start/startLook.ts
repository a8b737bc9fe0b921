import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

const text = {
  fontFamily: fonts.PRIMARY_FONT_REGULAR,
  fontSize: '16@ms',
  lineHeight: '22@ms',
  color: Colors.JAGUAR,
} as const;

/** What the screens of a treatment's start have in common. */
export const startLook = ScaledSheet.create({
  body: { gap: 24, paddingHorizontal: 20 },
  text,
  lead: { ...text, color: Colors.COMET },
  label: { ...text, fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD },
  panel: { borderWidth: 1, borderColor: Colors.GRAY_92, borderRadius: 12, overflow: 'hidden' },
  pressed: { opacity: 0.6 },
});
