import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { askBackend, journey, passTime } from '../app';
import { untilTrue } from '../eventually';
import { fail, requestsTo, waitForEvents } from '../requests';
import { brush } from '../shop/productPage';
import {
  arrivesAt,
  browserBack,
  button,
  click,
  dismissAlert,
  field,
  press,
  seesDisabled,
  seesExactly,
  seesNo,
  seesValue,
  text,
} from '../steps';
import {
  ACTIVATE,
  activate,
  seesScreen,
  byLink,
  dismissPopUp,
  DEVICES,
  loseActivation,
  PRODUCTS,
  serialField,
} from './steps';

const enterCodeSentTo = async (page: Page, to: string) => {
  await arrivesAt(page, 'OTPVerification');
  const [{ code }] = await askBackend('GET', `/dev/codes?to=${encodeURIComponent(to)}`);
  await field(page, 'Enter your OTP').fill(code);
  await press(page, 'Submit');
};

const signInByEmail = async (page: Page, person: string) => {
  await press(page, 'Sign in using email or phone number');
  await field(page, 'Email').fill(`${person}@example.com`);
  await press(page, 'Send OTP to email address');
  await enterCodeSentTo(page, `${person}@example.com`);
};

const signIn = async (page: Page, person: string) => {
  await press(page, 'Sign in / Create account');
  await signInByEmail(page, person);
};

journey(
  'a guest corrects a serial number, signs in and lands on the activated device',
  async (page) => {
    await seesScreen(page, 'ActivateWarranty', 'Activate warranty');
    await activate(page, 'DS/1?');
    await seesScreen(page, 'ActivateWarranty', 'Invalid serial number. Try again');
    await seesDisabled(button(page, 'Activate'));

    await serialField(page).fill(' DS123456 ');
    await fail('GET /ims/v1/warranty/serialnumber/*', { times: 1 });
    await press(page, 'Activate');
    await dismissPopUp(page, 'Something went wrong');
    // A service may answer with a text instead of a record.
    await fail('GET /ims/v1/warranty/serialnumber/*', {
      times: 1,
      status: 200,
      body: '"DS123456"',
    });
    await press(page, 'Activate');
    await press(page, 'Cancel');
    await button(page, 'Cancel').waitFor({ state: 'hidden' });
    await button(page, 'Activate').and(page.locator(':focus')).waitFor();
    // Or with nothing at all.
    await fail('GET /ims/v1/warranty/serialnumber/*', { times: 1, status: 204 });
    await press(page, 'Activate');
    await signIn(page, 'wira');

    await seesScreen(page, 'DeviceDetails', 'Serial number: DS123456');
    await seesExactly(page, 'Purchased from: Shopee');
    assert.equal((await requestsTo(PRODUCTS)).length, 1);
    const [refusal] = await waitForEvents('Warranty Activation Failed Viewed');
    assert.equal(refusal?.serial_number, 'DS/1?');

    await browserBack(page);
    await seesScreen(page, 'MyWarranty', 'My devices');
    await browserBack(page);
    await arrivesAt(page, 'NewHome');
  },
  byLink(),
);

journey(
  'a guest registers; the activation fails, and the form has kept what was entered',
  async (page) => {
    await activate(page, 'DW123456');
    await fail(ACTIVATE, {
      times: 1,
      body: { error: { code: 'BUSY', message: 'Try in a minute' } },
    });
    await press(page, 'Sign in / Create account');
    await press(page, 'Register');
    await field(page, 'First name').fill('Mei');
    await field(page, 'Last name').fill('Lin');
    await field(page, 'Email').fill('mei.lin@example.com');
    await field(page, 'Phone number').fill('81230000');
    await click(page.getByRole('checkbox'));
    await press(page, 'Verify account via SMS');
    await enterCodeSentTo(page, '+6581230000');

    await dismissPopUp(page, 'Try in a minute');
    await seesValue(serialField(page), 'DW123456');
    await press(page, 'Activate');
    await seesExactly(page, 'Warranty activated!');
  },
  byLink(),
);

journey(
  'a serial number that is refused after the sign-in shows as invalid; Back leads home',
  async (page) => {
    await activate(page, 'DS123456');
    await fail(ACTIVATE, {
      status: 404,
      body: { error: { code: 'NO_PENDING_WARRANTY_ACTIVATION' } },
    });
    await signIn(page, 'aisyah');
    await seesExactly(page, 'Invalid serial number. Try again');
    await seesValue(serialField(page), 'DS123456');
    await seesDisabled(button(page, 'Activate'));
    await browserBack(page);
    await arrivesAt(page, 'NewHome');
  },
  byLink(),
);

journey(
  'an activation after the sign-in that nobody heard of is told once it is known',
  async (page) => {
    await activate(page, 'DS123456');
    await loseActivation();
    await signIn(page, 'wira');
    await dismissAlert(page, 'Not confirmed yet');
    await seesValue(serialField(page), 'DS123456');
    await askBackend('DELETE', '/dev/fail');
    await passTime(page, { seconds: 15 });
    await dismissAlert(page, 'Warranty activated');
    await seesValue(serialField(page), '');
    await seesNo(page.getByRole('alertdialog'));
  },
  byLink(),
);

journey(
  'a patient of the web application is activated too, once, although the devices fail to load',
  async (page) => {
    await activate(page, 'DS123456');
    await fail(DEVICES, { times: 1 });
    await signIn(page, 'yuting');
    await seesScreen(page, 'WarrantyRedirection', /Your warranty is active/);
    await press(page, 'Try again');
    await seesExactly(page, 'Serial number: DS123456');
    assert.equal((await requestsTo(ACTIVATE)).length, 1);
  },
  {
    ...byLink(),
    setUp: () =>
      askBackend('POST', '/dev/profile', { person: 'yuting', profile: { language: 'en' } }),
  },
);

journey(
  'a guest who turns back at the sign-in comes home, and a later sign-in activates nothing',
  async (page) => {
    await activate(page, 'DS123456');
    await press(page, 'Sign in / Create account');
    await seesScreen(page, 'AuthenticationScreen', 'Register');
    await browserBack(page);
    await arrivesAt(page, 'NewHome');

    await press(page, 'Profile');
    await signInByEmail(page, 'aisyah');
    await untilTrue(page, `!/SignIn|OTP|Authentication|Redirection/.test(location.pathname)`);
    assert.deepEqual(await requestsTo(ACTIVATE), []);
  },
  byLink(),
);

journey(
  'whoever signs in with LINE is known to the warranty, the shop and the purchases at once',
  async (page) => {
    await activate(page, 'DS123456');
    await press(page, 'Sign in / Create account');
    const opened = page.waitForEvent('popup');
    await press(page, 'Sign in with LINE');
    await press(await opened, 'Jia-Hao Chen');
    await press(page, 'Close');
    await seesScreen(page, 'DeviceDetails', 'Serial number: DS123456');

    await press(page, 'Home');
    await click(text(page, 'Dorvik Sonic Toothbrush'));
    await press(brush(page), 'Increase quantity');
    await press(page, 'Buy now');
    await arrivesAt(page, 'Checkout');
  },
  {
    ...byLink(),
    setUp: async () => {
      await askBackend('POST', '/dev/country', { countryCode: 'TW' });
      await askBackend('POST', '/dev/profile', { person: 'jiahao', profile: { language: 'en' } });
    },
  },
);
