import type { Page } from 'playwright-core';

import { askBackend } from '../app';

export const loaded = (page: Page) =>
  page.getByRole('progressbar', { name: 'Loading' }).last().waitFor({ state: 'detached' });

/** Somebody who has been through the introductions. */
export const guided = {
  isOnboardingDisplayed: 'true',
  privacy_policy_accepted: 'true',
  tm_progress_guided: 'true',
  tm_home_guided: 'true',
};

/** Indonesian patients whose treatment began lately have no chat with the care team. */
export const withoutChat = (person: string) =>
  askBackend('POST', '/dev/profile', { person, profile: { countryId: 'ID' } });
