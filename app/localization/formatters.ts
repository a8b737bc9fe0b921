import { currencyOf } from './currencies';
import dayjs from './dayjs';
import { reverseDateLocalesChinese } from './languageLists';

const ENGLISH_MONTHS = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];

export const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Always eight characters, "09:07 am": the time wheels read hour, minute and half-day by place. */
export function formatTime(date: Date): string {
  const hours = date.getHours();
  const halfDay = hours >= 12 ? 'pm' : 'am';
  return `${twoDigits(hours % 12 || 12)}:${twoDigits(date.getMinutes())} ${halfDay}`;
}

/** Without a pattern, the date is written in English in every language: "05 March 2024". */
export function formatDate(date: Date | string | number | null | undefined, pattern?: string) {
  // dayjs reads a missing date as now.
  if (date === null || date === undefined || date === '') return '';
  const value = dayjs(date);
  if (!value.isValid()) return '';
  if (pattern) return value.format(pattern);
  return `${twoDigits(value.date())} ${ENGLISH_MONTHS[value.month()]} ${value.year()}`;
}

/** Rewrites a date text. What follows the input pattern, such as a time zone, is ignored. */
export function applyDateFormat(
  date: string | null | undefined,
  outputPattern: string,
  inputPattern: string,
): string {
  if (!date) return '';
  const value = dayjs(date, inputPattern);
  return value.isValid() ? value.format(outputPattern) : '';
}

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

type DateParts = {
  date: string | number;
  month: string | number;
  year: string | number;
  locale: string;
};

export function getDateByLocale({ date, month, year, locale }: DateParts): string {
  return reverseDateLocalesChinese.includes(locale)
    ? `${year}年 ${month}月 ${date}日`
    : `${date} ${month} ${year}`;
}

export function capitalizeFirstLetter(text: unknown): string {
  if (typeof text !== 'string') return '';
  return text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
}
