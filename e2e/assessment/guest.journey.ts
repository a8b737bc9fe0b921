import assert from 'node:assert/strict';
import sharp from 'sharp';

import { fieldsOf } from '../../backend/service';
import { checkAccessibility } from '../accessibility';
import { journey, openRoute } from '../app';
import { countKept, picture, untilKept } from '../photos/steps';
import { fail, hang, requestsTo, waitForEvents, waitForRequests } from '../requests';
import {
  answerAlert,
  arrivesAt,
  browserBack,
  button,
  click,
  field,
  press,
  pressEnter,
  seesDisabled,
  seesExactly,
  seesNo,
  seesValue,
  storedItem,
} from '../steps';
import {
  CREATE,
  UPDATE,
  UPLOAD,
  answerQuestions,
  bytesAt,
  enterContact,
  leadOf,
  pickPhoto,
  radio,
  reachCamera,
  takePhoto,
  tile,
} from './steps';

const EMAIL = 'tan.mei@example.com';

journey(
  'a guest does the assessment, and the back-end holds the lead with its photos',
  async (page) => {
    await seesExactly(page, 'Tell us about yourself');
    await checkAccessibility(page);
    await press(page, 'Start assessment');
    await seesDisabled(button(page, 'Continue'));
    await enterContact(page, 'tan.mei@example');
    await press(page, 'Continue');
    await seesExactly(page, 'Invalid email');
    await checkAccessibility(page);
    await field(page, 'Email address').fill('Tan.Mei@Example.com');
    await press(page, 'Continue');

    await click(radio(page, '< 16'));
    await seesExactly(page, 'Oops! We’re unable to treat people under 16');
    await answerAlert(page, 'OK');
    await page.getByRole('radio', { name: '< 16', checked: false }).waitFor();
    await seesDisabled(button(page, 'Continue'));
    await click(tile(page, 'I just want straighter teeth'));
    await answerQuestions(page);
    await field(page, /^What would you like to change/).fill('Rapi dan putih 😁');
    await checkAccessibility(page);
    await press(page, 'Continue');

    await seesExactly(page, 'Photo 1 of 4.');
    await checkAccessibility(page);
    await takePhoto(page, 1);
    await seesExactly(page, 'Photo 2 of 4.');
    const picked = await picture('red');
    await pickPhoto(page, picked);
    await takePhoto(page, 3);
    await takePhoto(page, 4);
    await seesExactly(page, 'You’re all set!');
    await checkAccessibility(page);

    const before = await leadOf(EMAIL);
    await press(page, 'Top View');
    await press(page, 'Retake');
    await seesExactly(page, 'Photo 3 of 4.');
    await seesNo(button(page, 'Front View'));
    await takePhoto(page, 3);
    await page.getByRole('img', { name: 'Front View' }).waitFor();

    const answerNow = await hang(UPDATE);
    await pressEnter(button(page, 'Submit'));
    await page.keyboard.press('Enter');
    await waitForRequests(UPDATE, 2);
    // The loader leaves the way back free.
    await button(page, 'Back Icon').click({ trial: true });
    await answerNow();
    await seesExactly(page, 'Success!');
    await checkAccessibility(page);
    assert.equal((await requestsTo(UPDATE)).length, 2);
    assert.equal(await storedItem(page, 'OBT_completed'), 'true');
    assert.equal(await countKept(page), 0);

    const lead = await leadOf(EMAIL);
    assert.deepEqual(lead, {
      ...lead,
      name: 'Tan Mei',
      whatsapp_number: '+6581234567',
      country_code: 'sg',
      describe_your_teeth: 'Crowding;Gaps in teeth',
      invisible_braces_concern: 'Price,Pain',
      treatment_goals: 'Rapi dan putih 😁',
      obt_drop_off: 'Completed',
      status: 'Qualified',
      picture_upload_1: before.picture_upload_1,
    });
    assert.notEqual(lead.picture_upload_3, before.picture_upload_3);
    const sent = await sharp(await bytesAt(lead.lower_view)).metadata();
    const { width: pickedWidth, height: pickedHeight } = await sharp(picked).metadata();
    assert.deepEqual([sent.format, sent.width, sent.height], ['jpeg', pickedWidth, pickedHeight]);
    assert.equal(sent.exif, undefined);
    const { format, width, height } = await sharp(await bytesAt(lead.front_view)).metadata();
    assert.ok(format === 'jpeg' && width <= 1200 && height * 2 < width, `${width} × ${height}`);

    const [started] = await waitForEvents('OBT Assessment Started');
    const [completed] = await waitForEvents('OBT Assessment Completed');
    assert.match(String(started?.OBT_form_id), /^[\da-f-]{36}$/);
    assert.equal(completed?.OBT_form_id, started?.OBT_form_id);
    const uploads = await waitForEvents('OBT Assessment Photo Uploaded', 5);
    assert.deepEqual(
      uploads.map(({ photo_no }) => photo_no),
      [1, 2, 3, 4, 3],
    );

    await browserBack(page);
    await arrivesAt(page, 'NewHome');
  },
  { route: { name: 'OBTStartAssessment' } },
);

