import { waitFor } from '@testing-library/react-native';

import { readBytes } from '@/platform/files/files';
import { showSystemAlert } from '@/platform/modals/systemAlert';

import { addFailure } from '../../../../backend/failures';
import { storePhoto } from '../../../../backend/photoStorage';
import { receivedRequests } from '../../../../backend/received';
import { appWithBackend } from '../../../../backend/testApp';
import { fetchOverHttp } from '../../../../backend/testClient';
import { submitReview, uploadClinicReviewPhotoToS3 } from './reviewRequests';

jest.mock('@/core/logging/developerConsole');
jest.mock('@/platform/files/files', () => ({ readBytes: jest.fn() }));
jest.mock('@/platform/modals/systemAlert', () => ({ showSystemAlert: jest.fn() }));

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

test('a further review whose answer was lost is not sent again while it may still arrive', async () => {
  const treatment = {
    id: 'treatment-wira',
    off_boarding_info: { status: 'REVIEW_SUBMITTED', is_photo_submitted_offline: false },
  };
  storePhoto('images/a', { bytes: Buffer.from([]), type: 'image/jpeg' });
  addFailure({ path: '*/v2/review', times: 1, noAnswer: true, afterWork: true });
  const sent = () => receivedRequests('*/v2/review').length;
  for (const comment of ['satisfied', 'satisfied']) {
    await submitReview(treatment, ['images/a'], comment);
    expect(sent()).toBe(1);
  }
  expect(showSystemAlert).toHaveBeenCalledTimes(2);
});
