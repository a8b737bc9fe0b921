import type { Market } from './people';

export const treatmentPrices: Record<Market, [currency: string, price: number]> = {
  SG: ['SGD', 3990],
  ID: ['IDR', 19_900_000],
  VN: ['VND', 39_000_000],
  TH: ['THB', 69_000],
  HK: ['HKD', 19_990],
  MY: ['MYR', 8990],
  TW: ['TWD', 79_000],
  JP: ['JPY', 380_000],
};

/** What the treatment is advertised from. */
export const discountedPriceIn = (market: Market) => treatmentPrices[market][1] * 0.9;
