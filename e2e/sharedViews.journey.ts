import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';

import { journey } from './app';
import { boxOf, click, eventually, seesCount, seesDisabled, seesNo } from './steps';

const section = (name: string) => ({ path: `/development/components?section=${name}` });

type Fingers = [x: number, y: number][];

/** Puts fingers on a place, measured from its middle, and moves them; gives what lifts them. */
const touch = async (place: Locator, from: Fingers, to: Fingers) => {
  await place.scrollIntoViewIfNeeded();
  const box = await boxOf(place);
  const phone = await place.page().context().newCDPSession(place.page());
  for (let step = 0; step <= 5; step += 1)
    await phone.send('Input.dispatchTouchEvent', {
      type: step === 0 ? 'touchStart' : 'touchMove',
      touchPoints: from.map(([x, y], id) => {
        const [endX, endY] = to[id] ?? [x, y];
        return {
          id,
          x: box.x + box.width / 2 + x + ((endX - x) * step) / 5,
          y: box.y + box.height / 2 + y + ((endY - y) * step) / 5,
        };
      }),
    });
  return () => phone.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
};

const drag = async (...way: Parameters<typeof touch>) => (await touch(...way))();
const apart = (by: number): Fingers => [
  [-by, 0],
  [by, 0],
];

journey(
  'a day is chosen by finger and keys, and months turn by arrow, swipe and from outside',
  async (page) => {
    const day = (date: string) => page.getByTestId(`day-${date}`);
    const title = (name: string) => page.getByRole('heading', { name, exact: true }).waitFor();
    await seesDisabled(day('2024-05-03'));
    await seesDisabled(page.getByLabel('Wednesday, May 22, 2024, Two slots'));
    await day('2024-05-31').tap();
    await page.getByText('Chosen: 2024-05-31').waitFor();

    await day('2024-05-31').press('ArrowRight');
    await page.locator('[data-testid="day-2024-06-03"]:focus').waitFor();
    await page.keyboard.press('ArrowDown');
    await page.locator('[data-testid="day-2024-06-10"]:focus').waitFor();
    await page.keyboard.press('Enter');
    await page.getByText('Chosen: 2024-06-10').waitFor();

    await page.getByRole('button', { name: 'May 2024', exact: true }).tap();
    await title('May 2024');
    await drag(day('2024-05-15'), [[-60, 0]], [[60, 0]]);
    await title('April 2024');
    await click(page.getByText('Show the chosen day'));
    await title('June 2024');
  },
  section('calendars'),
);

journey(
  'the list of months opens at its day, tells what is in view and ends where it should',
  async (page) => {
    await page.getByText('In view: 7,8', { exact: true }).waitFor();
    await page.getByTestId('day-2022-07-29').press('ArrowDown');
    await page.locator('[data-testid="day-2022-08-05"]:focus').waitFor();
    await page.getByTestId('month-list').evaluate((list) => (list.scrollTop = 0));
    await page.getByText('In view: 1,2', { exact: true }).waitFor();
    await seesNo(page.getByTestId('day-2024-01-01'));
  },
  section('calendars'),
);

const zoomable = (page: Page, name: string) => {
  const frame = page.getByRole('img', { name });
  const shows = (scale: number, x = 0, y = 0) =>
    frame
      .locator(`> [style*="translateX(${x}px) translateY(${y}px) scale(${scale})"]`)
      .waitFor({ state: 'attached' });
  return { frame, shows };
};

journey(
  'a picture in a pager is pinched, moved and tapped twice, and answers wheel and keys',
  async (page) => {
    const { frame, shows } = zoomable(page, 'First photo');
    await eventually(async () =>
      assert.ok(
        await frame.locator('img').evaluate((photo: HTMLImageElement) => photo.naturalWidth),
      ),
    );
    await drag(frame, apart(20), apart(100));
    await page.getByText('Enlarged: the pager stands still').waitFor();
    await drag(frame, [[-100, 0]], [[150, 0]]);
    await drag(frame, [[-100, 0]], [[150, 0]]);
    await frame.locator('> [style*="translateX(320px)"][style*="scale(3)"]').waitFor();
    await frame.dblclick();
    await shows(1);

    await page.mouse.wheel(0, -1000);
    await frame.locator('> [style*="scale(3)"]').waitFor();
    await frame.press('Enter');
    await frame.press('+');
    await frame.press('ArrowLeft');
    await shows(1.25, 24);
    await frame.press('-');

    await page.getByText('In a pager').waitFor();
    await drag(frame, [[140, 0]], [[-140, 0]]);
    const second = await zoomable(page, 'Second photo').frame.elementHandle();
    await page.waitForFunction((photo) => photo && photo.getBoundingClientRect().x < 40, second);
  },
  section('zoom'),
);

journey(
  'one picture goes back when it is let go, another stays where it is put',
  async (page) => {
    const peeked = zoomable(page, 'Photo to peek at');
    const lift = await touch(peeked.frame, apart(20), apart(120));
    await peeked.shows(4);
    await lift();
    await peeked.shows(1);

    const aligned = zoomable(page, 'Photo to line up');
    await drag(aligned.frame, [[0, 0]], [[50, 25]]);
    await aligned.shows(1, 50, 25);
    await click(page.getByText('Restore'));
    await aligned.shows(1);
  },
  section('zoom'),
);

journey(
  'a PDF shows all its pages or its first, and what is no PDF offers another try',
  async (page) => {
    const whole = page.getByRole('document').and(page.getByTestId('pdf-pages'));
    const last = whole.locator('canvas').nth(2);
    await last.scrollIntoViewIfNeeded();
    await whole.locator('canvas', { hasText: 'Page 3 of 3' }).waitFor();
    const showsItsBand = (sheet: Locator) =>
      eventually(async () => {
        const corner = await sheet.evaluate((canvas: HTMLCanvasElement) => [
          ...(canvas.getContext('2d')?.getImageData(9, 9, 1, 1).data ?? []),
        ]);
        assert.deepEqual(corner, [43, 171, 227, 255]);
      });
    await showsItsBand(last);

    const picture = page.getByTestId('pdf-pages').last().locator('canvas');
    await showsItsBand(picture);
    await seesCount(picture, 1);
    await page.getByRole('button', { name: 'Try again' }).waitFor();
  },
  section('documents'),
);
