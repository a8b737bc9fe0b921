import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { askBackend, journey, passTime, shiftClock } from './app';
import { fail, hang, loseReply, waitForRequests } from './requests';
import {
  arrivesAt,
  button,
  click,
  dismissAlert,
  sees,
  seesNo,
  enterCode,
  field,
  newestCode,
  press,
  signInByEmail,
} from './steps';

/** Somebody who has been through the introduction and the consent. */
const stored = { isOnboardingDisplayed: 'true', privacy_policy_accepted: 'true' };

const chooseSignIn = (page: Page) => press(page, 'Sign in using email or phone number');

/** The next such request fails without a reason. */
const failOnce = (path: string) => askBackend('POST', '/dev/fail', { path, times: 1 });

journey(
  'a new person registers, mistypes the code, has it sent again and arrives',
  async (page) => {
    await press(page, 'Profile');
    await press(page, 'Register');
    await field(page, 'First name').fill('Mei');
    await field(page, 'Last name').fill('Lin');
    await field(page, 'Email').fill('wira@example.com');
    await field(page, 'Phone number').fill('81230000');
    await click(page.getByRole('checkbox'));
    await press(page, 'Verify account via SMS');
    await page.getByText('Email already exists').waitFor();
    await field(page, 'Email').fill('mei.lin@example.com');
    await press(page, 'Verify account via SMS');

    await failOnce('/ums/v2/auth/generate-otp/register');
    await click(page.getByRole('link', { name: 'Send OTP to email instead' }));
    await sees(page, 'Told to fail');
    await page.getByText('sent to +65 ****** 00').waitFor();
    const first = await newestCode('+6581230000');
    await enterCode(page, first === '12345' ? '54321' : '12345');
    await page.getByText('Invalid OTP').waitFor();

    await shiftClock(page, -10);
    await page.clock.runFor('02:00');
    await click(page.getByRole('link', { name: 'Resend OTP' }));
    await page.getByText('Resend (').waitFor();
    await page.getByRole('progressbar').waitFor({ state: 'hidden' });
    await enterCode(page, await newestCode('+6581230000'));
    await page.getByText('Your account is successfully created.').waitFor();
    await arrivesAt(page, 'NewHome');
    await press(page, 'Profile');
    await arrivesAt(page, 'MyProfile');
  },
  { stored },
);

journey(
  'a country without SMS leads back to the form, and on by e-mail',
  async (page) => {
    await press(page, 'Profile');
    await press(page, 'Register');
    await field(page, 'First name').fill('Camille');
    await field(page, 'Last name').fill('Roux');
    await field(page, 'Email').fill('camille@example.com');
    await press(page, 'Country SG +65');
    await page.getByPlaceholder('Search').fill('France');
    await click(page.getByText('+33'));
    await field(page, 'Phone number').fill('0612345678');
    await click(page.getByRole('checkbox'));
    const byEmail = page.getByRole('link', { name: 'verify your account via email' });
    await click(byEmail);
    await failOnce('/ums/v2/auth/generate-otp/register');
    await press(page, 'Verify account via email');
    await page.getByText('Something went wrong').waitFor();
    await press(page, 'Verify account via email');
    await click(page.getByRole('link', { name: 'Send OTP to phone number instead' }));
    await page.getByText('SMS service is not available for this country').waitFor();
    await click(byEmail);
    await press(page, 'Verify account via email');
    await arrivesAt(page, 'OTPVerification');
    await enterCode(page, await newestCode('camille@example.com'));
    await arrivesAt(page, 'NewHome');
  },
  { stored },
);

