import { isRecord } from '@/core/records/readRecord';

import type { RatingStats, ShopCatalogue } from './records';

/** What a product page shows, as the server sends it, with its catalogues mapped. */
export interface ProductPage {
  readonly id?: string;
  readonly name?: string;
  readonly trademarkName?: string;
  readonly label?: string;
  readonly banners?: readonly {
    readonly type?: string;
    readonly url?: string;
    readonly coverImageUrl?: string;
  }[];
  readonly benefits?: readonly {
    readonly id: string;
    readonly iconImageUrl?: string;
    readonly name?: string;
  }[];
  /** The heading over the bundles. */
  readonly saveWithBundle?: string;
  readonly faqTitle?: string;
  readonly faq?: readonly {
    readonly id: string;
    readonly question?: string;
    /** HTML. */
    readonly answer?: string;
  }[];
  readonly isBundle?: boolean;
  readonly catalogues?: ShopCatalogue;
  /** Absent where the page offers no bundle. */
  readonly saveWithBundleCatalogues?: ShopCatalogue;
  /** The id that the page was asked for by. */
  readonly pageCategoryId?: string;
}

export interface ShopReview {
  readonly product_review_id: string;
  readonly reviewer?: {
    readonly first_name?: string;
    readonly last_name?: string | null;
    readonly verified_buyer?: boolean;
  };
  readonly images?: readonly { readonly id: string; readonly image?: string }[];
  readonly product?: { readonly name?: string } | null;
  readonly rating?: number;
  readonly review?: string;
  /** How long ago, in the server's words. */
  readonly timeago?: string;
}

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

interface ComparisonColumn {
  readonly title?: string;
  readonly list?: readonly { readonly text?: string; readonly note?: string }[];
}

interface PaymentOption {
  readonly title?: string;
  readonly dorvikClearPrice?: string;
  readonly dorvikClearPriceNote?: string;
  readonly dorvikClearPlusPrice?: string;
  readonly dorvikClearPlusPriceNote?: string;
  readonly dorvikClearExtraPrice?: string;
  readonly dorvikClearExtraPriceNote?: string;
}

export interface SmileStep {
  readonly stepNo?: string;
  readonly description?: string;
  readonly priceRange?: string;
  readonly notes?: string;
}

/** The whole text of the page that presents the aligner treatment. */
export interface AlignerPageContent {
  readonly banner?: { readonly title?: string; readonly description?: string };
  readonly buttonLabel?: string;
  readonly reviewSummary?: { readonly reviews?: string; readonly rating?: string };
  readonly imageUrls?: {
    readonly bannerImage?: string;
    readonly brandIcons?: readonly string[];
    readonly sliderImages?: readonly { readonly before?: string; readonly after?: string }[];
    readonly stepIcons?: readonly string[];
    readonly paymentOptionIcons?: readonly string[];
  };
  readonly sliderImage?: { readonly title?: string };
  readonly feelGoodSmileSteps?: {
    readonly title?: string;
    readonly steps?: readonly SmileStep[];
  };
  readonly comparisonTable?: {
    readonly title?: string;
    readonly description?: string;
    readonly dorvikClear?: ComparisonColumn;
    readonly dorvikClearPlus?: ComparisonColumn;
    readonly dorvikClearExtra?: ComparisonColumn;
    readonly footerNote?: string;
  };
  readonly paymentSection?: {
    readonly title?: string;
    readonly description?: string;
    readonly dorvikClear?: string;
    readonly dorvikClearPlus?: string;
    readonly dorvikClearExtra?: string;
    readonly oneTime?: PaymentOption;
    readonly instalment?: PaymentOption;
    readonly benefits?: readonly string[];
    readonly footerNote?: string;
  };
  readonly reviewsSection?: {
    readonly title?: string;
    readonly reviews?: readonly {
      readonly title?: string;
      readonly comment?: string;
      readonly name?: string;
    }[];
  };
  readonly locationsInfo?: { readonly title?: string; readonly description?: string };
  /** The clinics, as a list that opens: a region, and its areas as points. */
  readonly locations?: readonly {
    readonly question?: string;
    readonly answer?: readonly { readonly point: string }[];
  }[];
}

/** The Vietnamese places of the checkout's drop-downs: districts by city, wards by district. */
export interface VnAddressList {
  readonly city?: readonly string[];
  readonly district?: Readonly<Record<string, readonly string[]>>;
  readonly ward?: Readonly<Record<string, readonly string[]>>;
}

export const isProductPage = (
  value: unknown,
): value is Omit<ProductPage, 'catalogues' | 'saveWithBundleCatalogues'> => isRecord(value);
export const isShopReview = (value: unknown): value is ShopReview => isRecord(value);
export const isAlignerPageContent = (
  value: unknown,
): value is Omit<AlignerPageContent, 'locations'> => isRecord(value);
export const isVnAddressList = (value: unknown): value is VnAddressList => isRecord(value);
