import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { askBackend, journey } from './app';

const stored = { isOnboardingDisplayed: 'true', privacy_policy_accepted: 'true' };
const wira = { signedInAs: 'wira', stored };

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const shows = (page: Page, screen: string) => page.waitForURL(`**/${screen}`);

/** Goes back from a screen that is drawn, and waits until the app has answered. */
const back = async (page: Page) => {
  await page.evaluate(`new Promise((resolve) => {
    addEventListener('popstate', () => addEventListener('popstate', resolve));
    history.back();
  }).then(() => new Promise(requestAnimationFrame))`);
};

const leavesApp = async (page: Page) => {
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
    await button(page, 'Profile').click();
    await button(page, 'Details').click();
    await button(page, 'Save changes').waitFor();
    assert.match(await focusedText(), /Save changes/);
    await back(page);
    await shows(page, 'MyProfile');
    assert.match(await focusedText(), /Language/);
    await back(page);
    await shows(page, 'NewHome');

    await button(page, 'Profile').click();
    await button(page, 'Details').click();
    await shows(page, 'EditProfile');
    await page.reload();
    await shows(page, 'NewHome');
    await leavesApp(page);
  },
  wira,
);

journey(
  'Back does not lead to the forms after a sign-in, nor to the menu after a sign-out',
  async (page) => {
    await button(page, 'Profile').click();
    await button(page, 'Sign in using email or phone number').click();
    await page.getByRole('textbox', { name: 'Email', exact: true }).fill('wira@example.com');
    await button(page, 'Send OTP to email address').click();
    await shows(page, 'OTPVerification');
    const [{ code }] = await askBackend('GET', '/dev/codes?to=wira%40example.com');
    await page.getByRole('textbox', { name: 'Enter your OTP' }).fill(code);
    await button(page, 'Submit').click();
    await shows(page, 'NewHome');
    await leavesApp(page);
    await page.goForward();
    await shows(page, 'NewHome');
    await button(page, 'Profile').click();
    await shows(page, 'MyProfile');
    await back(page);
    await shows(page, 'NewHome');

    await button(page, 'Profile').click();
    await button(page, 'Sign out').click();
    await button(page, 'YES').click();
    await shows(page, 'NewHome');
    await button(page, 'Home').waitFor();
    await leavesApp(page);
  },
  { stored },
);

journey(
  'Back closes a question or a sheet, and leaves the screen under it',
  async (page) => {
    await button(page, 'Profile').click();
    await button(page, 'Sign out').click();
    await page.getByRole('alertdialog').waitFor();
    await back(page);
    await page.getByRole('alertdialog').waitFor({ state: 'detached' });

    await button(page, 'Details').click();
    await button(page, 'Country SG +65').click();
    await page.getByRole('dialog').waitFor();
    await back(page);
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    await button(page, 'Save changes').waitFor();
    await back(page);
    await shows(page, 'MyProfile');
  },
  wira,
);

journey(
  'Back is not spent on the addresses of a web page that is closed',
  async (page) => {
    await button(page, 'Profile').click();
    await shows(page, 'MyProfile');
    await button(page, 'Blog').click();
    const blog = page.frameLocator('iframe');
    await blog.getByText('grin-school').waitFor();
    await blog.locator('body').evaluate(`location.assign('/website/sg-en/an-article')`);
    await blog.getByText('an-article').waitFor();
    await button(page, 'Back').click();
    await page.locator('iframe').waitFor({ state: 'detached' });
    await back(page);
    await shows(page, 'NewHome');
    await leavesApp(page);
  },
  wira,
);
