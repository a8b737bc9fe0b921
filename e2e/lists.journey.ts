import type { Page } from 'playwright-core';

import { journey } from './app';
import { boxOf, button, press, pressEnter, seesNo } from './steps';

const path = '/development/components?section=lists';
const row = (page: Page, number: number, load: number) =>
  page.getByText(`Row ${number} of load ${load}`);

const pullDown = async (page: Page, load: number) => {
  const box = await boxOf(row(page, 1, load));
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
    await pressEnter(button(page, 'Refresh'));
    await row(page, 1, 3).waitFor();
  },
  { path },
);

journey(
  'with a mouse a list is refreshed and scrolled on, and what failed is tried again',
  async (page) => {
    await row(page, 1, 1).waitFor();
    await press(page, 'Refresh');
    await row(page, 1, 2).waitFor();

    await press(page, 'Fail from now on');
    await row(page, 15, 2).scrollIntoViewIfNeeded();
    await button(page, 'Try again').waitFor();
    await press(page, 'Answer again');
    await press(page, 'Try again');
    await row(page, 16, 2).waitFor();

    await press(page, 'Fail from now on');
    await press(page, 'Show an empty list');
    await page.getByRole('alert').getByText('Please try again').waitFor();
    await seesNo(page.getByText('No items to display'));
    await press(page, 'Answer again');
    await press(page, 'Try again');
    await page.getByText('No items to display').waitFor();
  },
  { path, device: { hasTouch: false, isMobile: false } },
);
