import type { Page } from 'playwright-core';

import { checkAccessibility } from '../accessibility';
import { button, press, sees } from '../photos/steps';

export { button, press, sees };

export const ACTIVATE = 'POST /ims/v1/warranty/activate';
export const DEVICES = 'GET /ims/v1/warranty';
export const PRODUCTS = 'GET /ims/v1/warranty/products';

const stored = { isOnboardingDisplayed: 'true', privacy_policy_accepted: 'true' };

/** The start of somebody who follows the link on a device's box. */
export const byLink = (signedInAs?: string) => ({
  path: '/?deep_link_value=activate-warranty',
  signedInAs,
  stored,
});

export const shows = (page: Page, screen: string) =>
  page.waitForURL(({ pathname }) => pathname === `/${screen}`);

/** The screen has come, and everybody can use it. */
export const arrivesAt = async (page: Page, screen: string, text: string | RegExp) => {
  await shows(page, screen);
  await sees(page, text);
  await checkAccessibility(page);
};

export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

export const serialField = (page: Page) => field(page, 'Enter serial number');

export const choose = async (page: Page, option: string) => {
  await page.getByRole('combobox').click();
  await page.getByRole('option', { name: option }).click();
};

export const activate = async (page: Page, serial: string) => {
  await serialField(page).fill(serial);
  await choose(page, 'Shopee');
  await press(page, 'Activate');
};

export const dismissAlert = async (page: Page, title: string) => {
  await sees(page, title);
  await press(page, 'OK');
  await button(page, 'OK').waitFor({ state: 'hidden' });
};
