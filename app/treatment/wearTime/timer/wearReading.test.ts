import type { WearTime } from '@/core/records/Treatment';
import { utcText } from '@/core/time/days';

import { formatNumberToTime, wearText } from './timeFormatters';
import { dayAt, wearAt } from './wearReading';
import type { TimedTreatment } from './wearReading';

/** "05 10:00:00" is that local time on the 5th of June. */
const at = (time: string) => new Date(`2024-06-${time.replace(' ', 'T')}`).getTime();
const iso = (time: string) => new Date(at(time)).toISOString();
const pausedSince = (time: string, pause_duration = 0): WearTime => ({
  is_paused: true,
  pause_start_time_in_utc: iso(time),
  pause_duration,
});
const startsToday = { opportunity_type: 'AFTER_SALES', start_date: iso('05 10:30:20.900') };

test.each<[string, WearTime, TimedTreatment, string, number, number]>([
  ['playing', {}, {}, '05 10:00:00', 36_000, 0],
  ['an hour later', { pause_duration: 1800 }, {}, '05 11:00:00.999', 37_800, 1800],
  ['paused', pausedSince('05 09:00:00', 1800), {}, '05 15:00:00', 30_600, 23_400],
  ['paused since last night', pausedSince('04 22:00:00'), {}, '05 10:00:00', 0, 36_000],
  ['wear added meanwhile', pausedSince('04 22:00:00', -600), {}, '05 10:00:00', 600, 35_400],
  ['more pause than day', { pause_duration: 36_002 }, {}, '05 10:00:00', 0, 36_000],
  ['more wear than day', { pause_duration: -60 }, {}, '05 10:00:00', 36_000, 0],
  ['playing past midnight', { pause_duration: 5000 }, {}, '06 00:10:00', 600, 0],
  ['paused past midnight', pausedSince('05 09:00:00', -60), {}, '06 00:10:00', 0, 600],
  ['paused by a fast clock', pausedSince('05 13:00:00', 1800), {}, '05 11:00:00', 34_200, 5400],
  ['before the start', {}, startsToday, '05 10:30:19', 37_819, 0],
  ['in the minute of the start', {}, startsToday, '05 10:30:50', 30, 0],
  ['paused before the start', pausedSince('05 09:00:00'), startsToday, '05 10:31:20', 0, 60],
  ['the day after the start', {}, startsToday, '06 11:00:00', 39_600, 0],
  [
    'a refinement',
    {},
    { ...startsToday, opportunity_type: 'REFINEMENT' },
    '05 11:00:00',
    39_600,
    0,
  ],
])('the day by a reply of 10:00 and the clock: %s', (_, state, treatment, now, worn, paused) => {
  expect(dayAt({ state, treatment, at: at('05 10:00:00') }, at(now))).toEqual({ worn, paused });
});

test('a count that a failed load stopped stands still, and is not carried into the next day', () => {
  const reading = { state: {}, treatment: {}, at: at('05 10:00:00'), stoppedAt: at('05 11:00:00') };
  expect(wearAt(reading, at('05 18:00:00'))).toBe(39_600);
  expect(wearAt(reading, at('06 01:00:00'))).toBe(0);
  // What may be corrected still follows the last reply.
  expect(dayAt(reading, at('05 18:00:00')).paused).toBe(0);
});

test('times are written for people and for the server', () => {
  expect([0, 3725, 90_061, -120, NaN, undefined].map(wearText)).toEqual([
    '00h 00m 00s',
    '01h 02m 05s',
    '25h 01m 01s',
    '00h 00m 00s',
    '--h --m --s',
    '--h --m --s',
  ]);
  expect(formatNumberToTime('125')).toEqual({ hours: '00', minutes: '02', seconds: '05' });
  expect(utcText(Date.parse('2024-03-05T22:07:09.999+08:00'))).toBe('2024-03-05T14:07:09Z');
});
