import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { askBackend, journey, passTime } from '../app';
import { countKept, picture } from '../photos/steps';
import { fail, loseReply, requestsTo, waitForEvents } from '../requests';
import {
  arrivesAt,
  browserBack,
  button,
  click,
  dismissAlert,
  field,
  press,
  seesDisabled,
  seesExactly,
  seesNo,
  seesValue,
} from '../steps';
import { seesScreen, byLink, choose, PRODUCTS, serialField } from './steps';

const addPhoto = async (page: Page, opener: string, option: string, name: string) => {
  await press(page, opener);
  const chooser = page.waitForEvent('filechooser');
  await press(page, option);
  await (
    await chooser
  ).setFiles({
    name: `${name}.png`,
    mimeType: 'image/png',
    buffer: await picture('blue', 'green'),
  });
  await page
    .getByRole('img', { name: `${name}.jpg` })
    .first()
    .waitFor();
};

const SUBMIT = 'POST /ims/v1/warranty/submit/*';
const market = 'locale=sg-en&countrycode=SG';
const colours = (page: Page) => page.getByRole('button', { name: /Claim_Submission/ });

journey(
  'a guest claims a misplaced card, deletes a photo, and loses nothing to a failed send',
  async (page) => {
    await serialField(page).fill('DS1');
    await press(page, 'How to find a serial number');
    await seesScreen(page, 'FindSerialNo', '2. Dorvik Waterflosser Pro');
    await browserBack(page);
    await seesValue(serialField(page), 'DS1');
    await press(page, 'How to find a serial number');
    await press(page, 'I misplaced my warranty card');
    await seesScreen(page, 'WarrantyForm', 'Misplaced warranty card');

    await field(page, 'Email').fill('mei@');
    await field(page, 'Full name').fill('Mei Lin');
    await seesExactly(page, 'Invalid email. Try again');
    await field(page, 'Email').fill(' mei@example.com ');
    await choose(page, 'Dorvik Sonic Toothbrush');
    await click(colours(page).first());
    await addPhoto(page, 'Upload file', 'Photo library', 'box');
    await addPhoto(page, 'Add a photo', 'Take a photo', 'receipt');
    await seesNo(button(page, 'Add a photo'));
    await press(page, 'Delete box.jpg');
    await choose(page, 'Dorvik Waterflosser Pro');
    await seesDisabled(button(page, 'Submit'));
    await click(colours(page).last());

    await fail(SUBMIT, { times: 1 });
    await press(page, 'Submit');
    await dismissAlert(page, 'Told to fail');
    await seesScreen(page, 'WarrantyForm', 'Select device colour');
    await press(page, 'Submit');
    await seesScreen(page, 'SuccessScreen', 'mei@example.com');

    const [{ type, email, color, orderId, files }, ...others] = await askBackend(
      'GET',
      '/dev/warranty-claims',
    );
    assert.deepEqual(
      [type, email, color, orderId, others],
      ['misplaced_warranty_card', 'mei@example.com', 'BLACK_PINK', undefined, []],
    );
    assert.deepEqual(
      [files.length, files[0].name, files[0].type],
      [1, 'receipt.jpg', 'image/jpeg'],
    );
    const [submitted] = await waitForEvents('Warranty Card Misplaced Claim Submitted', 2);
    assert.equal(submitted?.order_id_blank, 'yes');
    assert.equal(await countKept(page), 0);
    await browserBack(page);
    await arrivesAt(page, 'NewHome');
  },
  {
    ...byLink(),
    // Ids may be numbers.
    setUp: async () => {
      const { data } = await askBackend('GET', `${PRODUCTS.split(' ')[1]}?${market}`);
      const numbered = data.map((device: object, index: number) => ({ ...device, id: index + 1 }));
      await fail(PRODUCTS, { status: 200, body: { data: numbered } });
    },
  },
);

journey(
  'a member finds the form filled in; a claim whose answer was lost is not sent again at once',
  async (page) => {
    await press(page, 'Invalid serial number');
    await button(page, 'Try again').waitFor();
    await seesScreen(page, 'WarrantyForm', 'Personal information');
    await seesValue(field(page, 'Full name'), 'Wira Tan');

    await askBackend('DELETE', '/dev/fail');
    const { data } = await askBackend('GET', `${PRODUCTS.split(' ')[1]}?${market}`);
    await fail(PRODUCTS, { status: 200, body: { data: data.slice(0, 1) } });
    await press(page, 'Try again');
    await click(colours(page).first());
    await addPhoto(page, 'Upload file', 'Photo library', 'scan-without-ending');
    await field(page, 'Order ID (optional)').fill('SG-1042');
    await loseReply(SUBMIT);
    await press(page, 'Submit');
    await dismissAlert(page, /^Not confirmed yet.*look for our confirmation email/);
    await press(page, 'Submit');
    await dismissAlert(page, 'Not confirmed yet');
    assert.equal((await requestsTo(SUBMIT)).length, 1);
    await passTime(page, { minutes: 6 });
    await press(page, 'Submit');
    await press(page, 'Back to Home');
    await arrivesAt(page, 'NewHome');
    const [{ type, productName, orderId }] = await askBackend('GET', '/dev/warranty-claims');
    assert.deepEqual(
      [type, productName, orderId],
      ['invalid_serial_number', 'Dorvik Sonic Toothbrush', 'SG-1042'],
    );
    const [view] = await waitForEvents('Warranty Serial Number Claim Submitted Success');
    assert.equal(view?.product_type, 'Dorvik Sonic Toothbrush');
  },
  { ...byLink('wira'), setUp: () => fail(PRODUCTS) },
);

journey(
  'going back from the upload options leaves the form',
  async (page) => {
    await press(page, 'Invalid serial number');
    await press(page, 'Upload file');
    await seesScreen(page, 'WarrantyForm', 'Photo library');
    await browserBack(page);
    await arrivesAt(page, 'ActivateWarranty');
    await button(page, 'Photo library').waitFor({ state: 'hidden' });
  },
  byLink(),
);
