import * as dateFormats from '@/core/constants/dateFormats';
import { fullDay, monthTitle, shown } from '@/localization/dateOrder';
import { formatDate } from '@/localization/formatters';
import { getLocalizedMonthNames } from '@/localization/monthNames';

import { setInterfaceLanguage } from './interfaceLanguage';

const { dateFormatWithMonthName, ordinalDateformat, timeFormatAmPm } = dateFormats;
const day = new Date(2024, 2, 5, 14, 7);

// prettier-ignore
test.each([
  ['th', '5 มีนาคม 2024', '05 มี.ค. 2024', '02:07 หลังเที่ยง', 'มีนาคม 2024', 'อังคาร, 5 มีนาคม 2024'],
  ['vi', '5 tháng 3 2024', '05 thg 3 2024', '02:07 CH', 'Tháng 3 năm 2024', 'thứ ba, 5 tháng 3 năm 2024'],
  ['id', '5 Maret 2024', '05 Mar 2024', '02:07 siang', 'Maret 2024', 'Selasa, 5 Maret 2024'],
  ['ja', '5日 3月 2024', '05 3月 2024', '02:07 午後', '2024年3月', '2024年3月5日 火曜日'],
  ['zh-HK', '5日 3月 2024', '05 3月 2024', '02:07 下午', '2024年3月', '2024年3月5日 星期二'],
  ['zh-TW', '5日 3月 2024', '05 3月 2024', '02:07 下午', '2024年3月', '2024年3月5日 星期二'],
  ['en-JP', '5th March 2024', '05 Mar 2024', '02:07 PM', 'March 2024', 'Tuesday, March 5, 2024'],
])('dates take the words of %s', async (language, ...written) => {
  await setInterfaceLanguage(language);
  expect([
    formatDate(day, ordinalDateformat),
    formatDate(day, dateFormatWithMonthName),
    formatDate(day, timeFormatAmPm),
    monthTitle(getLocalizedMonthNames()[2] ?? '', 2024),
    fullDay(day),
  ]).toEqual(written);
});

test('where people read it, a date keeps the order of its language', async () => {
  const newYear = new Date(2027, 0, 1, 15, 0);
  const read = () =>
    [
      dateFormats.formattedDateTimeString,
      dateFormats.fullDayMonthTimeFormat,
      dateFormats.slashDateFormat,
    ].map((pattern) => formatDate(newYear, shown(pattern)));

  await setInterfaceLanguage('ja');
  expect(read()).toEqual(['2027年1月1日 午後3:00', '1月1日 金曜日 午後3:00', '2027/01/01']);
  await setInterfaceLanguage('en');
  expect(read()).toEqual(['1 Jan 2027, 3:00 PM', 'Friday, 1 January, 3:00 PM', '01/01/2027']);
});

test('no pattern with the day before its month is left as it is in Japanese', async () => {
  await setInterfaceLanguage('ja');
  const dayFirst = Object.values(dateFormats).filter((pattern) => /D.*M/.test(pattern));
  expect(dayFirst.filter((pattern) => shown(pattern) === pattern)).toEqual([]);
});