journey(
  'an answer leads nobody on who has stepped back, and what was handed in stays so',
  async (page) => {
    await enterContact(page);
    await press(page, 'Continue');
    await answerQuestions(page);
    const [answers, photos] = [await hang(UPDATE, { times: 1 }), () => hang(UPDATE, { times: 1 })];
    await press(page, 'Continue');
    await waitForRequests(UPDATE);
    await press(page, 'Back Icon');
    await field(page, 'Contact number').fill('8123');
    const answered = page.waitForResponse('**/salesforce/userdetails');
    await answers();
    await answered;
    await seesValue(field(page, 'Contact number'), '8123');

    await field(page, 'Contact number').fill('81234567');
    await press(page, 'Continue');
    await press(page, 'Continue');
    for (const number of [1, 2, 3, 4]) await takePhoto(page, number);
    const handIn = await photos();
    await press(page, 'Submit');
    await waitForRequests(UPDATE, 3);
    await press(page, 'Back Icon');
    await seesExactly(page, 'Tell us more about your smile');
    await handIn();
    await seesExactly(page, /^Your smile assessment is complete/);
    await press(page, 'Continue');
    await seesExactly(page, 'Success!');
    assert.equal((await leadOf(EMAIL)).obt_drop_off, 'Completed');
    assert.equal((await requestsTo(UPDATE)).length, 3);

    await page.goto(`${process.env.APP_ADDRESS}/development/routes/OBTLoading`);
    await seesExactly(page, 'Tell us about yourself');
  },
  { route: { name: 'OBTAssessment' } },
);

journey(
  'every step that fails says so, keeps what was entered and can be tried again',
  async (page) => {
    await enterContact(page);
    await fail(CREATE, { times: 1, status: 401, body: { message: 'Invalid signature' } });
    await press(page, 'Continue');
    await seesExactly(page, 'Invalid signature');
    await answerAlert(page, 'OK');
    assert.equal(await storedItem(page, 'OBT_details'), null);
    await press(page, 'Continue');

    await answerQuestions(page);
    await fail(UPDATE, { times: 1, noAnswer: true });
    await press(page, 'Continue');
    await answerAlert(page, 'OK');
    await press(page, 'Continue');

    // A browser that cannot redraw the photo.
    await seesExactly(page, 'Photo 1 of 4.');
    await page.evaluate(`{
      const decode = createImageBitmap;
      createImageBitmap = () => ((createImageBitmap = decode), Promise.reject(new Error('broken')));
    }`);
    await takePhoto(page, 1);
    await answerAlert(page, 'OK');

    await fail(UPLOAD, { times: 1 });
    await takePhoto(page, 1);
    await answerAlert(page, 'OK');
    await seesExactly(page, 'Oops!');
    await checkAccessibility(page);
    await press(page, 'Close');
    await press(page, 'Next');
    for (const number of [2, 3, 4]) await takePhoto(page, number);

    await fail(UPDATE, { times: 1 });
    await press(page, 'Submit');
    await answerAlert(page, 'OK');
    await seesExactly(page, 'Oops!');
    assert.equal(await storedItem(page, 'OBT_completed'), null);
    await press(page, 'Close');
    await press(page, 'Submit');

    await press(page, 'Register');
    await arrivesAt(page, 'CreateAccount');
    await page.locator(`input[value="${EMAIL}"]`).waitFor();
  },
  { route: { name: 'OBTAssessment' } },
);

journey(
  'a guest resumes after a restart, and another address starts from nothing',
  async (page) => {
    await reachCamera(page);
    const photo = await hang(UPLOAD, { times: 1 });
    await takePhoto(page, 1);
    await waitForRequests(UPLOAD);
    // It arrives while the contact details are sent once more.
    await press(page, 'Back Icon');
    await press(page, 'Back Icon');
    const details = await hang(CREATE, { times: 1 });
    await press(page, 'Continue');
    await waitForRequests(CREATE, 2);
    await photo();
    await page.waitForFunction(() => localStorage.OBT_details?.includes('front_view'));
    await details();
    await seesExactly(page, 'Tell us more about your smile');
    await press(page, 'Continue');
    await takePhoto(page, 2);
    await seesExactly(page, 'Photo 3 of 4.');

    // An address that never got a lead does not take the photos away from the one that has.
    await openRoute(page, { name: 'OBTAssessment' });
    await enterContact(page, 'unsent@example.com');
    await fail(CREATE, { times: 1 });
    await press(page, 'Continue');
    await answerAlert(page, 'OK');
    await untilKept(page, 'unsent@example.com');

    await page.goto(`${process.env.APP_ADDRESS}/development/routes/OBTLoading`);
    await seesExactly(page, 'Photo 3 of 4.');
    await press(page, 'Front View');
    await page.getByRole('img', { name: 'Front View' }).waitFor();
    await press(page, 'Next');
    await takePhoto(page, 3);
    await seesExactly(page, 'Photo 4 of 4.');
    assert.equal((await leadOf(EMAIL)).obt_drop_off, 'Photo Upload 4');

    await press(page, 'Back Icon');
    await page.getByRole('checkbox', { name: 'Gaps in teeth', checked: true }).waitFor();
    await press(page, 'Back Icon');
    await seesValue(field(page, 'Contact number'), '81234567');
    await press(page, 'Back Icon');
    await seesExactly(page, 'Tell us about yourself');

    await openRoute(page, { name: 'OBTAssessment' });
    await enterContact(page, 'sister@example.com');
    await press(page, 'Continue');
    await seesExactly(page, 'Tell us more about your smile');
    await seesNo(page.getByRole('checkbox', { checked: true }));
    const stored = fieldsOf(JSON.parse((await storedItem(page, 'OBT_details')) ?? ''));
    assert.deepEqual(Object.keys(stored), ['name', 'email', 'countryCode', 'phoneCode', 'phone']);
    await answerQuestions(page);
    await press(page, 'Continue');
    await seesExactly(page, 'Photo 1 of 4.');
  },
  { route: { name: 'OBTAssessment' } },
);
