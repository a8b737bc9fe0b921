import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, passTime } from '../app';
import { introduced } from '../appointments/steps';
import { fail, hang, requestsTo, waitForEvents, waitForRequests } from '../requests';
import {
  arrivesAt,
  atRest,
  button,
  click,
  enterCode,
  field,
  goBack,
  press,
  sees,
  seesDisabled,
  seesValue,
} from '../steps';

const REGISTRATION_CODE = 'POST */generate-otp/register';
const SIGN_IN_CODE = 'POST */generate-otp/signin';
const TREATMENT = 'GET */treatment/v2/my';

const stored = introduced;
const route = { name: 'AlignerRegisterScreen', params: { source: 'assessment' } } as const;
const start = { stored, route };

const askForCode = async (page: Page, email: string) => {
  await field(page, 'Email').fill(email);
  await press(page, 'Send OTP to email');
};

const newestCode = async (page: Page, to: string): Promise<string> => {
  await page.getByText(`sent to ${to}`).waitFor();
  const [newest] = await askBackend('GET', `/dev/codes?to=${encodeURIComponent(to)}`);
  return newest.code;
};

const signIn = async (page: Page, email: string) => {
  await askForCode(page, email);
  await enterCode(page, await newestCode(page, email));
};

journey(
  'the address of the assessment signs up with a wrong, then the right code, and reaches the lead router',
  async (page) => {
    const email = 'mei.lin@example.com';
    await page.locator('input[value="Mei.Lin@example.com"]').waitFor();
    await checkAccessibility(page);
    await press(page, 'Send OTP to email');
    await enterCode(page, (await newestCode(page, email)) === '12345' ? '54321' : '12345');
    await page.getByText('Invalid OTP').waitFor();
    await checkAccessibility(page);
    const [sent] = await waitForEvents('Signup OTP Sent');
    assert.deepEqual([sent?.signup_type, sent?.signin_page], ['email', 'smile assessment']);

    await passTime(page, { minutes: 2, seconds: 1 });
    await click(page.getByRole('link', { name: 'Resend OTP' }));
    await page.getByText('Resend (').waitFor();
    await page.getByRole('progressbar').waitFor({ state: 'hidden' });
    await hang('GET */userdetails/my');
    await enterCode(page, await newestCode(page, email));
    await page.getByText('Your account is successfully created.').waitFor();
    await arrivesAt(page, 'AlignerAcquisition');
    // The lead never comes.
    await press(page, 'Back Icon');
    await arrivesAt(page, 'NewHome');
  },
  { route, stored: { ...stored, OBT_details: JSON.stringify({ email: 'Mei.Lin@example.com' }) } },
);

journey(
  "a patient's address gets one sign-in code, the start-treatment page and from there the treatment",
  async (page) => {
    const letThrough = await hang(SIGN_IN_CODE);
    await askForCode(page, 'wira@example.com');
    await waitForRequests(SIGN_IN_CODE);
    await page.getByRole('progressbar').waitFor();
    await letThrough();
    await enterCode(page, await newestCode(page, 'wira@example.com'));
    await page.getByText('Welcome back!').waitFor();
    assert.equal((await requestsTo(REGISTRATION_CODE)).length, 1);
    assert.equal((await requestsTo(SIGN_IN_CODE)).length, 1);
    await press(page, 'Continue');
    await arrivesAt(page, 'TMHome');
  },
  start,
);

journey(
  'a treatment that is slow to load takes nobody out of what they have gone on to',
  async (page) => {
    await sees(page, 'Welcome back!');
    await atRest();
    const loads = (await requestsTo(TREATMENT)).length;
    const answer = await hang(TREATMENT);
    await press(page, 'Continue');
    await waitForRequests(TREATMENT, loads + 1);
    await goBack(page);
    await press(page, 'Profile');
    await press(page, 'Details');
    const name = field(page, 'First name');
    await name.fill('Ployp');
    await answer();
    await atRest();
    await seesValue(name, 'Ployp');
  },
  {
    signedInAs: 'ploy',
    stored,
    route: { name: 'AlignerStatusScreen', params: { type: 'start_treatment', openedBy: 'signUp' } },
  },
);

journey(
  'after a failed sign-in code the same address skips the registration, and a new one registers',
  async (page) => {
    await fail(SIGN_IN_CODE);
    await askForCode(page, 'wira@example.com');
    await page.getByText('Something went wrong').waitFor();
    await page.getByText('Something went wrong').waitFor({ state: 'hidden' });
    await press(page, 'Send OTP to email');
    await page.getByText('Something went wrong').waitFor();
    assert.equal((await requestsTo(REGISTRATION_CODE)).length, 1);

    await field(page, 'Email').fill('someone.new@');
    await seesDisabled(button(page, 'Send OTP to email'));
    await askForCode(page, 'someone.new@example.com');
    await newestCode(page, 'someone.new@example.com');
    assert.equal((await requestsTo(SIGN_IN_CODE)).length, 2);
  },
  start,
);

journey(
  'a stored address that is none is not sent',
  async (page) => {
    await press(page, 'Send OTP to email');
    await page.getByText('Invalid email').waitFor();
    assert.deepEqual(await requestsTo(REGISTRATION_CODE), []);
  },
  { route, stored: { ...stored, OBT_details: JSON.stringify({ email: 'mei@' }) } },
);

journey(
  'whose profile cannot be loaded does not stay on the used code',
  async (page) => {
    await fail('GET /ums/v1/users/profile', { times: 1 });
    await signIn(page, 'linh@example.com');
    await arrivesAt(page, 'MyProfile');
  },
  start,
);

journey(
  'whoever reads the blog while the code is checked is led on behind it',
  async (page) => {
    const answer = await hang('POST */validate-otp/signin');
    await signIn(page, 'linh@example.com');
    await waitForRequests('POST */validate-otp/signin');
    await press(page, 'Blog');
    await page.getByRole('heading', { name: 'Back to app' }).waitFor();
    await answer();
    await press(page, 'Back');
    await arrivesAt(page, 'AppointmentDetailsScreen');
  },
  start,
);

journey(
  'too many tries lock the code for a minute, and then a doctor goes on to the patients',
  async (page) => {
    const body = { errors: { errorCode: 'TOO_MANY_REQUESTS' } };
    await fail('POST */validate-otp/signin', { times: 1, status: 429, body });
    await signIn(page, 'drlim@example.com');
    await page.getByText(/too many/i).waitFor();
    await seesDisabled(button(page, 'Submit'));
    await passTime(page, { minutes: 1 });
    await press(page, 'Submit');
    await arrivesAt(page, 'Patients');
  },
  start,
);
