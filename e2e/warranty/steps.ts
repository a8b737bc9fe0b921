import type { Page } from 'playwright-core';

import { checkAccessibility } from '../accessibility';
import { fail, loseReply } from '../requests';
import { arrivesAt, button, click, field, press, seesExactly } from '../steps';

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

/** The screen has come, and everybody can use it. */
export const seesScreen = async (page: Page, screen: string, text: string | RegExp) => {
  await arrivesAt(page, screen);
  await seesExactly(page, text);
  await checkAccessibility(page);
};

export const serialField = (page: Page) => field(page, 'Enter serial number');

export const choose = async (page: Page, option: string) => {
  await click(page.getByRole('combobox'));
  await click(page.getByRole('option', { name: option }));
};

export const activate = async (page: Page, serial: string) => {
  await serialField(page).fill(serial);
  await choose(page, 'Shopee');
  await press(page, 'Activate');
};

/** It arrives, and neither its answer nor the devices get through until the failures are taken back. */
export const loseActivation = async () => {
  await loseReply(ACTIVATE);
  await fail(DEVICES, { noAnswer: true });
};

export const dismissPopUp = async (page: Page, title: string) => {
  await seesExactly(page, title);
  await press(page, 'OK');
  await button(page, 'OK').waitFor({ state: 'hidden' });
};
