import { cardOutline } from '@/components/layout/cardOutline';
import { font } from '@/components/text/font';
import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

const text = font.regular(16);

/** What the screens of a treatment's start have in common. */
export const startLook = ScaledSheet.create({
  body: { gap: 24, paddingHorizontal: 20 },
  text,
  lead: { ...text, color: Colors.COMET },
  label: { ...text, fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD },
  panel: { ...cardOutline, overflow: 'hidden' },
  pressed: { opacity: 0.6 },
});
