import type { CatalogueHabit, ScheduleDay, UserHabit } from '@/core/records/Habit';

type AddingHabits = {
  action?: 'add';
  /** In the order chosen. */
  habits: readonly CatalogueHabit[];
  customHabitDescription: string;
};

type EditingTimes = { action: 'edit'; activeHabits: readonly UserHabit[] };

export type HabitsRoutes = {
  Habits: { comingFrom: 'VideoGuide' | 'HabitSelector' };
  MyHabits:
    | { comingFrom?: 'NewHome'; reminderData?: { title: string; message: string } | false }
    | undefined;
  HabitSelector: { activeHabits?: readonly UserHabit[] } | undefined;
  HabitReminder: (AddingHabits | EditingTimes) & {
    /** Of active habits, once the save is done. */
    totalHabitCount: number;
    scheduleDay?: ScheduleDay;
    /** Handed on to the dashboard. */
    comingFrom?: 'NewHome';
  };
  OnBoardingWithMedia: undefined;
};
