import { Logger } from '@/core/logging/Logger';
import { NotificationFacade } from '@/core/notifications/NotificationFacade';
import type { ScheduleDay, UserHabit } from '@/core/records/Habit';
import type { User } from '@/core/records/User';
import { isBody } from '@/core/requests/answers';
import { takingTurns } from '@/core/requests/takingTurns';
import { store } from '@/core/store/store';
import { translations } from '@/localization/translations';

import { doRemindersGoOn, getActiveHabitsStatus, isActive } from '../habitRules';
import { fetchHabitMessages } from '../requests';
import type { ReminderMessages } from '../requests';
import { planReminders } from './reminderPlan';
import type { PlannedReminder } from './reminderPlan';
import { readStoredTime } from './timeValues';

const type = 'HABIT-REMINDER';

/** Runs that overlapped would both cancel first, and leave both their sets of reminders. */
const inTurn = takingTurns();

export const getHabitMessages = async (userId: string) => {
  const answer = await fetchHabitMessages(userId);
  return isBody(answer) ? answer.data : undefined;
};

/** Where the server has no message for that part of the day, the title stands alone. */
export const buildNotification = (reminder: PlannedReminder, messages: ReminderMessages) => {
  const { time, date } = reminder;
  const title = translations[reminder.title];
  const message = messages[time][Math.floor(Math.random() * messages[time].length)] ?? '';
  Logger.log('Habit reminder at', date.toString());
  return {
    title,
    message,
    date,
    userInfo: { type, reminderTime: date.toISOString(), time, title, message },
  };
};

export const removeOldPushNotifications = () =>
  inTurn(() => NotificationFacade.cancelScheduledNotification(type));

/** Replaces all habit reminders by those of the next five days. */
export const schedulePushNotification = (
  habitCount: number,
  morning: Date,
  evening: Date,
  user: Pick<User, 'id'>,
  scheduleDay: ScheduleDay,
  sleepIncluded: boolean,
) =>
  inTurn(async () => {
    await NotificationFacade.cancelScheduledNotification(type);
    const messages = await getHabitMessages(user.id ?? '');
    if (!messages) return;
    const isSleepMode = habitCount === 1 && sleepIncluded;
    for (const reminder of planReminders(
      { morning, evening, scheduleDay, isSleepMode },
      new Date(),
    ))
      await NotificationFacade.setScheduledNotification(buildNotification(reminder, messages));
  });

/** At the times that the profile has. */
export const scheduleNewNotification = async (
  habitCount: number,
  sleepIncluded: boolean,
  scheduleDay: ScheduleDay = 'SCHEDULE_TOMORROW',
) => {
  const { user } = store.getState().auth;
  const morning = readStoredTime(user.habitReminderTimeAM);
  const evening = readStoredTime(user.habitReminderTimePM);
  if (!morning || !evening) return;
  await schedulePushNotification(habitCount, morning, evening, user, scheduleDay, sleepIncluded);
};

/** After a check-in the reminders are renewed, or end. `active` is as it was before the check-in. */
export const handleHabitNotifications = (active: readonly UserHabit[], checkedIn: UserHabit) => {
  const status = getActiveHabitsStatus(active, checkedIn, new Date());
  // Another can have been completed within the same few seconds.
  const isAnyLeft = store.getState().habit.habits.some(isActive);
  return isAnyLeft && doRemindersGoOn(status)
    ? scheduleNewNotification(active.length, status.sleepIncluded)
    : removeOldPushNotifications();
};
