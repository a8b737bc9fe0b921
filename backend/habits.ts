import { randomUUID } from 'node:crypto';

import { at, dateOnly, dayOf, nowIso } from './clock';
import { perPerson, refuse } from './service';

const STREAK_GOAL = 21;
export const MOST_ACTIVE = 4;

export type Habit = { name: string; title: string; description?: string };

const entry = (name: string, title: string, description?: string) => ({
  _id: `habit-${name.toLowerCase()}`,
  name,
  title,
  description,
});

export const catalogue = [
  entry('FLOSS', 'Floss every day', 'Floss before your aligners go back in for the night.'),
  entry('WATER', 'Drink more water', 'A glass after each brushing. Your aligners can stay in.'),
  entry('SLEEP', 'Sleep eight hours', 'Put your phone away once you have brushed your teeth.'),
  entry('GRATITUDE', 'Show more gratitude', 'Think of three good things while you brush.'),
  entry('STRETCH', 'Stretch for five minutes', 'Loosen your neck, shoulders and back.'),
  // Several habits may have one code.
  { ...entry('STRETCH', 'Read ten pages'), _id: 'habit-read' },
  entry('CUSTOM', 'A habit of my own'),
];

type FollowedHabit = {
  _id: string;
  habit: Habit;
  createdAt: string;
  streakCount: number;
  /** The moments of its check-ins, the oldest first. */
  logs: string[];
};

export const newHabit = ({ name, title, description }: Habit): FollowedHabit => ({
  _id: randomUUID(),
  habit: { name, title, description },
  createdAt: nowIso(),
  streakCount: 0,
  logs: [],
});

/** A habit whose streak ended so many days ago, and which was added the day before it began. */
export const habitWithStreak = (name: string, streak: number, daysAgo = 1): FollowedHabit => ({
  ...newHabit(catalogue.find((one) => one.name === name) ?? refuse(400, `No habit ${name}`)),
  createdAt: at(-daysAgo - streak, '00:00'),
  streakCount: streak,
  logs: Array.from({ length: streak }, (_, day) => at(day + 1 - daysAgo - streak, '00:00')),
});

export const followedHabits = perPerson(({ id }): FollowedHabit[] =>
  id === 'wira'
    ? [
        habitWithStreak('FLOSS', 14),
        habitWithStreak('WATER', 20),
        habitWithStreak('STRETCH', 3, 7),
        habitWithStreak('SLEEP', 0, 0),
        habitWithStreak('GRATITUDE', STREAK_GOAL, 12),
      ]
    : [],
);

export const isActive = ({ streakCount }: FollowedHabit) => streakCount < STREAK_GOAL;

export const recordOf = (followed: FollowedHabit) => {
  const { logs, ...record } = followed;
  return {
    ...record,
    status: isActive(followed) ? 'ACTIVE' : 'COMPLETED',
    lastLogDate: logs.at(-1),
  };
};

/** A day without a check-in ends the streak. */
export const checkIn = (followed: FollowedHabit) => {
  const last = followed.logs.at(-1);
  const lastDay = last && dayOf(last);
  if (lastDay === dateOnly(0)) refuse(409, 'This habit is logged for today');
  if (!isActive(followed)) refuse(400, 'This habit is completed');
  if (dayOf(followed.createdAt) === dateOnly(0)) refuse(400, 'Tracking begins tomorrow');
  followed.streakCount = lastDay === dateOnly(-1) ? followed.streakCount + 1 : 1;
  followed.logs.push(nowIso());
};
