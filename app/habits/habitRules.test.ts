import type { UserHabit } from '@/core/records/Habit';

import { marksOf } from './card/calendarMarks';
import {
  doRemindersGoOn,
  getActiveHabitsStatus,
  getHabitCardStatus,
  scheduleDayOf,
} from './habitRules';

const now = new Date(2025, 0, 20, 9, 0);
const hoursAgo = (hours: number) => new Date(now.getTime() - hours * 3_600_000).toISOString();

const habit = (_id: string, streakCount: number, loggedHoursAgo?: number): UserHabit => ({
  _id,
  streakCount,
  habit: { name: _id },
  lastLogDate: loggedHoursAgo === undefined ? undefined : hoursAgo(loggedHoursAgo),
});

test.each([
  [undefined, 'active'],
  [119, 'active'],
  [120, 'inactive'],
])('last logged %s hours ago, a habit is %s', (hours, status) => {
  expect(getHabitCardStatus(habit('A', 3, hours), now)).toBe(status);
});

test.each([
  ['after midnight', 8.5, 'SCHEDULE_TOMORROW'],
  ['before midnight', 9.5, 'SCHEDULE_TODAY'],
  ['never', undefined, 'SCHEDULE_TODAY'],
])('with a habit logged %s, new times count by the calendar day', (_, hours, day) => {
  expect(scheduleDayOf([habit('A', 1, 48), habit('B', 1, hours)], now)).toBe(day);
});

test.each<[string, number, UserHabit[], boolean]>([
  ['the only habit goes on', 19, [], true],
  ['the only habit is completed', 20, [], false],
  ['one goes on beside an inactive one', 5, [habit('B', 3, 144)], true],
  ['one is completed beside an inactive one', 20, [habit('B', 3, 144)], false],
  ['one is completed beside a running one', 20, [habit('B', 20, 48), habit('C', 3, 144)], true],
  ['one is completed beside one never logged', 20, [habit('B', 0)], true],
  ['one is completed beside one that has its 21 days', 20, [habit('B', 21, 1)], false],
])('reminders after a check-in where %s', (_, streak, others, goOn) => {
  const checkedIn = habit('A', streak, 24);
  expect(doRemindersGoOn(getActiveHabitsStatus([checkedIn, ...others], checkedIn, now))).toBe(goOn);
});

test('the calendar has a dot for each local day logged, and highlights today with or without one', () => {
  const lastNight = { updatedAt: hoursAgo(9.5) };
  const without = marksOf([lastNight], now);
  expect(without['2025-01-19']).toEqual({ marked: true });
  expect(without['2025-01-20']?.selected).toBe(true);
  expect(without['2025-01-20']?.marked).toBeUndefined();
  expect(marksOf([lastNight, { updatedAt: hoursAgo(8.5) }], now)['2025-01-20']).toMatchObject({
    selected: true,
    marked: true,
  });
});
