import assert from 'node:assert/strict';

import { journey } from './app';
import { boxOf, click, eventually, holdTimers, press } from './steps';

const CONTROLS_STAY = 2000;

const section = (name: string) => ({ path: `/development/components?section=${name}` });

journey(
  'the line between two pictures is dragged by finger and keyboard, and the page scrolls again',
  async (page) => {
    const comparer = page.getByTestId('compare-image').first();
    const share = async () => Number(await comparer.getAttribute('aria-valuenow'));
    const { x, y, width, height } = await boxOf(comparer);
    await eventually(async () => assert.equal(await share(), 50));

    const phone = await page.context().newCDPSession(page);
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', at?: number) =>
      phone.send('Input.dispatchTouchEvent', {
        type,
        touchPoints: at === undefined ? [] : [{ x: x + width * at, y: y + height / 2 }],
      });
    await touch('touchStart', 0.5);
    for (const at of [0.45, 0.4, 0.3]) await touch('touchMove', at);
    await page.getByText('The page stands still').waitFor();
    await touch('touchEnd');
    await page.getByText('The page scrolls').waitFor();
    await eventually(async () =>
      assert.ok(Math.abs((await share()) - 30) <= 1, `it stands at ${await share()}`),
    );

    await touch('touchStart', 0.3);
    for (const at of [0.1, -0.2]) await touch('touchMove', at);
    await touch('touchEnd');
    await eventually(async () => assert.equal(await share(), 0));

    await comparer.press('ArrowRight');
    await eventually(async () => assert.equal(await share(), 5));
  },
  section('comparers'),
);

journey(
  'the line between two pictures follows the mouse',
  async (page) => {
    const comparer = page.getByTestId('compare-image').first();
    const { x, y, width, height } = await boxOf(comparer);
    await page.mouse.move(x + width / 2, y + height / 2);
    await page.mouse.down();
    await page.mouse.move(x + width * 0.8, y + height / 2, { steps: 4 });
    await page.mouse.up();
    await eventually(async () =>
      assert.equal(Math.round(Number(await comparer.getAttribute('aria-valuenow')) / 2), 40),
    );
  },
  { ...section('comparers'), device: { hasTouch: false, isMobile: false } },
);

journey(
  'a video plays, is muted and moved, goes full screen and comes back where it was',
  async (page) => {
    const player = page.getByTestId('first-video');
    const video = player.locator('video');
    const state = () =>
      video.evaluate((element: HTMLVideoElement) => ({
        isPaused: element.paused,
        isMuted: element.muted,
        time: element.currentTime,
      }));

    await player.getByText('00:00/00:12').waitFor();
    const { timeUp } = await holdTimers(page, CONTROLS_STAY);
    await press(player, 'Play');
    await player.getByText(/00:0[1-3]\/00:12/).waitFor();
    await press(player, 'Mute');
    await eventually(async () =>
      assert.deepEqual(
        { ...(await state()), time: 0 },
        { isPaused: false, isMuted: true, time: 0 },
      ),
    );

    // Untouched, the controls leave the picture free; a tap brings them back.
    const controls = player.getByTestId('video-controls');
    const opacity = () => controls.evaluate((element) => Number(getComputedStyle(element).opacity));
    await timeUp();
    await eventually(async () => assert.equal(await opacity(), 0));
    await player.getByTestId('video-surface').click({ position: { x: 20, y: 20 } });
    await press(player, 'Pause');
    await eventually(async () => assert.ok((await state()).isPaused));

    const slider = player.getByRole('slider');
    const { width } = await boxOf(slider);
    await slider.click({ position: { x: width * 0.5, y: 22 } });
    await player.getByText('00:06/00:12').waitFor();
    await eventually(async () =>
      assert.ok((await state()).isPaused, 'a paused video stays paused'),
    );

    await press(player, 'Play');
    await press(player, 'Full screen');
    await page.waitForFunction(() => document.fullscreenElement !== null);
    const wholeScreen = page.locator(':fullscreen');
    await page.waitForFunction(() => {
      const shown = document.querySelector<HTMLVideoElement>(':fullscreen video');
      return shown && !shown.paused && shown.currentTime > 6.5;
    });
    // The keyboard reaches the controls that have left the picture.
    await timeUp();
    await wholeScreen.getByRole('button', { name: 'Leave full screen' }).press('Enter');
    await page.waitForFunction(() => document.fullscreenElement === null);
    await eventually(async () => {
      const back = await state();
      assert.ok(!back.isPaused && back.time > 6, `it goes on, at ${back.time}`);
    });

    await press(player, 'Play again');
    await player.getByText(/00:0[1-3]\/00:12/).waitFor();
  },
  section('videos'),
);

journey(
  'one of two videos plays at a time, and one that is missing can be tried again',
  async (page) => {
    const play = (id: string) =>
      click(page.getByTestId(id).getByRole('button', { name: 'Play', exact: true }));
    const isPaused = (id: string) =>
      page
        .getByTestId(id)
        .locator('video')
        .evaluate((element: HTMLVideoElement) => element.paused);

    await play('first-video');
    await page.getByText('Playing 1').waitFor();
    await play('second-video');
    await page.getByText('Playing 2').waitFor();
    await eventually(async () =>
      assert.deepEqual(
        [await isPaused('first-video'), await isPaused('second-video')],
        [true, false],
      ),
    );

    const broken = page.getByTestId('broken-video');
    const asked = page.waitForRequest(/none\.mp4/);
    await click(broken.getByRole('button', { name: 'Try again' }));
    await asked;
    await broken.getByText('This video is not available').waitFor();
  },
  section('videos'),
);
