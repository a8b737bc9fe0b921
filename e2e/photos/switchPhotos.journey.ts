import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, openRoute, passTime } from '../app';
import { fail, requestsTo, waitForEvents } from '../requests';
import {
  arrivesAt,
  boxOf,
  button,
  dismissAlert,
  eventually,
  press,
  seesExactly,
  takePhoto,
  tapTwice,
} from '../steps';
import {
  coloursOf,
  countKept,
  dismiss,
  endSessions,
  inEnglish,
  keepOldPhoto,
  photosOf,
  pickFromLibrary,
  picture,
  RECORD,
  sentRecord,
  signInAgain,
  signOut,
  STORAGE,
  untilKept,
} from './steps';

const camera = { name: 'TMCamera', params: { aligner: 'currentAligner' } } as const;

const confirmPick = async (page: Page, colour: 'red' | 'green' | 'blue') => {
  await pickFromLibrary(page, await picture(colour));
  await press(page, 'Confirm');
};

const switchPhotosOf = async (person: string, aligner: number) =>
  Promise.all(
    (await photosOf(person))
      .filter((photo) => photo.aligner === aligner)
      .map(async ({ labels, url }) => [labels?.join(), ...(await coloursOf(url))]),
  );

const threeColours = [
  ['FRONT', 'red'],
  ['LEFT', 'green'],
  ['RIGHT', 'blue'],
];

journey(
  'the guide leads to three photos, one of them taken again, and the verdict on them decides the switch',
  async (page) => {
    await press(page, /^3\. Take photos from 3 angles/);
    await seesExactly(page, /^Take one photo from the front/);
    await checkAccessibility(page);
    await press(page, 'Take photos now');

    await seesExactly(page, 'Photo 1 of 3');
    await press(page, 'Need some help?');
    await seesExactly(page, 'Show your 8 upper and bottom front teeth.');
    await checkAccessibility(page);
    await press(page, 'Close');
    await confirmPick(page, 'red');
    await seesExactly(page, 'Face left');
    await takePhoto(page);
    await press(page, 'Confirm');
    await seesExactly(page, 'Photo 3 of 3');
    await checkAccessibility(page);

    // Held sideways, the phone still shows what it takes, and asks for the same photo.
    await page.setViewportSize({ width: 844, height: 390 });
    await eventually(async () =>
      assert.ok((await boxOf(page.locator('video').last())).height > 200),
    );
    await confirmPick(page, 'blue');
    await press(page, 'Retake photos');
    await press(page, 'Left');
    await page.setViewportSize({ width: 390, height: 844 });
    await seesExactly(page, 'Photo 2 of 3');
    await press(page, 'Retake');
    await pickFromLibrary(page, await picture('green'));
    // Where it was, the summary has its own buttons.
    await tapTwice(page, button(page, 'Confirm'));
    await seesExactly(page, 'Your photo summary');
    await checkAccessibility(page);
    await press(page, 'Submit photos now');

    await seesExactly(page, 'Photo upload successful!');
    assert.deepEqual(await sentRecord(), {
      img_src: 'SWITCH',
      skip: false,
      aligner: 5,
      labels: ['FRONT', 'LEFT', 'RIGHT'],
      late_aligner_switch: false,
    });
    assert.deepEqual(await switchPhotosOf('hana', 5), threeColours);
    assert.deepEqual(await waitForEvents('Photo Taken'), [
      { camera_type: 'front', photo_no: 2, retake_count: 0, topic: 'LumSmart S2' },
    ]);

    await askBackend('POST', '/dev/photo-review', {
      person: 'hana',
      verdict: 'CONTINUE_IN_CURRENT_ALIGNER',
    });
    await openRoute(page, { name: 'TMHome' });
    await page.getByText('You need to wear your current aligners for a few more days.').waitFor();
  },
  {
    signedInAs: 'hana',
    setUp: () => inEnglish('hana'),
    stored: { tm_home_guided: 'true' },
    route: {
      name: 'LumSmartCameraGuide',
      params: { aligner: 'currentAligner', trackingDetails: { topic: 'LumSmart S2' } },
    },
  },
);

