import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { askBackend, journey } from './app';
import {
  arrivesAt,
  atRest,
  browserBack,
  button,
  eventually,
  press,
  reload,
  seesValue,
  tapArrowTwice,
} from './steps';
import { byLink, serialField } from './warranty/steps';

const stored = { isOnboardingDisplayed: 'true', privacy_policy_accepted: 'true' };
const wira = { signedInAs: 'wira', stored };

const leavesApp = async (page: Page) => {
  await atRest();
  await page.evaluate('history.back()');
  await page.waitForURL('about:blank');
};

journey(
  'Back walks down the screens, taking the focus along, and after a reload out of the app',
  async (page) => {
    const focusedText = () =>
      page.evaluate<string>(
        `document.activeElement === document.body ? '' : document.activeElement.innerText`,
      );
    await press(page, 'Profile');
    await press(page, 'Details');
    await button(page, 'Save changes').waitFor();
    await eventually(async () => assert.match(await focusedText(), /Save changes/));
    await browserBack(page);
    await arrivesAt(page, 'MyProfile');
    await eventually(async () => assert.match(await focusedText(), /Language/));
    await browserBack(page);
    await arrivesAt(page, 'NewHome');

    await press(page, 'Profile');
    await press(page, 'Details');
    await arrivesAt(page, 'EditProfile');
    await reload(page);
    await arrivesAt(page, 'NewHome');
    await leavesApp(page);
  },
  wira,
);

journey(
  'Back does not lead to the forms after a sign-in, nor to the menu after a sign-out',
  async (page) => {
    await press(page, 'Profile');
    await press(page, 'Sign in using email or phone number');
    await page.getByRole('textbox', { name: 'Email', exact: true }).fill('wira@example.com');
    await press(page, 'Send OTP to email address');
    await arrivesAt(page, 'OTPVerification');
    const [{ code }] = await askBackend('GET', '/dev/codes?to=wira%40example.com');
    await page.getByRole('textbox', { name: 'Enter your OTP' }).fill(code);
    await press(page, 'Submit');
    await arrivesAt(page, 'NewHome');
    await leavesApp(page);
    await page.goForward();
    await arrivesAt(page, 'NewHome');
    await press(page, 'Profile');
    await arrivesAt(page, 'MyProfile');
    await browserBack(page);
    await arrivesAt(page, 'NewHome');

    await press(page, 'Profile');
    await press(page, 'Sign out');
    await press(page, 'YES');
    await arrivesAt(page, 'NewHome');
    await button(page, 'Home').waitFor();
    await leavesApp(page);
  },
  { stored },
);

journey(
  'two quick taps on the arrow lead to the form before it, and not out of that',
  async (page) => {
    await serialField(page).fill('DS1');
    await press(page, 'How to find a serial number');
    await tapArrowTwice(page);
    await seesValue(serialField(page), 'DS1');
    await press(page, 'Back Icon');
    await arrivesAt(page, 'NewHome');
  },
  byLink(),
);

journey(
  'the second of two quick taps on the arrow opens nothing of the page below',
  async (page) => {
    // It now lies where arrows do.
    await button(page, 'My warranty').evaluate((card) => card.scrollIntoView());
    await press(page, 'Profile');
    await arrivesAt(page, 'MyProfile');
    await tapArrowTwice(page);
    await arrivesAt(page, 'NewHome');
  },
  wira,
);

journey(
  'Back leads from a page that the web host has lost to the form before it, as it was left',
  async (page) => {
    await serialField(page).fill('DS1');
    await page.route('**/FindSerialNo-*.js', (route) => route.abort());
    await press(page, 'How to find a serial number');
    await button(page, 'Try again').waitFor();
    await browserBack(page);
    await seesValue(serialField(page), 'DS1');
  },
  byLink(),
);

journey(
  'Back closes a question or a sheet, and is not spent on the addresses of a web page that is closed',
  async (page) => {
    await press(page, 'Profile');
    await press(page, 'Sign out');
    await page.getByRole('alertdialog').waitFor();
    await browserBack(page);
    await page.getByRole('alertdialog').waitFor({ state: 'detached' });

    await press(page, 'Details');
    await press(page, 'Country SG +65');
    await page.getByRole('dialog').waitFor();
    await browserBack(page);
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    await button(page, 'Save changes').waitFor();
    await browserBack(page);
    await arrivesAt(page, 'MyProfile');

    await press(page, 'Blog');
    const blog = page.frameLocator('iframe');
    await blog.getByText('grin-school').waitFor();
    await blog.locator('body').evaluate(`location.assign('/website/sg-en/an-article')`);
    await blog.getByText('an-article').waitFor();
    await press(page, 'Back');
    await page.locator('iframe').waitFor({ state: 'detached' });
    await browserBack(page);
    await arrivesAt(page, 'NewHome');
    await leavesApp(page);
  },
  wira,
);