journey(
  'somebody whose registration was done without a reply is led to the sign-in',
  async (page) => {
    await field(page, 'First name').fill('Mei');
    await field(page, 'Last name').fill('Lin');
    await field(page, 'Email').fill('mei.lin@example.com');
    await field(page, 'Phone number').fill('81230000');
    await click(page.getByRole('checkbox'));
    await press(page, 'Verify account via SMS');
    await arrivesAt(page, 'OTPVerification');
    await loseReply('POST /ums/v1/auth/validate-otp/register');
    await enterCode(page, await newestCode('+6581230000'));
    await sees(page, 'Something went wrong');
    await press(page, 'Submit');
    await click(page.getByRole('link', { name: 'sign in.' }));
    await press(page, 'Send OTP to email address');
    await arrivesAt(page, 'OTPVerification');
  },
  { stored, route: { name: 'CreateAccount' } },
);

journey(
  'a captcha that never answers ends like any failure, and its question waits for its person',
  async (page) => {
    await field(page, 'Email').fill('wira@example.com');
    await hang('POST /recaptcha/api2/userverify', { times: 1 });
    await press(page, 'Send OTP to email address');
    await waitForRequests('POST /recaptcha/api2/userverify');
    await passTime(page, { seconds: 20 });
    await sees(page, 'Something went wrong');

    await askBackend('POST', '/dev/recaptcha', { asks: true });
    await press(page, 'Send OTP to email address');
    const widget = page.frameLocator('iframe[title="reCAPTCHA"]');
    const question = widget.frameLocator('iframe[src*="bframe"]');
    await question.getByRole('button', { name: 'Close' }).click();
    await press(page, 'Send OTP to email address');
    await question.getByText('How much is 3 + 4?').waitFor();
    await passTime(page, { minutes: 1 });
    await question.getByRole('button', { name: '7' }).click();
    await arrivesAt(page, 'OTPVerification');
  },
  { stored, route: { name: 'SignIn' } },
);

const wrongAnswers = {
  'a fault': {},
  'a page of text': { status: 200, body: 'Back at noon' },
};

for (const [what, how] of Object.entries(wrongAnswers))
  journey(
    `${what} in place of a treatment at the sign-in does not mean that there is none`,
    async (page) => {
      await press(page, 'Profile');
      const mend = await fail('GET /control-panel/v1/treatment/*', how);
      await signInByEmail(page, 'wira@example.com');
      await dismissAlert(page);
      await arrivesAt(page, 'NewHome');
      await press(page, 'Profile');
      await press(page, 'DorvikClear™ journey');
      await arrivesAt(page, 'NoTreatment');
      await sees(page, 'Something went wrong');
      await seesNo(button(page, 'Start smile assessment'));
      await mend();
      await press(page, 'Try again');
      await arrivesAt(page, 'TMHome');
    },
    { stored },
  );

journey(
  'a profile that could not be loaded at the sign-in brings the treatment with it when it comes',
  async (page) => {
    await press(page, 'Profile');
    await fail('GET */users/profile', { times: 1 });
    await signInByEmail(page, 'wira@example.com');
    await dismissAlert(page);
    await arrivesAt(page, 'MyProfile');
    await press(page, 'Home');
    await page.getByRole('timer').waitFor();
    await seesNo(page.getByText('Free smile assessment'));
  },
  { stored },
);

journey(
  'a treatment that is long in coming keeps nobody on the page of the code',
  async (page) => {
    await press(page, 'Profile');
    const answer = await hang('GET /control-panel/v1/treatment/*');
    await signInByEmail(page, 'wira@example.com');
    await waitForRequests('GET /control-panel/v1/treatment/v2/my/all');
    await passTime(page, { seconds: 12 });
    await arrivesAt(page, 'NewHome');
    await answer();
    await page.getByRole('timer').waitFor();
  },
  { stored },
);

journey(
  'a right code whose answer was lost is told as used, and another can be had at once',
  async (page) => {
    await press(page, 'Profile');
    await loseReply('POST */auth/validate-otp/signin');
    await signInByEmail(page, 'wira@example.com');
    await sees(page, 'Something went wrong');
    await press(page, 'Submit');
    await sees(page, 'This OTP may have been used already. Please ask for a new one.');
    await click(page.getByRole('link', { name: 'Resend OTP' }));
    await page.getByText('Resend (').waitFor();
    await enterCode(page, await newestCode('wira@example.com'));
    await arrivesAt(page, 'NewHome');
  },
  { stored },
);

