import type { HabitsRoutes } from '@/core/navigation/params/habits';

import { walk } from './walk';

export const habits = walk<HabitsRoutes>({
  Habits: {
    person: 'wira',
    params: { comingFrom: 'VideoGuide' },
    shows: (texts) => texts.hacking_question_1,
  },
  MyHabits: [
    {
      person: 'wira',
      shows: (texts) => texts.check_in,
      andThen: async (phone, texts) => {
        for (const hint of [
          texts.track_your_progress,
          texts.click_on_habit,
          texts.add_more_habits,
        ]) {
          await phone.press(texts.next);
          await phone.sees(hint);
        }
      },
    },
    {
      person: 'wira',
      stored: { habit_dashboard_guided: 'true' },
      shows: 'Floss every day',
      andThen: async (phone, texts) => {
        await phone.press('Floss every day');
        await phone.press(`${texts.update_progress}: Floss every day`);
        await phone.sees(/^15\/21/);
      },
    },
  ],
  HabitSelector: {
    person: 'mei',
    shows: 'Drink more water',
  },
  HabitReminder: {
    person: 'wira',
    params: { action: 'edit', activeHabits: [], totalHabitCount: 0 },
    shows: '07:30 am',
    andThen: async (phone, texts) => {
      await phone.press('07:30 am');
      await phone.sees(texts.tell_us_morning);
    },
  },
  OnBoardingWithMedia: { person: 'wira', shows: (texts) => texts.skip },
});
