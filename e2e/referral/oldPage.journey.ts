import assert from 'node:assert/strict';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, openRoute, passTime } from '../app';
import { untilTrue } from '../eventually';
import { fail, waitForRequests } from '../requests';
import {
  arrivesAt,
  browserBack,
  button,
  click,
  goBack,
  press,
  sees,
  seesDisabled,
  seesNo,
} from '../steps';
import { BANNER, clipboard, opensOutside, referring, withSystemSheet } from './steps';

const PICTURE = 'GET /pictures/banners/referral-main.png';

journey(
  'Thailand copies once, shares without the banner picture and reads how referrals work',
  async (page) => {
    await click(page.getByRole('button', { name: /Copy$/ }));
    await sees(page, 'Copied to clipboard');
    assert.match(await clipboard(page), /\/refer\/ploy$/);
    await seesDisabled(page.getByRole('button', { name: /Copied!$/ }));
    await checkAccessibility(page);

    const line = new URL(await opensOutside(page, () => press(page, 'Line')));
    assert.match(line.searchParams.get('text') ?? '', /\/refer\/ploy$/);
    await waitForRequests(PICTURE);
    const shared = await withSystemSheet(page);
    await press(page, 'Share link');
    assert.match(await shared(), /off: http\S+\/refer\/ploy$/);
    // The sheet is slow to come, and the button is pressed again.
    await passTime(page, { seconds: 1 });
    await press(page, 'Share link');
    await seesNo(page.getByRole('alertdialog'));
    assert.doesNotMatch(await clipboard(page), /off: /);

    await press(page, 'How referrals work');
    await sees(page, /^Receive your ฿3,000 after/);
    await checkAccessibility(page);
    await browserBack(page);
    await arrivesAt(page, 'ReferAFriend');
    await goBack(page);
    await arrivesAt(page, 'NewHome');
  },
  {
    ...referring('ploy'),
    route: { name: 'ReferAFriend', params: { comingFrom: 'NewHome' } },
    setUp: () => Promise.all([referring('ploy').setUp(), fail(PICTURE)]),
  },
);

journey(
  'an influencer in Taiwan sees only the headings and the description',
  async (page) => {
    await sees(page, /^Share your unique link and earn NT\$3,000/);
    await seesNo(page.getByText(/^(Copy|Share link|How referrals work)$/));
  },
  referring('jiahao', { tags: ['INFLUENCER'] }),
);

journey(
  'without a record the page says why, and a failed load can be tried again',
  async (page) => {
    await sees(page, 'Invite a friend.');
    await askBackend('POST', '/dev/referral-record', { person: 'ploy', isEligible: false });
    await openRoute(page, { name: 'ReferAFriend' });
    await sees(page, 'You are not eligible yet, or');
    await seesNo(button(page, 'Try again'));
    await checkAccessibility(page);

    const mend = await fail(BANNER);
    await askBackend('POST', '/dev/referral-record', { person: 'ploy', isEligible: true });
    // The empty record is saved a moment after it came.
    await untilTrue(page, `!JSON.stringify(localStorage).includes('refer/ploy')`);
    await openRoute(page, { name: 'ReferAFriend' });
    await button(page, 'Try again').waitFor();
    await seesNo(page.getByText('You are not eligible yet'));
    await mend();
    await press(page, 'Try again');
    await sees(page, 'Invite a friend.');
  },
  referring('ploy'),
);

journey(
  'Back returns to the status page, and leaves the profile tab on its menu',
  async (page) => {
    await sees(page, 'Invite a friend.');
    await goBack(page);
    await arrivesAt(page, 'StatusScreen');
    await page.getByText('Invite a friend.').first().waitFor({ state: 'detached' });
    await goBack(page);
    await arrivesAt(page, 'NewHome');
  },
  {
    ...referring('ploy'),
    route: {
      name: 'ReferAFriend',
      params: { comingFrom: 'AlignersOrdered', alignerData: { type: 'TREATMENT_ONBOARDING' } },
    },
  },
);

journey(
  'after a failed profile another try leads to the page of the market',
  async (page) => {
    await askBackend('POST', '/dev/referral-record', { person: 'wira', isEligible: false });
    await openRoute(page, { name: 'ReferAFriend' });
    await untilTrue(page, `!JSON.stringify(localStorage).includes('social_share_text')`);
    const mend = await fail('GET /ums/v1/users/profile');
    await openRoute(page, { name: 'ReferAFriend' });
    // The start of the app asks for the profile too, and tells of its own failure.
    await page.addLocatorHandler(button(page, 'OK'), (ok) => click(ok), { noWaitAfter: true });
    await button(page, 'Try again').waitFor();
    await mend();
    await askBackend('POST', '/dev/referral-record', { person: 'wira', isEligible: true });
    await press(page, 'Try again');
    await sees(page, 'Give S$100, get S$200');
  },
  referring('wira'),
);
