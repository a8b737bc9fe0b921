import type { WearTime } from '@/core/records/Treatment';

import { averageText } from '../week/WeekdaysSummaryCard';
import { fillsOf } from '../week/WeekLogSummary';
import { shownAlignerNumber } from './alignerDays';
import { getDateRange, getDaysBetweenDates } from './days';
import { NOTHING_HELD, withRecords, withTimeline } from './heldLog';
import type { Timeline, TimelineEntry, WearLogRecord } from './logRequests';
import { readDays } from './wearDays';

// June 2024: the 3rd and the 10th are Mondays, and yesterday is Thursday the 13th.
const june = (day: number) => `2024-06-${String(day).padStart(2, '0')}`;
const at = (day: number, time = '12:00') => new Date(`${june(day)}T${time}`).toISOString();
const paused = (day: number, duration: number, type = 'PAUSE'): WearLogRecord => ({
  id: `${day} ${duration}`,
  type,
  start: at(day),
  end: type === 'PAUSE' ? at(day, '13:00') : undefined,
  duration,
  user_date_str: june(day),
});
const openPause = (day: number, time: string): WearLogRecord => ({
  id: 'open',
  type: 'PAUSE',
  start: at(day, time),
  duration: 0,
});
const aligner = (aligner_number: number, more?: Partial<TimelineEntry>): TimelineEntry => ({
  aligner_number,
  set_aligner_count: 20,
  lum_stage: false,
  switch_frequency: 14,
  treatment_id: 'main',
  treatment_end: false,
  ...more,
});

type More = { timeline?: Timeline; start?: string; timer?: WearTime; from?: string };
const read = (records: WearLogRecord[], more: More = {}) => {
  const { timeline = {}, start = '2024-05-01T00:00', timer, from = '2024-05-01' } = more;
  const range = { from, to: june(13) };
  const held = withRecords(NOTHING_HELD, records, getDaysBetweenDates(range));
  return readDays(withTimeline(held, timeline, range), {
    treatmentStartDate: start,
    lastDay: june(13),
    timer,
  });
};
const hoursOfWeek = (days: ReturnType<typeof read>, day: number) =>
  days.getWeekSummary(june(day)).map(({ balance }) => balance && balance.worn / 3600);
const dotsOf = (days: ReturnType<typeof read>) =>
  Object.fromEntries(
    Object.entries(days.marks()).map(([day, { dots }]) => [day, dots.map(({ key }) => key)]),
  );

describe('worn time', () => {
  test('pauses and corrections add up within a day; a day without any was not worn', () => {
    const days = read([
      paused(3, 0),
      paused(4, 7200),
      paused(4, -3600, 'CUSTOM'),
      paused(6, 90_000),
      paused(7, -600, 'CUSTOM'),
      paused(8, 60, 'PLAY'),
      paused(9, 36_000),
    ]);
    expect(hoursOfWeek(days, 5)).toEqual([24, 23, 0, 0, 24, 0, 14]);
  });

  test('the first day is as long as what was left of it', () => {
    const days = read([paused(5, 1800)], { start: at(5, '18:00') });
    expect(days.day(june(5)).balance).toEqual({ paused: 1800, worn: 19_800 });
    expect(read([], { start: at(5, '18:00') }).day(june(5)).balance?.paused).toBe(21_600);
  });

  test('an open pause takes the rest of its day and every day after, also in the next week', () => {
    const records = [paused(8, 3600), openPause(8, '22:00'), paused(11, -7200, 'CUSTOM')];
    const days = read(records, {
      timer: { is_paused: true, pause_start_time_in_utc: at(8, '22:00') },
    });
    expect(hoursOfWeek(days, 8).slice(5)).toEqual([21, 0]);
    expect(hoursOfWeek(days, 11)).toEqual([0, 2, 0, 0, undefined, undefined, undefined]);
  });

  test.each<WearTime>([{}, { is_paused: true, pause_start_time_in_utc: at(14) }])(
    'a pause that was never ended takes nothing while the timer says %j',
    (timer) => {
      const days = read([openPause(3, '22:00'), paused(4, 3600)], { timer });
      expect(days.day(june(4)).balance?.worn).toBe(82_800);
    },
  );

  test('a day that has not arrived is not taken for one without wear', () => {
    const days = read([paused(12, 0)], { from: june(11) });
    expect(hoursOfWeek(days, 12).slice(0, 3)).toEqual([undefined, 0, 24]);
    expect(days.getPast7daysAverage(june(12))).toBeUndefined();
    expect(days.isPageLoaded(june(12))).toBe(false);
    expect(read([]).isPageLoaded(june(12))).toBe(true);
  });
});

test.each<[number[], number, string | undefined, string]>([
  [[6, 7, 8, 9, 10, 11, 12, 13], 7200, undefined, '22 hours / day'],
  [[11, 12, 13], 0, at(11, '00:00'), '24 hours / day'],
  [[12, 13], 0, at(12, '12:00'), '18 hours / day'],
  [[7, 8, 9], 50_400, undefined, '4.3 hours / day'],
  [[13], 61_200, undefined, '1 hour / day'],
  [[6], 0, undefined, '0 hours / day'],
])('the average with days %j paused for %i s, begun %s: %s', (worn, seconds, start, text) => {
  const days = read(
    worn.map((day) => paused(day, seconds)),
    { start },
  );
  expect(averageText(days.getPast7daysAverage(june(13)))).toBe(text);
});

test('dots mark the days of 22 hours, then the switches, as the log stands now', () => {
  const records = [paused(3, 7200), paused(4, 7201), paused(5, 0), paused(6, 0)];
  const days = read([...records, paused(6, 7260, 'CUSTOM')], {
    start: at(3, '18:00'),
    timeline: { [june(3)]: aligner(1), [june(8)]: aligner(2), [june(14)]: aligner(3) },
  });
  expect(dotsOf(days)).toEqual({
    [june(3)]: ['alignerCompleted22Hr', 'alignerSwitched'],
    [june(5)]: ['alignerCompleted22Hr'],
    [june(8)]: ['alignerSwitched'],
  });
});

test('an aligner counts its days from its switch, and goes on after the end of the treatment', () => {
  const days = read([paused(6, 7200)], {
    timeline: {
      [june(10)]: aligner(0, { treatment_end: true }),
      [june(7)]: aligner(21, { lum_stage: true }),
      [june(5)]: aligner(10, { switch_frequency: 4 }),
    },
  });
  const figures = [4, 5, 6, 7, 10, 13].map((day) => {
    const worn = days.day(june(day)).aligner;
    return worn && `${shownAlignerNumber(worn)} day ${worn.aligner_frequency}`;
  });
  expect(figures).toEqual([undefined, '10 day 1', '10 day 2', '1 day 1', '1 day 4', '1 day 7']);
  expect(fillsOf(days.day(june(6)), 20)).toMatchObject({
    wearTime: 1,
    daysWorn: 0.5,
    alignerCount: 0.5,
  });
  expect(fillsOf(days.day(june(6)), 0).alignerCount).toBe(0);
});

test.each([
  ['2024-05-01', '2024-05-01', { from: '2024-04-11', to: '2024-06-01' }],
  ['2024-04-14', '2024-06-13', { from: '2024-03-12', to: '2024-06-13' }],
  ['2024-07-01', '2024-07-01', { from: '2024-06-11', to: '2024-06-13' }],
  ['2024-08-01', '2024-09-01', undefined],
])('for %s to %s the server is asked for %j', (from, to, range) => {
  expect(getDateRange({ from, to }, june(13))).toEqual(range);
});
