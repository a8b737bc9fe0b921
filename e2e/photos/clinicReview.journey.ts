import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, openRoute, passTime } from '../app';
import { LOADS } from '../dashboard/dashboardSteps';
import { fail, hang, loseReply, requestsTo, waitForRequests } from '../requests';
import {
  arrivesAt,
  button,
  click,
  goBack,
  press,
  seesDisabled,
  seesExactly,
  seesValue,
  takePhoto,
} from '../steps';
import { dismiss, endSessions, signInAgain, STORAGE, untilKept } from './steps';

const REVIEW = 'POST /control-panel/v1/treatment/treatment-wira/v2/review';

const changeTreatment = (treatment: object) =>
  askBackend('POST', '/dev/treatment', { person: 'wira', treatment });
const onLastAligner = () => changeTreatment({ current_aligner: 20, aligner_in_effect: 20 });

const takePose = async (page: Page, number: number) => {
  await seesExactly(page, `Photo ${number} of 5`);
  await takePhoto(page);
  await press(page, 'Confirm');
};

const reopen = async (page: Page) => {
  await openRoute(page, { name: 'OffboardingCamera' });
  await press(page, 'Got it!');
};

journey(
  'five photos, a feeling and a comment go to the clinic, past a reload and requests that fail',
  async (page) => {
    await checkAccessibility(page);
    await press(page, 'Take pictures now');
    await press(page, 'Got it!');
    await takePose(page, 1);
    await seesExactly(page, 'Photo 2 of 5');
    await button(page, 'Front').getByTestId('side-marks').waitFor();
    await checkAccessibility(page);
    await fail(STORAGE, { times: 1 });
    await takePose(page, 2);
    await dismiss(page, 'Something went wrong');
    await press(page, 'Confirm');
    await untilKept(page, 'LOWER_post-set');

    await reopen(page);
    // A photo that is looked at again does not go along with a swipe, to be filed as the next view.
    await press(page, 'Front');
    await page.getByRole('img', { name: 'Front' }).waitFor();
    const instruction = page.getByText(/^Bite down/);
    await instruction.click({ trial: true });
    await instruction.hover();
    await page.mouse.wheel(390, 0);
    await seesExactly(page, 'Photo 2 of 5');
    await press(page, 'Confirm');
    for (const pose of [3, 4, 5]) await takePose(page, pose);
    await page.getByRole('radio', { name: 'neutral' }).waitFor();
    await page.getByTestId('side-marks').waitFor({ state: 'detached' });
    await click(page.getByRole('radio', { name: 'neutral' }));
    await page.getByRole('textbox').fill('   ');
    await seesDisabled(button(page, 'Submit'));
    await page.getByRole('textbox').fill(' A gap is left ');
    await press(page, 'Lower');
    await press(page, 'Retake');
    await takePose(page, 2);
    await page.getByRole('radio', { name: 'neutral', checked: true }).waitFor();
    await checkAccessibility(page);
    await fail(REVIEW, { times: 1 });
    await press(page, 'Submit');
    await dismiss(page, 'Told to fail');
    await loseReply(REVIEW);
    await press(page, 'Submit');
    await arrivesAt(page, 'TMHome');
    assert.equal((await requestsTo(REVIEW)).length, 2);

    const keyOf = (view: string) =>
      `images/treatments/treatment-wira/review_photos/${view}_post-set.jpg`;
    assert.deepEqual((await waitForRequests(REVIEW, 2))[1]?.body, {
      images: ['FRONT', 'LOWER', 'UPPER', 'RIGHT', 'LEFT'].map(keyOf),
      comment: 'neutral-A gap is left',
      review_type: 'POST-SET',
    });
    assert.equal((await requestsTo(STORAGE)).length, 7);
    await untilKept(page, 'photoFront\\":null');
  },
  { signedInAs: 'wira', setUp: onLastAligner, route: { name: 'DentistReview' } },
);