journey(
  'photos that were sent back show with the reasons, and new ones take their place',
  async (page) => {
    await dismiss(page, 'Told to fail');
    await seesExactly(page, 'Taken without retractors');
    await press(page, 'Try again');
    await page.getByRole('img', { name: 'Photo 3 of 3' }).waitFor();
    await checkAccessibility(page);

    await press(page, 'Retake photos');
    for (const colour of ['red', 'green', 'blue'] as const) await confirmPick(page, colour);
    await press(page, 'Submit photos now');
    await seesExactly(page, 'Photo upload successful!');
    assert.deepEqual(await switchPhotosOf('mei', 4), threeColours);
    assert.deepEqual(await waitForEvents('LumSmart S2 Resubmit Photos'), [
      { topic: 'LumSmart S2', lumsmart_flow: 'resubmit photo', aligner_set_number: '4/18' },
    ]);

    await askBackend('POST', '/dev/photo-review', {
      person: 'mei',
      verdict: 'MOVE_TO_NEXT_ALIGNER',
    });
    await passTime(page, { days: 1 });
    await openRoute(page, { name: 'TMHome' });
    await page.getByText('You can continue to your next aligner set.').waitFor();
  },
  {
    signedInAs: 'mei',
    setUp: () => fail('GET /control-panel/v1/chat/treatment/*/images/*', { times: 1 }),
    stored: { tm_home_guided: 'true' },
    route: { name: 'LumSmartPhotoSummary', params: { alignerSet: '4/18' } },
  },
);

journey(
  'a series outlasts a reload and uploads that fail',
  async (page) => {
    await confirmPick(page, 'red');
    await confirmPick(page, 'green');
    await untilKept(page, 'photo2\\":{');
    await openRoute(page, camera);
    await seesExactly(page, 'Photo 3 of 3');
    await confirmPick(page, 'blue');

    await fail(STORAGE, { times: 1 });
    await press(page, 'Submit photos now');
    await dismiss(page, 'Something went wrong');
    assert.deepEqual(await requestsTo(RECORD), []);
    for (const request of ['POST /control-panel/v1/media/v2/presign', RECORD] as const) {
      await fail(request, { times: 1 });
      await press(page, 'Submit photos now');
      await dismiss(page, 'Told to fail');
    }
    await press(page, 'Submit photos now');
    await seesExactly(page, 'Photo upload successful!');
    assert.deepEqual(await switchPhotosOf('hana', 5), threeColours);

    await untilKept(page, 'photo1\\":null');
    await openRoute(page, camera);
    await seesExactly(page, 'Photo 1 of 3');
  },
  {
    signedInAs: 'hana',
    setUp: () => inEnglish('hana'),
    stored: { tm_home_guided: 'true' },
    route: camera,
  },
);

journey(
  'at the start of a treatment the guide gives its reasons and takes the first photo',
  async (page) => {
    await press(page, /^1\. Keep your current aligner set on/);
    await press(page, '2 / 2');
    await page.getByText('Why?').waitFor();
    await checkAccessibility(page);
    await press(page, 'Try the camera');
    await takePhoto(page);

    await fail(RECORD, { times: 1 });
    await press(page, 'Confirm');
    await dismiss(page, 'Told to fail');
    await press(page, 'Confirm');
    await arrivesAt(page, 'TMHome');
    assert.deepEqual(await sentRecord(2), { img_src: 'ONBOARDING', labels: ['FRONT'] });
  },
  {
    signedInAs: 'ploy',
    setUp: () => inEnglish('ploy'),
    route: { name: 'LumSmartCameraGuide', params: { comingFrom: 'lumSmartOnBoarding' } },
  },
);

journey(
  'photos that were never sent stay until their patient signs out herself, or when they are old',
  async (page) => {
    for (const colour of ['red', 'green', 'blue'] as const) await confirmPick(page, colour);
    await untilKept(page, 'photo3\\":{');
    await keepOldPhoto(page, 91);
    await openRoute(page, camera);
    await eventually(async () => assert.equal(await countKept(page), 3));

    await endSessions();
    await press(page, 'Submit photos now');
    await dismissAlert(page, 'Session Expired');
    const other = await page.context().newPage();
    await other.goto(new URL(page.url()).origin);
    await signInAgain(page, 'hana@example.com');
    await openRoute(page, camera);
    await button(page, 'Submit photos now').waitFor();

    await signInAgain(other, 'yuting@example.com');
    await dismissAlert(page, 'Session Expired');
    await signOut(other);
    assert.equal(await countKept(other), 3);
    await signInAgain(other, 'hana@example.com');
    await openRoute(other, camera);
    await button(other, 'Submit photos now').waitFor();
    await signOut(other);
    await eventually(async () => assert.equal(await countKept(other), 0));
  },
  {
    signedInAs: 'hana',
    setUp: () => inEnglish('hana'),
    stored: { privacy_policy_accepted: 'true' },
    route: camera,
  },
);
