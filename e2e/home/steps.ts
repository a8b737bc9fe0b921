import type { Page } from 'playwright-core';

import { askBackend } from '../app';

const beenHere = { isOnboardingDisplayed: 'true', privacy_policy_accepted: 'true' };

/** A start that ends on the home screen; without a person, a guest's. */
export const atHome = (signedInAs?: string, stored: Record<string, string> = {}) => ({
  signedInAs,
  stored: { ...beenHere, tm_home_guided: 'true', ...stored },
});

export const withSkyTrail = (person: string, wearTime = false) =>
  askBackend('POST', '/dev/web-application', { person, enabled: true, wearTime });

/** Presses, and gives the address that then opens outside the app. */
export const opensOutside = async (page: Page, pressIt: () => Promise<unknown>) => {
  const [request] = await Promise.all([
    page.context().waitForEvent('request', (asked) => asked.isNavigationRequest()),
    pressIt(),
  ]);
  await page.bringToFront();
  return request.url();
};
