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
import { changeTreatment } from '../dashboard/startSteps';
import { checkAccessibility } from '../accessibility';
import { askBackend, journey, leaveFor, openRoute, passTime } from '../app';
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
  keyOf,
  onAnotherPhone,
  PHOTO_LIST,
  photosOf,
  pickFromLibrary,
  picture,
  RECORD,
  signInAgain,
  signOut,
  STORAGE,
  untilKept,
} from './steps';

/** The views of an aligner's photos. */
const filedFor = async (aligner: number) =>
  (await photosOf('wira'))
    .filter((photo) => photo.aligner === aligner)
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
    await pickFromLibrary(page, await picture('red'));
    await press(page, 'Confirm');
    await sees(page, 'Your photo summary');
    await answer();
    await sees(page, 'Don’t switch aligners yet.');
    assert.deepEqual(await filedFor(5), THREE);
    const [front] = (await photosOf('wira')).slice(-3);
    assert.deepEqual(await coloursOf(front?.url), ['red']);
    await eventually(async () => assert.equal(await countKept(page), 0));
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
      await sees(page, 'Hurray! You are on set 6/12');
      await goBack(page);
      await seesAligner(page, '6/12', '1/10');
      assert.deepEqual(await filedFor(5), THREE);
      assert.deepEqual(await switchesSent(), [{ skip_switch: false }]);
    },
    inScene('switch due', 'LumSmart 1'),
  );

