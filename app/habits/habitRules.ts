import type { ScheduleDay, UserHabit } from '@/core/records/Habit';
import dayjs from '@/localization/dayjs';

export const STREAK_GOAL = 21;
export const MOST_ACTIVE_HABITS = 4;
/** As long as a run of reminders lasts. */
export const DAYS_UNTIL_INACTIVE = 5;

export type CardStatus = 'active' | 'inactive' | 'completed';

export const isActive = ({ status }: UserHabit) => status === 'ACTIVE';
export const isCompleted = ({ status }: UserHabit) => status === 'COMPLETED';
export const isSleep = (habit?: { name?: string }) => habit?.name === 'SLEEP';
export const isCustom = (habit?: { name?: string }) => habit?.name === 'CUSTOM';

/** By the calendar, where the phone is. */
export const isOnDayOf = (moment: string | null | undefined, now: Date) =>
  Boolean(moment) && dayjs(moment).isSame(now, 'day');

/** In periods of 24 hours; none for a habit that was never logged. */
export const daysSinceLastLog = ({ lastLogDate }: UserHabit, now: Date) =>
  lastLogDate ? dayjs(now).diff(lastLogDate, 'day') : 0;

export const getHabitCardStatus = (habit: UserHabit, now: Date): CardStatus =>
  daysSinceLastLog(habit, now) >= DAYS_UNTIL_INACTIVE ? 'inactive' : 'active';

/** Whoever has checked in today needs no more reminders today. */
export const scheduleDayOf = (active: readonly UserHabit[], now: Date): ScheduleDay =>
  active.some(({ lastLogDate }) => isOnDayOf(lastLogDate, now))
    ? 'SCHEDULE_TOMORROW'
    : 'SCHEDULE_TODAY';

/** The streaks are those from before the check-in. */
export const getActiveHabitsStatus = (
  active: readonly UserHabit[],
  checkedIn: UserHabit,
  now: Date,
) => {
  const others = active.filter(({ _id }) => _id !== checkedIn._id);
  const newStreak = (checkedIn.streakCount ?? 0) + 1;
  return {
    scheduleNotifications:
      newStreak < STREAK_GOAL || others.some(({ streakCount = 0 }) => streakCount < STREAK_GOAL),
    currentHabitCompleted: newStreak === STREAK_GOAL,
    allHabitsInOverdue: others.every((habit) => getHabitCardStatus(habit, now) === 'inactive'),
    sleepIncluded: active.some(({ habit }) => isSleep(habit)),
  };
};

export const doRemindersGoOn = (status: ReturnType<typeof getActiveHabitsStatus>) =>
  status.scheduleNotifications && !(status.currentHabitCompleted && status.allHabitsInOverdue);
