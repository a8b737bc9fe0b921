/*
 * Checks the order in which poses are asked for, with and without rejected photos, and the part of
 * a picture that is kept. The photo and file modules are mocked, so no real image is touched.
 */
import { cropPhoto, resizePhoto } from '@/platform/camera/photos';

import { firstStep, photosIn, stepAfter } from './cameraSteps';
import { cropToSmile } from './cropToSmile';

jest.mock('@/platform/camera/photos');
jest.mock('@/platform/files/files', () => ({ deleteFile: jest.fn() }));

const photo = { src: 'address', imageKey: 'key' };
const all = { front_view: photo, lower_view: photo, upper_view: photo, side_view: photo };

test('it opens on the first pose without an uploaded photo, else on the summary', () => {
  // An empty address counts as no photo and `name` is no pose. Lower and upper are both open, and
  // lower comes first.
  const found = photosIn({ ...all, name: 'Mei', lower_view: { src: '' }, upper_view: undefined });
  expect(firstStep(found, [])).toEqual({ pose: 'lower_view' });
  expect(firstStep(photosIn(all), [])).toBe('summary');
});

test('rejected photos are retaken in the order asked for, and never end in the summary', () => {
  const taken: unknown[] = [];
  let step: ReturnType<typeof stepAfter> = firstStep(all, ['side_view', 'front_view']);
  for (; step && step !== 'summary'; step = stepAfter(step, all)) taken.push(step.pose);
  // The closing undefined shows that the loop ran out of rejected poses and did not reach the
  // summary.
  expect([...taken, step]).toEqual(['side_view', 'front_view', undefined]);
});

test('the middle third is cut from the photo as it is after resizing', async () => {
  jest.mocked(resizePhoto).mockResolvedValue({ uri: 'small' });
  await cropToSmile({ uri: 'taken' });
  const [cropped, partOf] = jest.mocked(cropPhoto).mock.lastCall ?? [];
  expect(cropped).toBe('small');
  // A height of 1200 gives a third of 400, which is both the offset and the height.
  expect(partOf?.({ width: 900, height: 1200 })).toEqual({ x: 0, y: 400, width: 900, height: 400 });
});
