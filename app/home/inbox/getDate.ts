import relativeTime from 'dayjs/plugin/relativeTime';

import dayjs from '@/localization/dayjs';
import { getLanguage, translations } from '@/localization/translations';

dayjs.extend(relativeTime);

const units = {
  s: '%ds',
  m: '1m',
  mm: '%dm',
  h: '1h',
  hh: '%dh',
  d: '1d',
  dd: '%dd',
  M: '1mo',
  MM: '%dmo',
  y: '1y',
  yy: '%dy',
};

/**
 * "5m ago" or "in 2h". The short units are a locale of their own, which no other date is given. They are
 * English alone: "5m 前" is five metres ahead, and "3h lalu" three days ago.
 */
export const getDate = (date: string) => {
  const moment = dayjs(date);
  if (!moment.isValid()) return '';
  if (!getLanguage().startsWith('en')) return moment.fromNow();
  const texts = { ...units, future: 'in %s', past: `%s ${translations.ago}` };
  return moment.locale('inbox', { relativeTime: texts }).fromNow();
};
