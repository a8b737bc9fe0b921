import dayjs from './dayjs';

type Words = {
  months?: string[];
  monthsShort?: string[];
  ordinal?: (day: number) => string;
  meridiem?: (hour: number) => string;
};

const numbered = (name: (month: number) => string) =>
  Array.from({ length: 12 }, (_, index) => name(index + 1));

const chinesePartOfDay = (hour: number) => {
  if (hour < 6) return '凌晨';
  if (hour < 9) return '早上';
  if (hour < 12) return '上午';
  if (hour < 13) return '中午';
  return hour < 18 ? '下午' : '晚上';
};

const chinese: Words = {
  months: numbered((month) => `${month}月`),
  meridiem: chinesePartOfDay,
};

const indonesianPartOfDay = (hour: number) => {
  if (hour < 11) return 'pagi';
  if (hour < 15) return 'siang';
  return hour < 19 ? 'sore' : 'malam';
};

/** Where the date library has no word of the language ("PM"), or an odd one ("5.", "Th03", "三月", "中午11:00"). */
const ownWords: Readonly<Record<string, Words>> = {
  th: { ordinal: String, meridiem: (hour) => (hour < 12 ? 'ก่อนเที่ยง' : 'หลังเที่ยง') },
  vi: {
    monthsShort: numbered((month) => `thg ${month}`),
    meridiem: (hour) => (hour < 12 ? 'SA' : 'CH'),
  },
  id: { ordinal: String, meridiem: indonesianPartOfDay },
  'zh-hk': chinese,
  'zh-tw': chinese,
};

/** Dates are written in this locale from now on. It has to be loaded. */
export const setDateLocale = (locale: string) => {
  Object.assign(dayjs.Ls[locale] ?? {}, ownWords[locale]);
  dayjs.locale(locale);
};
