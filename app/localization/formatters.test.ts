import dayjs from 'dayjs';
import 'dayjs/locale/ja';

import {
  applyDateFormat,
  capitalizeFirstLetter,
  formatCurrency,
  formatDate,
  formatTime,
  getDateByLocale,
} from './formatters';

afterEach(() => dayjs.locale('en'));

test.each([
  [0, 0, '12:00 am'],
  [0, 5, '12:05 am'],
  [9, 7, '09:07 am'],
  [12, 0, '12:00 pm'],
  [23, 59, '11:59 pm'],
])('formatTime at %i:%i', (hours, minutes, expected) => {
  expect(formatTime(new Date(2024, 2, 5, hours, minutes))).toBe(expected);
});

test('formatDate', () => {
  const date = new Date(2024, 2, 5, 15, 4, 9);
  dayjs.locale('ja');
  expect(formatDate(date)).toBe('05 March 2024');
  expect(formatDate(date, 'dddd')).toBe('火曜日');
  dayjs.locale('en');
  expect(formatDate(date, 'YYYY-MM-DDTHH:mm:ss')).toBe('2024-03-05T15:04:09');
  expect(formatDate('2024-03-05T15:04:09', 'D MMM YYYY h:mm A')).toBe('5 Mar 2024 3:04 PM');
  // A missing date is not today.
  expect([formatDate(undefined, 'D'), formatDate('', 'D'), formatDate('soon', 'D')]).toEqual([
    '',
    '',
    '',
  ]);
});

test.each([
  ['2024-03-05', 'YYYY-MM-DD', '05/03/2024'],
  ['2024-12-31T23:59:59', 'YYYY-MM-DDTHH:mm:ss', '31/12/2024'],
  ['2024-12-31T23:59:59.000Z', 'YYYY-MM-DDTHH:mm:ss', '31/12/2024'],
  ['2025-01-01T00:00:00+09:00', 'YYYY-MM-DDTHH:mm:ss', '01/01/2025'],
  [undefined, 'YYYY-MM-DD', ''],
  ['unknown', 'YYYY-MM-DD', ''],
])('applyDateFormat reads %s by %s', (date, pattern, expected) => {
  expect(applyDateFormat(date, 'DD/MM/YYYY', pattern)).toBe(expected);
});

test.each([
  [1234.5, 'SGD', 'S$1,234.50'],
  [0, 'SGD', 'S$0'],
  [0.5, 'MYR', 'RM0.50'],
  [1290, 'TWD', 'NT$1,290'],
  [1165.5, 'TWD', 'NT$1,165.50'],
  [1500000, 'IDR', 'Rp1.500.000'],
  [1290000, 'VND', '1.290.000\u00a0₫'],
  [12800, 'JPY', '¥12,800'],
  [-12, 'HKD', '-HK$12.00'],
  [5, 'EUR', 'EUR\u00a05.00'],
  [undefined, 'SGD', ''],
])('formatCurrency(%s, %s)', (amount, code, expected) => {
  expect(formatCurrency(amount, code)).toBe(expected);
});

test('getDateByLocale', () => {
  const parts = { date: 5, month: 3, year: 2024 };
  expect(getDateByLocale({ ...parts, locale: 'zh_TW' })).toBe('2024年 3月 5日');
  expect(getDateByLocale({ ...parts, month: 'Mar', locale: 'zh-TW' })).toBe('5 Mar 2024');
});

test('capitalizeFirstLetter', () => {
  expect(['FRONT', '', undefined].map(capitalizeFirstLetter)).toEqual(['Front', '', '']);
});
