import type { PreferredSlot, SlotTime, SlotType } from '@/core/records/PreferredSlot';
import { Storage } from '@/core/storage/Storage';
import { LEADS_FETCH_SUCCESS } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import dayjs from '@/localization/dayjs';
import { setZone } from '@/platform/testZone';

import { hoursOn, weekAround } from './doctorWeek';
import type { DoctorWorkingDay } from './doctorRequests';
import { slotLine, slotToSend } from './sentSlots';
import { checkForInvalidTimeRange } from './slotCheck';
import { slotTextsOf } from './slotPickerConfig';
import { formatTimeSlots, getAutoCalculatedEndTime, periodOf, renderTimeSlot } from './slotTimes';
import { readStoredSlots, storePickedSlots } from './storedSlots';

beforeEach(() => setZone('Asia/Singapore'));
afterAll(() => setZone());

const [today, later] = ['2024-06-05', '2024-06-12'];

/** From "13:05". */
const timeOf = (text = ''): SlotTime => {
  const [hours = 0, minutes = 0] = text.split(':').map(Number);
  const twoDigits = (value: number) => String(value).padStart(2, '0');
  return {
    hr: twoDigits(hours % 12 || 12),
    min: twoDigits(minutes),
    ampm: hours < 12 ? 'am' : 'pm',
  };
};

/** "08:00-10:00". */
const slot = (times: string, date = later): PreferredSlot => {
  const [start, end] = times.split('-');
  return { date, start: timeOf(start), end: timeOf(end) };
};

type Day = { hours?: string[]; taken?: string[]; date?: string };

const verdict = (type: SlotType, times: string, { hours = [], taken = [], date = later }: Day) => {
  const problem = checkForInvalidTimeRange(slot(times, date), {
    type,
    hours: hours.map((each) => periodOf(slot(each, date))),
    otherSlots: taken.map((each) => slot(each, date)),
    now: new Date(2024, 5, 5, 10, 0, 30).getTime(),
  });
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
  ['TMA', '14:00-16:00', noonTaken, 'Overlap time slot: start'],
  ['TMA', '10:00-12:00', noonTaken, 'Overlap time slot: end'],
  ['TMA', '11:00-15:00', noonTaken, 'Overlap time slot: start, end'],
  ['TMA', '14:01-16:01', noonTaken, 'valid'],
  ['TMA', '10:00-12:00', { ...withLunch, date: today }, 'Invalid time slot: start'],
  ['TMA', '10:01-12:01', { ...withLunch, date: today }, 'valid'],
])('%s %s on a day of %j is %s', (type, times, day, expected) => {
  expect(verdict(type, times, day)).toBe(expected);
});

const workday = (day: string, ...periods: string[]): DoctorWorkingDay => ({
  day,
  is_working: periods.length > 0,
  available_hours: periods.map((period) => {
    const [start = '', end = ''] = period.split('-');
    return { start_time: `${start}:00`, end_time: `${end}:00` };
  }),
});

/** In Singapore 9 to 13 and 14 to 18, on Saturday mornings only; a Tuesday from 7:30, as in Tokyo. */
const week = [
  workday('sunday'),
  workday('SATURDAY', '01:00-05:00'),
  workday('Monday', '01:00-05:00', '06:00-10:00'),
  workday('TUESDAY', '23:30-04:00'),
];

// The 8th of June 2024 was a Saturday.
test.each([
  ['Asia/Singapore', '2024-06-08', ['09:00 AM - 01:00 PM']],
  ['Asia/Singapore', '2024-06-09', []],
  ['Asia/Singapore', '2024-06-10', ['09:00 AM - 01:00 PM', '02:00 PM - 06:00 PM']],
  ['Asia/Singapore', '2024-06-11', ['07:30 AM - 12:00 PM']],
  ['Europe/London', '2024-01-13', ['01:00 AM - 05:00 AM']],
  ['Europe/London', '2024-06-08', ['02:00 AM - 06:00 AM']],
  ['America/New_York', '2024-06-07', ['09:00 PM - 12:00 AM']],
  ['America/New_York', '2024-06-08', ['12:00 AM - 01:00 AM']],
  ['Pacific/Honolulu', '2024-06-08', []],
  ['Pacific/Honolulu', '2024-06-09', ['03:00 PM - 07:00 PM', '08:00 PM - 12:00 AM']],
  ['Pacific/Auckland', '2024-06-10', ['01:00 PM - 05:00 PM', '06:00 PM - 10:00 PM']],
])('in %s, the doctor’s hours on %s are %j', (zone, date, hours) => {
  setZone(zone);
  expect(hoursOn(date, week).map((period) => renderTimeSlot(period))).toEqual(hours);
});

