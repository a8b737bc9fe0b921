import type { Page } from 'playwright-core';

import { atRest, click } from '../steps';

export const daysAfter = (day: string, days: number) =>
  new Date(Date.parse(day) + days * 86_400_000).toISOString().slice(0, 10);
export const todayOf = (page: Page) => page.evaluate(() => new Date().toLocaleDateString('sv'));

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
