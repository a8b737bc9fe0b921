import { idText } from '@/core/records/Id';
import { flag, listReader, needed, number, recordReader, text } from '@/core/records/recordReader';
import type { RecordIn } from '@/core/records/recordReader';

import type { RatingStats, ShopCatalogue } from './records';

const anyId = needed(idText, '');

/** What a product page shows beside its catalogues, as the server sends it. */
export const readProductPage = recordReader('ProductPage', {
  id: idText,
  name: text,
  trademarkName: text,
  label: text,
  banners: listReader(
    recordReader('ProductPage.banners', { type: text, url: text, coverImageUrl: text }),
  ),
  benefits: listReader(
    recordReader('ProductPage.benefits', { id: anyId, iconImageUrl: text, name: text }),
  ),
  /** The heading over the bundles. */
  saveWithBundle: text,
  faqTitle: text,
  /** The answers are HTML. Where there is no id, the question tells them apart. */
  faq: listReader(recordReader('ProductPage.faq', { id: idText, question: text, answer: text })),
});

export interface ProductPage extends RecordIn<typeof readProductPage> {
  readonly isBundle?: boolean;
  readonly catalogues?: ShopCatalogue;
  /** Absent where the page offers no bundle. */
  readonly saveWithBundleCatalogues?: ShopCatalogue;
  /** The id that the page was asked for by. */
  readonly pageCategoryId?: string;
}

export const readShopReview = recordReader('ShopReview', {
  product_review_id: anyId,
  reviewer: recordReader('ShopReview.reviewer', {
    first_name: text,
    last_name: text,
    verified_buyer: flag,
  }),
  images: listReader(recordReader('ShopReview.images', { id: anyId, image: text })),
  product: recordReader('ShopReview.product', { name: text }),
  rating: number,
  review: text,
  /** How long ago, in the server's words. */
  timeago: text,
});
export type ShopReview = RecordIn<typeof readShopReview>;

export interface ProductReviews {
  /** Whose these are: a page's reviews with so many stars, or with 0 all of them. */
  readonly list?: { readonly pageId?: string; readonly rating: number };
  readonly averageRating: number;
  /** The reviews of each page that was loaded, by its number. */
  readonly comments: Readonly<Record<number, readonly ShopReview[]>>;
  readonly lastPage: number;
  readonly page: number;
  /** By the id of the offered catalogue. */
  readonly saveWithBundleRating: Readonly<Record<string, RatingStats | undefined>>;
  readonly totalRatings: number;
  readonly totalReviewComments: number;
}
