const LETTER_A = 'A'.charCodeAt(0);
const REGIONAL_A = 0x1f1e6;

/** The emoji of a country's flag: its two letters in the characters for regions. */
export const flagOf = (countryCode: string) =>
  String.fromCodePoint(
    ...[...countryCode.toUpperCase()].map((letter) => letter.charCodeAt(0) - LETTER_A + REGIONAL_A),
  );
