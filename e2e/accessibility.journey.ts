import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { checkAccessibility } from './accessibility';
import { journey } from './app';

const stored = { isOnboardingDisplayed: 'true', privacy_policy_accepted: 'true' };

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

journey('the introduction is accessible, and a control without a name is found', async (page) => {
  await button(page, 'Next').waitFor();
  await checkAccessibility(page);

  await page.evaluate(`document.body.append(document.createElement('button'))`);
  await assert.rejects(checkAccessibility(page), /button-name/);
});

journey(
  'the tabs and the way to an account are accessible',
  async (page) => {
    await button(page, 'Home').waitFor();
    await checkAccessibility(page);
    await button(page, 'Profile').click();
    await button(page, 'Register').waitFor();
    await checkAccessibility(page);
    await button(page, 'Register').click();
    await page.getByRole('checkbox').waitFor();
    await checkAccessibility(page);
  },
  { stored },
);

journey(
  'the profile is accessible',
  async (page) => {
    await button(page, 'Profile').click();
    await button(page, 'Sign out').waitFor();
    await checkAccessibility(page);
  },
  { stored, signedInAs: 'wira' },
);

journey(
  'the shared components are accessible',
  async (page) => {
    await page.getByRole('combobox').first().click();
    await page.getByRole('listbox').waitFor();
    await checkAccessibility(page);
  },
  { path: '/development/components', signedInAs: 'wira' },
);

journey(
  'a survey is accessible',
  async (page) => {
    await button(page, 'Ask winnie').click();
    await page.getByRole('radio', { name: '6', exact: true }).click();
    await checkAccessibility(page);
  },
  { path: '/development/components?section=sheets', signedInAs: 'winnie' },
);
