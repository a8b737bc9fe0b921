import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { eventually } from '../eventually';
import { journey } from '../app';
import { goBack, press, takePhoto } from '../steps';

/** A phone takes its time to open a camera, and longer where another one is still closing. */
const slowCamera = (page: Page) =>
  page.evaluate(() => {
    const devices = navigator.mediaDevices;
    const open = devices.getUserMedia.bind(devices);
    const streams: MediaStream[] = [];
    let tries = 0;
    devices.getUserMedia = async (wanted) => {
      await new Promise((resolve) => setTimeout(resolve, 500));
      if (tries++ === 0) throw new DOMException('Could not start video source', 'NotReadableError');
      const stream = await open(wanted);
      streams.push(stream);
      for (const track of stream.getVideoTracks()) {
        // In Firefox a camera has no more to set, and a new wish that names no size takes it back.
        const apply = track.applyConstraints.bind(track);
        track.getCapabilities = () => ({});
        track.applyConstraints = (wish) => apply({ width: 640, height: 480, ...wish });
      }
      return stream;
    };
    Object.assign(window, { streams });
  });

const camerasLeftOn = (page: Page) =>
  page.evaluate('streams.map((stream) => stream.getTracks()[0].readyState).join()');

journey(
  'the camera of a slow phone opens at the second try, takes photos in full detail, and goes off with its page',
  async (page) => {
    await slowCamera(page);
    await press(page, 'Switch & add');
    await page.waitForFunction(() => document.querySelector('video')?.videoWidth);
    // People take a moment to smile.
    await page.waitForTimeout(500);
    await takePhoto(page);
    const photo = page.locator('img[src^="blob:"]').first();
    const size = await photo.evaluate((image: HTMLImageElement) => [
      image.naturalWidth,
      image.naturalHeight,
    ]);
    assert.deepEqual(size, [1440, 1080]);
    await press(page, 'Retake');
    await goBack(page);
    await eventually(async () => assert.equal(await camerasLeftOn(page), 'ended,ended'));
  },
  { signedInAs: 'wira', route: { name: 'TMAddImage' } },
);
