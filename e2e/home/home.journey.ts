import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { DOUBLE_TAP } from '../../app/platform/screen/onceSeen';
import { checkAccessibility } from '../accessibility';
import { askBackend, journey, passTime, turnTo } from '../app';
import { fail, hang, requestsTo, waitForEvents, waitForRequests } from '../requests';
import {
  arrivesAt,
  atRest,
  boxOf,
  browserBack,
  button,
  click,
  dismissAlert,
  eventually,
  hitAtOnce,
  holdTimers,
  press,
  reload,
  sees,
  seesNo,
} from '../steps';
import { atHome, opensOutside, withSkyTrail } from './steps';

const journeyTile = 'My DorvikClear™ journey';
const settings = 'GET /control-panel/v1/setting/*';
const catalogue = 'GET */product-catalogue';

const toothbrush = (page: Page) => page.getByTestId('Shop Product Image dorvik-sonic');

/** Of what can be moved sideways: how its bar is drawn, and whether it was moved. */
const rows = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll('*')]
      .filter((each) => getComputedStyle(each).overflowX === 'auto')
      .map((each) => [getComputedStyle(each).scrollbarWidth, each.scrollLeft > 0]),
  );

journey(
  'a guest looks around, opens a product, and is led to the sign-in',
  async (page) => {
    await sees(page, 'Hey there,');
    await sees(page, 'Sign in and save 5%');
    await toothbrush(page).waitFor();
    assert.deepEqual(await rows(page), [['none', false]]);
    await checkAccessibility(page);
    assert.deepEqual(await requestsTo('*/order/my/history'), []);

    const seeAll = () => click(page.getByRole('link', { name: 'See all' }));
    assert.match(await opensOutside(page, seeAll), /shopall$/);
    assert.match(await opensOutside(page, () => press(page, 'What’s trending! 2')), /oral-care$/);

    await click(page.getByText('Dorvik Sonic Toothbrush'));
    await arrivesAt(page, 'ProductListing');
    await hang(settings);
    await browserBack(page);
    await waitForRequests(settings, 2);
    await button(page, 'What’s trending! 1').waitFor();

    await press(page, journeyTile);
    await arrivesAt(page, 'AuthenticationScreen');
  },
  atHome(),
);

journey(
  'the banners stay where they are when the products above them come, and are there where these fail',
  async (page) => {
    const banner = button(page, 'What’s trending! 1');
    const tops: number[] = [];
    const note = ({ y }: { y: number }) => tops.push(y);
    const codeOfRail = '**/ShopRail-*.js';
    await page.route(codeOfRail, async (route) => {
      await banner.waitFor();
      note(await banner.evaluate((each) => each.getBoundingClientRect()));
      await route.continue();
    });
    const answer = await hang(catalogue);
    await reload(page);
    await waitForRequests(catalogue, 2);
    note(await boxOf(banner));
    await answer();
    await toothbrush(page).waitFor();
    note(await boxOf(banner));
    assert.ok(Math.max(...tops) - Math.min(...tops) < 4, `it moved: ${tops.join(', ')}`);

    await fail(catalogue);
    await reload(page);
    await banner.waitFor();
    await seesNo(toothbrush(page));

    await page.route(codeOfRail, (route) => route.abort());
    await reload(page);
    await banner.waitFor();
    await seesNo(page.getByText('Recommended for you'));
  },
  atHome(),
);

journey(
  'with a mouse, the bar moves the row of products',
  async (page) => {
    await toothbrush(page).evaluate((card) => card.scrollIntoView({ block: 'center' }));
    const { y, height } = await boxOf(toothbrush(page));
    await page.mouse.click(300, y + height + 8);
    await eventually(async () => assert.deepEqual(await rows(page), [['auto', true]]));
  },
  { ...atHome(), device: { hasTouch: false, isMobile: false } },
);

journey(
  'a patient pauses the timer, opens the dashboard from it, and sees the orders',
  async (page) => {
    await sees(page, /^09h 4/);
    await sees(page, 'Aligner treatment');
    await checkAccessibility(page);

    await fail('POST */wear-time-log', { times: 1 });
    await press(page, 'Timer Widget Pause Icon');
    await press(page, 'OK');
    await press(page, 'Timer Widget Pause Icon');
    await button(page, 'Timer Widget Play Icon').waitFor();

    await press(page, journeyTile);
    await button(page, 'Wear Time Play Button').waitFor();
    await press(page, 'Home');
    await click(page.getByRole('link', { name: 'See all' }));
    await arrivesAt(page, 'MyOrders');
    await press(page, 'Home');
    await press(page, 'Chat Icon');
    await arrivesAt(page, 'IntercomChatInfo');
  },
  atHome('wira'),
);

journey(
  'a banner that comes late takes no press that was meant for what stood there',
  async (page) => {
    await sees(page, /^09h 4/);
    await holdTimers(page, DOUBLE_TAP);
    await askBackend('DELETE', '/dev/fail');
    await hitAtOnce(page, page.getByText('Share your smile'));
    await atRest();
    await arrivesAt(page, 'NewHome');
  },
  { ...atHome('wira'), setUp: () => hang(settings) },
);

