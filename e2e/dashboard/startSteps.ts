import type { Page } from 'playwright-core';

import { askBackend } from '../app';
import { waitForRequests } from '../requests';
import { press } from '../steps';

export const returning = {
  '@language': 'en',
  isOnboardingDisplayed: 'true',
  privacy_policy_accepted: 'true',
};

export const confirmStart = async (page: Page) => {
  await press(page, 'Next');
  await page.getByRole('checkbox').first().waitFor();
  for (const tick of await page.getByRole('checkbox', { checked: false }).elementHandles())
    await tick.click();
  await press(page, 'Start now');
};

export const changeTreatment = (person: string, treatment: object) =>
  askBackend('POST', '/dev/treatment', { person, treatment });

/** The date in Singapore, where the journeys' phone is. */
export const dayFromToday = async (days: number) => {
  const { now } = await askBackend('GET', '/dev/clock');
  return new Date(now + (days * 24 + 8) * 3_600_000).toISOString().slice(0, 10);
};

export const lastBodyOf = async (requests: Parameters<typeof waitForRequests>[0]) =>
  (await waitForRequests(requests)).at(-1)?.body;
