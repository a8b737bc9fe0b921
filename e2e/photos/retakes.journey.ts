import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import type { MediaItem } from '../../app/core/records/PhotoRecords';
import { journey, openRoute } from '../app';
import { fail, hang, loseReply, waitForRequests } from '../requests';
import { arrivesAt, browserBack, button, click, dismissAlert, press, sees } from '../steps';
import {
  coloursOf,
  inEnglish,
  keyOf,
  onAnotherPhone,
  PHOTO_LIST,
  photosOf,
  pickFromLibrary,
  picture,
  RECORD,
} from './steps';

const takeAnother = async (page: Page, colour: 'red' | 'green' | 'blue') => {
  await press(page, /^Not happy with your photo/);
  await pickFromLibrary(page, await picture(colour));
  await press(page, 'Confirm');
};

/** Neither the answer comes, nor the list that would tell. */
const saveInTheDark = async (page: Page, name: string) => {
  await loseReply(RECORD);
  const mend = await fail(PHOTO_LIST);
  await press(page, name);
  await dismissAlert(page, 'Not confirmed yet');
  await mend();
};

const latestColours = async (person: string, count: number) =>
  Promise.all(
    (await photosOf(person)).slice(-count).map(async ({ url }) => (await coloursOf(url))[0]),
  );

const retakeElsewhere = (person: string, photo: MediaItem) =>
  onAnotherPhone(person, '/v4/image', {
    img_src: 'MY_PROGRESS',
    replace: true,
    replace_ids: [photo.id],
    labels: ['FRONT'],
    image_urls: [keyOf(photo)],
  });

journey(
  'whoever is not happy with a photo whose answer was lost has the next one in its place',
  async (page) => {
    const before = (await photosOf('wira')).length;
    await press(page, 'Not now');
    await press(page, 'Just tap to add a photo');
    await press(page, 'Save');
    await pickFromLibrary(page, await picture('red'));
    await press(page, 'Confirm');
    await saveInTheDark(page, 'Save');
    await takeAnother(page, 'green');
    await press(page, 'Save');
    await arrivesAt(page, 'TMMyProgress');
    assert.equal((await photosOf('wira')).length, before + 1);
    assert.deepEqual(await latestColours('wira', 1), ['green']);

    const added = (await photosOf('wira')).at(-1);
    assert.ok(added);
    await openRoute(page, {
      name: 'TMAddImage',
      params: { replaceImage: { id: added.id, url: added.url } },
    });
    await takeAnother(page, 'red');
    await saveInTheDark(page, 'Save details');
    await takeAnother(page, 'blue');
    await press(page, 'Save details');
    await arrivesAt(page, 'TMMyProgress');
    assert.equal((await photosOf('wira')).length, before + 1);
    assert.deepEqual(await latestColours('wira', 1), ['blue']);
  },
  { signedInAs: 'wira', route: { name: 'TMAddImage' } },
);

const compared = (page: Page) => button(page, /^Edit photo: /);

journey(
  'a second retake waits for the first, and a photo that was replaced elsewhere stands in nobody’s way',
  async (page) => {
    const retake = async (colour: 'red' | 'green' | 'blue') => {
      await press(page, 'Retake');
      await pickFromLibrary(page, await picture(colour));
    };
    await press(page, 'Add a photo');
    await pickFromLibrary(page, await picture('red'));
    await press(page, 'Confirm');
    await retake('green');
    const answer = await hang(RECORD, { times: 1 });
    await press(page, 'Confirm');
    await waitForRequests(RECORD, 2);
    await browserBack(page);
    await retake('blue');
    await press(page, 'Confirm');
    await answer();
    await sees(page, /^Aligner #6 \|/);
    assert.equal((await photosOf('yuting')).length, 6);
    assert.deepEqual(await latestColours('yuting', 1), ['blue']);

    // The page of a photo that is no longer there: it can be taken again, but an edit would be of the old one.
    const open = async () => {
      await click(compared(page).last());
      const photo = (await photosOf('yuting')).at(-1);
      assert.ok(photo);
      await retakeElsewhere('yuting', photo);
    };
    await open();
    await retake('red');
    await press(page, 'Confirm');
    await arrivesAt(page, 'Camera');
    assert.deepEqual(await latestColours('yuting', 2), ['blue', 'red']);
    await open();
    await press(page, 'Edit');
    await press(page, 'Save');
    await dismissAlert(page, 'This photo has been replaced');
    await arrivesAt(page, 'Camera');
    assert.deepEqual(await latestColours('yuting', 2), ['blue', 'red']);
  },
  {
    signedInAs: 'yuting',
    setUp: () => inEnglish('yuting'),
    route: { name: 'Camera' },
    stored: { pinchGuideShown: 'true' },
  },
);
