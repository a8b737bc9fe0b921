/*
 * Reads the product story as a customer, a visitor from Taiwan, a patient and a guest, and checks
 * layout, prices and the way out when the story does not load. The story is made to fail in two
 * places: at the back-end, which can refuse or hold a request, or in the browser, which answers by
 * itself with a chosen body. Either has to be arranged before the route is opened, since opening
 * it is what asks for the story.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, notStarted, openRoute, turnTo } from '../app';
import { fail, hang, waitForRequests } from '../requests';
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
import { stored } from './steps';

const route = { name: 'InvisibleBraces', params: { source: 'VEVozuzuza' } } as const;
const STORY = '/ims/v1/common/aligner-story';
const START = 'Take the free smile assessment';

/** Opens each note, which has to be whole on the screen and over all else. */
const readNotes = async (page: Page) => {
  // The position in the list picks the mark, so the words have to stand in the order of the marks
  // on the page.
  for (const [index, words] of ['The six upper', 'A second set'].entries()) {
    const mark = button(page, 'Explanation').nth(index);
    // In the middle of the screen the note has room on either side; at an edge it could be cut off
    // for no fault of its own.
    await mark.evaluate((element) => element.scrollIntoView({ block: 'center' }));
    await click(mark);
    const isOnTop = await page.getByText(words).evaluate((note: HTMLElement) => {
      // elementFromPoint passes over elements that take no pointer events, so the note has to take
      // them while it is measured.
      note.style.pointerEvents = 'auto';
      const { left, right, top, bottom } = note.getBoundingClientRect();
      // Tries the four corners, one pixel inside. A corner beyond the screen gives null and a
      // covered one gives another element, so both count as failures.
      return [left + 1, right - 1].every((x) =>
        [top + 1, bottom - 1].every((y) => note.ownerDocument.elementFromPoint(x, y) === note),
      );
    });
    assert.ok(isOnTop, `"${words}" is covered or cut off`);
    // Closes the note again, so that it cannot lie over the next one.
    await click(mark);
  }
};

journey(
  'a customer reads the story and starts the journey',
  async (page) => {
    await sees(page, 'A smile that feels like you');
    // The price is that of the settings, which are asked for whenever the app comes back.
    await turnTo(page, 'hidden');
    await turnTo(page, 'visible');
    await sees(page, 'From S$3,591.00');
    await sees(page, /^SGD 3,591$/);
    const slider = page.getByRole('slider').first();
    // Drags from 175 to 70. On a picture 350 wide that is from the middle to a fifth, hence the 20
    // below.
    await slider.hover({ position: { x: 175, y: 60 } });
    await page.mouse.down();
    await slider.hover({ position: { x: 70, y: 60 } });
    await page.mouse.up();
    await page.locator('[role=slider][aria-valuenow="20"]').waitFor();
    await checkAccessibility(page);

    // Four cards, and a set of one height means that all are equally tall. It is tried again
    // because the layout may still be settling.
    await eventually(async () => {
      const cards = await page
        .getByTestId('smile-step')
        .evaluateAll((all) => all.map((card) => card.clientHeight));
      assert.deepEqual([cards.length, new Set(cards).size], [4, 1]);
    });
    await readNotes(page);
    // Reading the notes has scrolled the page, and the band must still be at the top edge of the
    // screen.
    await eventually(async () =>
      assert.equal((await page.getByTestId('top-band').boundingBox())?.y, 0),
    );
    await seesNo(page.getByText('Extra'));
    await press(page, 'Pay monthly');
    await seesCount(page.getByText('For 24 months, without interest'), 2);
    await press(page, 'East');
    await sees(page, 'Tampines');

    await press(page, START);
    await page.waitForURL(/\/Aligner/);
  },
  { route, signedInAs: 'aisyah', stored },
);

journey(
  'Taiwan has a third product line and no sliders, also on a narrow phone',
  async (page) => {
    await sees(page, 'Bite problems');
    await seesCount(page.getByText('Everything included'), 3);
    await seesNo(page.getByText('See what a few months can do'));
    await readNotes(page);
  },
  {
    route,
    stored,
    device: { viewport: { width: 320, height: 640 } },
    // The country is set before the app starts, as it decides which story is told.
    setUp: () => askBackend('POST', '/dev/country', { countryCode: 'TW' }),
  },
);

journey(
  'a patient has no button; a story that fails or is empty leads back and takes its alert along',
  async (page) => {
    await sees(page, 'Which one is yours?');
    await seesNo(button(page, START));

    // The story was already shown once, so the failure also proves that nothing older is put in
    // its place.
    const mend = await fail(STORY);
    await openRoute(page, route);
    await press(page, 'Back to Shop');
    await arrivesAt(page, 'NewHome');
    await mend();

    await page.route('**/aligner-story?*', (request) => request.fulfill({ json: {} }));
    await openRoute(page, route);
    await button(page, 'Back to Shop').waitFor();
    // The first time the alert's own button led away; this time the browser does, and the alert
    // must not stay behind on the home screen.
    await browserBack(page);
    await arrivesAt(page, 'NewHome');
    await button(page, 'Back to Shop').waitFor({ state: 'detached' });
  },
  { route, signedInAs: 'wira', stored },
);

journey(
  'a story with one section shows that alone; a failure after leaving raises no alert',
  async (page) => {
    await page.route('**/aligner-story?*', (request) =>
      request.fulfill({
        json: { comparisonTable: { dorvikClear: { list: [{ text: 'Small gaps' }] } } },
      }),
    );
    await openRoute(page, route);
    await sees(page, 'Small gaps');
    // Sections without content must not leave their headings behind.
    await seesNo(page.getByRole('heading'));

    // While the browser answers by itself the back-end gets no request, and there would be nothing
    // to hold.
    await page.unrouteAll();
    const refuse = await hang(STORY, { status: 500 });
    await openRoute(page, route);
    // The request has to be under way before the page is left. The earlier one was answered in the
    // browser and does not count here.
    await waitForRequests(STORY);
    await browserBack(page);
    await arrivesAt(page, 'NewHome');
    await refuse();
    // Another screen is opened after the refusal, which gives a stray alert time to appear before
    // its absence is checked.
    await press(page, 'Profile');
    await arrivesAt(page, 'AuthenticationScreen');
    await seesNo(button(page, 'Back to Shop'));
  },
  { stored, ...notStarted },
);
