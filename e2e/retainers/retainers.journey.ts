/*
 * Follows the retainer page and the purchase history that leads to it, for a patient who has
 * bought retainers and one who has none. The journeys open a screen by link, route or tab, make
 * the back-end fail, hang or answer sparsely where that matters, and check that the screen
 * recovers and leads on to the right place. Failures for the first load are set up before the page
 * opens; later ones are ordered just before the press that asks again.
 */
import assert from 'node:assert/strict';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, notStarted, openRoute } from '../app';
import { opensOutside } from '../home/steps';
import { fail, hang, waitForEvents, waitForRequests } from '../requests';
import {
  arrivesAt,
  browserBack,
  button,
  click,
  eventually,
  press,
  sees,
  seesCount,
  seesNo,
} from '../steps';
import { linkTo, stored } from './steps';

const path = linkTo('retainer-journey');
/**
 * A path without a method, so failures and counts apply to whatever method is used.
 */
const RETAINER = '/dleads/v1/integrations/salesforce/userdetails/my/retainer';

journey(
  'a patient with retainers tries a failed load again, and reads about them',
  async (page) => {
    await button(page, 'Try again').waitFor();
    // A failed load must not pass for a patient without retainers, who would be invited to order.
    await seesNo(button(page, 'Order retainers'));
    await fail(RETAINER, { times: 1, noAnswer: true });
    await press(page, 'Try again');
    // Failed requests count too: the one from the set-up and this one make 2. The wait makes sure
    // that the lost answer has been used up before the next try.
    await waitForRequests(RETAINER, 2);
    await press(page, 'Try again');
    await sees(page, 'PAID');
    await sees(page, /^\d\d\/\d\d\/\d{4}$/);
    await checkAccessibility(page);

    await press(page, 'Find out more');
    await sees(page, 'Everything about retainers');
    // Both are looked up afresh at each use, so the numbers shift as sections open. If all begin
    // closed, nth(1) opens the second section; of those still closed, nth(2) is then the fourth.
    const [closed, open] = [
      page.getByRole('button', { expanded: false }),
      page.getByRole('button', { expanded: true }),
    ];
    await click(closed.nth(1));
    await click(closed.nth(2));
    await open.nth(1).waitFor();
    await checkAccessibility(page);
    // Closes one of the two and leaves the other open: sections do not depend on each other.
    await click(open.first());
    await seesCount(open, 1);

    await press(page, 'Back Icon');
    await arrivesAt(page, 'RetainerJourney');
    // Although a link opened the page directly, there is a screen to go back to.
    await browserBack(page);
    await arrivesAt(page, 'MyProfile');
  },
  { path, signedInAs: 'winnie', stored, setUp: () => fail(RETAINER, { times: 1 }) },
);

journey(
  'a patient without retainers sees an unread message, and orders in the chat',
  async (page) => {
    await sees(page, 'Get your Dorvik retainers!');
    await checkAccessibility(page);
    const dot = page.getByTestId('unread-dot');
    await seesNo(dot);
    await askBackend('POST', '/dev/chat-message', { to: 'wira', text: 'How are you getting on?' });
    await dot.waitFor();

    // The wait begins before the press, or a quick request would be gone before anybody listened.
    const marked = page.waitForRequest(
      (request) => request.postData()?.includes('"retainer_flow":true') === true,
    );
    await press(page, 'Order retainers');
    await marked;
    await sees(page, 'How are you getting on?');
    await press(page, 'Close the chat');
    // Reading the message in the chat is what clears the dot.
    await dot.waitFor({ state: 'detached' });

    await press(page, 'Chat Icon');
    await arrivesAt(page, 'IntercomChatInfo');
    assert.equal((await waitForEvents('Chat Opened'))[0]?.screen, 'RetainerJourney');
  },
  { path, signedInAs: 'wira', stored },
);

