import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { eventually, untilTrue } from '../eventually';
import { journey, turnTo } from '../app';
import { button, goBack, press, takePhoto } from '../steps';
import { inEnglish } from './steps';

/**
 * A phone takes its time to open a camera, and longer where another one is still closing. In the
 * browsers inside some apps, nothing plays by itself.
 */
const slowCamera = (page: Page) =>
  page.evaluate(() => {
    // Firefox has no such class.
    Reflect.deleteProperty(window, 'OverconstrainedError');
    HTMLVideoElement.prototype.setAttribute = function (name, value) {
      if (name !== 'autoPlay') Element.prototype.setAttribute.call(this, name, value);
    };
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

/** A phone opens one of its two cameras only once the other has closed. Firefox has an error of its own for it. */
const slowToClose = (page: Page) =>
  page.evaluate(() => {
    const devices = navigator.mediaDevices;
    const open = devices.getUserMedia.bind(devices);
    const tracks: MediaStreamTrack[] = [];
    const phone = { camera: '' };
    devices.getUserMedia = async (wanted) => {
      const side = JSON.stringify(wanted).includes('environment') ? 'back' : 'front';
      if (phone.camera && phone.camera !== side)
        throw new DOMException('Starting videoinput failed', 'AbortError');
      phone.camera = side;
      const stream = await open({ video: true });
      for (const track of stream.getVideoTracks()) {
        tracks.push(track);
        const stop = track.stop.bind(track);
        track.stop = () => {
          stop();
          setTimeout(() => {
            if (tracks.every(({ readyState }) => readyState === 'ended')) phone.camera = '';
          }, 600);
        };
      }
      return stream;
    };
    Object.assign(window, { phone });
  });

/** Unless it is told which, an Android phone's browser opens the last of the cameras on its back. */
const severalOnTheBack = (page: Page) =>
  page.evaluate(() => {
    const devices = navigator.mediaDevices;
    const open = devices.getUserMedia.bind(devices);
    const list = devices.enumerateDevices.bind(devices);
    const cameras = ['camera2 1, facing front', 'camera2 2, facing back', 'camera2 0, facing back'];
    const phone = { camera: '' };
    devices.enumerateDevices = async () =>
      (await list()).flatMap((device) =>
        cameras.map((label) => ({ ...device, label, deviceId: `id of ${label}` })),
      );
    devices.getUserMedia = async (wanted) => {
      phone.camera = cameras.find((label) => JSON.stringify(wanted).includes(label)) ?? '';
      return open({ video: true });
    };
    Object.assign(window, { phone });
  });

/** What the camera was last told: Chromium's own one has a focus, but never moves it. */
const focusOf = (page: Page) =>
  page.evaluate(
    'document.querySelector("video")?.srcObject?.getVideoTracks()[0].getConstraints().advanced?.[0].focusMode',
  );

const camerasLeftOn = (page: Page) =>
  page.evaluate('streams.map((stream) => stream.getTracks()[0].readyState).join()');

journey(
  'the camera of a slow phone opens at the second try, takes photos in full detail, and goes off with its page',
  async (page) => {
    await slowCamera(page);
    await press(page, 'Switch & add');
    await page.waitForFunction(() => document.querySelector('video')?.currentTime);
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

journey(
  'a phone whose cameras close slowly still has both after they were flipped to and fro',
  async (page) => {
    await slowToClose(page);
    await press(page, 'Add a photo');
    const runs = (side: string) =>
      eventually(async () => assert.equal(await page.evaluate('phone.camera'), side));
    await runs('front');
    await press(page, 'Flip');
    await page.waitForTimeout(300);
    await button(page, 'Flip').click();
    // For as long as the back camera would be tried.
    await page.waitForTimeout(2500);
    await press(page, 'Flip');
    await runs('back');
  },
  { signedInAs: 'yuting', route: { name: 'Camera' }, setUp: () => inEnglish('yuting') },
);

journey(
  'the camera keeps focusing, as teeth and codes are close',
  async (page) => {
    await press(page, 'Add a photo');
    await eventually(async () => assert.equal(await focusOf(page), 'continuous'));
  },
  { signedInAs: 'yuting', route: { name: 'Camera' }, setUp: () => inEnglish('yuting') },
);

journey(
  'of several cameras on the back, the main one takes the photos',
  async (page) => {
    await severalOnTheBack(page);
    await press(page, 'Add a photo');
    await press(page, 'Flip');
    await eventually(async () =>
      assert.equal(await page.evaluate('phone.camera'), 'camera2 0, facing back'),
    );
  },
  { signedInAs: 'yuting', route: { name: 'Camera' }, setUp: () => inEnglish('yuting') },
);

journey(
  'the camera is off while people are away, as a call would freeze its picture, and opens anew once no other app holds it',
  async (page) => {
    await press(page, 'Add a photo');
    await page.waitForFunction(() => document.querySelector('video')?.currentTime);
    await page.evaluate('{ camera = document.querySelector("video").srcObject; }');
    await turnTo(page, 'hidden');
    await untilTrue(page, '!camera.active');
    await page.evaluate(`{
      const devices = navigator.mediaDevices;
      const open = devices.getUserMedia.bind(devices);
      let tries = 0;
      devices.getUserMedia = async (wanted) => {
        const isHeld = ++tries < 7 || JSON.stringify(wanted).includes('environment');
        if (isHeld) throw new DOMException('Could not start video source', 'NotReadableError');
        return open({ video: true });
      };
    }`);
    await turnTo(page, 'visible');
    await page.waitForFunction(() => document.querySelector('video')?.currentTime);
    await takePhoto(page);
  },
  { signedInAs: 'yuting', route: { name: 'Camera' }, setUp: () => inEnglish('yuting') },
);