test('the week runs from Monday, and a weekday that the reply lacks is a day off', () => {
  const days = weekAround('2024-06-09', week);
  expect(days.map(({ date, hours }) => [date.slice(8), hours.length])).toEqual([
    ['03', 2],
    ['04', 1],
    ['05', 0],
    ['06', 0],
    ['07', 0],
    ['08', 1],
    ['09', 0],
  ]);
});

test.each([
  ['2024-06-10T00:00:00', '2024-06-11T00:00:00', [0, 0, 2]],
  ['2024-06-09T16:00:00Z', '2024-06-10T15:59:00Z', [0, 1, 2]],
  ['2024-06-10T05:30:00Z', '2024-06-10T10:00:00Z', [1, 1, 2]],
])('a leave from %s to %s takes its hours away', (start_date, end_date, left) => {
  const days = ['2024-06-10', '2024-06-11', '2024-06-17'];
  expect(days.map((day) => hoursOn(day, week, [{ start_date, end_date }]).length)).toEqual(left);
});

// In Santiago the 8th of September 2024 began at 01:00, and in New York 02:00 never came on the 10th of March.
test.each([
  ['Asia/Singapore', today, '00:00-02:00', '2024-06-04T16:00:00Z', '2024-06-04T18:00:00Z'],
  ['Asia/Singapore', today, '21:59-23:59', '2024-06-05T13:59:00Z', '2024-06-05T15:59:00Z'],
  ['America/Santiago', '2024-09-07', '08:00-10:00', '2024-09-07T12:00:00Z', '2024-09-07T14:00:00Z'],
  ['America/Santiago', '2024-09-08', '08:00-10:00', '2024-09-08T11:00:00Z', '2024-09-08T13:00:00Z'],
  ['America/New_York', '2024-03-10', '08:00-10:00', '2024-03-10T12:00:00Z', '2024-03-10T14:00:00Z'],
])('in %s, a slot on %s at %s is sent as %s', (zone, date, times, from, to) => {
  setZone(zone);
  expect(slotToSend(slot(times, date))).toEqual({ from, to });
});

test('a slot reads the same before and after it was sent; a whole day can last until midnight', () => {
  const slots = [slot('08:00-10:00'), { ...slot('20:00-00:00'), allDay: true }];
  const lines = ['12/06/2024,  08:00 AM - 10:00 AM', '12/06/2024,  All day'];
  expect(slots.map(slotLine)).toEqual(lines);
  expect(slots.map(slotToSend).map(slotLine)).toEqual(lines);
  expect(slots.map(slotToSend)[1]?.to).toBe('2024-06-12T16:00:00Z');
});

test.each([
  ['00:15', '12:15 AM', '02:15 AM'],
  ['10:00', '10:00 AM', '12:00 PM'],
  ['22:05', '10:05 PM', '12:05 AM'],
])('%s is shown as %s, and two hours later it is %s', (text, start, end) => {
  const time = timeOf(text);
  expect([time, getAutoCalculatedEndTime(later, time)].map(formatTimeSlots)).toEqual([start, end]);
});

test('stored slots come back for the visit they were picked for, without those that have passed', async () => {
  const inDays = (days: number) =>
    slot('09:00-11:00', dayjs().add(days, 'day').format('YYYY-MM-DD'));
  const [passed, ahead] = [inDays(-1), inDays(1)];
  const visits = async (...appointments: object[]) => {
    const found = [];
    for (const appointment of appointments) {
      const res = { data: { opportunity: { opp_id: 'linh', appointment } } };
      store.dispatch({ type: LEADS_FETCH_SUCCESS, res });
      found.push((await readStoredSlots()).map(({ date }) => date));
    }
    return found;
  };
  const missed = { appt_date: '2024-06-05T04:00:00Z', status: 'No Show' };
  const next = { appt_date: '2024-06-12T04:00:00Z', status: 'Booked' };

  await visits(missed);
  await storePickedSlots([passed, ahead]);
  expect(await visits(missed, next, { ...next, status: 'No Show' })).toEqual([
    [ahead.date],
    [],
    [],
  ]);
  // Without their visit, and with something that is no slot.
  await Storage.storeApptSlots([passed, { date: '2099-01-01' }, ahead]);
  expect(await visits(missed, next)).toEqual([[ahead.date], []]);
  await Storage.storeApptSlots('');
  expect(await visits(missed)).toEqual([[]]);
});
