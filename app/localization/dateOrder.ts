import { formatDate } from './formatters';
import { getLanguage } from './translations';

/** Japanese and Chinese go from the year to the day. */
export const isYearFirst = () => /^(ja|zh)/.test(getLanguage());

/** The title of a calendar's page: "March 2024", "2024年3月". */
export const monthTitle = (monthName: string, year: number) => {
  if (isYearFirst()) return `${year}年${monthName}`;
  return getLanguage() === 'vi' ? `${monthName} năm ${year}` : `${monthName} ${year}`;
};

/** A day in full, as it is read out: "Tuesday, March 5, 2024", "2024年3月5日 火曜日". */
export const fullDay = (day: Date | string) =>
  formatDate(day, isYearFirst() ? 'LL dddd' : 'dddd, LL');

/** What the patterns that put the day first become in Japanese and Chinese. */
const yearFirst: Readonly<Record<string, string>> = {
  'DD MMMM YYYY': 'YYYY年M月D日',
  'DD MMM YYYY': 'YYYY年M月D日',
  'Do MMMM YYYY': 'YYYY年M月D日',
  'MMM DD, YYYY': 'YYYY年M月D日',
  'DD/MM/YYYY': 'YYYY/MM/DD',
  'DD/MM HH:mm': 'MM/DD HH:mm',
  'DD MMM': 'M月D日',
  'ddd, DD MMM': 'M月D日(ddd)',
  'DD MMM, ddd': 'M月D日(ddd)',
  'dddd, DD MMM': 'M月D日 dddd',
  'dddd, D MMMM, h:mm A': 'M月D日 dddd Ah:mm',
  'D MMM YYYY, h:mm A': 'YYYY年M月D日 Ah:mm',
  'D MMM YYYY h:mm A': 'YYYY年M月D日 Ah:mm',
  'hh:mm A': 'Ah:mm',
  'h:mm a': 'Ah:mm',
};

/** The pattern for a date that people read. What is sent keeps its pattern as it is. */
export const shown = (pattern: string) =>
  isYearFirst() ? (yearFirst[pattern] ?? pattern) : pattern;