journey(
  'days later a series still shows its photos, but it is not carried into the review after the LumStages',
  async (page) => {
    await press(page, 'Got it!');
    await takePose(page, 1);
    await untilKept(page, 'FRONT_post-set');
    await seesExactly(page, 'Photo 2 of 5');

    // The kept address has run out, and the browser has forgotten the photo.
    await passTime(page, { days: 2 });
    await reopen(page);
    await seesExactly(page, 'Photo 2 of 5');
    await waitForRequests('POST /control-panel/v1/media/v2/presign', 2);
    await button(page, 'Front').locator('img').waitFor({ state: 'attached' });

    await changeTreatment({ aligner_in_effect: 22, clubbed_lum_aligner_count: 2 });
    await reopen(page);
    await takePose(page, 1);
    await untilKept(page, 'FRONT_post-lum');
  },
  { signedInAs: 'wira', setUp: onLastAligner, route: { name: 'OffboardingCamera' } },
);

for (const [what, how] of [
  ['is on its way', {}],
  ['has lost its answer', { afterWork: true, noAnswer: true }],
] as const)
  journey(
    `a review that ${what} when the patient comes back to it is not sent twice`,
    async (page) => {
      await press(page, 'Take pictures now');
      await press(page, 'Got it!');
      for (const pose of [1, 2, 3, 4, 5]) await takePose(page, pose);
      await click(page.getByRole('radio', { name: 'satisfied', exact: true }));
      await page.getByRole('textbox').fill('Thanks');
      const answer = await hang(REVIEW, { times: 1, ...how });
      await press(page, 'Submit');
      await waitForRequests(REVIEW);
      await goBack(page);
      await arrivesAt(page, 'DentistReview');

      if (what === 'is on its way') {
        await press(page, 'Take pictures now');
        await page.getByRole('radio', { name: 'satisfied', exact: true }).waitFor();
        await answer();
      } else {
        const mend = await fail(LOADS);
        await answer();
        await dismiss(page, 'Not confirmed yet');
        await mend();
        await press(page, 'Take pictures now');
        await seesValue(page.getByRole('textbox'), 'Thanks');
        await press(page, 'Submit');
      }
      await arrivesAt(page, 'TMHome');
      assert.equal((await requestsTo(REVIEW)).length, 1);
    },
    { signedInAs: 'wira', setUp: onLastAligner, route: { name: 'DentistReview' } },
  );

journey(
  'whoever sends a review when her session is over reads of that alone, and sends it at once when she is back',
  async (page) => {
    await press(page, 'Got it!');
    for (const pose of [1, 2, 3, 4, 5]) await takePose(page, pose);
    const submit = async () => {
      await click(page.getByRole('radio', { name: 'satisfied', exact: true }));
      await press(page, 'Submit');
    };
    await endSessions();
    await submit();
    await dismiss(page, 'Session Expired');
    await signInAgain(page, 'wira@example.com');
    await openRoute(page, { name: 'OffboardingCamera' });
    await submit();
    await arrivesAt(page, 'TMHome');
  },
  {
    signedInAs: 'wira',
    stored: { privacy_policy_accepted: 'true' },
    setUp: onLastAligner,
    route: { name: 'OffboardingCamera' },
  },
);

journey(
  'while a review may still arrive it is not sent again, and once it has, its photos do not wait for the next one',
  async (page) => {
    await press(page, 'Got it!');
    for (const pose of [1, 2, 3, 4, 5]) await takePose(page, pose);
    await click(page.getByRole('radio', { name: 'satisfied', exact: true }));
    const arrive = await hang(REVIEW, { times: 1 });
    await press(page, 'Submit');
    await waitForRequests(REVIEW);
    await passTime(page, { seconds: 31 });
    await dismiss(page, 'Not confirmed yet');
    await press(page, 'Submit');
    await dismiss(page, 'Not sent');
    await untilKept(page, 'triedReview');

    await arrive();
    await openRoute(page, { name: 'TMHome' });
    await untilKept(page, 'photoFront\\":null');
    await changeTreatment({
      off_boarding_info: { status: 'POST_SET_REVIEW_PENDING', is_photo_submitted_offline: false },
    });
    await reopen(page);
    await seesExactly(page, 'Photo 1 of 5');
    assert.equal((await requestsTo(REVIEW)).length, 1);
  },
  { signedInAs: 'wira', setUp: onLastAligner, route: { name: 'OffboardingCamera' } },
);
