const FAMILY = 'Country Flags';

const files: { flags: string | { uri: string } } = {
  flags: require('country-flag-emoji-polyfill/dist/TwemojiCountryFlags.woff2'),
};
const address = typeof files.flags === 'string' ? files.flags : files.flags.uri;

// Windows and many other computers draw a flag as its two letters. The browser fetches the font
// when the first flag is drawn.
const sheet = document.createElement('style');
sheet.textContent = `@font-face{font-family:"${FAMILY}";src:url("${address}") format("woff2");unicode-range:U+1F1E6-1F1FF}`;
document.head.append(sheet);

// This font's flags stand higher than letters do.
export const flagStyle = { fontFamily: FAMILY, top: 2 };