journey(
  'the home screen works without what fails, and has it at the next visit',
  async (page) => {
    await sees(page, /^09h 4/);
    await waitForRequests('*/order/my/history');
    await waitForRequests(settings);
    await seesNo(page.getByText('My orders'));
    await askBackend('DELETE', '/dev/fail');
    await press(page, 'Profile');
    await arrivesAt(page, 'MyProfile');
    await press(page, 'Home');
    await sees(page, 'Aligner treatment');
    await sees(page, 'Share your smile');
  },
  { ...atHome('wira'), setUp: () => Promise.all([fail(settings), fail('*/order/my/history')]) },
);

journey(
  'what a start without a signal lacks comes with the connection, and changes nothing',
  async (page) => {
    await sees(page, 'Hey there,');
    await dismissAlert(page);
    await askBackend('DELETE', '/dev/fail');
    const begun = (await requestsTo('*')).length;
    await page.context().setOffline(true);
    await sees(page, 'Could not connect to the internet');
    await page.context().setOffline(false);

    await sees(page, 'Welcome back, Wira!');
    await sees(page, /^09h 4/);
    await sees(page, 'Current Set: 8 of 20');
    for (const words of ['Aligner treatment', 'Share your smile', 'What’s trending!', 'See all'])
      await sees(page, words);
    await sees(page, 'How likely are you to recommend us to a friend?');
    const changes = (await requestsTo('*'))
      .slice(begun)
      .filter(({ method, path }) => method !== 'GET' && path.startsWith('/control-panel'));
    assert.deepEqual(changes, []);
  },
  {
    ...atHome('wira'),
    setUp: async () => {
      await withSkyTrail('wira', true);
      await askBackend('POST', '/dev/survey', { person: 'wira', type: 'NPS_SURVEY', questions: 1 });
      await fail('*', { noAnswer: true });
    },
  },
);

journey(
  'a return to the app loads the treatment, at most once in ten seconds',
  async (page) => {
    const treatment = 'GET */treatment/v2/my';
    const comeBack = async () => {
      await turnTo(page, 'hidden');
      await turnTo(page, 'visible');
    };
    await sees(page, /^09h 4/);
    const atStart = (await requestsTo(treatment)).length;
    await comeBack();
    await comeBack();
    await waitForRequests(treatment, atStart + 1);

    await askBackend('POST', '/dev/treatment', {
      person: 'wira',
      treatment: { treatment_status: 'COMPLETED', is_app_off_boarding_pending: false },
    });
    await passTime(page, { seconds: 11 });
    await comeBack();
    await button(page, 'Check my smile').waitFor();
    await seesNo(page.getByRole('timer'));
    assert.equal((await requestsTo(treatment)).length, atStart + 2);
  },
  atHome('wira'),
);

for (const [person, screen, setUp] of [
  ['dewi', 'StatusScreen'],
  ['ploy', 'AppointmentAttendance'],
  ['winnie', 'TMMyProgress'],
  ['linh', 'AppointmentDetailsScreen'],
  ['drlim', 'Patients'],
  [
    'aisyah',
    'NoTreatment',
    () => askBackend('POST', '/dev/profile', { person: 'aisyah', profile: { roles: ['PATIENT'] } }),
  ],
] as const)
  journey(
    `the journey tile leads ${person} to ${screen}`,
    async (page) => {
      await click(page.getByRole('button', { name: /DorvikClear™ journey/ }));
      await arrivesAt(page, screen);
    },
    { ...atHome(person), setUp },
  );

journey(
  'the smile check offers a patient the way to their own treatment',
  async (page) => {
    await press(page, 'Check my smile');
    await arrivesAt(page, 'AlignerStatusScreen');
    await press(page, 'Continue');
    await arrivesAt(page, 'TMMyProgress');
  },
  atHome('winnie'),
);

journey(
  'the same offer after a sign-up leads where a sign-in does',
  async (page) => {
    await press(page, 'Continue');
    await arrivesAt(page, 'TMHome');
  },
  {
    ...atHome('wira'),
    route: { name: 'AlignerStatusScreen', params: { type: 'start_treatment', openedBy: 'signUp' } },
  },
);

journey(
  'the guide to the campaign shows once, and never keeps the tabs away',
  async (page) => {
    await sees(page, 'Refer friends and win!');
    const gap = await boxOf(page.getByTestId('guide-gap'));
    const card = await boxOf(page.getByText(/prize for grabs/));
    assert.ok(card.y > gap.y && card.y + card.height < gap.y + gap.height);
    await page.getByTestId('profile-dot').waitFor({ state: 'detached' });
    await checkAccessibility(page);

    await askBackend('POST', '/dev/push-tap', { screen: 'referral' });
    await arrivesAt(page, 'ReferAFriend');
    await press(page, 'Back');
    await press(page, 'Home');
    await press(page, 'OK');
    await button(page, 'Profile').waitFor();

    await reload(page);
    await click(page.getByRole('button', { name: /S\$1,000 prize for grabs/ }));
    await arrivesAt(page, 'ReferralCampaign');
    const [event] = await waitForEvents('Referral Card Clicked');
    assert.equal(event?.card_type, 'Limited Referral Card');
  },
  { ...atHome('wira'), setUp: () => askBackend('POST', '/dev/referral-campaign', {}) },
);
