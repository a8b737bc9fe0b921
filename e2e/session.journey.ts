import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { askBackend, journey, openRoute } from './app';
import { inScene, swipe } from './dashboard/dashboardSteps';
import { reachCamera, takePhoto } from './assessment/steps';
import { eventually } from './eventually';
import { dismiss, endSessions, signInAgain } from './photos/steps';
import { answerLoosely, hang, loseReply, requestsTo, waitForRequests } from './requests';
import { provider, saveAddress, shopper } from './shop/buying';
import { addPieces, atToothbrush, brush } from './shop/productPage';
import {
  arrivesAt,
  button,
  click,
  enterCode,
  field,
  goBack,
  newestCode,
  press,
  reload,
  sees,
  seesCount,
  seesNo,
  seesValue,
  signInByEmail,
} from './steps';

const stored = {
  '@language': 'en',
  isOnboardingDisplayed: 'true',
  privacy_policy_accepted: 'true',
};

journey(
  'a sign-out in one tab takes the person off the other',
  async (page) => {
    await press(page, 'Profile');
    const other = await page.context().newPage();
    await other.goto(new URL(page.url()).origin);
    await press(other, 'Profile');
    await press(other, 'Details');
    const name = other.getByRole('textbox', { name: 'First name' });
    await name.waitFor();

    await press(page, 'Sign out');
    await press(page, 'YES');
    await name.waitFor({ state: 'detached' });
    await arrivesAt(other, 'NewHome');
    await press(other, 'Profile');
    await button(other, 'Register').waitFor();
  },
  { signedInAs: 'wira', stored },
);

journey(
  'two tabs whose session expires at once renew it together, and both go on',
  async (page) => {
    await press(page, 'Profile');
    // A tab that another one opens shares its process. Otherwise what one stores may reach the other late on a
    // busy machine, which then also asks, is refused, and goes on with what has come by then.
    const [other] = await Promise.all([
      page.context().waitForEvent('page'),
      page.evaluate("void open('/')"),
    ]);
    await press(other, 'Profile');
    await arrivesAt(other, 'MyProfile');

    await askBackend('POST', '/dev/expire-sessions');
    // Each refresh token works once: the second tab must not use that of the first.
    const answer = await hang('POST */auth/refresh', { afterWork: true });
    for (const tab of [page, other]) await button(tab, 'Details').click();
    await waitForRequests('GET /ums/v1/users/profile', 6);
    await answer();
    for (const tab of [page, other]) await seesValue(field(tab, 'First name'), 'Wira');
    await seesCount(page.getByRole('alertdialog'), 0);
    assert.equal((await requestsTo('POST */auth/refresh')).length, 1);
  },
  { signedInAs: 'wira', stored },
);

journey(
  'a page that is left keeps no other from renewing the session',
  async (page) => {
    await press(page, 'Profile');
    await askBackend('POST', '/dev/expire-sessions');
    const answer = await hang('POST */auth/refresh');
    await press(page, 'Details');
    await waitForRequests('POST */auth/refresh');
    const leave = () =>
      page.evaluate(
        "window.dispatchEvent(new PageTransitionEvent('pagehide', { persisted: true }))",
      );
    const locks = () => page.evaluate('navigator.locks.query().then(({ held }) => held.length)');
    await leave();
    assert.equal(await locks(), 1, 'a page that comes back goes on');
    // Safari keeps the page, and what it holds with it.
    await page.evaluate('window.GestureEvent = Event; 0');
    await leave();
    await eventually(async () => assert.equal(await locks(), 0));
    await answer();
  },
  { signedInAs: 'wira', stored },
);

journey(
  'whoever signs out and loses the answer is signed out, and reads of nothing else',
  async (page) => {
    await press(page, 'Profile');
    await loseReply('POST */auth/logout');
    await press(page, 'Sign out');
    await press(page, 'YES');
    await arrivesAt(page, 'NewHome');
    await seesNo(page.getByRole('alertdialog'));
    await press(page, 'Profile');
    await button(page, 'Register').waitFor();
  },
  { signedInAs: 'wira', stored },
);

const openSecond = async (page: Page) => {
  const other = await page.context().newPage();
  await other.goto(new URL(page.url()).origin);
  await press(other, 'Profile');
  return other;
};

const tellsOfHana = async (page: Page) => {
  const message = page.getByRole('alertdialog').filter({ hasText: 'Session Expired' });
  await message.getByText('You’re logged into hana@example.com').waitFor();
  await click(message.getByRole('button'));
};

const openDetails = async (page: Page) => {
  await press(page, 'Profile');
  await press(page, 'Details');
  return field(page, 'First name');
};

journey(
  'whoever signs in next sees their own profile, also where browsers may keep what the server said',
  async (page) => {
    await seesValue(await openDetails(page), 'Wira');
    await goBack(page);
    await press(page, 'Sign out');
    await press(page, 'YES');
    await arrivesAt(page, 'NewHome');
    await press(page, 'Profile');
    await signInByEmail(page, 'mei@example.com');
    await arrivesAt(page, 'NewHome');
    await seesValue(await openDetails(page), 'Mei Ling');
  },
  { signedInAs: 'wira', stored, setUp: answerLoosely },
);

