import assert from 'node:assert/strict';

import { accessibilityFaults, checkAccessibility } from './accessibility';
import { journey } from './app';
import { button, click, press } from './steps';

const stored = { isOnboardingDisplayed: 'true', privacy_policy_accepted: 'true' };

journey('the introduction is accessible, and a control without a name is found', async (page) => {
  await button(page, 'Next').waitFor();
  await checkAccessibility(page);

  await page.evaluate(`document.body.append(document.createElement('button'))`);
  assert.match((await accessibilityFaults(page)).join(), /button-name/);
});

journey(
  'the tabs and the way to an account are accessible, and a pale text is found',
  async (page) => {
    await button(page, 'Home').waitFor();
    await checkAccessibility(page);
    await press(page, 'Profile');
    await button(page, 'Register').waitFor();
    await checkAccessibility(page);
    await press(page, 'Register');
    await page.getByRole('checkbox').waitFor();
    await checkAccessibility(page);

    await page.getByText('Create your account').evaluate(({ style }) => (style.color = '#eeeeee'));
    assert.match((await accessibilityFaults(page)).join(), /color-contrast: #eeeeee/);
  },
  { stored },
);

journey(
  'the shared components are accessible',
  async (page) => {
    await click(page.getByRole('combobox').first());
    await page.getByRole('listbox').waitFor();
    await checkAccessibility(page);
  },
  { path: '/development/components', signedInAs: 'wira' },
);
