export type HabitsRoutes = {
  Habits: undefined;
  MyHabits: undefined;
  HabitSelector: undefined;
  HabitReminder: undefined;
  OnBoardingWithMedia: undefined;
};
