import type { Page } from 'playwright-core';

import { askBackend } from '../app';

export const timerPath = '*/wear-time-log';

/** A date in Singapore. */
export const daysAgo = async (days: number) => {
  const { now } = await askBackend('GET', '/dev/clock');
  return new Date(now + (8 - days * 24) * 3_600_000).toISOString().slice(0, 10);
};

/**
 * Wira on the dashboard, with no switch due. Breakfast took 18 minutes today; the meals of yesterday
 * took 1 h 39 min, those of three days ago 2 h 18 min. The last switches were 10 and 20 days ago.
 */
export const onDashboard = {
  signedInAs: 'wira',
  route: { name: 'TMHome' },
  stored: {
    tm_home_guided: 'true',
    referral_campaign_guide_shown: 'true',
    wear_log_guided: 'true',
  },
  setUp: async () =>
    askBackend('POST', '/dev/treatment', {
      person: 'wira',
      treatment: { next_aligner_date: `${await daysAgo(-6)}T04:00:00.000Z` },
    }),
} as const;

const wearCard = (page: Page) => page.getByText(/^..h ..m ..s\/22h$/).filter({ visible: true });

/** Waits until the wear card begins so: "09h 42m". */
export const seeWear = (page: Page, start: string) =>
  wearCard(page)
    .filter({ hasText: new RegExp(`^${start}`) })
    .waitFor();

export const shownWear = async (page: Page) => {
  const [hours = 0, minutes = 0, seconds = 0] = (await wearCard(page).innerText())
    .split(' ')
    .map((part) => parseInt(part, 10));
  return hours * 3600 + minutes * 60 + seconds;
};

export const wheel = (page: Page, name: 'Hr' | 'Min') => page.getByRole('slider', { name });

export const turn = async (page: Page, name: 'Hr' | 'Min', ...keys: string[]) => {
  for (const key of keys) await wheel(page, name).press(key);
};

/** Waits until the wheel offers so many items. */
export const seeChoices = (page: Page, name: 'Hr' | 'Min', count: number) =>
  wheel(page, name)
    .and(page.locator(`[aria-valuemax="${count - 1}"]`))
    .waitFor();
