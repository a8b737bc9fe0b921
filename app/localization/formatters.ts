import { currencyOf } from './currencies';

export const twoDigits = (value: number) => String(value).padStart(2, '0');

export function formatCurrency(amount: number | null | undefined, currencyCode = ''): string {
  if (typeof amount !== 'number' || !Number.isFinite(amount)) return '';
  const currency = currencyOf(currencyCode);
  const [whole = '', fraction = ''] = Math.abs(amount).toFixed(currency.decimals).split('.');
  const isWhole = amount === 0 || (currency.usuallyWhole && Number(fraction) === 0);
  const number =
    whole.replace(/\B(?=(\d{3})+$)/g, currency.thousands) +
    (fraction && !isWhole ? currency.decimalPoint + fraction : '');
  const sign = amount < 0 ? '-' : '';
  return currency.symbolAfter
    ? `${sign}${number}\u00a0${currency.symbol}`
    : `${sign}${currency.symbol}${number}`;
}

export function capitalizeFirstLetter(text: unknown): string {
  if (typeof text !== 'string') return '';
  return text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
}

/** As searches compare texts: many Vietnamese leave out the accents ("ban chai" for "bàn chải"). */
export const withoutAccents = (text: string) =>
  text
    .normalize('NFKD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .replaceAll('đ', 'd');

/** As a browser's `text-transform: capitalize`. Of that iPhones make "Mcdonald" and "Rm20" out of "McDonald" and "RM20". */
export const capitalizeWords = (text: string) =>
  text.replace(
    /[\p{L}\p{N}][\p{L}\p{M}\p{N}'’]*/gu,
    (word) => word.charAt(0).toUpperCase() + word.slice(1),
  );