/** Two windows that both began as a guest's. In the first one Wira is about to change her name. */
const signInTwice = async (page: Page, second: 'wira' | 'hana') => {
  await press(page, 'Profile');
  const other = await openSecond(page);
  await signInByEmail(page, 'wira@example.com');
  await (await openDetails(page)).fill('Renamed');
  await signInByEmail(other, `${second}@example.com`);
  await arrivesAt(other, 'NewHome');
  return other;
};

journey(
  'whoever signs in in another window takes this one over, and it says so',
  async (page) => {
    const other = await signInTwice(page, 'hana');
    await tellsOfHana(page);
    for (const window of [page, other]) await seesValue(await openDetails(window), 'Hana');
  },
  { stored },
);

journey(
  'the same person may sign in in a second window, and loses nothing in the first',
  async (page) => {
    const other = await signInTwice(page, 'wira');
    await askBackend('POST', '/dev/expire-sessions');
    await press(page, 'Save changes');
    await arrivesAt(page, 'MyProfile');
    await seesValue(await openDetails(other), 'Renamed');
  },
  { stored },
);

/** Until it is loaded anew it hears nothing of the other windows. */
const putToSleep = async (page: Page) => {
  await page.addInitScript(
    `if (!sessionStorage.slept) addEventListener('storage', (event) => event.stopImmediatePropagation());
    sessionStorage.slept = true;`,
  );
  await reload(page);
};

journey(
  'a window that has slept through it changes nothing of the other person, and signs nobody out',
  async (page) => {
    await putToSleep(page);
    const other = await signInTwice(page, 'hana');
    await askBackend('POST', '/dev/expire-sessions');
    await press(page, 'Save changes');
    await tellsOfHana(page);
    for (const window of [page, other]) await seesValue(await openDetails(window), 'Hana');
    await seesNo(other.getByRole('alertdialog'));
  },
  { stored },
);

journey(
  'a window that has slept through a new sign-in of its own person goes on with that',
  async (page) => {
    await putToSleep(page);
    const other = await openSecond(page);
    await press(other, 'Sign out');
    await press(other, 'YES');
    await arrivesAt(other, 'NewHome');
    await press(other, 'Profile');
    await signInByEmail(other, 'wira@example.com');
    await arrivesAt(other, 'NewHome');
    for (const window of [page, other]) await seesValue(await openDetails(window), 'Wira');
    await seesNo(page.getByRole('alertdialog'));
  },
  { signedInAs: 'wira', stored },
);

/** As the browser's Back does with a page that it has kept. Gives what is on show until the next page has loaded. */
const comeBack = async (page: Page) => {
  const left = page.waitForEvent('load');
  await page.evaluate(`
    addEventListener('pagehide', () => {
      const fields = [...document.querySelectorAll('input')].filter((each) => each.checkVisibility());
      sessionStorage.lastShown = fields.map(({ value }) => value).join();
    });
    dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }));
  `);
  await left;
  return page.evaluate(() => sessionStorage.getItem('lastShown'));
};

for (const [end, next] of [
  ['signed out', async (_other: Page) => {}],
  [
    'made room for somebody of whom little is known yet',
    async (other: Page) => {
      await hang('GET /ums/v1/users/profile');
      await press(other, 'Profile');
      await signInByEmail(other, 'hana@example.com');
      await waitForRequests('GET /ums/v1/users/profile', 5);
    },
  ],
] as const)
  journey(
    `a page that the browser kept for its Back shows nothing of whoever has since ${end}`,
    async (page) => {
      await putToSleep(page);
      const name = await openDetails(page);
      await seesValue(name, 'Wira');
      const other = await openSecond(page);
      await press(other, 'Sign out');
      await press(other, 'YES');
      await arrivesAt(other, 'NewHome');
      await next(other);
      assert.equal(await comeBack(page), '');
      await name.waitFor({ state: 'detached' });
    },
    { signedInAs: 'wira', stored },
  );

journey(
  'nor does it where Safari had kept it with something under way',
  async (page) => {
    await putToSleep(page);
    await press(page, 'Profile');
    await askBackend('POST', '/dev/expire-sessions');
    const answer = await hang('POST */auth/refresh');
    await press(page, 'Details');
    await waitForRequests('POST */auth/refresh');
    await page.evaluate(`
      window.GestureEvent = Event;
      dispatchEvent(new PageTransitionEvent('pagehide', { persisted: true }));
    `);
    await answer();
    await seesValue(field(page, 'First name'), 'Wira');
    const other = await openSecond(page);
    await press(other, 'Sign out');
    await press(other, 'YES');
    await arrivesAt(other, 'NewHome');
    assert.equal(await comeBack(page), '');
  },
  { signedInAs: 'wira', stored },
);

