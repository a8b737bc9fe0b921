import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { logScreenViewedEvent } from '@/core/analytics/screenTracking';
import { buildSetting } from '@/core/config/buildSettings';
import { isId } from '@/core/records/Id';
import { listOf } from '@/core/records/readRecord';
import type { ShopWebViewRequest } from '@/core/records/WebViewRequest';
import { notifyReviewSubmission } from '@/core/shop/shopRequests';
import { PRODUCT_REVIEWS_SUCCESS_REDIRECT_URL } from '@/core/website/externalUrls';

/** The outside service whose pages take product reviews. */
export const REVIEW_SERVICE_HOST = buildSetting('REVIEW_SERVICE_HOST');

const THANK_YOU = 'thankyou-review';

const isReviewPage = (address: string) =>
  Boolean(REVIEW_SERVICE_HOST) && address.includes(REVIEW_SERVICE_HOST);

/** Where somebody is who was asked to review products. */
type ReviewFlow = {
  /** The page at the end of the last step. */
  lastAddress: string;
  reviewEntry?: Date;
  thankYouEntry?: Date;
};

export const reviewFlowStart: ReviewFlow = { lastAddress: '' };

type Info = ShopWebViewRequest['shopReviewNotificationInfo'];

const logReviews = ({ reviewEntry }: ReviewFlow, products: unknown) =>
  logScreenViewedEvent(reviewEntry, 'Reviews Screen Viewed', { name: 'Reviews', products });

const logThankYou = ({ thankYouEntry }: ReviewFlow, products: unknown) =>
  logScreenViewedEvent(thankYouEntry, 'Reviews Thank You Screen Viewed', {
    name: 'Reviews Thank You',
    products,
  });

/** Somebody leaves the reviews at this page. */
export const leaveReviews = (flow: ReviewFlow, address: string, info: Info) => {
  if (isReviewPage(address)) logReviews(flow, info?.products);
  else if (address.includes(THANK_YOU)) logThankYou(flow, info?.products);
};

/** Follows the person to their next page; `isDone` once they want to go on in the shop. */
export const followReviews = (
  flow: ReviewFlow,
  address: string,
  info: Info,
): { flow: ReviewFlow; isDone: boolean } => {
  const now = new Date();
  const next: ReviewFlow = {
    ...flow,
    lastAddress: address,
    ...(isReviewPage(address) && { reviewEntry: now }),
  };
  const products = info?.products;
  if (address.includes(THANK_YOU) && isReviewPage(flow.lastAddress)) {
    notifyReviewSubmission(listOf(info?.reviewIds, isId));
    logReviews(next, products);
    logEvent(events.reviews_page_completed.id, { products });
    return { flow: { ...next, thankYouEntry: now }, isDone: false };
  }
  const isDone =
    Boolean(PRODUCT_REVIEWS_SUCCESS_REDIRECT_URL) &&
    address.includes(PRODUCT_REVIEWS_SUCCESS_REDIRECT_URL);
  if (isDone) {
    logThankYou(next, products);
    logEvent(events.redeem_on_app_clicked.id, { redemption: 'reviews' });
  }
  return { flow: next, isDone };
};
