import type { HabitsRoutes } from '@/core/navigation/params/habits';
import type { CatalogueHabit, UserHabit } from '@/core/records/Habit';
import type { Id } from '@/core/records/Id';
import type { User } from '@/core/records/User';
import { isBody } from '@/core/requests/answers';
import { getUserDetails } from '@/core/requests/CoreApi';
import { silent } from '@/core/requests/onFailure';
import { openChange, sendOnce, tellEnd } from '@/core/requests/sendOnce';
import { takingTurns } from '@/core/requests/takingTurns';
import { EDIT_PROFILE_SUCCESS } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';

import { isActive, isCustom, isOnDayOf, isSleep, scheduleDayOf } from '../habitRules';
import { scheduleNewNotification } from '../reminders/scheduling';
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
const addMissingHabits = async (userId: Id, { habits, customHabitDescription: text }: Choice) => {
  const followed = await fetchHabits();
  if (!isBody(followed)) return undefined;
  const active = followed.data.filter(isActive);
  const missing = habits.filter((habit) => !isFollowed(habit, text, active));
  if (missing.length === 0) return active.length;
  const end = await sendOnce({
    name: 'habits',
    what: missing.map((habit) => (isCustom(habit) ? text : habit.title)).join('\n'),
    isMade: async (what) => {
      const answer = await fetchHabits(silent);
      if (!isBody(answer)) return undefined;
      const titles = answer.data.filter(isActive).map(({ habit }) => habit?.title);
      return what.split('\n').every((title) => titles.includes(title));
    },
    send: () =>
      addHabit({
        userId,
        habitIds: missing.filter((habit) => !isCustom(habit)).map(({ _id }) => _id),
        ...(missing.some(isCustom) && {
          customUserHabit: { name: 'CUSTOM', title: text, description: text },
        }),
      }),
    isBrief: true,
  });
  return isBody(tellEnd(end)) ? active.length + missing.length : undefined;
};

type Times = Pick<User, 'habitReminderTimeAM' | 'habitReminderTimePM'>;

const textOf = ({ habitReminderTimeAM, habitReminderTimePM }: Times) =>
  `${habitReminderTimeAM} ${habitReminderTimePM}`;

/** Each check-in reads them there: with those of before, reminders would go back to the old time. */
const keepTimes = (times: Times) =>
  store.dispatch({
    type: EDIT_PROFILE_SUCCESS,
    res: { data: { ...store.getState().auth.user, ...times } },
  });

const TIMES = {
  name: 'habit reminders',
  isMade: async (what: string) => {
    const profile = await getUserDetails(silent);
    return isBody(profile) && profile.data ? textOf(profile.data) === what : undefined;
  },
};

/** A save goes on after its screen is left, and the next must see what it added. */
const inTurn = takingTurns('habits');

/** New times that were left open, as by a connection that broke off: the reminders follow them once they show. */
export const takeUpTimes = async () => {
  const open = await inTurn(() => openChange(TIMES));
  if (!(await open?.later)) return;
  const active = store.getState().habit.habits.filter(isActive);
  if (active.length === 0) return;
  const now = new Date();
  // Habits begin on the day after they were added.
  const isNew = active.every(({ createdAt }) => isOnDayOf(createdAt, now));
  await scheduleNewNotification(
    active.length,
    active.some(({ habit }) => isSleep(habit)),
    isNew ? 'SCHEDULE_TOMORROW' : scheduleDayOf(active, now),
  );
};

const save = async (
  userId: Id,
  params: HabitsRoutes['HabitReminder'],
  morning: Date,
  evening: Date,
) => {
  const habitCount =
    params.action === 'edit' ? params.totalHabitCount : await addMissingHabits(userId, params);
  if (habitCount === undefined) return undefined;

  const times = {
    habitReminderTimeAM: storedTimeOf(morning),
    habitReminderTimePM: storedTimeOf(evening),
  };
  const end = await sendOnce({
    ...TIMES,
    what: textOf(times),
    send: () => setHabitReminderTime(userId, times.habitReminderTimeAM, times.habitReminderTimePM),
    isHarmlessTwice: true,
    isBrief: true,
  });

  const follow = async () => {
    if (!isBody(await getUserDetails(silent))) keepTimes(times);
    const inPlay =
      params.action === 'edit' ? params.activeHabits.map(({ habit }) => habit) : params.habits;
    void scheduleNewNotification(habitCount, inPlay.some(isSleep), params.scheduleDay);
  };
  if (end.was === 'made') await follow();
  if (end.was === 'open') void end.later.then((wasMade) => (wasMade ? follow() : undefined));
  return tellEnd(end);
};

/** Adds the chosen habits, stores the times and starts the reminders. Gives nothing where it failed. */
export const saveReminders = (...what: Parameters<typeof save>) => inTurn(() => save(...what));
