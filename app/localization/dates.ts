import type { ConfigType } from 'dayjs';

import dayjs from './dayjs';
import { getLanguage } from './translations';

/** Japanese and Chinese go from the year to the day. */
export const isYearFirst = () => /^(ja|zh)/.test(getLanguage());

/** How people read dates and times, and how they do in Japanese and Chinese. */
const yearFirst = {
  'D MMM YYYY': 'YYYY年 M月 D日',
  'DD MMM YYYY': 'YYYY年M月D日',
  'DD MMMM YYYY': 'YYYY年M月D日',
  'Do MMMM YYYY': 'YYYY年M月D日',
  'MMM DD, YYYY': 'YYYY年M月D日',
  'DD/MM/YYYY': 'YYYY/MM/DD',
  'DD MMM': 'M月D日',
  'ddd, DD MMM': 'M月D日(ddd)',
  'DD MMM, ddd': 'M月D日(ddd)',
  'dddd, DD MMM': 'M月D日 dddd',
  'dddd, LL': 'LL dddd',
  dddd: 'dddd',
  'DD/MM HH:mm': 'MM/DD HH:mm',
  'dddd, D MMMM, h:mm A': 'M月D日 dddd Ah:mm',
  'D MMM YYYY, h:mm A': 'YYYY年M月D日 Ah:mm',
  'D MMM YYYY h:mm A': 'YYYY年M月D日 Ah:mm',
  'hh:mm A': 'Ah:mm',
  'hh:mm a': 'Ah:mm',
  'h:mm a': 'Ah:mm',
} as const;

export type DatePattern = keyof typeof yearFirst;

const patternIn = (language: string, pattern: DatePattern): string => {
  if (isYearFirst()) return yearFirst[pattern];
  // The month before the day is how English has it.
  const dayFirst = language.startsWith('en') ? pattern : pattern.replace('MMM DD,', 'DD MMM');
  return language === 'vi' ? dayFirst.replace('M YYYY', 'M [năm] YYYY') : dayFirst;
};

/** A date for people, in the words and the order of their language; nothing for a missing one. */
export const formatDate = (date: ConfigType, pattern: DatePattern) => {
  // dayjs reads a missing date as now.
  const value = dayjs(date ?? null);
  if (!value.isValid()) return '';
  const language = getLanguage();
  const written = patternIn(language, pattern);
  // In Japanese, noon is "午後0:00".
  const hour = `A[${value.hour() % 12}]:`;
  const text = value.format(language === 'ja' ? written.replace('Ah:', hour) : written);
  // Vietnamese weekdays begin small.
  return text.charAt(0).toUpperCase() + text.slice(1);
};

/** Rewrites a date text as it stands: what follows the input pattern, such as a zone, is ignored. */
export const applyDateFormat = (
  date: string | null | undefined,
  outputPattern: DatePattern,
  inputPattern: string,
) => formatDate(date ? dayjs(date, inputPattern) : null, outputPattern);

/** The title of a calendar's page: "March 2024", "2024年3月". */
export const monthTitle = (monthName: string, year: number) => {
  if (isYearFirst()) return `${year}年${monthName}`;
  return getLanguage() === 'vi' ? `${monthName} năm ${year}` : `${monthName} ${year}`;
};
