import assert from 'node:assert/strict';
import type { Page, Route } from 'playwright-core';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, openRoute, turnTo } from '../app';
import { fail } from '../requests';
import { button, sees, shows, stored } from './steps';

const route = { name: 'InvisibleBraces', params: { source: 'VEVozuzuza' } } as const;
const START = 'Take the free smile assessment';

/** Opens each note, which has to be whole on the screen and over all else. */
const readNotes = async (page: Page) => {
  for (const [index, words] of ['The six upper', 'A second set'].entries()) {
    const mark = button(page, 'Explanation').nth(index);
    await mark.evaluate((element) => element.scrollIntoView({ block: 'center' }));
    await mark.click();
    const isOnTop = await page.getByText(words).evaluate((note: HTMLElement) => {
      note.style.pointerEvents = 'auto';
      const { left, right, top, bottom } = note.getBoundingClientRect();
      return [left + 1, right - 1].every((x) =>
        [top + 1, bottom - 1].every((y) => note.ownerDocument.elementFromPoint(x, y) === note),
      );
    });
    assert.ok(isOnTop, `"${words}" is covered or cut off`);
    await mark.click();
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
    await slider.hover({ position: { x: 175, y: 60 } });
    await page.mouse.down();
    await slider.hover({ position: { x: 70, y: 60 } });
    await page.mouse.up();
    await page.locator('[role=slider][aria-valuenow="20"]').waitFor();
    await checkAccessibility(page);

    const cards = await page
      .getByTestId('smile-step')
      .evaluateAll((all) => all.map((card) => card.clientHeight));
    assert.deepEqual([cards.length, new Set(cards).size], [4, 1]);
    await readNotes(page);
    assert.equal((await page.getByTestId('top-band').boundingBox())?.y, 0);
    assert.equal(await page.getByText('Extra').count(), 0);
    await button(page, 'Pay monthly').click();
    assert.equal(await page.getByText('For 24 months, without interest').count(), 2);
    await button(page, 'East').click();
    await sees(page, 'Tampines');

    await button(page, START).click();
    await page.waitForURL(/\/Aligner/);
  },
  { route, signedInAs: 'aisyah', stored },
);

journey(
  'Taiwan has a third product line and no sliders, also on a narrow phone',
  async (page) => {
    await sees(page, 'Bite problems');
    assert.equal(await page.getByText('Everything included').count(), 3);
    assert.equal(await page.getByText('See what a few months can do').count(), 0);
    await readNotes(page);
  },
  {
    route,
    stored,
    device: { viewport: { width: 320, height: 640 } },
    setUp: () => askBackend('POST', '/dev/country', { countryCode: 'TW' }),
  },
);

journey(
  'a patient has no button; a story that fails or is empty leads back and takes its alert along',
  async (page) => {
    await sees(page, 'Which one is yours?');
    assert.equal(await button(page, START).count(), 0);

    const mend = await fail('/ims/v1/common/aligner-story');
    await openRoute(page, route);
    await button(page, 'Back to Shop').click();
    await shows(page, 'NewHome');
    await mend();

    await page.route('**/aligner-story?*', (request) => request.fulfill({ json: {} }));
    await openRoute(page, route);
    await button(page, 'Back to Shop').waitFor();
    await page.goBack();
    await shows(page, 'NewHome');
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
    assert.equal(await page.getByRole('heading').count(), 0);

    const asked = new Promise<Route>((resolve) => void page.route('**/aligner-story?*', resolve));
    await openRoute(page, route);
    const request = await asked;
    await page.goBack();
    await shows(page, 'NewHome');
    await request.fulfill({ status: 500, json: {} });
    await button(page, 'Profile').click();
    await shows(page, 'AuthenticationScreen');
    assert.equal(await button(page, 'Back to Shop').count(), 0);
  },
  { stored },
);
