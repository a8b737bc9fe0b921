import { formatTime } from '@/components/wheels/wheelTime';
import dayjs from '@/localization/dayjs';

import { planReminders } from './reminderPlan';
import type { Run } from './reminderPlan';
import { readStoredTime, storedTimeOf, timeValueOf, todayAt } from './timeValues';

const on30th = (hour: number) => new Date(2025, 2, 30, hour);

const plan = (hour: number, run: Pick<Run, 'scheduleDay' | 'isSleepMode'>) =>
  planReminders({ morning: on30th(7), evening: on30th(20), ...run }, on30th(hour)).map(
    ({ date, time, title }) => `${dayjs(date).format('D HH:mm')} ${time} ${title}`,
  );

test.each([
  ['SCHEDULE_TOMORROW', 21, 10, '31 07:00 morning build_habit_today', '4 20:00'],
  ['SCHEDULE_TODAY', 6, 10, '30 07:00 morning build_habit_today', '3 20:00'],
  ['SCHEDULE_TODAY', 12, 9, '30 20:00 evening update_progress', '3 20:00'],
  ['SCHEDULE_TODAY', 21, 8, '31 07:00 morning build_habit_today', '3 20:00'],
] as const)('%s at %i o’clock gives %i reminders', (scheduleDay, hour, count, first, last) => {
  const reminders = plan(hour, { scheduleDay, isSleepMode: false });
  expect(reminders).toHaveLength(count);
  expect(reminders[0]).toBe(first);
  expect(reminders.at(-1)).toContain(last);
});

test('sleep is asked for in the evening, and checked in the morning after', () => {
  const reminders = plan(12, { scheduleDay: 'SCHEDULE_TOMORROW', isSleepMode: true });
  expect(reminders.slice(0, 2)).toEqual([
    '31 20:00 evening build_habit_today',
    '1 07:00 morning update_progress',
  ]);
  expect(reminders.at(-1)).toBe('4 07:00 morning update_progress');
});

test.each([
  ['07:30', '07:30 am'],
  ['21:15', '09:15 pm'],
  ['00:10', '12:10 am'],
  ['12:05', '12:05 pm'],
])('the stored %s shows as %s, and is stored as it was', (stored, label) => {
  const value = timeValueOf(readStoredTime(stored) as Date);
  expect(formatTime(value)).toBe(label);
  expect(storedTimeOf(todayAt(value))).toBe(stored);
});
