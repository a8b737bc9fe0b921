import assert from 'node:assert/strict';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, leaveFor, openRoute } from '../app';
import { fail, waitForEvents } from '../requests';
import { arrivesAt, button, press, seesDisabled, seesExactly, takePhoto } from '../steps';
import {
  coloursOf,
  dismiss,
  onAnotherPhone,
  photosOf,
  pickFromLibrary,
  picture,
  RECORD,
  sentRecord,
  STORAGE,
} from './steps';

journey(
  'a photo from the library is filed under an earlier aligner, and another replaces it',
  async (page) => {
    await seesExactly(page, 'Tap to switch & add photos of yourself wearing Aligner #9.');
    await press(page, 'Not now');
    await press(page, 'Just tap to add a photo');
    const wheel = page.getByRole('slider', { name: 'Aligner' });
    await wheel.press('PageUp');
    await checkAccessibility(page);
    await press(page, 'Save');
    await pickFromLibrary(page, await picture('red'));
    await press(page, 'Confirm');
    await seesExactly(page, 'Aligner #3');
    await checkAccessibility(page);

    await fail(STORAGE, { times: 1 });
    await press(page, 'Save');
    await dismiss(page, 'Something went wrong');
    await press(page, 'Save');
    await arrivesAt(page, 'TMMyProgress');
    assert.deepEqual(await sentRecord(), { img_src: 'MY_PROGRESS', aligner: 3, labels: ['FRONT'] });
    const added = (await photosOf('wira')).at(-1);
    assert.ok(added);
    assert.deepEqual(await coloursOf(added.url), ['red']);

    await openRoute(page, {
      name: 'TMAddImage',
      params: { replaceImage: { id: added.id, url: added.url } },
    });
    await seesDisabled(button(page, 'Save details'));
    await press(page, /^Not happy with your photo/);
    await pickFromLibrary(page, await picture('blue'));
    await press(page, 'Confirm');
    await press(page, 'Save details');
    await arrivesAt(page, 'TMMyProgress');
    const photos = await photosOf('wira');
    assert.deepEqual([photos.length, photos.at(-1)?.aligner], [8, 3]);
    assert.deepEqual(await coloursOf(photos.at(-1)?.url), ['blue']);
  },
  { signedInAs: 'wira', route: { name: 'TMAddImage' } },
);

journey(
  'a switch to the last aligner sends its photo at once, keeps it when that fails, and tells the dashboard',
  async (page) => {
    await press(page, 'Switch & add');
    await takePhoto(page);
    await fail(RECORD, { times: 1 });
    await press(page, 'Confirm');
    await dismiss(page, 'Told to fail');
    const flag = () =>
      page.evaluate(() => localStorage.getItem('show_retainers_last_aligner_popup'));
    assert.equal(await flag(), null);

    await press(page, 'Save');
    await arrivesAt(page, 'TMMyProgress');
    assert.deepEqual(await sentRecord(2), {
      img_src: 'SWITCH',
      skip: false,
      aligner: 9,
      labels: ['FRONT'],
    });
    assert.equal((await photosOf('wira')).at(-1)?.aligner, 9);
    assert.equal(await flag(), 'to_show');
    assert.deepEqual(await waitForEvents('Aligner Switched'), [
      {
        aligner_set_number: '8/9',
        skip_switch: false,
        treatment_type: 'AFTER_SALES',
        retainer_purchased: false,
      },
    ]);
  },
  {
    signedInAs: 'wira',
    setUp: () =>
      askBackend('POST', '/dev/treatment', {
        person: 'wira',
        treatment: { no_of_aligner: 9, clubbed_set_aligner_count: 9 },
      }),
    route: { name: 'TMAddImage' },
  },
);

journey(
  'a switch is offered no more once it was made on another device',
  async (page) => {
    await button(page, 'Switch & add').waitFor();
    await onAnotherPhone('wira', '/v2/switch-aligner', { skip_switch: false });
    await leaveFor(page, { minutes: 1 });
    await button(page, 'Switch & add').waitFor({ state: 'detached' });
    await press(page, 'Just tap to add a photo');
  },
  { signedInAs: 'wira', route: { name: 'TMAddImage' } },
);

journey(
  'where the list is shorter than the aligner’s number, the entry on the wheel is the one saved',
  async (page) => {
    await press(page, 'Not now');
    await press(page, 'Just tap to add a photo');
    await press(page, 'Save');
    await takePhoto(page);
    await press(page, 'Confirm');
    await seesExactly(page, 'Aligner #1');
    await press(page, 'Save');
    assert.equal((await sentRecord()).aligner, 1);
  },
  {
    signedInAs: 'wira',
    setUp: () =>
      askBackend('POST', '/dev/treatment', { person: 'wira', treatment: { aligner_in_effect: 3 } }),
    route: { name: 'TMAddImage' },
  },
);
