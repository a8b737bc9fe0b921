import { hasForbiddenCharacter } from './names';

export const isValidBankName = (text = ''): boolean =>
  !hasForbiddenCharacter(text) && text.replaceAll(' ', '').length >= 3;

/** Banks write the holder in Latin letters: at least three of them on one line. */
export const isValidBankAccountName = (text = ''): boolean =>
  !hasForbiddenCharacter(text) && !/\d/.test(text) && /(?:[a-z][^a-z\r\n]*){3}/i.test(text);

/** Digits, in groups as people write them. */
export const isValidBankAccountNumber = (text = ''): boolean =>
  /^[\d -]+$/.test(text) && !text.includes('  ') && text.replace(/\D/g, '').length >= 7;
