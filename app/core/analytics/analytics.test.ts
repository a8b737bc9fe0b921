import { addToStoredDetails } from '@/core/storage/assessmentDetails';

import { Segment } from './Segment';
import { identifyUser } from './analytics';

jest.mock('./Segment');
jest.mock('./moEngage');

test('the analytics get the answers of a guest, and not the addresses of their photos', async () => {
  const answers = { name: 'Mei', phone: '81234567', concerns: ['Gaps in teeth'] };
  const src = 'https://photos.example/front.jpg?signature=1';
  await addToStoredDetails({ ...answers, front_view: { id: 1, src, imageKey: 'front.jpg' } });
  await identifyUser(undefined, { countryId: 'SG' });
  expect(jest.mocked(Segment.identifyAnonymousUser).mock.lastCall).toEqual([
    { OBTCompleted: null, OBTDetails: answers, countryId: 'SG' },
  ]);
});
