import type { ScheduleDay } from '@/core/records/Habit';
import dayjs from '@/localization/dayjs';

import { DAYS_UNTIL_INACTIVE } from '../habitRules';

export type DayPart = 'morning' | 'evening';

export type PlannedReminder = {
  time: DayPart;
  date: Date;
  title: 'build_habit_today' | 'update_progress';
};

/** Of the two times, the hour and the minute count. */
export type Run = Record<DayPart, Date> & { scheduleDay: ScheduleDay; isSleepMode: boolean };

/**
 * Each day one reminder asks for the habit, and the next for the check-in. Sleep is asked for in the
 * evening, so its run has neither a first morning nor a last evening.
 */
export const planReminders = (run: Run, now: Date): PlannedReminder[] => {
  const start = dayjs(now).add(run.scheduleDay === 'SCHEDULE_TOMORROW' ? 1 : 0, 'day');
  const asksForHabit: DayPart = run.isSleepMode ? 'evening' : 'morning';
  const reminderOn = (day: number, time: DayPart): PlannedReminder => {
    const date = start.add(day, 'day').toDate();
    date.setHours(run[time].getHours(), run[time].getMinutes(), 0, 0);
    return { time, date, title: time === asksForHabit ? 'build_habit_today' : 'update_progress' };
  };
  const all = Array.from({ length: DAYS_UNTIL_INACTIVE }).flatMap((_, day) => [
    reminderOn(day, 'morning'),
    reminderOn(day, 'evening'),
  ]);
  return (run.isSleepMode ? all.slice(1, -1) : all).filter(({ date }) => date >= now);
};
