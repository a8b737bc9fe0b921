import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey } from '../app';
import { hang, requestsTo, waitForRequests } from '../requests';
import {
  arrivesAt,
  boxOf,
  browserBack,
  button,
  click,
  eventually,
  press,
  reload,
  sees,
  seesNo,
} from '../steps';
import { atHome, withSkyTrail } from './steps';

const question = 'How likely are you to recommend us to a friend?';

const centreOf = async (locator: Locator) => {
  const { x, y, width, height } = await boxOf(locator);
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
    await eventually(async () => {
      const hole = await centreOf(page.getByTestId('feature-ring'));
      const tab = await centreOf(page.locator('[aria-label="Photos"]'));
      assert.ok(Math.hypot(hole.x - tab.x, hole.y - tab.y) < 3, 'the hole lies over the tab');
    });
    await press(page, 'Go now');
    await arrivesAt(page, 'Camera');

    await reload(page);
    await sees(page, 'Current Set: 8 of 20');
    await checkAccessibility(page);
    await addSurvey('wira');
    await press(page, 'Survey Icon');
    await click(page.getByText('How are we doing?'));
    await press(page, 'START SURVEY');
    await arrivesAt(page, 'NewHome');
    await sees(page, question);
    await press(page, 'Close');

    await press(page, 'Profile');
    await arrivesAt(page, 'MyProfile');
    await press(page, 'Home');
    await arrivesAt(page, 'NewHome');
    await page.clock.runFor(1500);
    await click(page.getByRole('button', { name: /View my DorvikClear/ }));
    await page.locator('iframe[src*="treatment-overview"]').waitFor();
    await seesNo(page.getByText(question));
  },
  {
    ...atHome('wira', { camera_feature_popup_shown: 'false' }),
    device: { viewport: { width: 1100, height: 800 }, isMobile: false },
    setUp: () => withSkyTrail('wira'),
  },
);

journey(
  'whoever has gone on while the website is prepared is left where they are',
  async (page) => {
    const token = 'POST */users/temp-auth-token';
    const leaveMeanwhile = async (open: Locator, tab: string, screen: string) => {
      const before = (await requestsTo(token)).length;
      const answer = await hang(token);
      await click(open);
      await waitForRequests(token, before + 1);
      await button(page, tab).click();
      await arrivesAt(page, screen);
      await answer();
      await seesNo(page.locator('iframe[src*="treatment-overview"]'));
      await arrivesAt(page, screen);
    };
    await leaveMeanwhile(button(page, /View my DorvikClear/), 'Profile', 'MyProfile');
    await leaveMeanwhile(button(page, 'DorvikClear™ journey'), 'Home', 'NewHome');
    await leaveMeanwhile(page.getByText('Aligner treatment'), 'Profile', 'MyProfile');
    await press(page, /^Notifications/);
    await leaveMeanwhile(page.getByText('Your visit is booked'), 'Home', 'NewHome');
    await click(button(page, /View my DorvikClear/));
    await page.locator('iframe[src*="treatment-overview"]').waitFor();
  },
  { ...atHome('wira'), setUp: () => withSkyTrail('wira') },
);

journey(
  'in Taiwan LINE is offered once, before the survey that waits',
  async (page) => {
    await sees(page, 'Quicker login with LINE');
    await checkAccessibility(page);
    await page.clock.runFor(1500);
    await seesNo(page.getByText(question));
    await press(page, 'Set up now');
    await arrivesAt(page, 'MyProfile');

    await reload(page);
    await sees(page, question);
  },
  { ...atHome('yuting'), setUp: () => askBackend('POST', '/dev/country', { countryCode: 'TW' }) },
);

journey(
  'a good rating leads to the referral, and is not asked for again',
  async (page) => {
    await click(page.getByRole('radio', { name: '9', exact: true }));
    await press(page, 'Submit');
    await arrivesAt(page, 'ReferAFriend');
    await page.getByText('Track your referrals').waitFor();
    await browserBack(page);
    await arrivesAt(page, 'NewHome');
    await page.clock.runFor(1500);
    await press(page, 'Survey Icon');
    await arrivesAt(page, 'Surveys');
    await seesNo(page.getByRole('dialog'));
  },
  {
    ...atHome('wira'),
    setUp: async () => {
      await withSkyTrail('wira');
      await askBackend('POST', '/dev/survey', { person: 'wira', type: 'NPS_SURVEY', questions: 1 });
    },
  },
);
