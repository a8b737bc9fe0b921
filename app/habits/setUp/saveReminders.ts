import type { HabitsRoutes } from '@/core/navigation/params/habits';
import type { CatalogueHabit, UserHabit } from '@/core/records/Habit';
import { isBody } from '@/core/requests/answers';
import { getUserDetails } from '@/core/requests/CoreApi';

import { isActive, isCustom, isSleep } from '../habitRules';
import { schedulePushNotification } from '../reminders/scheduling';
import { storedTimeOf } from '../reminders/timeValues';
import { addHabit, fetchHabits, setHabitReminderTime } from '../requests';

type Choice = { habits: readonly CatalogueHabit[]; customHabitDescription: string };

const isFollowed = (chosen: CatalogueHabit, ownText: string, followed: readonly UserHabit[]) =>
  followed
    .filter(isActive)
    .some(
      ({ habit }) => habit?.name === chosen.name && (!isCustom(chosen) || habit?.title === ownText),
    );

/** Asks first what is there: an earlier try may have added the habits, even one that seemed to fail. */
const addMissingHabits = async (
  userId: string,
  { habits, customHabitDescription: text }: Choice,
) => {
  const followed = await fetchHabits();
  if (!isBody(followed)) return false;
  const missing = habits.filter((habit) => !isFollowed(habit, text, followed.data));
  if (missing.length === 0) return true;
  const answer = await addHabit({
    userId,
    habitIds: missing.filter((habit) => !isCustom(habit)).map(({ _id }) => _id),
    ...(missing.some(isCustom) && {
      customUserHabit: { name: 'CUSTOM', title: text, description: text },
    }),
  });
  return isBody(answer);
};

/** Adds the chosen habits, stores the times and starts the reminders. Gives nothing where it failed. */
export const saveReminders = async (
  userId: string,
  params: HabitsRoutes['HabitReminder'],
  morning: Date,
  evening: Date,
) => {
  if (params.action !== 'edit' && !(await addMissingHabits(userId, params))) return undefined;
  const stored = await setHabitReminderTime(userId, storedTimeOf(morning), storedTimeOf(evening));
  if (!isBody(stored)) return undefined;

  if (isBody(await getUserDetails())) {
    const inPlay =
      params.action === 'edit' ? params.activeHabits.map(({ habit }) => habit) : params.habits;
    void schedulePushNotification(
      params.totalHabitCount,
      morning,
      evening,
      { id: userId },
      params.scheduleDay ?? 'SCHEDULE_TOMORROW',
      inPlay.some(isSleep),
    );
  }
  return stored;
};
