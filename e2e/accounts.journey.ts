import type { Page } from 'playwright-core';

import { askBackend, journey } from './app';

/** Somebody who has been through the introduction and the consent. */
const stored = { isOnboardingDisplayed: 'true', privacy_policy_accepted: 'true' };

/** The address names the screen that shows. */
const shows = (page: Page, screen: string) => page.waitForURL(`**/${screen}*`);

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

const newestCode = async (to: string): Promise<string> => {
  const [newest] = await askBackend('GET', `/dev/codes?to=${encodeURIComponent(to)}`);
  return newest.code;
};

const enterCode = async (page: Page, code: string) => {
  await field(page, 'Enter your OTP').fill(code);
  await button(page, 'Submit').click();
};

const chooseSignIn = (page: Page) => button(page, 'Sign in using email or phone number').click();

/** The next such request fails without a reason. */
const failOnce = (path: string) => askBackend('POST', '/dev/fail', { path, times: 1 });

const signInByEmail = async (page: Page, email: string) => {
  await chooseSignIn(page);
  await field(page, 'Email').fill(email);
  await button(page, 'Send OTP to email address').click();
  await shows(page, 'OTPVerification');
  await enterCode(page, await newestCode(email));
};

journey(
  'a new person registers, mistypes the code, has it sent again and arrives',
  async (page) => {
    await button(page, 'Profile').click();
    await button(page, 'Register').click();
    await field(page, 'First name').fill('Mei');
    await field(page, 'Last name').fill('Lin');
    await field(page, 'Email').fill('wira@example.com');
    await field(page, 'Phone number').fill('81230000');
    await page.getByRole('checkbox').click();
    await button(page, 'Verify account via SMS').click();
    await page.getByText('Email already exists').waitFor();
    await field(page, 'Email').fill('mei.lin@example.com');
    await button(page, 'Verify account via SMS').click();

    await page.getByText('sent to +65 ****** 00').waitFor();
    const first = await newestCode('+6581230000');
    await enterCode(page, first === '12345' ? '54321' : '12345');
    await page.getByText('Invalid OTP').waitFor();

    await page.clock.runFor('02:00');
    await page.getByRole('link', { name: 'Resend OTP' }).click();
    await page.getByText('Resend (').waitFor();
    await page.getByRole('progressbar').waitFor({ state: 'hidden' });
    await enterCode(page, await newestCode('+6581230000'));
    await page.getByText('Your account is successfully created.').waitFor();
    await shows(page, 'NewHome');
    await button(page, 'Profile').click();
    await shows(page, 'MyProfile');
  },
  { stored },
);

journey(
  'a country without SMS leads back to the form, and on by e-mail',
  async (page) => {
    await button(page, 'Profile').click();
    await button(page, 'Register').click();
    await field(page, 'First name').fill('Camille');
    await field(page, 'Last name').fill('Roux');
    await field(page, 'Email').fill('camille@example.com');
    await button(page, 'Country SG +65').click();
    await page.getByPlaceholder('Search').fill('France');
    await page.getByText('+33').click();
    await field(page, 'Phone number').fill('0612345678');
    await page.getByRole('checkbox').click();
    const byEmail = page.getByRole('link', { name: 'verify your account via email' });
    await byEmail.click();
    await failOnce('/ums/v2/auth/generate-otp/register');
    await button(page, 'Verify account via email').click();
    await page.getByText('Something went wrong').waitFor();
    await button(page, 'Verify account via email').click();
    await page.getByRole('link', { name: 'Send OTP to phone number instead' }).click();
    await page.getByText('SMS service is not available for this country').waitFor();
    await byEmail.click();
    await button(page, 'Verify account via email').click();
    await shows(page, 'OTPVerification');
    await enterCode(page, await newestCode('camille@example.com'));
    await shows(page, 'NewHome');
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
      await shows(page, screen);
    },
    { path: '/?deep_link_value=treatment-monitoring', stored },
  );

journey(
  'a doctor signs in by SMS, after a number that nobody has',
  async (page) => {
    await button(page, 'Profile').click();
    await chooseSignIn(page);
    await page.getByRole('tab', { name: 'Phone number' }).click();
    await field(page, 'Phone number').fill('91234560');
    await button(page, 'Send OTP to phone number').click();
    await page.getByText('We couldn’t find an account with this phone number').waitFor();
    await field(page, 'Phone number').fill('91234567');
    await failOnce('/ums/v2/auth/generate-otp/signin');
    await button(page, 'Send OTP to phone number').click();
    await page.getByText('Something went wrong').waitFor();
    await button(page, 'Send OTP to phone number').click();
    await shows(page, 'OTPVerification');
    await enterCode(page, await newestCode('+6591234567'));
    await shows(page, 'NewHome');
  },
  { stored },
);

journey(
  'who was asked to sign in for a rating comes back to it',
  async (page) => {
    await signInByEmail(page, 'wira@example.com');
    await shows(page, 'TMRating');
  },
  { path: '/?deep_link_value=employee-rating', stored },
);

const signInWithLine = async (page: Page, name: string) => {
  const opened = page.waitForEvent('popup');
  await button(page, 'Sign in with LINE').click();
  const line = await opened;
  await line.getByRole('button', { name }).click();
};

journey(
  'people in Taiwan sign in with LINE',
  async (page) => {
    await button(page, 'Profile').click();
    await signInWithLine(page, 'Cancel');
    await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
    await signInWithLine(page, 'Aisyah Rahman');
    await page.getByText('An error occurred.').waitFor();
    await signInWithLine(page, 'Jia-Hao Chen');
    await shows(page, 'MyProfile');
  },
  { stored, setUp: () => askBackend('POST', '/dev/country', { countryCode: 'TW' }) },
);
