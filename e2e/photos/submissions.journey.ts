import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import {
  inScene,
  onDashboard,
  seesAligner,
  seesNothingOver,
  sendPhoto,
  sendThreePhotos,
  swipe,
  SWITCHES,
  switchesSent,
} from '../dashboard/dashboardSteps';
import { checkAccessibility } from '../accessibility';
import { journey, openRoute } from '../app';
import { eventually } from '../eventually';
import { fail, hang, loseReply, requestsTo, waitForRequests } from '../requests';
import {
  arrivesAt,
  browserBack,
  button,
  dismissAlert,
  goBack,
  press,
  sees,
  seesExactly,
  seesNo,
  takePhoto,
} from '../steps';
import {
  coloursOf,
  countKept,
  photosOf,
  pickFromLibrary,
  picture,
  RECORD,
  STORAGE,
  untilKept,
} from './steps';

/** Labels and aligners of the photos that came with switches. */
const filedFor = async (aligner: number) =>
  (await photosOf('wira'))
    .filter((photo) => photo.aligner === aligner && photo.url?.includes('/SWITCH/'))
    .map(({ labels }) => labels?.join());

const THREE = ['FRONT', 'LEFT', 'RIGHT'];

const backToDashboard = async (page: Page) => {
  await goBack(page);
  await arrivesAt(page, 'LumSmartCameraGuide');
  await goBack(page);
  await arrivesAt(page, 'TMHome');
};

/** From the journal to its photo of the aligner worn now, which waits to be saved. */
const photographForJournal = async (page: Page) => {
  await press(page, 'Add image');
  await press(page, 'Just tap to add a photo');
  await press(page, 'Save');
  await takePhoto(page);
  await press(page, 'Confirm');
};

const goToProgress = async (page: Page) => {
  await press(page, 'Progress');
  await arrivesAt(page, 'TMMyProgress');
  await press(page, 'Skip');
};

journey(
  'an upload that hangs is found running in the camera, where a photo can be taken anew meanwhile',
  async (page) => {
    const answer = await hang(RECORD);
    await swipe(page, 'Swipe to take a photo');
    await sendThreePhotos(page);
    await waitForRequests(RECORD);
    await backToDashboard(page);
    await seesAligner(page, '5/12');

    await swipe(page, 'Swipe to take a photo');
    await press(page, 'Retake photos');
    await press(page, 'Retake');
    await sendPhoto(page);
    await sees(page, 'Your photo summary');
    await answer();
    await sees(page, 'Don’t switch aligners yet.');
    assert.deepEqual(await filedFor(5), THREE);
    assert.equal((await requestsTo(RECORD)).length, 1);
    // Only the photo that was not among them.
    await eventually(async () => assert.equal(await countKept(page), 1));
  },
  inScene('switch tomorrow', 'LumSmart 2'),
);

for (const [what, how] of [
  ['comes late', {}],
  ['is lost', { afterWork: true, noAnswer: true }],
] as const)
  journey(
    `photos whose answer ${what} after the patient has gone back still make the switch, once`,
    async (page) => {
      const answer = await hang(RECORD, { times: 1, ...how });
      await swipe(page, 'Swipe to take a photo');
      await press(page, 'Take photos now');
      await sendThreePhotos(page);
      await waitForRequests(RECORD);
      await backToDashboard(page);
      await goToProgress(page);
      await answer();
      if (what === 'is lost') {
        await dismissAlert(page);
        await goBack(page);
        await swipe(page, 'Swipe to take a photo');
        await press(page, 'Switch');
      } else {
        await sees(page, 'Hurray! You are on set 6/12');
        await goBack(page);
      }
      await seesAligner(page, '6/12', '1/10');
      assert.deepEqual(await filedFor(5), THREE);
      assert.deepEqual(await switchesSent(), [{ skip_switch: false }]);
    },
    inScene('switch due', 'LumSmart 1'),
  );

journey(
  'whoever is back at the instructions when the photos arrive is led to the switch, not to new photos',
  async (page) => {
    const answer = await hang(RECORD);
    await swipe(page, 'Swipe to take a photo');
    await press(page, 'Take photos now');
    await sendThreePhotos(page);
    await waitForRequests(RECORD);
    await goBack(page);
    await arrivesAt(page, 'LumSmartCameraGuide');
    await answer();
    await press(page, 'Switch');
    await seesAligner(page, '6/12', '1/10');
    assert.equal((await switchesSent()).length, 1);
  },
  inScene('switch due', 'LumSmart 1'),
);

for (const [what, requests, how] of [
  ['does not reach storage', STORAGE, { noAnswer: true }],
  ['is refused', RECORD, { status: 500 }],
  ['loses its answer', RECORD, { afterWork: true, noAnswer: true }],
] as const)
  journey(
    `a switch photo that ${what} after the camera was left is offered again, and filed once`,
    async (page) => {
      await swipe(page, 'Swipe to switch!');
      await press(page, 'Take photo now');
      const answer = await hang(requests, { times: 1, ...how });
      await sendPhoto(page);
      await waitForRequests(requests);
      await press(page, 'Back Icon');

      // The dashboard is there for everything else.
      await seesAligner(page, '9/20');
      await goToProgress(page);
      await goBack(page);
      await answer();
      await dismissAlert(page);
      await press(page, 'Take photo now');
      await press(page, 'Confirm');
      await sees(page, 'Photo upload successful!');
      assert.deepEqual(await filedFor(9), ['FRONT']);
    },
    onDashboard,
  );

