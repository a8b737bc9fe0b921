import { RouteNames } from '@/core/navigation/RouteNames';

import { Colors } from './Colors';
import { callingCodes } from './callingCodes';
import { languageList } from './countries';
import { getHourForUtc } from './getHourForUtc';
import { getKeyByValue } from './getKeyByValue';
import { Hours24, HoursFrom12, MinForZeroHr } from './timeLists';

test('the tables are whole', () => {
  expect(Object.keys(Colors)).toHaveLength(286);
  Object.values(Colors).forEach((color) =>
    expect(color).toMatch(/^(#[\da-f]{6}([\da-f]{2})?|rgba\(\d+, ?\d+, ?\d+, ?[\d.]+\))$/i),
  );
  expect(Object.keys(callingCodes)).toHaveLength(245);
  expect(new Set(Object.values(RouteNames)).size).toBe(59);
  expect([Hours24.at(-1), MinForZeroHr[0], HoursFrom12.slice(0, 2)]).toEqual([
    '23',
    '01',
    ['12', '01'],
  ]);
});

test.each([
  [callingCodes, '+65', 'SG'],
  [callingCodes, '+44', 'GG'],
  [callingCodes, '+1', 'CA'],
  [callingCodes, '+7', 'KZ'],
  [callingCodes, '+0', undefined],
  [languageList, 'en', 'SG'],
  [languageList, 'en-MY', undefined],
])('the first key with a value: %#', (table, value, key) => {
  expect(getKeyByValue(table, value)).toBe(key);
});

test.each([
  [480, 'UTC+08:00'],
  [345, 'UTC+05:45'],
  [-210, 'UTC-03:30'],
  [0, 'UTC+00:00'],
])('%d minutes from UTC are %s', (minutes, text) => {
  const offset = jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(-minutes);
  expect(getHourForUtc()).toBe(text);
  offset.mockRestore();
});
