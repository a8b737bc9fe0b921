import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { askBackend, journey } from './app';

const stored = {
  '@language': 'en',
  isOnboardingDisplayed: 'true',
  privacy_policy_accepted: 'true',
};

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

journey(
  'a sign-out in one tab takes the person off the other',
  async (page) => {
    await button(page, 'Profile').click();
    const other = await page.context().newPage();
    await other.goto(new URL(page.url()).origin);
    await button(other, 'Profile').click();
    await button(other, 'Details').click();
    const name = other.getByRole('textbox', { name: 'First name' });
    await name.waitFor();

    await button(page, 'Sign out').click();
    await button(page, 'YES').click();
    await name.waitFor({ state: 'detached' });
    await other.waitForURL('**/NewHome*');
    await button(other, 'Profile').click();
    await button(other, 'Register').waitFor();
  },
  { signedInAs: 'wira', stored },
);

journey(
  'a junk token is told of once, whatever else was saved with it',
  async (page) => {
    await page.waitForURL('**/NewHome*');
    await page.getByRole('alertdialog').getByText('Session Expired').waitFor();
    await page.getByRole('alertdialog').getByRole('button').click();
    await button(page, 'Profile').click();
    await button(page, 'Register').waitFor();
    assert.equal(await page.getByRole('alertdialog').count(), 0);
  },
  {
    stored: {
      ...stored,
      secure_storage: JSON.stringify({ userToken: 'junk' }),
      root: JSON.stringify({ auth: JSON.stringify({ user: null }) }),
    },
  },
);

journey(
  'the code is typed and sent without leaving the keyboard, also after a wrong one',
  async (page) => {
    await button(page, 'Profile').click();
    await button(page, 'Sign in using email or phone number').click();
    await page.getByRole('textbox', { name: 'Email', exact: true }).fill('wira@example.com');
    await page.keyboard.press('Enter');
    await page.locator('[aria-label="Enter your OTP"]:focus').waitFor();
    const [{ code }] = await askBackend('GET', '/dev/codes?to=wira%40example.com');

    await page.keyboard.type(`${code === '12345' ? '54321' : '12345'}\n`);
    await page.getByText('Invalid OTP').waitFor();
    await page.keyboard.type(`${code}\n`);
    await page.waitForURL('**/NewHome*');
  },
  { stored },
);
