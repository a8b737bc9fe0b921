import 'dayjs/locale/id';

import type { PreferredSlot, SlotType } from '@/core/records/PreferredSlot';
import { Storage } from '@/core/storage/Storage';
import dayjs from '@/localization/dayjs';

import { getNotWorkingDays, isOnLeave, sortDates, weekdayName } from './doctorWeek';
import { slotLine, slotToSend } from './sentSlots';
import { checkForInvalidTimeRange, getAvailibleHours } from './slotCheck';
import { slotTextsOf } from './slotPickerConfig';
import { convertTimeFormatToObj, formatTimeSlots, getAutoCalculatedEndTime } from './slotTimes';
import { readStoredSlots } from './storedSlots';

afterEach(() => dayjs.locale('en'));

const now = new Date(2024, 5, 5, 10, 0, 30);
const [today, later] = ['2024-06-05', '2024-06-12'];

/** "08:00-10:00". */
const slot = (times: string, date = later): PreferredSlot => {
  const [start = '', end = ''] = times.split('-');
  return { date, start: convertTimeFormatToObj(start), end: convertTimeFormatToObj(end) };
};

const workday = (day: string, ...periods: string[]) => ({
  day,
  is_working: periods.length > 0,
  available_hours: periods.map((period) => ({
    start_time: `${period.slice(0, 5)}:00`,
    end_time: `${period.slice(6)}:00`,
  })),
});

type Day = { hours?: string[]; taken?: string[]; date?: string };

const verdict = (type: SlotType, times: string, { hours = [], taken = [], date = later }: Day) => {
  const { start, end } = slot(times);
  const period = getAvailibleHours(start, end, workday('WEDNESDAY', ...hours));
  const others = taken.map((each) => slot(each));
  const problem = checkForInvalidTimeRange(start, end, type, period, others, date, now);
  if (!problem) return 'valid';
  const marked = [problem.marks.start && 'start', problem.marks.end && 'end'].filter(Boolean);
  return `${slotTextsOf(type).errorMessages[problem.message]}: ${marked.join(', ')}`;
};

const withLunch = { hours: ['09:00-13:00', '14:00-18:00'] };
const noonTaken = { hours: ['09:00-18:00'], taken: ['12:00-14:00'] };

test.each<[SlotType, string, Day, string]>([
  ['ZUZ', '08:00-10:00', {}, 'valid'],
  ['ZUZ', '18:00-20:00', {}, 'valid'],
  ['ZUZ', '08:00-09:30', {}, 'Select min 2 hours: start, end'],
  ['ZUZ', '18:30-20:30', {}, 'Unavailable clinic hours: end'],
  ['ZUZ', '07:30-09:30', {}, 'Unavailable clinic hours: start'],
  ['ZUZ', '10:00-10:00', {}, 'Invalid time slot: start, end'],
  ['ZUZ', '23:00-01:00', {}, 'Invalid time slot: start, end'],
  ['TMA', '09:00-11:00', withLunch, 'valid'],
  ['TMA', '16:00-18:00', withLunch, 'valid'],
  ['TMA', '12:00-15:00', withLunch, 'Doctor unavailable: end'],
  ['TMA', '08:00-19:00', withLunch, 'Doctor unavailable: start, end'],
  ['TMA', '09:00-11:00', {}, 'Doctor unavailable: start, end'],
  ['TMA', '21:00-23:30', { hours: ['20:00-02:00'] }, 'valid'],
  ['TMA', '00:00-02:00', { hours: ['00:00-04:00'] }, 'valid'],
  ['TMA', '14:00-16:00', noonTaken, 'Overlap time slot: start'],
  ['TMA', '10:00-12:00', noonTaken, 'Overlap time slot: end'],
  ['TMA', '11:00-15:00', noonTaken, 'Overlap time slot: start, end'],
  ['TMA', '14:01-16:01', noonTaken, 'valid'],
  ['TMA', '10:00-12:00', { ...withLunch, date: today }, 'Invalid time slot: start'],
  ['TMA', '10:01-12:01', { ...withLunch, date: today }, 'valid'],
])('%s %s on a day of %j is %s', (type, times, day, expected) => {
  expect(verdict(type, times, day)).toBe(expected);
});

test.each([
  ['00:15:00', '00:15 AM', '02:15 AM'],
  ['10:00', '10:00 AM', '12:00 PM'],
  ['12:30:00', '12:30 PM', '02:30 PM'],
  ['22:05', '10:05 PM', '12:05 AM'],
])('%s reads %s, and two hours later it is %s', (text, start, end) => {
  const time = convertTimeFormatToObj(text);
  expect([time, getAutoCalculatedEndTime(time)].map(formatTimeSlots)).toEqual([start, end]);
});

test('slots at both ends of the day are sent as those instants, and read the same afterwards', () => {
  const midnight = { hr: '12', min: '00', ampm: 'am' } as const;
  const first = { ...slot('00:00-02:00', today), start: midnight };
  const last = slot('21:59-23:59', today);
  expect(Date.parse(slotToSend(first).from)).toBe(new Date(2024, 5, 5).getTime());
  expect(Date.parse(slotToSend(last).to)).toBe(new Date(2024, 5, 5, 23, 59).getTime());
  expect([first, last].map(slotToSend).map(slotLine)).toEqual([
    '05/06/2024,  12:00 AM - 02:00 AM',
    '05/06/2024,  09:59 PM - 11:59 PM',
  ]);
});

test('the week is read in any case and order; a weekday that it lacks is a day off', () => {
  const week = [
    workday('sunday', '09:00-13:00'),
    workday('Tuesday'),
    workday('MONDAY', '09:00-13:00'),
  ];
  expect(sortDates(week).map(({ day }) => day)).toEqual(['MONDAY', 'Tuesday', 'sunday']);
  expect(getNotWorkingDays(week)).toEqual([2, 3, 4, 5, 6]);
});

test('a doctor’s weekdays are named in the language of the app, an unknown one as it came', () => {
  dayjs.locale('id');
  const names = ['MONDAY', 'sunday', 'Holiday'].map((day) => weekdayName(workday(day)));
  expect(names).toEqual(['Senin', 'Minggu', 'Holiday']);
});

test('a leave includes its first and its last day', () => {
  const leaves = [{ start_date: '2024-06-10T00:00:00', end_date: '2024-06-12T00:00:00' }];
  const days = ['09', '10', '11', '12', '13'].filter((day) => isOnLeave(`2024-06-${day}`, leaves));
  expect(days).toEqual(['10', '11', '12']);
});

test('stored slots come back without those that have passed or are none', async () => {
  const [passed, ahead] = [-1, 1].map((days) =>
    slot('09:00-11:00', dayjs().add(days, 'day').format('YYYY-MM-DD')),
  );
  await Storage.storeApptSlots([passed, { date: '2099-01-01' }, ahead]);
  expect(await readStoredSlots()).toEqual([ahead]);
  await Storage.storeApptSlots('');
  expect(await readStoredSlots()).toEqual([]);
});
