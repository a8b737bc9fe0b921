import { isMarket } from '../people';
import type { Market } from '../people';
import { refuse } from '../service';

/** What a Singapore dollar is worth in a market's shop, to which price tags are rounded. */
const money: Record<Market, [currency: string, rate: number, step: number]> = {
  SG: ['SGD', 1, 0.1],
  ID: ['IDR', 11_500, 1000],
  VN: ['VND', 19_000, 1000],
  TH: ['THB', 25, 1],
  HK: ['HKD', 5.8, 1],
  MY: ['MYR', 3.4, 0.1],
  TW: ['TWD', 24, 1],
  JP: ['JPY', 112, 10],
};

export const currencyOf = (market: Market) => money[market][0];

/** An amount to the smallest coin that the shop uses, without what binary fractions add. */
export const rounded = (amount: number) => Math.round(amount * 100) / 100;

/** A price in Singapore dollars as the market's price tag shows it. */
export const priceIn = (market: Market, price: number) => {
  const [, rate, step] = money[market];
  return rounded(Math.round((price * rate) / step) * step);
};

const languages = ['en', 'zh', 'vi', 'th', 'id', 'ja'] as const;
type Language = (typeof languages)[number];

/** A text in every language of the shop, in the order of `languages`. */
export type Texts = readonly [string, string, string, string, string, string];

export type Shop = { market: Market; language: Language };

export const translated = ({ language }: Shop, texts: Texts) =>
  texts[languages.indexOf(language)] ?? texts[0];

export const marketOf = (query: URLSearchParams): Market => {
  const market = query.get('countrycode');
  return isMarket(market) ? market : refuse(400, 'countrycode is not a market');
};

/** The market and language that nearly every request of the shop names. */
export const shopOf = (query: URLSearchParams): Shop => {
  const market = marketOf(query);
  const [country, code] = (query.get('locale') ?? '').split('-');
  const language = languages.find((each) => each === code);
  return language && country === market.toLowerCase()
    ? { market, language }
    : refuse(400, 'locale must be the country and a language, such as sg-en');
};
