import type { Page } from 'playwright-core';

import { askBackend, passTime } from '../app';
import { requestsTo } from '../requests';
import { arrivesAt, boxOf, click, press, sees, seesNo, takePhoto } from '../steps';
import { changeTreatment, returning } from './startSteps';

export const SWITCHES = 'PUT */switch-aligner';
export const LOADS = 'GET */treatment/v2/my';

export const guided = { ...returning, tm_home_guided: 'true' };

export const goToScene = (scene: string, stream?: string) =>
  askBackend('POST', '/dev/treatment-scene', { person: 'wira', scene, stream });

/** wira on her dashboard, as the back-end begins: aligner 8 of 20, and the switch is due today. */
export const onDashboard = {
  signedInAs: 'wira',
  stored: guided,
  route: { name: 'TMHome' },
} as const;

/** The same at another point of a treatment of 12 aligners; in mid-treatment she wears the 5th. */
export const inScene = (scene: string, stream?: string) => ({
  ...onDashboard,
  setUp: () => goToScene(scene, stream),
});

/** The cards say "8/20 sets" and "3/10 days". */
export const seesAligner = (page: Page, aligner: string, day?: string) =>
  Promise.all([
    sees(page, new RegExp(`^${aligner} sets?$`)),
    day && sees(page, new RegExp(`^${day} days$`)),
  ]);

export const seesNoCard = async (page: Page) => {
  await page.getByRole('button', { name: 'Progress', exact: true }).waitFor();
  await seesNo(page.getByRole('slider', { name: /^Swipe/ }));
};

/** The dashboard has loaded, and has had its time to offer something. */
export const seesNothingOver = async (page: Page) => {
  await page.getByRole('button', { name: 'Progress', exact: true }).waitFor();
  await passTime(page, { seconds: 1 });
  await press(page, 'Progress');
  await arrivesAt(page, 'TMMyProgress');
};

/** Drags the card's thumb to its other end. */
export const swipe = async (page: Page, label: string) => {
  // The thumb is the right end of a strip that lies mostly outside the rail.
  const strip = page.getByRole('slider', { name: label });
  const { y, width } = await boxOf(strip);
  await strip.hover({ position: { x: width - 20, y: 20 } });
  await page.mouse.down();
  await page.mouse.move(350, y + 20, { steps: 6 });
  await page.mouse.up();
};

/** Sets the date sheet as far back as it goes. */
export const pickEarliestDay = async (page: Page) => {
  await sees(page, 'When did you switch aligner sets?');
  for (const wheel of [2, 1, 0])
    await page.getByRole('dialog').getByRole('slider').nth(wheel).press('Home');
};

export const sendPhoto = async (page: Page) => {
  await takePhoto(page);
  await press(page, 'Confirm');
};

/** From the pop-up after a plain switch to the thanks for its photo. */
export const sendSwitchPhoto = async (page: Page) => {
  await press(page, 'Take photo now');
  await sendPhoto(page);
  await sees(page, 'Photo upload successful!');
  await press(page, 'Continue');
};

const takePoses = async (page: Page, count: number) => {
  for (let pose = 1; pose <= count; pose++) {
    await sees(page, `Photo ${pose} of ${count}`);
    await press(page, 'Take photo');
    await press(page, 'Confirm');
  }
};

/** From the LumSmart instructions back to the dashboard. */
export const sendThreePhotos = async (page: Page) => {
  await arrivesAt(page, 'LumSmartCameraGuide');
  await press(page, 'Take photos now');
  await takePoses(page, 3);
  await press(page, 'Submit photos now');
};

/** From the start page of the dentist's review back to the dashboard. */
export const sendReviewPhotos = async (page: Page) => {
  await press(page, /^Take pictures now/i);
  await press(page, 'Got it!');
  await takePoses(page, 5);
  await click(page.getByRole('radio', { name: 'satisfied', exact: true }));
  await press(page, 'Submit');
  await arrivesAt(page, 'TMHome');
};

/** A dentist answers the LumSmart photos. */
export const giveVerdict = (last_instruction: string, more?: object) =>
  changeTreatment('wira', {
    photo_upload_specifications: { last_submission_status: 'COMPLETED', last_instruction, ...more },
  });

export const tapPush = (type: string, more?: object) =>
  askBackend('POST', '/dev/push-tap', { type, ...more });

/** The bodies of the switches that were sent, without the reminders. */
export const switchesSent = async () =>
  (await requestsTo(SWITCHES))
    .map(({ body }) => body)
    .filter((body) => JSON.stringify(body).includes('"skip_switch":false'));
