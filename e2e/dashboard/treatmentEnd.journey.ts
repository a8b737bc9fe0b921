import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, openRoute, passTime } from '../app';
import { fail, hang, requestsTo, waitForEvents, waitForRequests } from '../requests';
import {
  arrivesAt,
  button,
  click,
  dismissAlert,
  press,
  sees,
  seesNo,
  storedItem,
  tapTwice,
} from '../steps';
import {
  goToScene,
  guided,
  inScene,
  seesAligner,
  seesNoCard,
  sendPhoto,
  sendReviewPhotos,
  sendSwitchPhoto,
  swipe,
  SWITCHES,
  switchesSent,
  tapPush,
} from './dashboardSteps';
import { changeTreatment, confirmStart } from './startSteps';

const answerReview = (status: string, more?: object) =>
  changeTreatment('wira', { off_boarding_info: { status }, ...more });

const wrapUp = async (page: Page) => {
  await sees(page, 'You did it!');
  await checkAccessibility(page);
  await press(page, 'Wrap up now');
  await press(page, 'Retake');
  await sendPhoto(page);
  await arrivesAt(page, 'TMMyProgress');
};

journey(
  'the last aligner: its pop-ups in turn, the review, the LumStages and the wrap-up',
  async (page) => {
    // Until it is known whether the switch's photo is there, nothing else takes its turn.
    const tellOfPhoto = await hang('GET */12/SWITCH');
    await swipe(page, 'Swipe to switch!');
    await waitForRequests('GET */12/SWITCH');
    await seesAligner(page, '12/12');
    await seesNo(page.getByText('You’re on your final aligner set!'));
    await tellOfPhoto();
    await sendSwitchPhoto(page);
    await sees(page, 'You’re on your final aligner set!');
    // The second tap lands on "Learn more", which would open the website and count as an answer.
    await tapTwice(page, button(page, 'Got it!'));
    await sees(page, 'You’re almost there!');
    await checkAccessibility(page);
    await press(page, 'Close');
    await seesAligner(page, '12/12');

    await passTime(page, { days: 9, until: '20:01' });
    await sees(page, 'Exciting times!');
    await press(page, 'Take a picture now');
    await sendReviewPhotos(page);
    await sees(page, 'We’ve received your photos');
    await press(page, 'Close');
    await sees(page, 'as we review your case');

    await answerReview('LUMSTAGE_REQUIRED', {
      is_enable_lumstages: true,
      clubbed_lum_aligner_count: 2,
    });
    await passTime(page, { until: '10:00' });
    await sees(page, 'Do you have your Lum-stage aligners?');
    await press(page, 'Yes');
    await fail(SWITCHES, { times: 1 });
    await swipe(page, 'Swipe to start LumStages');
    await dismissAlert(page);
    assert.equal(await storedItem(page, 'hide_retainers_photo_upload_for_review'), 'true');
    await swipe(page, 'Swipe to start LumStages');
    await sees(page, 'Hurray! You are on lumstage 1');
    await seesNoCard(page);
    assert.equal((await waitForEvents('Lumstage Active')).length, 1);
    assert.equal(await storedItem(page, 'hide_retainers_photo_upload_for_review'), 'false');

    // The next LumStage waits for the floss test.
    await passTime(page, { days: 10 });
    await click(page.getByText('Read more'));
    await sees(page, 'Slide floss in between your teeth.');
    await checkAccessibility(page);
    await page.keyboard.press('Escape');
    await seesNoCard(page);
    await changeTreatment('wira', {
      photo_upload_specifications: { lum_stage_aligner_switch_allowed: true },
    });
    await tapPush('LUMSTAGE_ALIGNER_SWITCH');
    await swipe(page, 'Swipe to switch!');
    await sendSwitchPhoto(page);

    await answerReview('APPROVED_FOR_RETAINERS');
    await passTime(page, { days: 10 });
    await sees(page, 'Nearly there!');
    await press(page, 'Take a picture now');
    await sendReviewPhotos(page);
    await press(page, 'Close');
    await answerReview('COMPLETED');
    await passTime(page, { days: 1 });
    await wrapUp(page);
  },
  inScene('switch to the last aligner due'),
);

