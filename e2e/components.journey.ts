import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';

import { journey } from './app';
import { boxOf, click, eventually, seesNo } from './steps';

const gallery = (section: string) => ({ path: `/development/components?section=${section}` });

/** A finger on the thumb, moved along by this share of the rail. */
const touchThumb = async (page: Page, thumb: Locator) => {
  const box = await boxOf(thumb);
  const finger = await page.context().newCDPSession(page);
  const reach = box.width - box.height;
  // The thumb stands at the end of the strip, whose hidden part lies before the rail.
  const from = box.x + reach + box.height / 2;
  const y = box.y + box.height / 2;
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd' | 'touchCancel', x?: number) =>
    finger.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: x === undefined ? [] : [{ x, y }],
    });

  await touch('touchStart', from);
  return {
    move: async (share: number) => {
      for (let step = 1; step <= 10; step++) {
        await touch('touchMove', from + (reach * share * step) / 10);
      }
    },
    lift: () => touch('touchEnd'),
    takeAway: () => touch('touchCancel'),
  };
};

const drag = async (page: Page, thumb: Locator, share: number) => {
  const finger = await touchThumb(page, thumb);
  await finger.move(share);
  await finger.lift();
};

journey(
  'no accent of a Vietnamese capital is cut off',
  async (page) => {
    const title = page.getByRole('heading', { name: 'Lỗi' });
    const { x, y, width, height } = await boxOf(title);
    const picture = () =>
      page.screenshot({ clip: { x, y: y - 8, width, height: height + 16 }, scale: 'css' });
    const shown = await picture();
    await title.evaluate((text) => (text.style.overflow = 'visible'));
    assert.ok((await picture()).equals(shown));
  },
  gallery('pages&language=vi'),
);

journey(
  'a rail is swiped',
  async (page) => {
    await page.getByTestId('swipe-thumb').nth(3).waitFor();
    const [resetting, staying, loading, disabled] = await page.getByTestId('swipe-thumb').all();
    assert.ok(resetting && staying && loading && disabled);
    const placeOf = async (thumb: Locator) => Math.round((await boxOf(thumb)).x);
    const start = await placeOf(resetting);

    await click(resetting);
    await page.getByText('Confirmed 0 times. Let go too early').waitFor();
    await drag(page, resetting, 0.4);
    await page.getByText('Confirmed 0 times. Let go too early').waitFor();

    await drag(page, resetting, 1);
    await page.getByText('Confirmed 1 times. Confirmed').waitFor();

    const finger = await touchThumb(page, staying);
    await finger.move(0.95);
    await finger.takeAway();
    await eventually(async () =>
      assert.equal(await placeOf(staying), start, 'a touch that is taken away confirms nothing'),
    );

    await drag(page, staying, 0.8);
    await page.getByText('Confirmed 2 times').waitFor();
    await eventually(async () => assert.notEqual(await placeOf(staying), start));

    await drag(page, loading, 1);
    await drag(page, disabled, 1);
    await eventually(async () => assert.equal(await placeOf(loading), start));
    await page.getByText('Confirmed 2 times').waitFor();
  },
  gallery('buttons'),
);

journey(
  'a wheel is turned by finger, mouse wheel and keys',
  async (page) => {
    const hours = page.getByRole('slider').first();
    const box = await boxOf(hours);
    const x = box.x + box.width / 2;
    const y = box.y + box.height / 2;

    await page.touchscreen.tap(x, y + 38);
    await page.getByText('Picked 09:30 am').waitFor();
    await page.mouse.move(x, y);
    await page.mouse.wheel(0, 120);
    await page.getByText('Picked 10:30 am').waitFor();
    await hours.press('End');
    await hours.press('ArrowDown');
    await page.getByText('Picked 00:30 am').waitFor();

    // Thai has the longest months.
    const january = page.getByText('มกราคม', { exact: true });
    assert.ok(await january.evaluate((name) => name.scrollWidth <= name.clientWidth));
  },
  gallery('wheels&language=th'),
);

journey(
  'a list is walked through and answered by the keys, and closed by Escape',
  async (page) => {
    const list = page.getByRole('combobox').first();
    const options = page.getByRole('option');
    const inFocus = page.locator(':focus');
    await list.press('Enter');
    for (const [key, place] of [
      ['ArrowDown', options.nth(1)],
      ['End', options.last()],
      ['ArrowUp', options.nth(-2)],
      ['Home', options.first()],
      ['j', options.filter({ hasText: 'Japan' })],
    ] as const) {
      await options.and(inFocus).press(key);
      await place.and(inFocus).waitFor();
    }
    await options.and(inFocus).press('Space');
    await page.getByRole('combobox', { name: 'Japan' }).first().waitFor();
    await list.press('Space');
    await options.filter({ hasText: 'Japan' }).and(inFocus).press('Escape');
    await seesNo(page.getByRole('option'));
    await eventually(async () =>
      assert.ok(await list.evaluate((element) => element === document.activeElement)),
    );
  },
  gallery('fields'),
);
