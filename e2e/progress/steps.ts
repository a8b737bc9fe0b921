import type { Page } from 'playwright-core';

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

export const press = (page: Page, name: string | RegExp) => button(page, name).click();

export const sees = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).first().waitFor();

export const arrivesAt = (page: Page, route: string) =>
  page.waitForURL(({ pathname }) => pathname === `/${route}`);

export const goBack = (page: Page) => page.getByRole('button', { name: 'Back' }).first().click();

export const dismissAlert = (page: Page) =>
  page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();

export const loaded = (page: Page) =>
  page.getByRole('progressbar', { name: 'Loading' }).last().waitFor({ state: 'detached' });

/** Somebody who has been through the introductions. */
export const guided = {
  isOnboardingDisplayed: 'true',
  privacy_policy_accepted: 'true',
  tm_progress_guided: 'true',
  tm_home_guided: 'true',
};