journey(
  'the review is put off, also when that fails, and the status row still leads to it',
  async (page) => {
    await sees(page, 'Exciting times!');
    await fail('POST */review', { times: 1 });
    await press(page, 'Remind me later');
    await dismissAlert(page);
    await press(page, 'Got it!');
    await press(page, 'Close');
    await click(page.getByText('your new smile!'));
    await arrivesAt(page, 'DentistReview');

    await goToScene('LumStage review due');
    await openRoute(page, { name: 'TMHome' });
    await sees(page, 'Nearly there!');
    await press(page, 'Remind me later');
    await waitForRequests('POST */review', 2);
    await press(page, 'Save');
    await waitForRequests(SWITCHES);
    await sees(page, 'your new smile!');
    assert.deepEqual(await switchesSent(), []);
  },
  { ...inScene('last aligner ends tomorrow'), at: '21:00' },
);

journey(
  'a review that was sent from another device, and approved since, is not put off',
  async (page) => {
    await sees(page, 'Exciting times!');
    await answerReview('APPROVED_FOR_RETAINERS');
    await press(page, 'Remind me later');
    await sees(page, 'as we review your case');
    assert.deepEqual(await requestsTo('POST */review'), []);
  },
  { ...inScene('last aligner ends tomorrow'), at: '21:00' },
);

journey(
  'what follows the last aligner: a refinement, additional aligners, an after-sales treatment',
  async (page) => {
    await swipe(page, 'Swipe to start refinements');
    await arrivesAt(page, 'StatusScreen');
    assert.deepEqual(await switchesSent(), []);

    await goToScene('after-sales treatment ordered');
    await openRoute(page, { name: 'TMHome' });
    await sees(page, 'Your aligners are being made!');
    await seesNoCard(page);

    await goToScene('additional aligners needed');
    await openRoute(page, { name: 'TMHome' });
    await sees(page, 'We’re working to produce more lum-stage aligners');
    await press(page, 'Not now');
    await seesNoCard(page);

    await goToScene('additional aligners arrived');
    await openRoute(page, { name: 'TMHome' });
    await swipe(page, 'Swipe to switch!');
    await press(page, 'Switch now & upload');
    await sees(page, 'Hurray! You are on lumstage 1');
    await sendSwitchPhoto(page);

    // An ordinary treatment after LumStages has its switch card again.
    await goToScene('switch tomorrow');
    await passTime(page, { days: 1 });
    await sees(page, 'Swipe to switch!');
  },
  inScene('refinement arrived'),
);

journey(
  'one whole treatment of three aligners, from its start to the wrap-up',
  async (page) => {
    await arrivesAt(page, 'StatusScreen');
    await press(page, 'Start now');
    await press(page, /Start date/);
    await press(page, /Select time/);
    await confirmStart(page);
    await arrivesAt(page, 'SetReminders');
    await click(page.getByRole('checkbox', { name: 'Same day' }));
    await press(page, 'Next');
    await arrivesAt(page, 'TMCapturePhoto');
    await press(page, 'Take a picture now');
    await sendPhoto(page);
    await arrivesAt(page, 'TMHome');

    for (const aligner of [1, 2]) {
      await seesAligner(page, `${aligner}/3`, '1/10');
      await seesNoCard(page);
      await passTime(page, { days: 10 });
      await swipe(page, 'Swipe to switch!');
      await sendSwitchPhoto(page);
    }
    await press(page, 'Got it!');
    await seesAligner(page, '3/3', '1/10');

    await passTime(page, { days: 10 });
    await sees(page, 'your new smile!');
    await seesNoCard(page);
    await click(page.getByText('your new smile!'));
    await sendReviewPhotos(page);
    await sees(page, 'as we review your case');
    await answerReview('COMPLETED');
    await passTime(page, { days: 2 });
    await wrapUp(page);

    assert.equal((await switchesSent()).length, 2);
    await waitForEvents('Patient Offboarded Completed');
  },
  {
    signedInAs: 'wira',
    stored: guided,
    path: '/development/routes/TMHome',
    setUp: async () => {
      await goToScene('short treatment to start');
      await askBackend('POST', '/dev/feature-flag', {
        name: 'show_retainer_landing_page',
        isOn: false,
      });
    },
  },
);
