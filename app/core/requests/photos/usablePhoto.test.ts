import { IMAGE_SIZE_LIMIT } from '@/core/constants/limits';
import { resizePhoto } from '@/platform/camera/photos';

import { usablePhoto } from './usablePhoto';

jest.mock('@/platform/camera/photos');

test.each([
  ['a JPEG at the limit stays', 'image/jpeg', IMAGE_SIZE_LIMIT, 'photo'],
  ['one byte more is scaled', 'image/jpeg', IMAGE_SIZE_LIMIT + 1, 'photo within 1200'],
  [
    'a large HEIC is scaled, and so converted',
    'image/heic',
    IMAGE_SIZE_LIMIT + 1,
    'photo within 1200',
  ],
  ['a small one is converted whole', 'image/heic', 1000, 'photo within Infinity'],
  ['so is one of unknown type', undefined, 1000, 'photo within Infinity'],
])('%s', async (_, mimeType, size, expected) => {
  const sides = { width: 4000, height: 3000 };
  jest.mocked(resizePhoto).mockImplementation(async (uri, { maxWidth }) => ({
    ...sides,
    uri: `${uri} within ${maxWidth}`,
    size: 1,
  }));
  expect((await usablePhoto({ ...sides, uri: 'photo', mimeType, size })).uri).toBe(expected);
});