/** Where a link to the treatment leads somebody who has to sign in first. */
const arrivals = {
  wira: 'TMHome',
  dewi: 'StatusScreen',
  ploy: 'AppointmentAttendance',
  winnie: 'TMMyProgress',
  linh: 'MyProfile',
  farah: 'Patients',
};

for (const [person, screen] of Object.entries(arrivals))
  journey(
    `${person} signs in by e-mail on the way to the treatment and comes to ${screen}`,
    async (page) => {
      await signInByEmail(page, `${person}@example.com`);
      await arrivesAt(page, screen);
    },
    { path: '/?deep_link_value=treatment-monitoring', stored },
  );

journey(
  'a doctor signs in by SMS, after a number that nobody has',
  async (page) => {
    await press(page, 'Profile');
    await chooseSignIn(page);
    await click(page.getByRole('tab', { name: 'Phone number' }));
    await field(page, 'Phone number').fill('91234560');
    await press(page, 'Send OTP to phone number');
    await page.getByText('We couldn’t find an account with this phone number').waitFor();
    await field(page, 'Phone number').clear();
    await page.keyboard.type('+65 9123 467', { delay: 50 });
    // A digit was left out: it goes where the cursor is.
    await page.keyboard.press('ArrowLeft');
    await page.keyboard.press('ArrowLeft');
    await page.keyboard.type(' 5', { delay: 50 });
    await failOnce('/ums/v2/auth/generate-otp/signin');
    await press(page, 'Send OTP to phone number');
    await page.getByText('Something went wrong').waitFor();
    await press(page, 'Send OTP to phone number');
    await arrivesAt(page, 'OTPVerification');
    await enterCode(page, await newestCode('+6591234567'));
    await arrivesAt(page, 'NewHome');
  },
  { stored },
);

journey(
  'who was asked to sign in for a rating comes back to it',
  async (page) => {
    await signInByEmail(page, 'wira@example.com');
    await arrivesAt(page, 'TMRating');
  },
  { path: '/?deep_link_value=employee-rating', stored },
);

const signInWithLine = async (page: Page, name: string) => {
  const opened = page.waitForEvent('popup');
  await press(page, 'Sign in with LINE');
  const line = await opened;
  await click(line.getByRole('button', { name }));
};

journey(
  'people in Taiwan sign in with LINE, and the whole app knows it at once',
  async (page) => {
    await press(page, 'Profile');
    await signInWithLine(page, 'Cancel');
    await click(page.getByRole('alertdialog').getByRole('button', { name: 'OK' }));
    await signInWithLine(page, 'Aisyah Rahman');
    await page.getByText('An error occurred.').waitFor();
    await signInWithLine(page, 'Jia-Hao Chen');
    await arrivesAt(page, 'MyProfile');
    await button(page, 'Sign out').waitFor();
    await press(page, 'Home');
    await sees(page, /Jia-Hao/);
    await click(page.getByText('Dorvik Sonic Toothbrush'));
    await click(button(page, 'Increase quantity').first());
    await click(button(page, 'Add to cart').first());
    await waitForRequests('POST /ims/v1/carts*');
  },
  { stored, setUp: () => askBackend('POST', '/dev/country', { countryCode: 'TW' }) },
);

journey(
  'the ground that a browser gives a field it has filled in hides no digit of the code',
  async (page) => {
    const code = page.getByLabel('Enter your OTP');
    await page.addStyleTag({ content: '.filled { background-color: #faffbd !important }' });
    await code.evaluate((field) => field.classList.add('filled'));
    const ground = await code.evaluate((field) => getComputedStyle(field).backgroundColor);
    assert.equal(ground, 'rgba(0, 0, 0, 0)');
  },
  {
    route: {
      name: 'OTPVerification',
      params: {
        otpValidateMethod: 'email-otp-validation',
        emailId: 'wira@example.com',
        comingFrom: 'signin',
      },
    },
  },
);
