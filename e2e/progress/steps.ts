import type { Page } from 'playwright-core';

export const loaded = (page: Page) =>
  page.getByRole('progressbar', { name: 'Loading' }).last().waitFor({ state: 'detached' });

/** Somebody who has been through the introductions. */
export const guided = {
  isOnboardingDisplayed: 'true',
  privacy_policy_accepted: 'true',
  tm_progress_guided: 'true',
  tm_home_guided: 'true',
};
