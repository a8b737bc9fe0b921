import {
  dateFormatWithMonthName,
  ordinalDateformat,
  timeFormatAmPm,
} from '@/core/constants/dateFormats';
import { fullDay, monthTitle } from '@/localization/dateOrder';
import { formatDate } from '@/localization/formatters';
import { getLocalizedMonthNames } from '@/localization/monthNames';

import { setInterfaceLanguage } from './interfaceLanguage';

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