journey(
  'a journal photo whose answer is lost after its page was left is offered there, past a restart, and filed once',
  async (page) => {
    await goToProgress(page);
    await photographForJournal(page);
    const answer = await hang(RECORD, { times: 1, afterWork: true, noAnswer: true });
    await press(page, 'Save');
    await waitForRequests(RECORD);
    await goBack(page);
    await arrivesAt(page, 'TMMyProgress');
    await answer();
    await dismissAlert(page);
    await sees(page, 'Upload Failed');
    await checkAccessibility(page);
    await untilKept(page, 'MY_PROGRESS');

    await openRoute(page, { name: 'TMMyProgress' });
    await press(page, 'Try again');
    await sees(page, 'Looking good! Your photo has been added.');
    await seesNo(page.getByText('Upload Failed'));
    assert.equal((await requestsTo(RECORD)).length, 1);
    await eventually(async () => assert.equal(await countKept(page), 0));
  },
  inScene('four days to the switch'),
);

journey(
  'a journal photo outlasts Back after a failure, and an app that is closed while it is sent; each is filed once',
  async (page) => {
    const before = (await photosOf('wira')).length;
    await goToProgress(page);
    await photographForJournal(page);
    await fail(RECORD, { times: 1 });
    await press(page, 'Save');
    await dismissAlert(page);
    await goBack(page);
    await arrivesAt(page, 'TMMyProgress');
    await press(page, 'Try again');
    await seesNo(page.getByText('Upload Failed'));

    await photographForJournal(page);
    await hang(RECORD, { times: 1, afterWork: true });
    await press(page, 'Save');
    await waitForRequests(RECORD, 3);
    await untilKept(page, 'MY_PROGRESS');
    await openRoute(page, { name: 'TMMyProgress' });
    await press(page, 'Try again');
    await seesNo(page.getByText('Upload Failed'));
    assert.equal((await photosOf('wira')).length, before + 2);
    await eventually(async () => assert.equal(await countKept(page), 0));
  },
  inScene('four days to the switch'),
);

journey(
  'whoever steps back while the switch is made hears of it, and is asked for its photo on her return',
  async (page) => {
    const answer = await hang(SWITCHES, { times: 1 });
    await swipe(page, 'Swipe to switch!');
    await waitForRequests(SWITCHES);
    await browserBack(page);
    await arrivesAt(page, 'MyProfile');
    await answer();
    await sees(page, 'Hurray! You are on set 9/20');
    await press(page, /journey$/);
    await press(page, 'Take photo now');
    await sendPhoto(page);
    await sees(page, 'Photo upload successful!');
    await press(page, 'Continue');
    await seesAligner(page, '9/20');
    assert.deepEqual(await filedFor(9), ['FRONT']);
    assert.equal((await switchesSent()).length, 1);
  },
  onDashboard,
);

journey(
  'a switch from the journal whose answer is lost counts, takes its photo, and is not asked about again',
  async (page) => {
    await sees(page, 'Swipe to switch!');
    await press(page, 'Progress');
    await press(page, 'Add image');
    await loseReply(SWITCHES);
    await press(page, 'Switch & add');
    await sees(page, 'Face forward');
    await takePhoto(page);
    await press(page, 'Confirm');
    await arrivesAt(page, 'TMMyProgress');
    await goBack(page);
    await seesAligner(page, '9/20');
    await seesNothingOver(page);
    assert.deepEqual(await filedFor(9), ['FRONT']);
    assert.equal((await switchesSent()).length, 1);
  },
  { ...onDashboard, stored: { ...onDashboard.stored, tm_progress_guided: 'true' } },
);

journey(
  'a photo that waits to be confirmed stays with its pose when the patient swipes on',
  async (page) => {
    await pickFromLibrary(page, await picture('red'));
    const instruction = page.getByText(/^Face forward\. Part/);
    await instruction.hover();
    await page.mouse.wheel(390, 0);
    await seesExactly(page, 'Photo 2 of 3');
    await button(page, 'Confirm').waitFor({ state: 'detached' });
    await pickFromLibrary(page, await picture('green'));
    await press(page, 'Confirm');
    await seesExactly(page, 'Photo 1 of 3');
    await press(page, 'Confirm');
    await seesExactly(page, 'Photo 3 of 3');
    await pickFromLibrary(page, await picture('blue'));
    await press(page, 'Confirm');
    await press(page, 'Submit photos now');
    await sees(page, 'Don’t switch aligners yet.');
    const photos = (await photosOf('wira')).slice(-3);
    assert.deepEqual(await Promise.all(photos.map(async ({ url }) => (await coloursOf(url))[0])), [
      'red',
      'green',
      'blue',
    ]);
  },
  {
    ...inScene('switch tomorrow', 'LumSmart 2'),
    route: { name: 'TMCamera', params: { aligner: 'currentAligner' } },
  },
);
