import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { askBackend, journey, leaveFor, passTime } from './app';
import { inEnglish } from './photos/steps';
import { fail, hang, requestsTo, waitForRequests } from './requests';
import {
  arrivesAt,
  browserBack,
  button,
  click,
  dismissAlert,
  eventually,
  goBack,
  press,
  reload,
  seesDisabled,
  seesNo,
  seesValue,
  tapTwice,
} from './steps';

/** Somebody who has used the app before. */
const wira = {
  signedInAs: 'wira',
  stored: {
    '@language': 'en',
    isOnboardingDisplayed: 'true',
    privacy_policy_accepted: 'true',
    instabug_guided: 'true',
  },
};

journey(
  'a profile is edited, with what is wrong said at its field',
  async (page) => {
    await press(page, 'Profile');
    await press(page, 'Details');
    const firstName = page.getByRole('textbox', { name: 'First name' });
    const number = page.getByRole('textbox', { name: 'Phone number' });
    await firstName.fill('Wira#');
    await number.fill('123');
    await press(page, 'Save changes');
    await page.getByRole('alert').getByText('Invalid first name. Try again').waitFor();
    await firstName.fill('Wirawan');
    await press(page, 'Save changes');
    await page.getByRole('alert').getByText('Invalid phone number. Try again').waitFor();

    // The same digits are a good number in another country.
    await number.fill('52345678');
    await press(page, 'Save changes');
    await page.getByRole('alert').getByText('Invalid phone number. Try again').waitFor();
    // A list of countries that does not come costs nothing of what was typed.
    await page.route('**/CountryPicker-*.js', (route) => route.abort());
    await press(page, 'Country SG +65');
    await dismissAlert(page, 'Something went wrong');
    await page.unrouteAll();
    await press(page, 'Country SG +65');
    const search = page.getByRole('textbox', { name: 'Search' });
    await search.focus();
    await page.keyboard.type('Hong', { delay: 100 });
    await seesValue(search, 'Hong');
    await click(page.getByRole('radio', { name: /Hong Kong/ }));
    await page.getByRole('alert').waitFor({ state: 'detached' });
    // What was saved is not followed by an alert where it can't be loaded anew.
    const bringBack = await fail('GET /ums/v1/users/profile');
    // The second tap opens nothing of the menu that it leads back to.
    await tapTwice(page, button(page, 'Save changes'));
    await arrivesAt(page, 'MyProfile');
    await bringBack();

    await press(page, 'Details');
    await page.getByRole('button', { name: 'Country HK +852' }).waitFor();
    await seesValue(firstName, 'Wirawan');
  },
  wira,
);

journey(
  'a phone number that was changed on another device stays when only a name is changed here',
  async (page) => {
    await press(page, 'Profile');
    await press(page, 'Details');
    const lastName = page.getByRole('textbox', { name: 'Last name' });
    await lastName.fill('Tanaka');
    const changeElsewhere = (profile: object) =>
      askBackend('POST', '/dev/profile', { person: 'wira', profile });
    await press(page, 'Country SG +65');
    await changeElsewhere({ phoneNumber: '91112222' });
    await leaveFor(page, { hours: 1 });
    const number = page.locator('input[value="91112222"]');
    await number.waitFor({ state: 'attached' });
    await click(page.getByRole('radio', { name: /Singapore/ }));
    await number.waitFor();
    await seesValue(lastName, 'Tanaka');
    // The app has been in view since, as beside the other device.
    await changeElsewhere({ appFirstName: 'Wirawan' });
    await press(page, 'Save changes');
    const [saved] = await waitForRequests('PATCH */users/profile');
    assert.match(JSON.stringify(saved?.body), /Wirawan.*Tanaka.*91112222/);
  },
  wira,
);

journey(
  'a name that is changed again is the newest, also where the profile did not come before the first change',
  async (page) => {
    await press(page, 'Profile');
    await press(page, 'Details');
    const firstName = page.getByRole('textbox', { name: 'First name' });
    await firstName.fill('Ana');
    const answer = await hang('GET /ums/v1/users/profile', { times: 1 });
    await press(page, 'Save changes');
    await goBack(page);
    await press(page, 'Details');
    await passTime(page, { seconds: 6 });
    await firstName.fill('Anna');
    await press(page, 'Save changes');
    const saved = await waitForRequests('PATCH */users/profile', 2);
    assert.match(JSON.stringify(saved.map(({ body }) => body)), /"Ana".*"Anna"/);
    await answer();
  },
  wira,
);

