import type { HabitsRoutes } from '@/core/navigation/params/habits';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { lazyScreen } from '../lazyScreen';

export const habitsScreens: ScreenTable<HabitsRoutes> = {
  Habits: lazyScreen(() => import('@/habits/intro/Habits'), 'Habits'),
  MyHabits: lazyScreen(() => import('@/habits/dashboard/Dashboard'), 'Dashboard'),
  HabitSelector: lazyScreen(() => import('@/habits/setUp/HabitSelector'), 'HabitSelector'),
  HabitReminder: lazyScreen(() => import('@/habits/setUp/HabitReminder'), 'HabitReminder'),
  OnBoardingWithMedia: lazyScreen(() => import('@/habits/intro/VideoGuide'), 'VideoGuide'),
};
