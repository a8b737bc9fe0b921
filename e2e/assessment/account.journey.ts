import assert from 'node:assert/strict';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, openRoute } from '../app';
import { button, inEnglish, picture, press, sees } from '../photos/steps';
import { fail, requestsTo } from '../requests';
import {
  CREATE,
  agree,
  answerAlert,
  answerQuestions,
  field,
  leadOf,
  pickPhoto,
  radio,
  storedItem,
  takePhoto,
  tile,
} from './steps';

const changeAccount = /Use a different account/;

journey(
  'a signed-in prospect resumes from the lead, and a different account starts clean',
  async (page) => {
    await press(page, /^Full name/);
    await answerAlert(page, 'Edit');
    await sees(page, 'Account information');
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
    await sees(page, 'Photo 2 of 4.');
    assert.equal(await storedItem(page, 'OBT_details'), null);

    await page.goto(`${process.env.APP_ADDRESS}/development/routes/OBTLoading`);
    await sees(page, 'Photo 2 of 4.');
    await press(page, 'Back Icon');
    await page.getByRole('checkbox', { name: 'Pain', checked: true }).waitFor();

    await fail('POST /ums/v1/auth/logout', { times: 1 });
    await press(page, changeAccount);
    await answerAlert(page, 'Sign out');
    await answerAlert(page, 'OK');
    await press(page, changeAccount);
    await answerAlert(page, 'Sign out');
    await page.waitForURL('**/AuthenticationScreen');
    await page.waitForFunction(() => localStorage.root?.includes('aisyah') === false);
    const last = (await requestsTo('*')).filter(({ path }) => /\/(device|logout)$/.test(path));
    assert.deepEqual(
      last.slice(-2).map(({ method }) => method),
      ['DELETE', 'POST'],
    );

    await page.goto(`${process.env.APP_ADDRESS}/development/routes/OBTLoading`);
    await press(page, 'Start assessment');
    for (const name of ['Full name', 'Email address', 'Contact number'])
      assert.equal(await field(page, name).inputValue(), '');
  },
  { signedInAs: 'aisyah', route: { name: 'OBTAssessment' }, setUp: () => inEnglish('aisyah') },
);

journey(
  'a Japanese number is asked for occupation, prefecture and a time to call',
  async (page) => {
    await field(page, 'Full name').fill('佐藤 花子');
    await field(page, 'Email address').fill('hanako@example.com');
    await field(page, 'Contact number').fill('09012345678');
    await sees(page, /without the first '0'/);
    await field(page, 'Contact number').fill('9012345678');
    await agree(page);
    await press(page, 'Continue');
    await page.getByRole('combobox', { name: /occupation/ }).click();
    await checkAccessibility(page);
    await page.getByRole('option', { name: 'Student' }).click();
    await page.getByRole('combobox', { name: /prefecture/ }).click();
    await page.getByRole('option', { name: 'Tōkyō' }).click();
    assert.deepEqual(await requestsTo(CREATE), []);

    await page.getByRole('link', { name: 'Privacy Policy' }).click();
    await page.locator('iframe').waitFor();
    await page.goBack();
    assert.ok(await button(page, 'Continue').isEnabled());
    await press(page, 'Continue');

    await radio(page, '26-35').click();
    await tile(page, 'Crooked teeth').click();
    await tile(page, 'None of the above').click();
    await radio(page, 'Weekdays (12pm-6pm)').click();
    await press(page, 'Continue');
    await sees(page, 'Photo 1 of 4.');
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
    assert.ok(await button(page, 'Take photo').isDisabled());
    await pickPhoto(page, await picture('blue'));
    await answerAlert(page, 'Cancel');
    await sees(page, 'Photo 2 of 4.');
    await press(page, 'Close');
    await page.waitForURL('**/NewHome');
  },
  { signedInAs: 'jiahao', setUp: () => inEnglish('jiahao') },
);
