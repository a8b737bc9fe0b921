import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { askBackend, journey, passTime } from './app';
import { answerSurvey } from './appointments/steps';
import { closeOutsidePage, outsidePage } from './journey/prospect';
import {
  seesAligner,
  sendPhoto,
  sendReviewPhotos,
  sendSwitchPhoto,
  swipe,
  tapPush,
} from './dashboard/dashboardSteps';
import { changeTreatment, confirmStart } from './dashboard/startSteps';
import { photosOf } from './photos/steps';
import { arrivesAt, atRest, button, click, field, goBack, press, sees } from './steps';
import { seeWear } from './wearTime/wearScreens';

const EMAIL = 'su.lin@example.com';
const JOURNEY_TILE = 'My DorvikClear™ journey';

/** The app is closed, the clinic does its work, and the app is opened again. */
const comeBackAfter = async (page: Page, meanwhile: () => Promise<unknown>) => {
  await atRest();
  await page.goto('about:blank');
  await meanwhile();
  await page.goto(process.env.APP_ADDRESS ?? '');
};

const register = async (page: Page): Promise<string> => {
  await press(page, 'Skip');
  await press(page, 'Accept & proceed');
  await press(page, 'Profile');
  await press(page, 'Register');
  await field(page, 'First name').fill('Su');
  await field(page, 'Last name').fill('Lin');
  await field(page, 'Email').fill(EMAIL);
  await field(page, 'Phone number').fill('81230000');
  await click(page.getByRole('checkbox'));
  await press(page, 'Verify account via SMS');
  await arrivesAt(page, 'OTPVerification');
  const [{ code }] = await askBackend('GET', '/dev/codes');
  await field(page, 'Enter your OTP').fill(code);
  await press(page, 'Submit');
  await arrivesAt(page, 'NewHome');
  const people: { id: string; email: string }[] = await askBackend('GET', '/dev/people');
  return people.find(({ email }) => email === EMAIL)?.id ?? assert.fail('Nobody has registered');
};

const beAssessed = async (page: Page) => {
  await press(page, 'Check my smile');
  await outsidePage(page).getByLabel('Email address').fill(EMAIL);
  await click(outsidePage(page).getByText('Send the assessment'));
  await outsidePage(page).getByText('We have your assessment').waitFor();
  await closeOutsidePage(page);
  await arrivesAt(page, 'NewHome');
  await press(page, JOURNEY_TILE);
  await sees(page, 'What are they reviewing?');
  await goBack(page);
  await arrivesAt(page, 'NewHome');
};

const visitTheClinic = async (page: Page, person: string) => {
  await askBackend('POST', '/dev/lead-state', { person, state: 'choosesClinic' });
  await tapPush('OBT');
  await press(page, 'Book my appointment now');
  await click(outsidePage(page).getByText('Smile Studio Orchard'));
  await outsidePage(page).getByText('We have your request').waitFor();
  await closeOutsidePage(page);
  await arrivesAt(page, 'NewHome');

  await askBackend('POST', '/dev/lead-state', { person, state: 'visitToday' });
  await passTime(page, { until: '14:50' });
  await press(page, JOURNEY_TILE);
  await sees(page, '290 Orchard Road');
  await swipe(page, 'Swipe to check in');
  await sees(page, /^Checked in$/);
  await goBack(page);
  await arrivesAt(page, 'NewHome');

  await passTime(page, { until: '17:00' });
  await press(page, JOURNEY_TILE);
  await answerSurvey(page);
  await sees(page, 'Thanks for sharing, Su!');
  await press(page, 'Continue');
  await arrivesAt(page, 'NewHome');
};

const startTreatment = async (page: Page, person: string) => {
  // The app has stayed open while she became a patient.
  await askBackend('POST', '/dev/treatment-scene', { person, scene: 'short treatment ordered' });
  await tapPush('TREATMENT_STATUS_ALIGNERS_ORDERED');
  await arrivesAt(page, 'StatusScreen');
  await sees(page, /aligners are being made/i);
  await goBack(page);
  await button(page, JOURNEY_TILE).waitFor();

  await passTime(page, { days: 7 });
  await comeBackAfter(page, () =>
    askBackend('POST', '/dev/treatment-scene', { person, scene: 'short treatment to start' }),
  );
  await press(page, JOURNEY_TILE);
  await press(page, 'I showed up');
  await answerSurvey(page);
  await press(page, 'Start my treatment');
  await press(page, /Start date/);
  await press(page, /Select time/);
  await confirmStart(page);
  await arrivesAt(page, 'SetReminders');
  await click(page.getByRole('checkbox', { name: 'Same day' }));
  await press(page, 'Next');
  await press(page, 'Take a picture now');
  await sendPhoto(page);
  await arrivesAt(page, 'TMHome');
  await press(page, 'Skip');
  await seesAligner(page, '1/3', '1/10');
};

const wearAndSwitch = async (page: Page) => {
  await passTime(page, { until: '12:00' });
  await sees(page, 'How satisfied are you with your dentist?');
  await answerSurvey(page);
  await seeWear(page, '12h 0');
  await press(page, 'Wear Time Pause Button');
  await button(page, 'Wear Time Play Button').waitFor();
  await passTime(page, { hours: 1 });
  await press(page, 'Home');
  await press(page, 'Timer Widget Play Icon');
  await button(page, 'Timer Widget Pause Icon').waitFor();
  await passTime(page, { hours: 2 });
  await press(page, JOURNEY_TILE);
  await seeWear(page, '14h 0');

  for (const days of [9, 10]) {
    await passTime(page, { days });
    await swipe(page, 'Swipe to switch!');
    await sendSwitchPhoto(page);
  }
  await press(page, 'Got it!');
  await sees(page, 'You’re almost there!');
  await press(page, 'Close');
  await seesAligner(page, '3/3', '1/10');
};

const lookAtProgress = async (page: Page, person: string) => {
  await press(page, 'Progress');
  await press(page, 'Skip');
  await button(page, /^Aligner #1 /).waitFor();
  assert.equal((await photosOf(person)).length, 3);
  await press(page, 'Summary');
  await sees(page, '21 / 31 days');
  await goBack(page);
  await arrivesAt(page, 'TMHome');
};

const finish = async (page: Page, person: string) => {
  await passTime(page, { days: 10 });
  await click(page.getByText('your new smile!'));
  await sendReviewPhotos(page);
  await sees(page, 'as we review your case');

  await changeTreatment(person, { off_boarding_info: { status: 'COMPLETED' } });
  await tapPush('OFFBOARDING_REVIEW_VERDICT');
  await press(page, 'Wrap up now');
  await press(page, 'Retake');
  await sendPhoto(page);
  await arrivesAt(page, 'TMMyProgress');
  await sees(page, 'Congratulations on completing your treatment!');
  await goBack(page);
  await arrivesAt(page, 'NewHome');

  await press(page, 'Profile');
  await arrivesAt(page, 'MyProfile');
  await press(page, 'Home');
  await press(page, /My Retainers Journey/);
  await arrivesAt(page, 'RetainerJourney');
  await sees(page, 'PAID');
};

journey(
  'a new person goes the whole way, from the first start to the retainers',
  async (page) => {
    const person = await register(page);
    await beAssessed(page);
    await visitTheClinic(page, person);
    await startTreatment(page, person);
    await wearAndSwitch(page);
    await lookAtProgress(page, person);
    await finish(page, person);
  },
  { timeout: 480_000 },
);