journey(
  'the language changes everywhere, and stays after a restart',
  async (page) => {
    await press(page, 'Profile');
    await press(page, 'Language');
    await click(page.getByRole('radio', { name: '日本語' }));
    const reconnect = await fail('PATCH */users/language', { noAnswer: true });
    await press(page, 'Confirm');
    await page.getByRole('heading', { name: 'プロフィール' }).waitFor();
    // The server writes to people in it, too.
    await reconnect();
    const before = (await requestsTo('PATCH */users/language')).length;
    await page.context().setOffline(true);
    await page.getByRole('dialog').waitFor();
    await page.context().setOffline(false);
    const told = await waitForRequests('PATCH */users/language', before + 1);
    assert.deepEqual(told.at(-1)?.body, { language: 'ja' });
    await press(page, 'ホーム');
    await reload(page);
    await press(page, 'プロフィール');
    await page.getByRole('heading', { name: 'プロフィール' }).waitFor();
  },
  wira,
);

journey(
  'a page that a press asked for does not open behind a web page',
  async (page) => {
    await press(page, 'Profile');
    const answer = await hang('GET */users/feature');
    await press(page, 'DorvikClear™ journey');
    await waitForRequests('GET */users/feature');
    await press(page, 'Blog');
    await page.getByRole('heading', { name: 'Back to app' }).waitFor();
    await answer();
    await press(page, 'Back');
    await page.locator('iframe').waitFor({ state: 'detached' });
    await arrivesAt(page, 'MyProfile');
  },
  { ...wira, signedInAs: 'ploy' },
);

journey(
  'an account is deleted',
  async (page) => {
    await press(page, 'Profile');
    await press(page, 'Details');
    await press(page, 'Delete my account');
    await click(page.getByText('I understand that deleting'));
    await askBackend('POST', '/dev/fail', {
      path: '/control-panel/v1/users/delete-ever',
      times: 1,
    });
    await press(page, 'Delete my account');
    await click(page.getByRole('alertdialog').getByRole('button'));
    await press(page, 'Delete my account');
    await page.getByText('We’ve received your request').waitFor();
    await press(page, 'OK');
    await page.getByRole('heading', { name: 'Edit profile' }).waitFor();
    await seesDisabled(page.getByRole('button', { name: 'Delete my account' }));
  },
  wira,
);

journey(
  'a LINE account is linked, for the next sign-in',
  async (page) => {
    await press(page, 'Profile');
    const row = page.getByRole('button', { name: 'Enable LINE sign in' });
    const opened = page.waitForEvent('popup');
    await click(row);
    await click((await opened).getByRole('button', { name: 'Wira Tan' }));
    await row.waitFor({ state: 'detached' });
    await reload(page);
    await press(page, 'Profile');
    await page.getByRole('button', { name: 'Sign out' }).waitFor();
    await seesNo(row);
  },
  { ...wira, setUp: () => askBackend('POST', '/dev/country', { countryCode: 'TW' }) },
);

journey(
  'in Japan the contact row opens the LINE account beside the app, which stays at its menu',
  async (page) => {
    await press(page, 'Profile');
    const opened = page.context().waitForEvent('page');
    await press(page, /LINE/);
    await (await opened).waitForURL('**/website/line-account');
    await arrivesAt(page, 'MyProfile');
    await browserBack(page);
    await arrivesAt(page, 'NewHome');
  },
  { ...wira, signedInAs: 'hana', setUp: () => inEnglish('hana') },
);

/** What the browser keeps of somebody, wherever it keeps it. */
const tracesOf = (page: Page) =>
  page.evaluate(() => {
    const kept = JSON.stringify({ ...localStorage, ...sessionStorage }) + document.cookie;
    return [...new Set(kept.match(/wira@example|CRM-WIRA|Bearer/g))].sort();
  });

journey(
  'signing out leaves nothing of the person on the phone',
  async (page) => {
    await press(page, 'Profile');
    await press(page, 'Details');
    await page.getByRole('textbox', { name: 'First name' }).waitFor();
    await press(page, 'Back Icon');
    await eventually(async () =>
      assert.deepEqual(await tracesOf(page), ['Bearer', 'CRM-WIRA', 'wira@example']),
    );

    // While the server refuses, the person stays signed in.
    await askBackend('POST', '/dev/fail', { path: '/ums/v1/auth/logout', times: 1 });
    await press(page, 'Sign out');
    await press(page, 'YES');
    await press(page, 'OK');
    await press(page, 'Sign out');
    await press(page, 'YES');
    await page.getByRole('button', { name: 'Sign out' }).waitFor({ state: 'detached' });
    // The analytics forget the person a moment later.
    await page.waitForFunction(() => !JSON.stringify(localStorage).includes('wira@example'));
    await eventually(async () => assert.deepEqual(await tracesOf(page), []));
  },
  wira,
);
