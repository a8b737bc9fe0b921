import assert from 'node:assert/strict';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, leaveFor, openApp, openRoute } from '../app';
import { fail, requestsTo, waitForRequests } from '../requests';
import {
  arrivesAt,
  boxOf,
  button,
  click,
  press,
  pressEnter,
  sees,
  seesChecked,
  seesCount,
  seesNo,
} from '../steps';
import { atHome } from './steps';

const inbox = (person: string) =>
  ({
    ...atHome(person, { tm_progress_guided: 'true' }),
    route: { name: 'Notifications' },
  }) as const;

const pages = 'GET */notification/user/*';

journey(
  'the inbox is paged through, a row is opened, and all are marked read',
  async (page) => {
    const rows = page.getByTestId(/read-row$/);
    const unread = page.getByTestId('unread-row');
    const tip = page.getByRole('button', { name: /Keep your aligners in/ }).first();

    await fail('PUT */notification/read/*', { times: 1 });
    await pressEnter(tip);
    await press(page, 'OK');
    await seesCount(unread, 3);
    await click(tip);
    await unread.nth(2).waitFor({ state: 'detached' });
    await page.locator('img[src*="products/retainers"]').waitFor({ state: 'attached' });
    const link = await boxOf(button(page, 'OPEN LINK'));
    assert.ok(link.y + link.height <= (await boxOf(button(page, 'Home'))).y);
    await checkAccessibility(page);
    await pressEnter(button(page, 'OPEN LINK'));
    await page.locator('iframe[src*="aligner-care"]').waitFor();
    await press(page, 'Back');
    await click(page.getByText('Switch aligner set'));
    await button(page, 'OPEN LINK').waitFor({ state: 'detached' });

    await rows.nth(9).scrollIntoViewIfNeeded();
    await rows.nth(13).scrollIntoViewIfNeeded();
    await seesCount(rows, 14);
    assert.equal((await requestsTo(pages)).length, 2);

    await fail('PUT */notification/read-all', { times: 1 });
    await press(page, 'Mark all as read');
    await press(page, 'OK');
    await seesCount(unread, 2);
    await page.getByTestId('profile-dot').waitFor();
    await press(page, 'Mark all as read');
    await page.getByTestId('profile-dot').waitFor({ state: 'detached' });
    await waitForRequests(pages, 3);
    await seesNo(unread);
  },
  {
    ...inbox('wira'),
    device: { viewport: { width: 390, height: 640 } },
    // Where nobody refers friends, no news of it keeps the profile's dot.
    setUp: () =>
      askBackend('POST', '/dev/profile', { person: 'wira', profile: { countryId: 'ID' } }),
  },
);

journey(
  'one press tries all again that failed to load, and the reminder is edited',
  async (page) => {
    await button(page, 'Try again').nth(1).waitFor();
    await press(page, 'OK');
    await press(page, 'OK');
    await seesNo(page.getByText(/No items to display|Same day/));
    await click(button(page, 'Try again').last());
    await sees(page, 'Time to switch');
    await sees(page, 'Same day, 09:00 am');

    await press(page, 'Edit');
    await click(page.getByRole('checkbox', { name: 'Day before' }));
    await page.getByRole('slider', { name: 'Min' }).press('ArrowDown');
    await press(page, 'Next');
    await sees(page, 'Same day, Day before, 09:01 am');
  },
  {
    ...inbox('wira'),
    setUp: async () => {
      await fail(pages, { times: 1 });
      await fail('GET */notification-setting', { times: 1 });
    },
  },
);

journey(
  'the reminder is edited as another device has left it',
  async (page) => {
    const dayBefore = { name: 'Day before' };
    const other = await openApp(inbox('wira'));
    await press(other, 'Edit');
    await click(other.getByRole('checkbox', dayBefore));
    await press(other, 'Next');
    await sees(other, 'Same day, Day before');
    await other.context().close();
    await leaveFor(page, { hours: 1 });
    await press(page, 'Edit');
    await seesChecked(page.getByRole('checkbox', dayBefore), true);
  },
  inbox('wira'),
);

journey(
  'a survey is started from the inbox, and does not come back once it is answered',
  async (page) => {
    const start = async () => {
      await click(page.getByText('How did we do?'));
      await press(page, 'START SURVEY');
      await arrivesAt(page, 'TMMyProgress');
    };
    await start();
    await click(page.getByRole('radio', { name: '6', exact: true }));
    await checkAccessibility(page);
    await page.getByRole('textbox').fill('Slow replies');
    await press(page, 'Next');
    await sees(page, 'What could we do better?');
    await page.getByRole('textbox').fill('Evening visits');
    await press(page, 'Submit');
    await button(page, 'Submit').waitFor({ state: 'detached' });
    assert.deepEqual(await requestsTo('GET */notification-setting'), []);

    await openRoute(page, { name: 'Notifications' });
    await start();
    await sees(page, 'All done!');
  },
  inbox('winnie'),
);

journey(
  'a list of one page is loaded again after all are marked read',
  async (page) => {
    await sees(page, 'How did we do?');
    await askBackend('POST', '/dev/inbox-row', {
      person: 'winnie',
      title: 'One more question',
      type: 'NPS_SURVEY',
    });
    await press(page, 'Mark all as read');
    await sees(page, 'One more question');
    await seesNo(page.getByTestId('unread-row'));
  },
  { ...atHome('winnie'), route: { name: 'Surveys' } },
);

journey(
  'a list without surveys says so',
  async (page) => {
    await sees(page, 'No items to display');
    await seesNo(button(page, 'Mark all as read'));
    await checkAccessibility(page);
  },
  { ...atHome('wira'), route: { name: 'Surveys' } },
);