journey(
  'the purchase history is tried again after a failure, and filtered by each chip',
  async (page) => {
    await press(page, 'Profile');
    await arrivesAt(page, 'MyProfile');
    // Without a number of times the failure lasts until mend is called, however often the app asks
    // by itself.
    const mend = await fail('/control-panel/v1/order/my/history');
    await press(page, 'Purchase History');
    await button(page, 'Try again').waitFor();
    // A failure must not look like an empty history.
    await seesNo(page.getByText('No Orders to show'));
    await mend();
    await press(page, 'Try again');

    // The pattern minds capitals, so it finds the purchase Invisible braces but not the chip
    // Invisible Braces.
    const details = page
      .getByText(/^(\d+ (pair|item)s?|Invisible braces)$/)
      .filter({ visible: true });
    await details.first().waitFor();
    await checkAccessibility(page);
    // The first entry is the chip, the rest are the details left visible, in order. All comes last
    // and shows that a filter can be taken back.
    for (const [chip, ...expected] of [
      ['Retainers', '1 pair', '2 pairs'],
      ['Whitening Pen', '3 items'],
      ['Invisible Braces', 'Invisible braces'],
      ['All', '1 pair', '2 pairs', '3 items', 'Invisible braces'],
    ] as const) {
      await press(page, chip);
      await eventually(async () => assert.deepEqual(await details.allTextContents(), expected));
    }
  },
  { signedInAs: 'winnie', stored },
);

journey(
  'with the web application on, each purchase leads where it belongs',
  async (page) => {
    // A part of the name is enough here, so a row is found by its detail.
    const row = (name: string) => page.getByRole('button', { name });
    await click(row('3 items'));
    await waitForRequests('POST /ums/v1/users/temp-auth-token');
    await page.getByRole('progressbar').waitFor({ state: 'hidden' });
    await seesNo(page.locator('iframe'));

    await click(row('1 pair'));
    await arrivesAt(page, 'RetainerJourney');
    await press(page, 'Back Icon');
    await press(page, 'Purchase History');
    // From here the answer is held back, so that the patient can leave while it is under way.
    const answer = await hang('POST /ums/v1/users/temp-auth-token');
    await click(row('1 pair'));
    // The count includes the clicks on 3 items and on 1 pair before, so the held request is the
    // third.
    await waitForRequests('POST /ums/v1/users/temp-auth-token', 3);
    await browserBack(page);
    await arrivesAt(page, 'MyProfile');
    await answer();
    // The late answer must not pull the patient from the profile to the retainer page.
    await arrivesAt(page, 'MyProfile');
    await press(page, 'Purchase History');
    await click(row('Aligner treatment'));
    await page.locator('iframe[src*="page_type=retainer"]').waitFor();
    // The text comes from inside the frame and shows that the token was accepted there.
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
    // Has to be in place before the route opens. The answer has an amount and a status but no
    // date, and a made-up date would match the pattern below.
    await page.route(`**${RETAINER}`, (request) =>
      request.fulfill({ json: { data: { amount: 480, payment_status: 'COMPLETED' } } }),
    );
    await openRoute(page, { name: 'RetainerJourney' });
    await sees(page, 'COMPLETED');
    await seesNo(page.getByText(/^\d\d\/\d\d\/\d{4}$/));
    const opened = (name: string) => opensOutside(page, () => press(page, name));
    assert.match(await opened('Shop now'), /shopall$/);
    assert.match(await opened('Follow us on social media'), /\.SG$/);
    await press(page, 'Referral Gift Icon');
    await arrivesAt(page, 'ReferAFriend');
    assert.equal((await waitForEvents('Referral Card Clicked'))[0]?.icon_screen, 'RetainerJourney');
  },
  { signedInAs: 'winnie', stored, ...notStarted },
);

journey(
  'in Indonesia the header has neither the gift nor the chat',
  async (page) => {
    await sees(page, 'Get your Dorvik retainers!');
    // The wait before it matters: on a page not yet drawn the buttons would be missing anyway.
    await seesNo(page.getByRole('button', { name: /Gift Icon|Chat Icon/ }));
  },
  {
    path,
    signedInAs: 'wira',
    stored,
    setUp: () =>
      askBackend('POST', '/dev/profile', { person: 'wira', profile: { countryId: 'ID' } }),
  },
);
