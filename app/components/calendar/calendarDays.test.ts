import { dayAfterKey, isDayOpen, weeksOf } from './calendarDays';
import type { DayRules } from './calendarDays';

test.each([
  ['2023-01-01', 0, 0, 5, '2023-01-31'],
  ['2023-01-01', 1, 6, 6, '2023-01-31'],
  ['2021-02-01', 1, 0, 4, '2021-02-28'],
  ['2024-02-01', 0, 4, 5, '2024-02-29'],
])('%s, weeks from weekday %i: begins in place %i, %i weeks', (month, from, place, count, last) => {
  const weeks = weeksOf(month, from);
  expect(weeks[0]?.indexOf(month)).toBe(place);
  expect(weeks).toHaveLength(count);
  expect(weeks.flat().filter(Boolean).at(-1)).toBe(last);
});

const rules: DayRules = {
  minDate: '2024-05-06',
  maxDate: '2024-06-20',
  isClosed: (day) => day === '2024-05-15' || [0, 6].includes(new Date(day).getUTCDay()),
};

test.each([
  ['2024-05-03', false],
  ['2024-05-06', true],
  ['2024-05-11', false],
  ['2024-05-15', false],
  ['2024-06-20', true],
  ['2024-06-21', false],
])('%s is open: %s', (day, isOpen) => expect(isDayOpen(day, rules)).toBe(isOpen));

test('empty bounds are none', () =>
  expect(isDayOpen('2024-05-03', { minDate: '', maxDate: '' })).toBe(true));

test.each([
  ['2024-05-31', 'ArrowRight', '2024-06-03'],
  ['2024-05-08', 'ArrowDown', '2024-05-22'],
  ['2024-05-06', 'ArrowLeft', '2024-05-06'],
  ['2024-05-31', 'PageDown', '2024-06-20'],
  ['2024-06-03', 'PageUp', '2024-05-06'],
  ['2024-06-03', 'Tab', undefined],
])('from %s, %s leads to %s', (day, key, next) => expect(dayAfterKey(day, key, rules)).toBe(next));
