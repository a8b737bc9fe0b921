import assert from 'node:assert/strict';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, notStarted, openRoute } from '../app';
import { LEAD } from '../journey/prospect';
import { inEnglish, picture } from '../photos/steps';
import { fail, requestsTo } from '../requests';
import {
  answerAlert,
  arrivesAt,
  browserBack,
  button,
  click,
  eventually,
  field,
  press,
  seesDisabled,
  seesExactly,
  seesNo,
  seesValue,
  storedItem,
  tapArrowTwice,
} from '../steps';
import { CREATE, agree, answerQuestions, leadOf, pickPhoto, radio, takePhoto, tile } from './steps';

const changeAccount = /Use a different account/;

journey(
  'a signed-in prospect resumes from the lead, and a different account starts clean',
  async (page) => {
    await press(page, /^Full name/);
    await answerAlert(page, 'Edit');
    await seesExactly(page, 'Account information');
    await press(page, 'Back Icon');
    await agree(page);
    await checkAccessibility(page);

    await fail(CREATE, { times: 1, status: 401, body: { message: 'Invalid signature' } });
    await press(page, 'Continue');
    await answerAlert(page, 'OK');
    await press(page, 'Continue');
    await answerQuestions(page);
    await press(page, 'Continue');
    await takePhoto(page, 1);
    await seesExactly(page, 'Photo 2 of 4.');
    assert.equal(await storedItem(page, 'OBT_details'), null);

    const mend = await fail(LEAD);
    await page.goto(`${process.env.APP_ADDRESS}/development/routes/OBTLoading`);
    await button(page, 'Try again').waitFor();
    await checkAccessibility(page);
    await mend();
    await press(page, 'Try again');
    await seesExactly(page, 'Photo 2 of 4.');
    await press(page, 'Back Icon');
    await page.getByRole('checkbox', { name: 'Pain', checked: true }).waitFor();

    await tapArrowTwice(page);
    await press(page, /^Full name/);
    await answerAlert(page, 'Edit');
    await field(page, 'First name').fill('Aishah');
    await press(page, 'Save changes');
    await button(page, /^Full name Aishah/).waitFor();
    await agree(page);
    await press(page, 'Continue');
    await seesExactly(page, 'Tell us more about your smile');
    assert.match((await leadOf('aisyah@example.com')).name, /^Aishah/);

    await fail('POST /ums/v1/auth/logout', { times: 1 });
    await press(page, changeAccount);
    await answerAlert(page, 'Sign out');
    await answerAlert(page, 'OK');
    await press(page, changeAccount);
    await answerAlert(page, 'Sign out');
    await arrivesAt(page, 'AuthenticationScreen');
    await page.waitForFunction(() => localStorage.root?.includes('aisyah') === false);
    const last = (await requestsTo('*')).filter(({ path }) => /\/(device|logout)$/.test(path));
    assert.deepEqual(
      last.slice(-2).map(({ method }) => method),
      ['DELETE', 'POST'],
    );

    await page.goto(`${process.env.APP_ADDRESS}/development/routes/OBTLoading`);
    await press(page, 'Start assessment');
    for (const name of ['Full name', 'Email address', 'Contact number'])
      await seesValue(field(page, name), '');
  },
  { signedInAs: 'aisyah', route: { name: 'OBTAssessment' }, setUp: () => inEnglish('aisyah') },
);

journey(
  'a Japanese number is asked for occupation, prefecture and a time to call',
  async (page) => {
    await field(page, 'Full name').fill('佐藤 花子');
    await field(page, 'Email address').fill('hanako@example.com');
    await field(page, 'Contact number').fill('09012345678');
    await seesExactly(page, /without the first '0'/);
    await field(page, 'Contact number').fill('9012345678');
    await agree(page);
    await press(page, 'Continue');
    await click(page.getByRole('combobox', { name: /occupation/ }));
    await checkAccessibility(page);
    await click(page.getByRole('option', { name: 'Student' }));
    await click(page.getByRole('combobox', { name: /prefecture/ }));
    await click(page.getByRole('option', { name: 'Tōkyō' }));
    assert.deepEqual(await requestsTo(CREATE), []);

    await click(page.getByRole('link', { name: 'Privacy Policy' }));
    await page.locator('iframe').waitFor();
    await browserBack(page);
    await eventually(async () => assert.ok(await button(page, 'Continue').isEnabled()));
    await press(page, 'Continue');

    await click(radio(page, '26-35'));
    await click(tile(page, 'Crooked teeth'));
    await click(tile(page, 'None of the above'));
    await click(radio(page, 'Weekdays (12pm-6pm)'));
    await press(page, 'Continue');
    await seesExactly(page, 'Photo 1 of 4.');
    const lead = await leadOf('hanako@example.com');
    assert.deepEqual(
      [lead.occupation, lead.city_of_residence, lead.preferred_call_timings, lead.language_code],
      ['Student', 'Tōkyō', 'Weekdays (12pm-6pm)', 'ja'],
    );
  },
  {
    route: { name: 'OBTAssessment' },
    stored: { '@language': 'en-JP', isLanguageSet: 'true' },
    setUp: () => askBackend('POST', '/dev/country', { countryCode: 'JP' }),
  },
);

journey(
  'without the camera, photos come from the library and the way out stays open',
  async (page) => {
    await page.addInitScript(`
      navigator.permissions.query = async () => ({ state: 'denied' });
      navigator.mediaDevices.getUserMedia = () => Promise.reject(new DOMException('', 'NotAllowedError'));
    `);
    await openRoute(page, { name: 'OBTCamera' });
    await answerAlert(page, 'Cancel');
    await seesDisabled(button(page, 'Take photo'));
    await pickPhoto(page, await picture('blue'));
    await seesExactly(page, 'Photo 2 of 4.');
    await seesNo(page.getByRole('alertdialog'));
    await press(page, 'Close');
    await arrivesAt(page, 'NewHome');
  },
  { signedInAs: 'jiahao', setUp: () => inEnglish('jiahao'), ...notStarted },
);
