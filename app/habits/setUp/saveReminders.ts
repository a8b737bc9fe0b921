import type { HabitsRoutes } from '@/core/navigation/params/habits';
import type { CatalogueHabit, UserHabit } from '@/core/records/Habit';
import { isBody } from '@/core/requests/answers';
import { getUserDetails } from '@/core/requests/CoreApi';
import { takingTurns } from '@/core/requests/takingTurns';

import { isActive, isCustom, isSleep } from '../habitRules';
import { schedulePushNotification } from '../reminders/scheduling';
import { storedTimeOf } from '../reminders/timeValues';
import { addHabit, fetchHabits, setHabitReminderTime } from '../requests';

type Choice = { habits: readonly CatalogueHabit[]; customHabitDescription: string };

/** By its title too: several habits may have one code. */
const isFollowed = (chosen: CatalogueHabit, ownText: string, followed: readonly UserHabit[]) => {
  const title = isCustom(chosen) ? ownText : chosen.title;
  return followed.some(({ habit }) => habit?.name === chosen.name && habit?.title === title);
};

/**
 * Asks first what is there: an earlier try may have added the habits, even one that seemed to fail.
 * Gives the number of active habits afterwards, and nothing where it failed.
 */
const addMissingHabits = async (
  userId: string,
  { habits, customHabitDescription: text }: Choice,
) => {
  const followed = await fetchHabits();
  if (!isBody(followed)) return undefined;
  const active = followed.data.filter(isActive);
  const missing = habits.filter((habit) => !isFollowed(habit, text, active));
  if (missing.length === 0) return active.length;
  const answer = await addHabit({
    userId,
    habitIds: missing.filter((habit) => !isCustom(habit)).map(({ _id }) => _id),
    ...(missing.some(isCustom) && {
      customUserHabit: { name: 'CUSTOM', title: text, description: text },
    }),
  });
  return isBody(answer) ? active.length + missing.length : undefined;
};

const save = async (
  userId: string,
  params: HabitsRoutes['HabitReminder'],
  morning: Date,
  evening: Date,
) => {
  const habitCount =
    params.action === 'edit' ? params.totalHabitCount : await addMissingHabits(userId, params);
  if (habitCount === undefined) return undefined;
  const stored = await setHabitReminderTime(userId, storedTimeOf(morning), storedTimeOf(evening));
  if (!isBody(stored)) return undefined;

  if (isBody(await getUserDetails())) {
    const inPlay =
      params.action === 'edit' ? params.activeHabits.map(({ habit }) => habit) : params.habits;
    void schedulePushNotification(
      habitCount,
      morning,
      evening,
      { id: userId },
      params.scheduleDay ?? 'SCHEDULE_TOMORROW',
      inPlay.some(isSleep),
    );
  }
  return stored;
};

/** A save goes on after its screen is left, and the next must see what it added. */
const inTurn = takingTurns();

/** Adds the chosen habits, stores the times and starts the reminders. Gives nothing where it failed. */
export const saveReminders = (...what: Parameters<typeof save>) => inTurn(() => save(...what));
