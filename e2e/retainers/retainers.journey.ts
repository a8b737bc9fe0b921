import assert from 'node:assert/strict';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, openRoute } from '../app';
import { opensOutside } from '../home/steps';
import { fail, waitForEvents, waitForRequests } from '../requests';
import { button, linkTo, sees, shows, stored } from './steps';

const path = linkTo('retainer-journey');
const RETAINER = '/dleads/v1/integrations/salesforce/userdetails/my/retainer';

journey(
  'a patient with retainers tries a failed load again, and reads about them',
  async (page) => {
    await button(page, 'Try again').waitFor();
    assert.equal(await button(page, 'Order retainers').count(), 0);
    await fail(RETAINER, { times: 1, noAnswer: true });
    await button(page, 'Try again').click();
    await waitForRequests(RETAINER, 2);
    await button(page, 'Try again').click();
    await sees(page, 'PAID');
    await sees(page, /^\d\d\/\d\d\/\d{4}$/);
    await checkAccessibility(page);

    await button(page, 'Find out more').click();
    await sees(page, 'Everything about retainers');
    const [closed, open] = [
      page.getByRole('button', { expanded: false }),
      page.getByRole('button', { expanded: true }),
    ];
    await closed.nth(1).click();
    await closed.nth(2).click();
    await open.nth(1).waitFor();
    await checkAccessibility(page);
    await open.first().click();
    assert.equal(await open.count(), 1);

    await button(page, 'Back Icon').click();
    await shows(page, 'RetainerJourney');
    await page.goBack();
    await shows(page, 'MyProfile');
  },
  { path, signedInAs: 'winnie', stored, setUp: () => fail(RETAINER, { times: 1 }) },
);

journey(
  'a patient without retainers sees an unread message, and orders in the chat',
  async (page) => {
    await sees(page, 'Get your Dorvik retainers!');
    await checkAccessibility(page);
    const dot = page.getByTestId('unread-dot');
    assert.equal(await dot.count(), 0);
    await askBackend('POST', '/dev/chat-message', { to: 'wira', text: 'How are you getting on?' });
    await dot.waitFor();

    const marked = page.waitForRequest(
      (request) => request.postData()?.includes('"retainer_flow":true') === true,
    );
    await button(page, 'Order retainers').click();
    await marked;
    await sees(page, 'How are you getting on?');
    await button(page, 'Close the chat').click();
    await dot.waitFor({ state: 'detached' });

    await button(page, 'Chat Icon').click();
    await shows(page, 'IntercomChatInfo');
    assert.equal((await waitForEvents('Chat Opened'))[0]?.screen, 'RetainerJourney');
  },
  { path, signedInAs: 'wira', stored },
);

journey(
  'the purchase history is tried again after a failure, and filtered by each chip',
  async (page) => {
    await button(page, 'Profile').click();
    await shows(page, 'MyProfile');
    const mend = await fail('/control-panel/v1/order/my/history');
    await button(page, 'Purchase History').click();
    await button(page, 'Try again').waitFor();
    assert.equal(await page.getByText('No Orders to show').count(), 0);
    await mend();
    await button(page, 'Try again').click();

    const details = page
      .getByText(/^(\d+ (pair|item)s?|Invisible braces)$/)
      .filter({ visible: true });
    await details.first().waitFor();
    await checkAccessibility(page);
    for (const [chip, ...expected] of [
      ['Retainers', '1 pair', '2 pairs'],
      ['Whitening Pen', '3 items'],
      ['Invisible Braces', 'Invisible braces'],
      ['All', '1 pair', '2 pairs', '3 items', 'Invisible braces'],
    ] as const) {
      await button(page, chip).click();
      assert.deepEqual(await details.allTextContents(), expected);
    }
  },
  { signedInAs: 'winnie', stored },
);

journey(
  'with the web application on, each purchase leads where it belongs',
  async (page) => {
    const row = (name: string) => page.getByRole('button', { name });
    await row('3 items').click();
    await waitForRequests('POST /ums/v1/users/temp-auth-token');
    await page.getByRole('progressbar').waitFor({ state: 'hidden' });
    assert.equal(await page.locator('iframe').count(), 0);

    await row('1 pair').click();
    await shows(page, 'RetainerJourney');
    await button(page, 'Back Icon').click();
    await button(page, 'Purchase History').click();
    await row('Aligner treatment').click();
    await page.locator('iframe[src*="page_type=retainer"]').waitFor();
    await page.frameLocator('iframe').getByText('You are signed in.').waitFor();
  },
  {
    route: { name: 'PurchaseHistory' },
    signedInAs: 'winnie',
    stored,
    setUp: () => askBackend('POST', '/dev/web-application', { enabled: true }),
  },
);

journey(
  'a purchase without a date shows none, and banners and gift lead on',
  async (page) => {
    await page.route(`**${RETAINER}`, (request) =>
      request.fulfill({ json: { data: { amount: 480, payment_status: 'COMPLETED' } } }),
    );
    await openRoute(page, { name: 'RetainerJourney' });
    await sees(page, 'COMPLETED');
    assert.equal(await page.getByText(/^\d\d\/\d\d\/\d{4}$/).count(), 0);
    const opened = (name: string) => opensOutside(page, () => button(page, name).click());
    assert.match(await opened('Shop now'), /shopall$/);
    assert.match(await opened('Follow us on social media'), /\.SG$/);
    await button(page, 'Referral Gift Icon').click();
    await shows(page, 'ReferAFriend');
    assert.equal((await waitForEvents('Referral Card Clicked'))[0]?.icon_screen, 'RetainerJourney');
  },
  { signedInAs: 'winnie', stored },
);

journey(
  'in Indonesia the header has neither the gift nor the chat',
  async (page) => {
    await sees(page, 'Get your Dorvik retainers!');
    assert.equal(await page.getByRole('button', { name: /Gift Icon|Chat Icon/ }).count(), 0);
  },
  {
    path,
    signedInAs: 'wira',
    stored,
    setUp: () =>
      askBackend('POST', '/dev/profile', { person: 'wira', profile: { countryId: 'ID' } }),
  },
);
