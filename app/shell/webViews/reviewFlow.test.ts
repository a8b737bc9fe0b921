import { logEvent } from '@/core/analytics/analytics';
import { logScreenViewedEvent } from '@/core/analytics/screenTracking';
import { notifyReviewSubmission } from '@/core/shop/shopRequests';

import { followReviews, leaveReviews, reviewFlowStart } from './reviewFlow';

jest.mock('@/core/analytics/analytics', () => ({ logEvent: jest.fn() }));
jest.mock('@/core/analytics/screenTracking', () => ({ logScreenViewedEvent: jest.fn() }));
jest.mock('@/core/shop/shopRequests', () => ({ notifyReviewSubmission: jest.fn() }));

const site = 'http://localhost:4000/website';
const info = { reviewIds: ['r1', 'r2'], products: [{ product: 'Toothbrush' }] };
const screens = () => jest.mocked(logScreenViewedEvent).mock.calls.map(([, name]) => name);

const visit = (...pages: string[]) =>
  pages.reduce(({ flow }, page) => followReviews(flow, `${site}/${page}`, info), {
    flow: reviewFlowStart,
    isDone: false,
  });

beforeEach(() => jest.clearAllMocks());

test('written reviews are reported once, and the way on leads to the shop', () => {
  const { isDone } = visit('reviews/write', 'thankyou-review', 'review-done');
  expect(isDone).toBe(true);
  expect(jest.mocked(notifyReviewSubmission).mock.calls).toEqual([[['r1', 'r2']]]);
  expect(screens()).toEqual(['Reviews Screen Viewed', 'Reviews Thank You Screen Viewed']);
  expect(jest.mocked(logEvent).mock.calls.map(([id]) => id)).toEqual([
    'reviews_page_completed',
    'redeem_on_app_clicked',
  ]);
});

test('thanks that follow another page report nothing', () => {
  visit('sg-en/shopall', 'thankyou-review');
  expect(notifyReviewSubmission).not.toHaveBeenCalled();
});

test('somebody who goes back has seen the page they leave', () => {
  const { flow } = visit('reviews/write');
  leaveReviews(flow, `${site}/reviews/write`, info);
  leaveReviews(flow, `${site}/thankyou-review`, info);
  leaveReviews(flow, `${site}/privacy`, info);
  expect(screens()).toEqual(['Reviews Screen Viewed', 'Reviews Thank You Screen Viewed']);
});
