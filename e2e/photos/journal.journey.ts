import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, openRoute, passTime } from '../app';
import { checkLayout } from '../layout/layoutFaults';
import {
  answerLoosely,
  fail,
  hang,
  loseReply,
  requestsTo,
  waitForEvents,
  waitForRequests,
} from '../requests';
import {
  arrivesAt,
  boxOf,
  browserBack,
  button,
  click,
  dismissAlert,
  eventually,
  goBack,
  press,
  sees,
  seesDisabled,
  seesExactly,
  seesNo,
  takePhoto,
} from '../steps';
import {
  coloursOf,
  countKept,
  dismiss,
  inEnglish,
  PHOTO_LIST,
  photosOf,
  pickFromLibrary,
  picture,
  RECORD,
  sentRecord,
  STORAGE,
  untilKept,
} from './steps';

const DATE_CHANGE = 'PUT /control-panel/v1/treatment/images/*';
const inTheTab = {
  signedInAs: 'yuting',
  setUp: () => inEnglish('yuting'),
  route: { name: 'Camera' },
  stored: { pinchGuideShown: 'true' },
} as const;

const compared = (page: Page) => button(page, /^Edit photo: /);
const shows = async (page: Page, ...aligners: number[]) => {
  for (const [slot, aligner] of aligners.entries())
    await compared(page)
      .nth(slot)
      .and(button(page, new RegExp(`#${aligner} \\|`)))
      .waitFor();
};
const latest = async () => (await photosOf('yuting')).at(-1);

