import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, notStarted, openRoute, passTime } from '../app';
import { untilTrue } from '../eventually';
import { atHome } from '../home/steps';
import { fail, requestsTo } from '../requests';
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
import { clipboard, device, LINK, opensOutside } from './steps';

const PAGES = 'GET */users/leaderboard/*/page';

const inCampaign = (stored: Record<string, string> = {}) => ({
  ...atHome('wira', { referral_campaign_guide_shown: 'true', ...stored }),
  device,
  setUp: () => askBackend('POST', '/dev/referral-campaign', {}),
});

/** Rows are drawn as they come near, so the end of the list moves while it is scrolled. */
const scrollUntil = (page: Page, text: string) =>
  untilTrue(
    page,
    `(() => {
    const list = document.querySelector('[data-testid=leaderboard]');
    if (!list) return false;
    if (list.textContent.includes(${JSON.stringify(text)})) return true;
    list.scrollTop += 150;
  })()`,
  );

journey(
  'the rules are accepted once; milestones, rules and terms are read; Back leads home for good',
  async (page) => {
    await click(page.getByRole('button', { name: /prize for grabs/ }));
    await sees(page, 'Rules to play');
    await checkAccessibility(page);
    await press(page, 'Let’s try my luck!');
    await sees(page, '3 more weeks to go');
    await sees(page, /^STARTS \d+.*, ENDS \d+/);
    await sees(page, 'You’re in 112th place');
    await checkAccessibility(page);

    await press(page, 'Copy link');
    await sees(page, 'Successfully copied');
    assert.match(await clipboard(page), /\/refer\/wira$/);
    assert.match(await opensOutside(page, () => press(page, 'Whatsapp')), /refer%2Fwira$/);

    await press(page, 'Campaign rules');
    await sees(page, /1st Place: S\$1,000 Cash\s+2nd Place: S\$500/);
    await checkAccessibility(page);
    await goBack(page);
    await press(page, 'Terms and conditions');
    await sees(page, /consultation by \d+\w\w \w+ \d{4} and pay for their aligners by \d+/);
    await checkAccessibility(page);
    await browserBack(page);
    await arrivesAt(page, 'ReferralCampaign');

    await goBack(page);
    await arrivesAt(page, 'NewHome');
    await press(page, 'Profile');
    await arrivesAt(page, 'MyProfile');

    await openRoute(page, { name: 'ReferralCampaign' });
    await sees(page, 'You’re in 112th place');
    await seesNo(page.getByText('Rules to play'));
    await passTime(page, { days: 26 });
    await sees(page, 'On to milestone 2 to complete the race!');
    await sees(page, /^STARTED /);
  },
  inCampaign(),
);

journey(
  'the full list goes on after a failed page, and misses no rank',
  async (page) => {
    await fail('GET */users/leaderboard/CRM-WIRA', { times: 1 });
    await openRoute(page, { name: 'ReferralCampaign' });
    await press(page, 'OK');
    await press(page, 'Try again');
    await press(page, 'See the full list');
    await sees(page, '7th');

    await fail(PAGES, { times: 1 });
    await scrollUntil(page, 'Try again');
    await press(page, 'Try again');
    await scrollUntil(page, '101st');
    await scrollUntil(page, '205th');
    await sees(page, 'You’re in 112th place');
    await seesNo(page.getByText('50th', { exact: true }));

    await press(page, 'Hide');
    await press(page, 'See the full list');
    await button(page, 'Hide').waitFor();
    const offsets = (await requestsTo(PAGES)).map(
      (asked) => /offset\D+(\d+)/.exec(JSON.stringify(asked))?.[1],
    );
    assert.deepEqual(offsets, ['0', '100', '100', '200']);
  },
  { ...inCampaign({ referral_campaign_rules_shown: 'true' }), ...notStarted },
);

journey(
  'without a CRM code no board is asked for, and without a link none is copied',
  async (page) => {
    const mend = await fail(LINK);
    await openRoute(page, { name: 'ReferralCampaign' });
    await sees(page, /^Nothing here yet/);
    await button(page, 'Try again').waitFor();
    await seesDisabled(button(page, 'Copy link'));
    await mend();
    await press(page, 'Try again');
    await press(page, 'Copy link');
    await sees(page, 'Successfully copied');
    assert.deepEqual(await requestsTo('GET */users/leaderboard/*'), []);
  },
  {
    ...inCampaign({ referral_campaign_rules_shown: 'true' }),
    ...notStarted,
    setUp: () => askBackend('POST', '/dev/profile', { person: 'wira', profile: { crmCode: '' } }),
  },
);
