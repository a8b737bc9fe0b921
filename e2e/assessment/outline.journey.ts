import assert from 'node:assert/strict';
import sharp from 'sharp';

import { journey, openRoute } from '../app';
import { untilTrue } from '../eventually';
import { seesExactly } from '../steps';
import { bytesAt, leadOf, reachCamera, takePhoto } from './steps';

/** A camera that sees six stripes, one below the other: the middle third is green over blue. */
const stripedCamera = (width: number, height: number) => `
  navigator.mediaDevices.getUserMedia = async () => {
    const canvas = Object.assign(document.createElement('canvas'), { width: ${width}, height: ${height} });
    const pen = canvas.getContext('2d');
    const paint = () => {
      ['red', 'red', 'lime', 'blue', 'red', 'red'].forEach((colour, row) => {
        pen.fillStyle = colour;
        pen.fillRect(0, (row * canvas.height) / 6, canvas.width, canvas.height);
      });
      requestAnimationFrame(paint);
    };
    paint();
    return canvas.captureStream();
  };
`;

/** The strongest colour near a picture's upper left corner, and near its lower left one. */
const edgesOf = async (picture: Buffer) => {
  const { data, info } = await sharp(picture).raw().toBuffer({ resolveWithObject: true });
  return [4, info.height - 5].map((row) => {
    const at = (row * info.width + 4) * info.channels;
    const parts = [...data.subarray(at, at + 3)];
    return ['red', 'green', 'blue'][parts.indexOf(Math.max(...parts))];
  });
};

for (const [camera, width, height] of [
  ['an upright camera', 900, 1200],
  ['a wide camera', 1280, 720],
] as const)
  journey(`with ${camera}, all that shows around the outline is in the photo`, async (page) => {
    await page.addInitScript(stripedCamera(width, height));
    await openRoute(page, { name: 'OBTAssessment' });
    await reachCamera(page);
    await untilTrue(page, 'document.querySelector("video")?.currentTime > 0');
    const shown = await page.getByTestId('camera-area').screenshot({ scale: 'css' });
    await takePhoto(page, 1);
    await seesExactly(page, 'Photo 2 of 4.');

    const kept = await bytesAt((await leadOf('tan.mei@example.com')).front_view);
    assert.deepEqual(await edgesOf(shown), ['green', 'blue']);
    assert.deepEqual(await edgesOf(kept), ['green', 'blue']);
  });
