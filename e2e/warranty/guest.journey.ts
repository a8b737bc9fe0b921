import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { askBackend, journey } from '../app';
import { fail, requestsTo, waitForEvents } from '../requests';
import {
  ACTIVATE,
  activate,
  arrivesAt,
  button,
  byLink,
  DEVICES,
  dismissAlert,
  field,
  press,
  PRODUCTS,
  sees,
  serialField,
  shows,
} from './steps';

const enterCode = async (page: Page, to: string) => {
  await shows(page, 'OTPVerification');
  const [{ code }] = await askBackend('GET', `/dev/codes?to=${encodeURIComponent(to)}`);
  await field(page, 'Enter your OTP').fill(code);
  await press(page, 'Submit');
};

const signIn = async (page: Page, person: string) => {
  await press(page, 'Sign in / Create account');
  await press(page, 'Sign in using email or phone number');
  await field(page, 'Email').fill(`${person}@example.com`);
  await press(page, 'Send OTP to email address');
  await enterCode(page, `${person}@example.com`);
};

journey(
  'a guest corrects a serial number, signs in and lands on the activated device',
  async (page) => {
    await arrivesAt(page, 'ActivateWarranty', 'Activate warranty');
    await activate(page, 'DS/1?');
    await arrivesAt(page, 'ActivateWarranty', 'Invalid serial number. Try again');
    assert.ok(await button(page, 'Activate').isDisabled());

    await serialField(page).fill(' DS123456 ');
    await fail('GET /ims/v1/warranty/serialnumber/*', { times: 1 });
    await press(page, 'Activate');
    await dismissAlert(page, 'Something went wrong');
    await press(page, 'Activate');
    await press(page, 'Cancel');
    await button(page, 'Cancel').waitFor({ state: 'hidden' });
    await press(page, 'Activate');
    await signIn(page, 'wira');

    await arrivesAt(page, 'DeviceDetails', 'Serial number: DS123456');
    await sees(page, 'Purchased from: Shopee');
    assert.equal((await requestsTo(PRODUCTS)).length, 1);
    const [refusal] = await waitForEvents('Warranty Activation Failed Viewed');
    assert.equal(refusal?.serial_number, 'DS/1?');

    await page.goBack();
    await arrivesAt(page, 'MyWarranty', 'My devices');
    await page.goBack();
    await shows(page, 'NewHome');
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
    await page.getByRole('checkbox').click();
    await press(page, 'Verify account via SMS');
    await enterCode(page, '+6581230000');

    await dismissAlert(page, 'Try in a minute');
    assert.equal(await serialField(page).inputValue(), 'DW123456');
    await press(page, 'Activate');
    await sees(page, 'Warranty activated!');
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
    await sees(page, 'Invalid serial number. Try again');
    assert.equal(await serialField(page).inputValue(), 'DS123456');
    assert.ok(await button(page, 'Activate').isDisabled());
    await page.goBack();
    await shows(page, 'NewHome');
  },
  byLink(),
);

journey(
  'a patient of the web application is activated too, once, although the devices fail to load',
  async (page) => {
    await activate(page, 'DS123456');
    await fail(DEVICES, { times: 1 });
    await signIn(page, 'yuting');
    await arrivesAt(page, 'WarrantyRedirection', /Your warranty is active/);
    await press(page, 'Try again');
    await sees(page, 'Serial number: DS123456');
    assert.equal((await requestsTo(ACTIVATE)).length, 1);
  },
  {
    ...byLink(),
    setUp: () =>
      askBackend('POST', '/dev/profile', { person: 'yuting', profile: { language: 'en' } }),
  },
);

journey(
  'a guest who turns back at the sign-in comes home',
  async (page) => {
    await activate(page, 'DS123456');
    await press(page, 'Sign in / Create account');
    await arrivesAt(page, 'AuthenticationScreen', 'Register');
    await page.goBack();
    await shows(page, 'NewHome');
  },
  byLink(),
);
