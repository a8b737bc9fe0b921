import { isRecord } from './readRecord';

export interface TrendingBanner {
  readonly id: string;
  readonly image_url?: string;
  /** A product category or a web address. */
  readonly page_id?: string;
  readonly aligner?: boolean;
}

export interface Offer {
  readonly type?: string;
  readonly title?: string;
  readonly text?: string;
}

export interface SettingsProduct {
  readonly id: string;
  readonly price?: number | string;
  readonly discounted_price?: number | string;
  readonly on_discount?: boolean;
  readonly image_url?: string;
}

export interface HomeReferralBanner {
  readonly title?: string;
  readonly description?: string;
  readonly icon_url?: string;
  readonly background_gradient?: { readonly from?: string; readonly to?: string };
}

export const isTrendingBanner = (value: unknown): value is TrendingBanner => isRecord(value);
export const isOffer = (value: unknown): value is Offer => isRecord(value);
export const isSettingsProduct = (value: unknown): value is SettingsProduct => isRecord(value);
export const isHomeReferralBanner = (value: unknown): value is HomeReferralBanner =>
  isRecord(value);
