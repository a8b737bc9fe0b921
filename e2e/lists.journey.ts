import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { journey } from './app';

const path = '/development/components?section=lists';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const row = (page: Page, number: number, load: number) =>
  page.getByText(`Row ${number} of load ${load}`);

const pullDown = async (page: Page, load: number) => {
  const box = await row(page, 1, load).boundingBox();
  assert.ok(box);
  const finger = await page.context().newCDPSession(page);
  for (let way = 0; way <= 160; way += 20)
    await finger.send('Input.dispatchTouchEvent', {
      type: way ? 'touchMove' : 'touchStart',
      touchPoints: [{ x: box.x + 20, y: box.y + way }],
    });
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
};

journey(
  'a list is refreshed by a finger and by the keyboard',
  async (page) => {
    await pullDown(page, 1);
    await row(page, 1, 2).waitFor();
    await button(page, 'Refresh').press('Enter');
    await row(page, 1, 3).waitFor();
  },
  { path },
);

journey(
  'with a mouse a list is refreshed and scrolled on, and what failed is tried again',
  async (page) => {
    await row(page, 1, 1).waitFor();
    await button(page, 'Refresh').click();
    await row(page, 1, 2).waitFor();

    await button(page, 'Fail from now on').click();
    await row(page, 15, 2).scrollIntoViewIfNeeded();
    await button(page, 'Try again').waitFor();
    await button(page, 'Answer again').click();
    await button(page, 'Try again').click();
    await row(page, 16, 2).waitFor();

    await button(page, 'Fail from now on').click();
    await button(page, 'Show an empty list').click();
    await page.getByRole('alert').getByText('Please try again').waitFor();
    assert.equal(await page.getByText('No items to display').count(), 0);
    await button(page, 'Answer again').click();
    await button(page, 'Try again').click();
    await page.getByText('No items to display').waitFor();
  },
  { path, device: { hasTouch: false, isMobile: false } },
);
