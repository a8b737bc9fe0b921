import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey } from '../app';
import { atHome, press, sees, shows, withSkyTrail } from './steps';

const question = 'How likely are you to recommend us to a friend?';

const centreOf = async (locator: Locator) => {
  const { x = NaN, y = NaN, width = 0, height = 0 } = (await locator.boundingBox()) ?? {};
  return { x: x + width / 2, y: y + height / 2 };
};

const addSurvey = (person: string) =>
  askBackend('POST', '/dev/inbox-row', {
    person,
    title: 'How are we doing?',
    message: 'Two questions.',
    type: 'NPS_SURVEY',
  });

journey(
  'the camera is pointed out once, and a survey from the list opens once on the home screen',
  async (page) => {
    await sees(page, 'Your photos live here now!');
    await checkAccessibility(page);
    const hole = await centreOf(page.getByTestId('feature-ring'));
    const tab = await centreOf(page.locator('[aria-label="Photos"]'));
    assert.ok(Math.hypot(hole.x - tab.x, hole.y - tab.y) < 3, 'the hole lies over the tab');
    await press(page, 'Go now');
    await shows(page, 'Camera');

    await page.reload();
    await sees(page, 'Current Set: 8 of 20');
    await checkAccessibility(page);
    await addSurvey('wira');
    await press(page, 'Survey Icon');
    await page.getByText('How are we doing?').click();
    await press(page, 'START SURVEY');
    await shows(page, 'NewHome');
    await sees(page, question);
    await press(page, 'Close');

    await press(page, 'Profile');
    await shows(page, 'MyProfile');
    await press(page, 'Home');
    await shows(page, 'NewHome');
    await page.clock.runFor(1500);
    await page.getByRole('button', { name: /View my DorvikClear/ }).click();
    await page.locator('iframe[src*="treatment-overview"]').waitFor();
    assert.equal(await page.getByText(question).count(), 0);
  },
  {
    ...atHome('wira', { camera_feature_popup_shown: 'false' }),
    device: { viewport: { width: 1100, height: 800 }, isMobile: false },
    setUp: () => withSkyTrail('wira'),
  },
);

journey(
  'in Taiwan LINE is offered once, before the survey that waits',
  async (page) => {
    await sees(page, 'Quicker login with LINE');
    await checkAccessibility(page);
    await page.clock.runFor(1500);
    assert.equal(await page.getByText(question).count(), 0);
    await press(page, 'Set up now');
    await shows(page, 'MyProfile');

    await page.reload();
    await sees(page, question);
  },
  { ...atHome('yuting'), setUp: () => askBackend('POST', '/dev/country', { countryCode: 'TW' }) },
);

journey(
  'a good rating leads to the referral, and is not asked for again',
  async (page) => {
    await page.getByRole('radio', { name: '9', exact: true }).click();
    await press(page, 'Submit');
    await shows(page, 'ReferAFriend');
    await page.getByText('Track your referrals').waitFor();
    await page.goBack();
    await shows(page, 'NewHome');
    await page.clock.runFor(1500);
    await press(page, 'Survey Icon');
    await shows(page, 'Surveys');
    assert.equal(await page.getByRole('dialog').count(), 0);
  },
  {
    ...atHome('wira'),
    setUp: async () => {
      await withSkyTrail('wira');
      await askBackend('POST', '/dev/survey', { person: 'wira', type: 'NPS_SURVEY', questions: 1 });
    },
  },
);