journey(
  'nor does it show the photos that somebody took before they signed in, once they have signed out',
  async (page) => {
    await reachCamera(page);
    await takePhoto(page, 1);
    const other = await openSecond(page);
    await signInByEmail(other, 'wira@example.com');
    await arrivesAt(other, 'NewHome');
    await press(other, 'Profile');
    await press(other, 'Sign out');
    await press(other, 'YES');
    await arrivesAt(other, 'NewHome');
    await comeBack(page);
    await arrivesAt(page, 'NewHome');
  },
  { stored, route: { name: 'OBTAssessment' } },
);

journey(
  'a code that is answered late signs nobody in over who has signed in since',
  async (page) => {
    await press(page, 'Profile');
    const answer = await hang('POST */auth/validate-otp/signin', { times: 1 });
    await signInByEmail(page, 'hana@example.com');
    await waitForRequests('POST */auth/validate-otp/signin');
    await goBack(page);
    await field(page, 'Email').fill('wira@example.com');
    await press(page, 'Send OTP to email address');
    await arrivesAt(page, 'OTPVerification');
    await enterCode(page, await newestCode('wira@example.com'));
    await arrivesAt(page, 'NewHome');
    await press(page, 'Profile');
    await answer();
    await press(page, 'Details');
    await seesValue(field(page, 'First name'), 'Wira');
  },
  { stored },
);

journey(
  'a junk token is told of once, whatever else was saved with it',
  async (page) => {
    await arrivesAt(page, 'NewHome');
    await page.getByRole('alertdialog').getByText('Session Expired').waitFor();
    await click(page.getByRole('alertdialog').getByRole('button'));
    await press(page, 'Profile');
    await button(page, 'Register').waitFor();
    await seesNo(page.getByRole('alertdialog'));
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
    await press(page, 'Profile');
    await press(page, 'Sign in using email or phone number');
    await page.getByRole('textbox', { name: 'Email', exact: true }).fill('wira@example.com');
    await page.keyboard.press('Enter');
    await page.locator('[aria-label="Enter your OTP"]:focus').waitFor();
    const [{ code }] = await askBackend('GET', '/dev/codes?to=wira%40example.com');

    await page.keyboard.type(`${code === '12345' ? '54321' : '12345'}\n`);
    await page.getByText('Invalid OTP').waitFor();
    await page.keyboard.type('123');
    await page.keyboard.press('ArrowLeft');
    // Held, the key comes again and again.
    for (const key of ['Backspace', 'Backspace', 'Backspace']) await page.keyboard.down(key);
    await page.keyboard.up('Backspace');
    await page.keyboard.type(`${code[0]}0`);
    // Android's keyboards delete a character and press no key for it.
    await page.evaluate(`document.execCommand('delete')`);
    await page.keyboard.type(`${code.slice(1)}\n`);
    await arrivesAt(page, 'NewHome');
  },
  { stored },
);

const EMAIL = 'wira@example.com';

for (const [stream, label, next] of [
  ['plain', 'Swipe to switch!', 'Flash your smile!'],
  ['LumSmart 1', 'Swipe to take a photo', 'Flash that smile!'],
] as const)
  journey(
    `whoever finds her session over at "${label}" reads of that alone, and goes on once she is back`,
    async (page) => {
      await endSessions();
      await swipe(page, label);
      await dismiss(page, 'Session Expired');
      await signInAgain(page, EMAIL);
      await openRoute(page, { name: 'TMHome' });
      await swipe(page, label);
      await sees(page, next);
    },
    inScene('switch due', stream),
  );

journey(
  'whoever finds her session over at a reminder reads of that alone, and sets it once she is back',
  async (page) => {
    await press(page, 'Remind me later');
    await endSessions();
    await press(page, 'Save');
    await dismiss(page, 'Session Expired');
    await signInAgain(page, EMAIL);
    await openRoute(page, { name: 'TMHome' });
    await press(page, 'Remind me later');
    await press(page, 'Save');
    await page.getByText('Remind me in').waitFor({ state: 'hidden' });
  },
  inScene('switch due', 'LumSmart 2'),
);

const buyer = shopper('wira', 'SG', 'Checkout', { pen: 1 }, saveAddress('wira', 'SG'));

journey(
  'whoever finds her session over in the shop reads of that alone, and orders once she is back',
  async (page) => {
    await addPieces(brush(page), 1);
    await endSessions();
    await press(page, 'Add to cart');
    await dismiss(page, 'Session Expired');
    await signInAgain(page, EMAIL);
    await openRoute(page, buyer.route);
    await endSessions();
    await press(page, 'Proceed to payment');
    await dismiss(page, 'Session Expired');
    await signInAgain(page, EMAIL);
    await openRoute(page, buyer.route);
    await press(page, 'Proceed to payment');
    await provider(page).getByText('Card number').waitFor();
  },
  { ...buyer, ...atToothbrush, route: undefined },
);
