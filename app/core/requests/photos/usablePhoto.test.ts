import { IMAGE_SIZE_LIMIT } from '@/core/constants/limits';
import { resizePhoto } from '@/platform/camera/photos';

import { usablePhoto } from './usablePhoto';

jest.mock('@/platform/camera/photos');

test.each([
  ['at the limit stays', IMAGE_SIZE_LIMIT, 'photo'],
  ['of one byte more is scaled', IMAGE_SIZE_LIMIT + 1, 'photo within 1200'],
])('a photo %s', async (_, size, expected) => {
  jest.mocked(resizePhoto).mockImplementation(async (uri, { maxWidth }) => ({
    uri: `${uri} within ${maxWidth}`,
  }));
  expect((await usablePhoto({ uri: 'photo', size })).uri).toBe(expected);
});
