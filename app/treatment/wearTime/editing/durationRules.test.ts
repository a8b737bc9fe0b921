import { getMinutesListForHour, hoursWithin, resolveDurationForHour } from './durationRules';

const span = (list: readonly string[]) => `${list[0]}-${list.at(-1)}`;

test.each([
  [0, '00-00', { '00': '00-00' }],
  [59, '00-00', { '00': '00-00' }],
  [60, '00-00', { '00': '01-01' }],
  [150, '00-00', { '00': '01-02' }],
  [7200, '00-02', { '00': '01-59', '01': '00-59', '02': '00-00' }],
  [19_390, '00-05', { '00': '01-59', '04': '00-59', '05': '00-23' }],
  [86_400, '00-24', { '23': '00-59', '24': '00-00' }],
])('the wheels within %i seconds', (bound, hours, minutes) => {
  expect(span(hoursWithin(bound))).toBe(hours);
  for (const [hour, list] of Object.entries(minutes))
    expect(span(getMinutesListForHour(hour, bound))).toBe(list);
});

test.each([
  ['01:05', '01:05'],
  ['00:05', '00:05'],
  ['05:23', '05:23'],
  ['05:40', '05:00'],
  ['00:00', '00:01'],
  ['06:10', '00:10'],
])('within 5 h 23 min, %s becomes %s', (wanted, fitted) => {
  const { hr, min } = resolveDurationForHour(
    { hr: wanted.slice(0, 2), min: wanted.slice(3) },
    19_390,
  );
  expect(`${hr}:${min}`).toBe(fitted);
});
