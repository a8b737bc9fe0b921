import { formatDate, monthTitle } from '@/localization/dates';
import type { DatePattern } from '@/localization/dates';
import { englishDate } from '@/localization/dayjs';
import { getLocalizedMonthNames } from '@/localization/monthNames';

import { setInterfaceLanguage } from './interfaceLanguage';

const day = new Date(2024, 2, 5, 14, 7);

const patterns = ['Do MMMM YYYY', 'DD MMM YYYY', 'DD/MM/YYYY', 'hh:mm A', 'dddd, LL'] as const;

// prettier-ignore
test.each([
  ['en-JP', 'March 2024', '5th March 2024', '05 Mar 2024', '05/03/2024', '02:07 PM', 'Tuesday, March 5, 2024'],
  ['th', 'มีนาคม 2024', '5 มีนาคม 2024', '05 มี.ค. 2024', '05/03/2024', '02:07 หลังเที่ยง', 'อังคาร, 5 มีนาคม 2024'],
  ['vi', 'Tháng 3 năm 2024', '5 tháng 3 năm 2024', '05 thg 3 năm 2024', '05/03/2024', '02:07 CH', 'Thứ ba, 5 tháng 3 năm 2024'],
  ['id', 'Maret 2024', '5 Maret 2024', '05 Mar 2024', '05/03/2024', '02:07 siang', 'Selasa, 5 Maret 2024'],
  ['ja', '2024年3月', '2024年3月5日', '2024年3月5日', '2024/03/05', '午後2:07', '2024年3月5日 火曜日'],
  ['zh-HK', '2024年3月', '2024年3月5日', '2024年3月5日', '2024/03/05', '下午2:07', '2024年3月5日 星期二'],
  ['zh-TW', '2024年3月', '2024年3月5日', '2024年3月5日', '2024/03/05', '下午2:07', '2024年3月5日 星期二'],
])('people read dates in the words and the order of %s', async (language, month, ...written) => {
  await setInterfaceLanguage(language);
  expect(monthTitle(getLocalizedMonthNames()[2] ?? '', 2024)).toBe(month);
  expect(patterns.map((pattern) => formatDate(day, pattern))).toEqual(written);
  expect(englishDate(day, 'dddd, DD MMMM YYYY hh:mm A')).toBe('Tuesday, 05 March 2024 02:07 PM');
});

test.each<[DatePattern, string, string]>([
  ['dddd, D MMMM, h:mm A', 'Thứ ba, 5 tháng 3, 2:07 CH', '3月5日 火曜日 午後2:07'],
  ['ddd, DD MMM', 'T3, 05 thg 3', '3月5日(火)'],
  ['D MMM YYYY', '5 thg 3 năm 2024', '2024年 3月 5日'],
  ['MMM DD, YYYY', '05 thg 3 năm 2024', '2024年3月5日'],
])('%s', async (pattern, vietnamese, japanese) => {
  await setInterfaceLanguage('vi');
  expect(formatDate(day, pattern)).toBe(vietnamese);
  await setInterfaceLanguage('ja');
  expect(formatDate(day, pattern)).toBe(japanese);
});

test.each([
  ['ja', ['午前0:00', '午前11:00', '午後0:00', '午後11:00']],
  ['zh-HK', ['凌晨12:00', '上午11:00', '中午12:00', '晚上11:00']],
])('the hours of a day in %s', async (language, written) => {
  await setInterfaceLanguage(language);
  const hours = [0, 11, 12, 23].map((hour) => new Date(2024, 2, 5, hour));
  expect(hours.map((hour) => formatDate(hour, 'hh:mm A'))).toEqual(written);
});

test('a missing date is not today', () => {
  expect([undefined, null, '', 'soon'].map((date) => formatDate(date, 'DD MMM'))).toEqual(
    Array(4).fill(''),
  );
});
