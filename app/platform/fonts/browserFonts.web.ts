import { fontWeights } from './fontWeights';

/**
 * The browser fetches a face when a text in it is first drawn, and of each face only the part that
 * holds its letters. Thai, Chinese and Japanese fall to the device's own fonts.
 */
const latin = {
  300: require('@fontsource/plus-jakarta-sans/files/plus-jakarta-sans-latin-300-normal.woff2'),
  400: require('@fontsource/plus-jakarta-sans/files/plus-jakarta-sans-latin-400-normal.woff2'),
  500: require('@fontsource/plus-jakarta-sans/files/plus-jakarta-sans-latin-500-normal.woff2'),
  600: require('@fontsource/plus-jakarta-sans/files/plus-jakarta-sans-latin-600-normal.woff2'),
  700: require('@fontsource/plus-jakarta-sans/files/plus-jakarta-sans-latin-700-normal.woff2'),
};
const vietnamese = {
  300: require('@fontsource/plus-jakarta-sans/files/plus-jakarta-sans-vietnamese-300-normal.woff2'),
  400: require('@fontsource/plus-jakarta-sans/files/plus-jakarta-sans-vietnamese-400-normal.woff2'),
  500: require('@fontsource/plus-jakarta-sans/files/plus-jakarta-sans-vietnamese-500-normal.woff2'),
  600: require('@fontsource/plus-jakarta-sans/files/plus-jakarta-sans-vietnamese-600-normal.woff2'),
  700: require('@fontsource/plus-jakarta-sans/files/plus-jakarta-sans-vietnamese-700-normal.woff2'),
};
const latinLetters =
  'U+0000-00FF,U+0131,U+0152-0153,U+02BB-02BC,U+02C6,U+02DA,U+02DC,U+2000-206F,U+20AC,U+2122,U+2191,U+2193,U+2212';
const vietnameseLetters =
  'U+0102-0103,U+0110-0111,U+0128-0129,U+0168-0169,U+01A0-01A1,U+01AF-01B0,U+0300-0301,U+0303-0304,U+0308-0309,U+0323,U+0329,U+1EA0-1EF9,U+20AB';

// Japanese breaks between phrases and never before a small kana, and the last line of a text is not
// left with a single word.
const lineBreaks =
  ':root{line-break:strict;text-wrap-style:pretty}:lang(ja){word-break:auto-phrase}';

const face = (family: string, weight: string, file: string | { uri: string }, letters: string) => {
  const address = typeof file === 'string' ? file : file.uri;
  return `@font-face{font-family:"${family}";src:url("${address}") format("woff2");font-weight:${weight};font-display:swap;unicode-range:${letters}}`;
};

export const loadFonts = () => {
  const sheet = document.createElement('style');
  const faces = Object.entries(fontWeights).map(
    ([family, weight]) =>
      face(family, weight, latin[weight], latinLetters) +
      face(family, weight, vietnamese[weight], vietnameseLetters),
  );
  sheet.textContent = faces.join('') + lineBreaks;
  document.head.append(sheet);
};

/**
 * Fetches the weights that no text has needed yet: a browser that once could not load one, for want of
 * a connection, does without it until the page is opened again.
 */
export const loadRemainingFonts = async () => {
  await Promise.allSettled(
    Object.entries(fontWeights).map(([family, weight]) =>
      document.fonts.load(`${weight} 16px "${family}"`),
    ),
  );
};
