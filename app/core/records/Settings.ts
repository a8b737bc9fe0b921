import { amount, flag, needed, recordReader, text } from './recordReader';
import type { RecordIn } from './recordReader';

export const readTrendingBanner = recordReader('TrendingBanner', {
  id: needed(text),
  image_url: text,
  /** A product category or a web address. */
  page_id: text,
  aligner: flag,
});
export interface TrendingBanner extends RecordIn<typeof readTrendingBanner> {}

export const readOffer = recordReader('Offer', {
  type: text,
  title: text,
  text: text,
});
export interface Offer extends RecordIn<typeof readOffer> {}

export const readSettingsProduct = recordReader('SettingsProduct', {
  id: needed(text),
  price: amount,
  discounted_price: amount,
  on_discount: flag,
  image_url: text,
});
export interface SettingsProduct extends RecordIn<typeof readSettingsProduct> {}

export const readHomeReferralBanner = recordReader('HomeReferralBanner', {
  title: text,
  description: text,
  icon_url: text,
  background_gradient: recordReader('background_gradient', {
    from: text,
    to: text,
  }),
});
export interface HomeReferralBanner extends RecordIn<typeof readHomeReferralBanner> {}