journey(
  'where a link opened the app too, photos are of the aligner that is worn after a switch elsewhere',
  async (page) => {
    await swipe(page, 'Swipe to take a photo');
    await press(page, 'Take photos now');
    await arrivesAt(page, 'LumSmartCameraGuide');
    await changeTreatment('wira', { current_aligner: 6, aligner_in_effect: 6 });
    await leaveFor(page, { hours: 1 });
    await sendThreePhotos(page);
    await eventually(async () => assert.deepEqual(await filedFor(6), THREE));
  },
  {
    ...inScene('switch due', 'LumSmart 1'),
    route: undefined,
    path: '/?deep_link_value=treatment-monitoring',
  },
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

for (const [what, requests, how, alert] of [
  ['does not reach storage', STORAGE, { noAnswer: true }, 'Something went wrong'],
  ['is refused', RECORD, { status: 500 }, 'Told to fail'],
  ['loses its answer', RECORD, { afterWork: true, noAnswer: true }, 'Not confirmed yet'],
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
      // Nor can the list be had that would tell.
      const mend = await fail(PHOTO_LIST, { times: what === 'loses its answer' ? 1 : 0 });
      await answer();
      await dismissAlert(page, alert);
      await mend();
      await press(page, 'Take photo now');
      await press(page, 'Confirm');
      await sees(page, 'Photo upload successful!');
      assert.deepEqual(await filedFor(9), ['FRONT']);
    },
    onDashboard,
  );

journey(
  'a switch photo of which a small copy was filed is not offered again, although its answer was lost',
  async (page) => {
    await swipe(page, 'Swipe to switch!');
    await press(page, 'Take photo now');
    await loseReply(RECORD);
    const mend = await fail(PHOTO_LIST);
    await sendPhoto(page);
    await dismissAlert(page, 'Not confirmed yet');
    await mend();
    await openRoute(page, { name: 'TMHome' });
    await seesAligner(page, '9/20');
    await goToProgress(page);
    await seesNo(button(page, 'Try again'));
    assert.deepEqual(await filedFor(9), ['FRONT']);
  },
  { ...onDashboard, setUp: () => changeTreatment('wira', { patient: { upload_on_wifi: true } }) },
);

journey(
  'a journal photo that may still arrive is not sent twice, and is not offered once it is seen to be there',
  async (page) => {
    const before = (await photosOf('wira')).length;
    await goToProgress(page);
    await photographForJournal(page);
    const arrive = await hang(RECORD, { times: 1 });
    await press(page, 'Save');
    await waitForRequests(RECORD);
    await passTime(page, { seconds: 31 });
    await dismissAlert(page, 'Not confirmed yet');
    await goBack(page);
    await arrivesAt(page, 'TMMyProgress');
    await sees(page, 'Not confirmed yet');
    await checkAccessibility(page);
    await press(page, 'Try again');
    await dismissAlert(page);
    await arrive();
    await press(page, 'Try again');
    await sees(page, 'Looking good! Your photo has been added.');
    assert.equal((await requestsTo(RECORD)).length, 1);

    await photographForJournal(page);
    const answer = await hang(RECORD, { times: 1, afterWork: true, noAnswer: true });
    await press(page, 'Save');
    await waitForRequests(RECORD, 2);
    await goBack(page);
    await arrivesAt(page, 'TMMyProgress');
    await fail(PHOTO_LIST, { times: 1 });
    await answer();
    await dismissAlert(page, 'Not confirmed yet');
    await eventually(async () => assert.equal(await countKept(page), 0));
    assert.equal((await photosOf('wira')).length, before + 2);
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
    await sees(page, 'Looking good! Your photo has been added.');

    await photographForJournal(page);
    await hang(RECORD, { times: 1, afterWork: true });
    await press(page, 'Save');
    await waitForRequests(RECORD, 3);
    await untilKept(page, 'MY_PROGRESS');
    await openRoute(page, { name: 'TMMyProgress' });
    await eventually(async () => assert.equal(await countKept(page), 0));
    assert.equal((await photosOf('wira')).length, before + 2);
  },
  inScene('four days to the switch'),
);

journey(
  'a photo that waits to be sent outlives its window, also where another one has some of its own',
  async (page) => {
    const before = (await photosOf('wira')).length;
    await goToProgress(page);
    const other = await page.context().newPage();
    await openRoute(other, { name: 'TMMyProgress' });
    const mend = await fail(RECORD);
    for (const each of [page, other]) {
      await photographForJournal(each);
      await press(each, 'Save');
      await dismissAlert(each);
    }
    await page.close();
    await mend();

    await openRoute(other, { name: 'TMMyProgress' });
    await press(other, 'Try again');
    await eventually(async () => assert.equal(await countKept(other), 1));
    await press(other, 'Try again');
    await eventually(async () => assert.equal(await countKept(other), 0));
    assert.equal((await photosOf('wira')).length, before + 2);
  },
  inScene('four days to the switch'),
);

journey(
  'a photo that a lost session kept from being sent waits for its patient, unseen by who signs in meanwhile',
  async (page) => {
    const before = (await photosOf('wira')).length;
    await goToProgress(page);
    await photographForJournal(page);
    await askBackend('POST', '/dev/expire-sessions');
    await loseReply('POST */auth/refresh');
    await press(page, 'Save');
    await dismissAlert(page, 'Session Expired');
    await arrivesAt(page, 'NewHome');
    await seesNo(page.getByRole('alertdialog'));

    await signInAgain(page, 'yuting@example.com');
    await openRoute(page, { name: 'Camera' });
    await button(page, 'Add a photo').waitFor();
    await seesNo(page.getByText('Upload Failed'));
    await signOut(page);

    await signInAgain(page, 'wira@example.com');
    await openRoute(page, { name: 'TMMyProgress' });
    await press(page, 'Try again');
    await sees(page, 'Looking good! Your photo has been added.');
    assert.equal((await photosOf('wira')).length, before + 1);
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
  'after a switch on another phone the photo taken here goes to the journal, and one filed there is not asked for here',
  async (page) => {
    await swipe(page, 'Swipe to switch!');
    await press(page, 'Take photo now');
    await fail(RECORD, { times: 1 });
    await sendPhoto(page);
    await dismissAlert(page, 'Told to fail');
    await askBackend('POST', '/dev/treatment', {
      person: 'wira',
      treatment: { next_aligner_date: null },
    });
    await onAnotherPhone('wira', '/v2/switch-aligner', { skip_switch: false });
    const skip_to = '2030-01-01T00:00:00Z';
    await onAnotherPhone('wira', '/v4/image', { img_src: 'SWITCH', skip: true, skip_to });

    await openRoute(page, { name: 'TMHome' });
    await seesAligner(page, '10/20');
    await swipe(page, 'Swipe to take a photo');
    await sendPhoto(page);
    await press(page, 'Continue');
    await goToProgress(page);
    await press(page, 'Try again');
    await sees(page, 'Looking good! Your photo has been added.');
    for (const aligner of [9, 10]) assert.deepEqual(await filedFor(aligner), ['FRONT']);

    await passTime(page, { days: 10 });
    await openRoute(page, { name: 'TMHome' });
    await swipe(page, 'Swipe to switch!');
    await button(page, 'Take photo now').waitFor();
    const [photo] = await photosOf('wira');
    assert.ok(photo);
    await onAnotherPhone('wira', '/v4/image', {
      img_src: 'SWITCH',
      labels: ['FRONT'],
      image_urls: [keyOf(photo)],
    });
    await openRoute(page, { name: 'TMHome' });
    await seesAligner(page, '11/20');
    await seesNothingOver(page);
  },
  onDashboard,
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
