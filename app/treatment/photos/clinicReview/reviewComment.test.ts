import { getMyTreatment } from '@/core/requests/CoreApi';
import { requestClinicReview } from '@/core/treatment/clinicReviewRequests';

import { reviewComment } from './reviewComment';
import { submitReview } from './reviewRequests';

jest.mock('@/core/analytics/analytics');
jest.mock('@/core/requests/CoreApi');
jest.mock('@/core/treatment/clinicReviewRequests');

test.each([
  ['satisfied', ' ', 'satisfied'],
  ['satisfied', ' Thanks ', 'satisfied-Thanks'],
  ['not satisfied', ' \n', undefined],
  [undefined, 'Thanks', undefined],
] as const)('%s with %j sends %s', (feeling, typed, sent) => {
  expect(reviewComment(feeling, typed)).toBe(sent);
});

test('a review sent after another is no further try of that one, and is sent too', async () => {
  jest.mocked(requestClinicReview).mockResolvedValue({});
  const submitted = { id: 'main', off_boarding_info: { status: 'REVIEW_SUBMITTED' } };
  jest.mocked(getMyTreatment).mockResolvedValue(submitted);
  await submitReview({ id: 'main' }, ['front'], 'first');
  await submitReview(submitted, ['front'], 'second');
  const comments = jest.mocked(requestClinicReview).mock.calls.map(([, { comment }]) => comment);
  expect(comments).toEqual(['first', 'second']);
});
