import type { HabitsRoutes } from '@/core/navigation/params/habits';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { ScreenToCome } from '../ScreenToCome';

export const habitsScreens: ScreenTable<HabitsRoutes> = {
  Habits: ScreenToCome,
  MyHabits: ScreenToCome,
  HabitSelector: ScreenToCome,
  HabitReminder: ScreenToCome,
  OnBoardingWithMedia: ScreenToCome,
};
