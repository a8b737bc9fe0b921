import type { Page } from 'playwright-core';

import { askBackend } from '../app';
import { untilTrue } from '../eventually';
import { stored } from '../retainers/steps';
import { button, click, press } from '../steps';

export const USER_HABITS = '/habit-tracker/v2/user-habits';

export const firstVisit = { signedInAs: 'wira', route: { name: 'MyHabits' }, stored } as const;
export const laterVisit = { ...firstVisit, stored: { ...stored, habit_dashboard_guided: 'true' } };

/** For who has no habits yet. Their page gives way at once, so there is no address to wait for. */
export const withoutHabits = { route: undefined, path: '/development/routes/MyHabits' };

type Streak = { name: string; streak: number; daysAgo?: number };

export const following = (...habits: Streak[]) =>
  askBackend('POST', '/dev/habits', { person: 'wira', habits });

export const checkIn = (page: Page, title: string) => button(page, `Update progress: ${title}`);
export const checkIns = (page: Page) => page.getByRole('button', { name: /^Update progress/ });
export const box = (page: Page, name: string) => page.getByRole('checkbox', { name });

const waiting = `JSON.parse(localStorage.getItem('scheduled_notifications') ?? '[]')
  .filter(({ data }) => data.type === 'HABIT-REMINDER')`;

export const waitForReminders = (page: Page, count: number) =>
  untilTrue(page, `${waiting}.length === ${count}`);

/** Turns the hours on by so many, in the sheet of "AM" or "PM". */
export const turnHours = async (page: Page, half: string, by: number) => {
  await click(page.getByRole('button', { name: `Set ${half} alarm` }));
  for (let turn = 0; turn < by; turn += 1)
    await page.getByRole('slider').first().press('ArrowDown');
};

export const setTime = async (page: Page, half: string, by = 0) => {
  await turnHours(page, half, by);
  await press(page, 'Save');
  await button(page, 'Save').waitFor({ state: 'detached' });
};
