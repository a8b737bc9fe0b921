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
