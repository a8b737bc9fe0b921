import type { Page } from 'playwright-core';

export const stored = { isOnboardingDisplayed: 'true', privacy_policy_accepted: 'true' };

export const linkTo = (screen: string) => `/?deep_link_value=${screen}`;

export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

export const sees = (page: Page, text: string | RegExp) => page.getByText(text).first().waitFor();

/** The address names the screen that shows. */
export const shows = (page: Page, screen: string) =>
  page.waitForURL(({ pathname }) => pathname === `/${screen}`);
