import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, openRoute, passTime } from '../app';
import { untilKept } from '../photos/steps';
import { fail, waitForEvents } from '../requests';
import { arrivesAt, click, dismissAlert, press, sees } from '../steps';
import {
  giveVerdict,
  goToScene,
  inScene,
  onDashboard,
  pickEarliestDay,
  seesAligner,
  seesNoCard,
  sendThreePhotos,
  swipe,
  SWITCHES,
  switchesSent,
  tapPush,
} from './dashboardSteps';
import { dayFromToday, lastBodyOf } from './startSteps';

const COUNTS = 'GET */chat/treatment/*/SWITCH';

const saveDelay = async (page: Page) => {
  await press(page, 'Save');
  await page.getByText('Remind me in').waitFor({ state: 'hidden' });
};

journey(
  'stream 1, due: put off, then three photos make the switch; a failed switch needs no new ones, also after a restart',
  async (page) => {
    await sees(page, 'Upload Photo');
    await press(page, 'Remind me later');
    await saveDelay(page);
    await sees(page, 'Swipe to take a photo');
    await passTime(page, { minutes: 61 });
    await sees(page, 'Here’s your reminder to submit your progress photos.');
    await click(page.getByRole('alert').getByRole('button', { name: 'Close' }));

    await swipe(page, 'Swipe to take a photo');
    await sees(page, 'Flash that smile!');
    await checkAccessibility(page);
    await press(page, 'Take photos now');
    assert.deepEqual(await switchesSent(), []);
    await fail(SWITCHES, { times: 1 });
    await sendThreePhotos(page);
    await dismissAlert(page);
    await seesAligner(page, '5/12');

    await openRoute(page, { name: 'TMHome' });
    const mend = await fail(COUNTS);
    await swipe(page, 'Swipe to take a photo');
    await dismissAlert(page);
    await mend();
    await swipe(page, 'Swipe to take a photo');
    await sees(page, 'Nice! Photos submitted');
    await press(page, 'Switch');
    await seesAligner(page, '6/12', '1/10');
    await seesNoCard(page);
    assert.deepEqual(await switchesSent(), [{ skip_switch: false }, { skip_switch: false }]);
  },
  inScene('switch due', 'LumSmart 1'),
);

journey(
  'stream 1, overdue: the switch is dated back once its photos have come, also when it is made from the journal',
  async (page) => {
    await swipe(page, 'Swipe to take a photo');
    await press(page, 'I’ve already switched');
    await pickEarliestDay(page);
    await press(page, 'Switch now');
    await fail(SWITCHES, { times: 1 });
    await sendThreePhotos(page);
    await dismissAlert(page);
    await untilKept(page, 'switchDay');

    await openRoute(page, { name: 'TMAddImage' });
    await press(page, 'Switch aligners');
    await press(page, 'Switch');
    await seesAligner(page, '6/12', '4/10');
    const backDated = { skip_switch: false, switch_date: await dayFromToday(-3) };
    assert.deepEqual(await switchesSent(), [backDated, backDated]);
    const events = await waitForEvents('Aligner Switched Offline Done');
    assert.deepEqual(
      events.map(({ topic }) => topic),
      ['LumSmart S1'],
    );

    // The wheels of the next switch begin at its own day, and that is the day sent.
    await passTime(page, { days: 9 });
    await swipe(page, 'Swipe to take a photo');
    await press(page, 'I’ve already switched');
    await press(page, 'Switch now');
    await sendThreePhotos(page);
    await seesAligner(page, '7/12', '1/10');
  },
  inScene('switch overdue', 'LumSmart 1'),
);

