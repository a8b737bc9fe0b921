import { twoDigits } from '@/localization/formatters';

import { CODE_LENGTH } from './oneTimePasswords';

/** The code after characters have come in: typed, filled in by the phone, or pasted. */
export const enterCharacters = (code: string, characters: string): string => {
  // A code that was copied from a message often has a blank beside it.
  const entered = characters.trim();
  if (entered.length > CODE_LENGTH) return '';
  if (!/^\d+$/.test(entered)) return code;
  return entered.length === CODE_LENGTH ? entered : (code + entered).slice(0, CODE_LENGTH);
};

/** The same number with all but its last two digits hidden. */
export const maskedNumber = (phoneCode: string, number: string) =>
  `${phoneCode} ${'*'.repeat(Math.max(0, number.length - 2))} ${number.slice(-2)}`;

/** "1:59" */
export const clockTime = (milliseconds: number) => {
  const seconds = Math.floor(milliseconds / 1000);
  return `${Math.floor(seconds / 60)}:${twoDigits(seconds % 60)}`;
};
