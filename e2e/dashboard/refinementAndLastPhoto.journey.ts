import assert from 'node:assert/strict';

import { checkAccessibility } from '../accessibility';
import { journey, leaveFor } from '../app';
import { fail, hang, loseReply, requestsTo, waitForEvents, waitForRequests } from '../requests';
import { atRest } from '../rest';
import { arrivesAt, button, dismissAlert, press, seesDisabled, seesNo, takePhoto } from '../steps';
import { photosOf } from '../photos/steps';
import { changeTreatment, confirmStart, dayFromToday, lastBodyOf, returning } from './startSteps';

const wira = { signedInAs: 'wira', stored: returning };

const onLastAligner = (status: string) =>
  changeTreatment('wira', {
    no_of_aligner: 8,
    clubbed_set_aligner_count: 8,
    off_boarding_info: { status },
  });

const refinementHasArrived = async () => {
  const treatment = await onLastAligner('CONTINUED_AS_REFINEMENT_AOC');
  await changeTreatment('wira', {
    upcoming_treatment: {
      ...treatment,
      id: 'refinement-wira',
      opportunity_type: 'REFINEMENT',
      refinement_type: 'REFINEMENT',
      treatment_status: 'PENDING',
      app_on_boarding_status: 'PENDING',
      start_date: `${await dayFromToday(-2)}T04:00:00.000Z`,
      current_aligner: 1,
      aligner_in_effect: 1,
      off_boarding_info: null,
    },
  });
};

journey(
  'a refinement starts with the last photo of the treatment before it, whose pause then ends',
  async (page) => {
    await press(page, /Start date/);
    await press(page, /Select time/);
    await confirmStart(page);
    await page.getByRole('img', { name: 'From previous treatment' }).waitFor();
    await checkAccessibility(page);

    // The photo is filed all the same, and no list tells of it before the start.
    await fail('PUT */v4/image', { times: 1, afterWork: true });
    await press(page, 'Continue');
    await dismissAlert(page);

    // The treatment before is in progress too, which is not the start.
    await fail('PUT */inprogess', { times: 1 });
    await press(page, 'Continue');
    await dismissAlert(page);
    await button(page, 'Continue').click({ trial: true });
    assert.deepEqual(await requestsTo('*/end-dangling-pause'), []);

    // Also where the app hears of the start only later, it is finished here.
    await loseReply('PUT */inprogess');
    const answerAgain = await fail('GET */treatment/v2/my*');
    await press(page, 'Continue');
    await dismissAlert(page);
    await dismissAlert(page);
    await answerAgain();
    await leaveFor(page, { minutes: 1 });
    await atRest();
    await press(page, 'Continue');
    await arrivesAt(page, 'TMHome');
    await seesNo(page.getByRole('alertdialog'));

    assert.equal((await photosOf('wira', 'refinement-wira')).length, 1);
    assert.match(
      JSON.stringify(await lastBodyOf('PUT */v4/image')),
      /treatments\/refinement-wira\/ONBOARDING\//,
    );
    const [started] = await waitForEvents('Treatment Adherence');
    assert.equal(started?.treatment_type, 'refinement');
    const minuteBefore = new Date(Date.parse(String(started?.actual_start_date)) - 60_000);
    const [pauseEnd] = await requestsTo('*/end-dangling-pause');
    assert.deepEqual(pauseEnd?.query, {
      zone: 'UTC+08:00',
      treatmentId: 'treatment-wira',
      pause_end_date: minuteBefore.toISOString().replace('.000', ''),
    });
    assert.equal(await page.evaluate(() => localStorage.getItem('lumstage_review_popup')), 'false');
  },
  {
    ...wira,
    stored: { ...returning, lumstage_review_popup: 'true' },
    setUp: refinementHasArrived,
    route: { name: 'PickDateAndTime', params: { treatmentType: 'REFINEMENT' } },
  },
);

const wrapUp = {
  name: 'TMCapturePhoto',
  params: { comingFrom: 'WrapUp', imageCaption: 'From previous treatment' },
} as const;

journey(
  'the last photo completes the treatment, and the page waits for that',
  async (page) => {
    await press(page, 'Retake');
    await page.getByText('Please remove your aligners').waitFor();
    await takePhoto(page);
    await fail('PUT */v4/image', { times: 1 });
    await press(page, 'Confirm');
    await dismissAlert(page);
    assert.deepEqual(await requestsTo('*/v2/complete'), []);

    await fail('PUT */v2/complete', { times: 1 });
    await press(page, 'Confirm');
    await dismissAlert(page);

    const lose = await hang('PUT */v2/complete', { afterWork: true, noAnswer: true });
    await press(page, 'Confirm');
    await waitForRequests('*/v2/complete', 2);
    await seesDisabled(button(page, 'Confirm'));
    await lose();
    await arrivesAt(page, 'TMMyProgress');
    await seesNo(page.getByRole('alertdialog'));
    const completions = await waitForEvents('Patient Offboarded Completed');
    assert.deepEqual(
      completions.map((each) => [each.last_offboarding_type, each.total_treatments]),
      [['aftersales', 1]],
    );
  },
  {
    ...wira,
    route: wrapUp,
    setUp: async () => {
      await onLastAligner('COMPLETED');
      await changeTreatment('wira', {
        treatment_status: 'COMPLETED',
        is_app_off_boarding_pending: true,
      });
    },
  },
);

journey(
  'an earlier photo can be continued with only once it is there',
  async (page) => {
    await dismissAlert(page);
    await seesDisabled(button(page, 'Continue'));
    await press(page, 'Try again');
    await press(page, 'Continue');
    await arrivesAt(page, 'TMMyProgress');
  },
  {
    ...wira,
    route: wrapUp,
    setUp: async () => {
      await onLastAligner('COMPLETED');
      await fail('GET */v2/images', { times: 1 });
    },
  },
);