journey(
  'stream 2, due: photos first, and the switch only after the dentist’s word and on its day',
  async (page) => {
    await press(page, 'Remind me later');
    await fail('POST */sch-notify', { times: 1 });
    await press(page, 'Save');
    await dismissAlert(page);
    await saveDelay(page);
    assert.match(
      JSON.stringify(await lastBodyOf('POST */sch-notify')),
      /UPLOAD_PHOTO_TWO_DAYS_BEFORE/,
    );

    await swipe(page, 'Swipe to take a photo');
    await sendThreePhotos(page);
    await sees(page, 'Don’t switch aligners yet.');
    await press(page, 'Continue');
    await sees(page, 'Keep your current aligners on!');
    await seesNoCard(page);
    await checkAccessibility(page);

    await askBackend('POST', '/dev/photo-review', {
      person: 'wira',
      verdict: 'MOVE_TO_NEXT_ALIGNER',
    });
    await tapPush('LUM_SMART_MOVE_TO_NEXT_ALIGNER');
    await sees(page, 'Keep using your chewies.');
    await checkAccessibility(page);
    await press(page, 'OK');
    await seesNoCard(page);
    assert.deepEqual(await switchesSent(), []);

    // The phone reminds of a switch that is allowed.
    await passTime(page, { days: 1 });
    await sees(page, 'You can continue to your next aligner set.');
    await press(page, 'Remind me later');
    await saveDelay(page);
    await sees(page, 'Swipe to switch!');
    await passTime(page, { minutes: 61 });
    await click(page.getByRole('alert').getByRole('button', { name: 'Close' }));

    await swipe(page, 'Swipe to switch!');
    await sees(page, 'Hurray! You are on set 6/12');
    await seesAligner(page, '6/12', '1/10');
    await seesNoCard(page);
    assert.deepEqual(await switchesSent(), [{ skip_switch: false }]);

    await passTime(page, { days: 8 });
    await sees(page, 'Swipe to take a photo');
  },
  inScene('switch tomorrow', 'LumSmart 2'),
);

journey(
  'stream 2, overdue: late photos, a second try at them, then the switch dated back',
  async (page) => {
    await sees(page, 'Photo overdue!');
    await swipe(page, 'Swipe to take a photo');
    await press(page, 'Take photo now');
    await sendThreePhotos(page);
    await press(page, 'Continue');

    await giveVerdict('REQUEST_RESUBMISSION');
    await tapPush('LUM_SMART_REQUEST_RESUBMISSION');
    await sees(page, 'Please reupload your photos');
    await press(page, 'Remind me later');
    await saveDelay(page);
    assert.match(JSON.stringify(await lastBodyOf('POST */sch-notify')), /REQUEST_RESUBMISSION/);
    await click(page.getByText('Show more'));
    await press(page, 'Reupload photo');
    await arrivesAt(page, 'LumSmartPhotoSummary');

    // Without the number of photos there is no card, and the dashboard says so.
    await giveVerdict('MOVE_TO_NEXT_ALIGNER');
    const mend = await fail(COUNTS);
    await openRoute(page, { name: 'TMHome' });
    await sees(page, 'Something went wrong.');
    await seesNoCard(page);
    await mend();
    await press(page, 'Try again');
    await sees(page, 'Switch overdue!');
    assert.deepEqual(await switchesSent(), []);

    await swipe(page, 'Swipe to switch!');
    await pickEarliestDay(page);
    await press(page, 'Switch now');
    await seesAligner(page, '6/12', '4/10');
    assert.deepEqual(await switchesSent(), [
      { skip_switch: false, switch_date: await dayFromToday(-3) },
    ]);
  },
  inScene('switch overdue', 'LumSmart 2'),
);

journey(
  'a patient who has just come into stream 2 with three photos is not switched by a load',
  async (page) => {
    await seesAligner(page, '8/20');
    await goToScene('four days to the switch', 'LumSmart 2');
    await fail(COUNTS, { status: 200, body: 3 });
    await passTime(page, { days: 4 });
    await seesAligner(page, '5/12', '11/10');
    await seesNoCard(page);
    assert.deepEqual(await switchesSent(), []);
  },
  onDashboard,
);