const dragPhoto = async (page: Page, across: number) => {
  const frame = await boxOf(page.getByRole('img', { name: /^Aligner #6/ }));
  const y = frame.y + frame.height / 2;
  await page.mouse.move(100, y);
  await page.mouse.down();
  await page.mouse.move(100 + across, y, { steps: 8 });
  await page.mouse.up();
};

journey(
  'a framed photo is added, realigned, re-dated, restored and downloaded',
  async (page) => {
    await press(page, 'Add a photo');
    await seesExactly(page, 'Aligners #6');
    await checkAccessibility(page);
    await pickFromLibrary(page, await picture('red', 'green'));
    await fail(STORAGE, { times: 1 });
    await press(page, 'Confirm');
    await dismiss(page, 'Something went wrong');
    await press(page, 'Confirm');
    await shows(page, 1, 6);
    assert.deepEqual(await sentRecord(), {
      img_src: 'MY_PROGRESS',
      skip: false,
      labels: ['FRONT'],
      upload_source: 'STORAGE',
      aligner: 6,
    });
    // The frame is narrower than the green middle, and the blue outline is not in the photo.
    const unedited = await latest();
    assert.deepEqual(await coloursOf(unedited?.url, [0.02, 0.5, 0.98]), [
      'green',
      'green',
      'green',
    ]);

    await click(compared(page).last());
    await press(page, 'Edit');
    await checkAccessibility(page);
    await dragPhoto(page, 200);
    await press(page, 'Save');
    await dismiss(page, 'Success!');
    assert.deepEqual(await coloursOf((await latest())?.url, [0.4, 0.6]), ['black', 'green']);
    assert.deepEqual(await requestsTo(DATE_CHANGE), []);

    const chooseFirstDay = async () => {
      await press(page, 'Edit');
      await press(page, /^\d+ \w+ \d{4}$/);
      for (const name of ['Day', 'Month', 'Year'])
        await page.getByRole('dialog').getByRole('slider', { name, exact: true }).waitFor();
      for (const wheel of (await page.getByRole('slider').all()).reverse())
        await wheel.press('Home');
      await checkAccessibility(page);
      await press(page, 'Confirm');
      await press(page, 'Save');
    };
    const title = page.getByText(/^Aligner #6 \| /).filter({ visible: true });
    const titleBefore = await title.textContent();
    await fail(DATE_CHANGE, { times: 1 });
    await chooseFirstDay();
    await dismiss(page, 'The date was not changed');
    await eventually(async () => assert.equal(await title.textContent(), titleBefore));
    await chooseFirstDay();
    await dismiss(page, 'Success!');
    await eventually(async () => assert.notEqual(await title.textContent(), titleBefore));
    const daysBack =
      (Date.parse(unedited?.date_of_upload ?? '') -
        Date.parse((await latest())?.date_of_upload ?? '')) /
      86_400_000;
    assert.equal(Math.round(daysBack), 54);

    // After three saves the unedited photo is still known.
    await press(page, 'Edit');
    await press(page, 'Restore Original');
    await page.getByRole('progressbar', { includeHidden: true }).waitFor({ state: 'detached' });
    await press(page, 'Save');
    await dismiss(page, 'Success!');
    assert.deepEqual(await coloursOf((await latest())?.url, [0.02, 0.98]), ['green', 'green']);

    const download = page.waitForEvent('download');
    await press(page, 'Download photo');
    assert.match((await download).suggestedFilename(), /^dorvik_photo_\d+\.jpg$/);
  },
  {
    ...inTheTab,
    // A photo's new date comes back without its id.
    setUp: async () => {
      await inTheTab.setUp();
      await answerLoosely();
    },
  },
);

journey(
  'whoever comes back to the photos is shown them without another download, the two on show first',
  async (page) => {
    const nameIn = (address = '') => decodeURIComponent(address).match(/[^/?]+(?=$|\?)/)?.[0];
    const downloads = async () =>
      (await requestsTo('GET /photos/*')).map(({ path }) => nameIn(path));
    const names = (await photosOf('yuting')).map(({ url }) => nameIn(url));
    await eventually(async () => assert.equal((await downloads()).length, names.length));
    assert.deepEqual(new Set((await downloads()).slice(0, 2)), new Set([names[0], names.at(-1)]));

    // Their signed addresses are others by then.
    await press(page, 'Add a photo');
    await passTime(page, { minutes: 1 });
    await browserBack(page);
    await shows(page, 1, 5);
    await page.waitForTimeout(500);
    assert.equal((await downloads()).length, names.length);
  },
  inTheTab,
);

journey(
  'a photo whose upload ends when its patient is back at the journal shows there',
  async (page) => {
    await shows(page, 1, 5);
    await press(page, 'Add a photo');
    await pickFromLibrary(page, await picture('red'));
    const answer = await hang(RECORD);
    await press(page, 'Confirm');
    await waitForRequests(RECORD);
    await browserBack(page);
    await shows(page, 1, 5);
    await answer();
    await sees(page, 'Looking good! Your photo has been added.');
    await shows(page, 1, 6);
  },
  inTheTab,
);

journey(
  'the photo of the current aligner, and only that, is taken again, as far zoomed in as it showed',
  async (page) => {
    await shows(page, 1, 5);
    await seesNo(button(page, 'Retake'));
    await press(page, 'Add a photo');
    await press(page, 'Flip');
    await press(page, 'Zoom in');
    await takePhoto(page);
    await press(page, 'Confirm');
    await shows(page, 1, 6);
    const first = await latest();

    await press(page, 'Retake');
    await pickFromLibrary(page, await picture('red', 'green', 160));
    await page.getByRole('slider', { name: 'Zoom' }).press('ArrowRight');
    for (let step = 0; step < 10; step++) await press(page, 'Zoom in');
    await seesDisabled(button(page, 'Zoom in'));
    // Sent again, the record would be refused: the photo to replace is gone. The list tells that this one is there.
    await loseReply(RECORD);
    const release = await hang(PHOTO_LIST);
    await press(page, 'Confirm');
    await page.getByRole('progressbar').first().waitFor();
    await button(page, 'Back Icon').click({ trial: true });
    await release();
    await shows(page, 1, 6);
    const { replace_ids, retake } = await sentRecord(2);
    assert.deepEqual([replace_ids, retake], [[first?.id], true]);
    assert.equal((await photosOf('yuting')).length, 6);
    // Unenlarged, the frame would be wider than the green stripe.
    assert.deepEqual(await coloursOf((await latest())?.url, [0.02, 0.98]), ['green', 'green']);
    assert.deepEqual(await waitForEvents('Photo Taken'), [{ camera_type: 'back' }]);
  },
  inTheTab,
);

journey(
  'the strip and the sheet choose what is compared, and a failed reload keeps the photos',
  async (page) => {
    await shows(page, 1, 5);
    await checkAccessibility(page);
    await press(page, /^Aligner #4 \|/);
    await shows(page, 1, 4);

    await click(button(page, /^Select display photo/).last());
    await page.getByRole('slider', { name: 'Aligner', exact: true }).press('Home');
    await checkAccessibility(page);
    await press(page, 'Confirm');
    // What the sheet lay over takes no press at once, and a click that waits for that would move the strip.
    await passTime(page, { seconds: 1 });
    await press(page, /^Aligner #5 \|/);
    await shows(page, 1, 1);
    // A drag of the strip lets the chosen photo go.
    await button(page, /^Aligner #5 \|/).hover();
    await page.mouse.wheel(-124, 0);
    await shows(page, 1, 3);
    assert.equal((await waitForEvents('Photo Journal Swiped')).length, 1);

    await click(compared(page).last());
    await press(page, 'Edit');
    await press(page, /^\d+ \w+ \d{4}$/);
    await seesExactly(page, 'Photo taken with app camera — date cannot be edited');
    await fail(STORAGE, { times: 1 });
    await press(page, 'Save');
    await dismiss(page, 'Upload Failed');

    await fail(PHOTO_LIST);
    await press(page, 'Back Icon');
    await dismiss(page, 'Told to fail');
    await shows(page, 1, 5);

    // Without the list of treatments the photos keep their aligners.
    await askBackend('DELETE', '/dev/fail');
    await click(compared(page).last());
    await fail('GET */treatment/v2/my/all');
    await press(page, 'Back Icon');
    await dismiss(page, 'Told to fail');
    await shows(page, 1, 5);
  },
  inTheTab,
);

journey(
  'a second edit is saved only with the key of the unedited photo',
  async (page) => {
    const saveEdit = async (outcome: string) => {
      await press(page, 'Edit');
      await page.getByRole('progressbar', { includeHidden: true }).waitFor({ state: 'detached' });
      await press(page, 'Save');
      await click(page.getByRole('alertdialog', { name: outcome }).getByRole('button'));
    };
    await shows(page, 1, 5);
    await click(compared(page).last());
    const mend = await fail(PHOTO_LIST);
    for (const outcome of ['Success!', 'Upload Failed']) {
      await saveEdit(outcome);
      await dismiss(page, 'Told to fail');
    }
    assert.equal((await requestsTo(RECORD)).length, 1);

    await mend();
    const unedited = (await latest())?.original_key;
    assert.ok(unedited);
    await saveEdit('Success!');
    assert.equal((await sentRecord(2)).original_key, unedited);
  },
  inTheTab,
);

journey(
  'a long journal opens at its last photo, and one that cannot be loaded is not taken for empty',
  async (page) => {
    await dismiss(page, 'Told to fail');
    await press(page, 'Try again');
    await shows(page, 1, 60);
    const last = button(page, /^Aligner #60 \|/);
    await eventually(async () => {
      const { x, width } = await boxOf(last);
      assert.ok(Math.abs(x + width / 2 - 195) < 2, `the last thumbnail stands at ${x}`);
    });
    assert.ok((await button(page, /^Aligner #\d+ \|/).count()) < 40);
  },
  {
    ...inTheTab,
    setUp: async () => {
      await inEnglish('yuting');
      await askBackend('POST', '/dev/treatment', {
        person: 'yuting',
        treatment: { no_of_aligner: 70, clubbed_set_aligner_count: 70 },
      });
      const { idToken } = await askBackend('POST', '/dev/sign-in', { person: 'yuting' });
      for (let worn = 6; worn <= 60; worn++) {
        await askBackend('POST', '/dev/treatment', {
          person: 'yuting',
          treatment: { next_aligner_date: null },
        });
        await askBackend(
          'PUT',
          '/control-panel/v1/treatment/v2/switch-aligner',
          { skip_switch: false },
          idToken,
        );
      }
      await fail(PHOTO_LIST, { times: 1 });
    },
  },
);

journey(
  'a photo that did not reach storage after its camera was left is offered in the tab, and can be given up',
  async (page) => {
    await press(page, 'Add a photo');
    await takePhoto(page);
    const answer = await hang(STORAGE, { times: 1, noAnswer: true });
    await press(page, 'Confirm');
    await waitForRequests(STORAGE);
    await goBack(page);
    await arrivesAt(page, 'Camera');
    await answer();
    await dismissAlert(page);
    await sees(page, 'Upload Failed');
    await checkLayout(page);
    await press(page, 'Delete');
    await seesNo(page.getByText('Upload Failed'));
    await eventually(async () => assert.equal(await countKept(page), 0));
  },
  inTheTab,
);

journey(
  'a photo that could not be sent outlives its page, also where the browser keeps no blobs and a newer release changes its database',
  async (page) => {
    // As in the private windows of Safari.
    await page.evaluate(`
      const put = IDBObjectStore.prototype.put;
      IDBObjectStore.prototype.put = function (value, key) {
        if (value instanceof Blob) throw new DOMException('', 'DataCloneError');
        return put.call(this, value, key);
      };
      undefined`);
    await press(page, 'Add a photo');
    await pickFromLibrary(page, await picture('red'));
    await fail(STORAGE, { times: 1 });
    await press(page, 'Confirm');
    await dismissAlert(page);
    await untilKept(page, 'photo-store:');
    await openRoute(page, inTheTab.route);
    await page.locator('img[src^="blob:"]').first().waitFor();
    // As a newer release in another window does. Phones' browsers also close it in the background.
    await page.evaluate(`new Promise((changed) => {
      indexedDB.open('photo-store', 2).onsuccess = () => changed();
    })`);
    await press(page, 'Try again');
    await seesNo(page.getByText('Upload Failed'));
    assert.deepEqual(await coloursOf((await latest())?.url), ['red']);
  },
  inTheTab,
);
