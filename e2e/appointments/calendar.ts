import type { Page } from 'playwright-core';

import { atRest, click, press } from '../steps';

export const daysAfter = (day: string, days: number) =>
  new Date(Date.parse(day) + days * 86_400_000).toISOString().slice(0, 10);
export const todayOf = (page: Page) => page.evaluate(() => new Date().toLocaleDateString('sv'));

/** A Monday whose week lies between the doctor's two leaves. */
export const freeMonday = async (page: Page) => {
  const first = daysAfter(await todayOf(page), 14);
  return daysAfter(first, (8 - new Date(first).getUTCDay()) % 7);
};

/** Turns the calendar to the day, and waits until it can be used. */
export const dayCell = async (page: Page, day: string) => {
  const cell = page.getByTestId(`day-${day}`);
  for (;;) {
    await atRest();
    const shown = (await page.getByTestId(/^day-/).first().getAttribute('data-testid')) ?? '';
    if (await cell.count()) break;
    await click(page.getByTestId(shown < `day-${day}` ? 'next-month' : 'previous-month'));
  }
  await page.getByRole('progressbar').waitFor({ state: 'hidden' });
  return cell;
};

/** Turns a wheel until it shows the item. */
export const turn = async (page: Page, name: string, item: string) => {
  const wheel = page.getByRole('slider', { name });
  await wheel.press('Home');
  while ((await wheel.getAttribute('aria-valuetext')) !== item) await wheel.press('ArrowDown');
};

/** "09:30 AM", on the wheels. */
export const setTime = async (page: Page, time: string) => {
  const [hour = '', minute = '', half = ''] = time.split(/[: ]/);
  await turn(page, 'Hr', hour);
  await turn(page, 'Min', minute);
  await turn(page, 'AM / PM', half);
};

/** Closes the pop-up of a day. */
export const save = async (page: Page) => {
  await press(page, 'Save');
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
};
