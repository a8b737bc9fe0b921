import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { font } from './font';

/** The app's type scale, by what a text is. The second half goes on top of one of the first. */
export const typography = ScaledSheet.create({
  /** The page's one heading. */
  heading: font.bold(22),
  /** Heads a section, a sheet or an empty state. */
  section: font.semiBold(18),
  /** What people read and type, and what stands out in it: a card's or a row's name. */
  body: font.regular(16),
  strong: font.semiBold(16),
  /** The rest, and what stands out in it: a field's label, a price. */
  small: font.regular(14),
  smallStrong: font.semiBold(14),
  /** What explains the rest. */
  note: font.regular(14, Colors.COMET),
  caption: font.regular(12, Colors.COMET),
  captionStrong: font.semiBold(12),

  semiBold: { fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD },
  quiet: { color: Colors.COMET },
  accent: { color: Colors.CERULEAN },
  onDark: { color: Colors.WHITE },
  link: { color: Colors.CERULEAN, textDecorationLine: 'underline' },
  underlined: { textDecorationLine: 'underline' },
  centred: { textAlign: 'center' },
});
