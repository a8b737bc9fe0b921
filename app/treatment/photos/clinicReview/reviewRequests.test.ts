import { waitFor } from '@testing-library/react-native';

import { readBytes } from '@/platform/files/files';

import { addFailure } from '../../../../backend/failures';
import { appWithBackend } from '../../../../backend/testApp';
import { fetchOverHttp } from '../../../../backend/testClient';
import { uploadClinicReviewPhotoToS3 } from './reviewRequests';

jest.mock('@/core/logging/developerConsole');
jest.mock('@/platform/files/files', () => ({ readBytes: jest.fn() }));

appWithBackend('wira');

const bytesOf = (photo: string) =>
  Buffer.from(`ffd8ff${Buffer.from(photo).toString('hex')}`, 'hex');

test('a photo that was held up does not take the place of the newer one', async () => {
  jest.mocked(readBytes).mockImplementation(async (photo) => new Uint8Array(bytesOf(photo)));
  const confirm = (photo: string) =>
    uploadClinicReviewPhotoToS3('treatment-wira', photo, { view: 'FRONT', reviewType: 'post-set' });

  addFailure({ path: '/photos/*', delay: 300, times: 1 });
  const first = confirm('blurred');
  await waitFor(() => expect(fetch).toHaveBeenCalledTimes(2));
  const second = confirm('sharp');
  await first;
  const [stored] = await second;
  const photo = await fetchOverHttp(stored?.signedUrl ?? '');
  expect(Buffer.from(await photo.arrayBuffer())).toEqual(bytesOf('sharp'));
});
