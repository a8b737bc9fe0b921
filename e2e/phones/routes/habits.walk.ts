import type { HabitsRoutes } from '@/core/navigation/params/habits';

import { toCome, walk } from '../walk';

export const habits = walk<HabitsRoutes>({
  Habits: toCome,
  MyHabits: toCome,
  HabitSelector: toCome,
  HabitReminder: toCome,
  OnBoardingWithMedia: toCome,
});
