import type { LanguageCode } from './translations';

export type LanguageEntry = { id: LanguageCode; name: string };

export const en: LanguageEntry = { id: 'en', name: 'English' };
const zhHK: LanguageEntry = { id: 'zh-HK', name: '中文(繁體,香港)' };
const id: LanguageEntry = { id: 'id', name: 'Bahasa Indonesia' };
const ja: LanguageEntry = { id: 'ja', name: '日本語' };
const th: LanguageEntry = { id: 'th', name: 'ไทย' };
const zhTW: LanguageEntry = { id: 'zh-TW', name: '繁體中文 - 台灣' };
const vi: LanguageEntry = { id: 'vi', name: 'Tiếng Việt' };

export const allLanguages: readonly LanguageEntry[] = [en, zhHK, id, ja, th, zhTW, vi];

/** The languages offered in a market, by its country code in lower case. */
export const allowedLanguages: Readonly<Record<string, readonly LanguageEntry[]>> = {
  hk: [en, zhHK],
  id: [en, id],
  jp: [en, ja],
  my: [en],
  sg: [en],
  th: [en, th],
  tw: [en, zhTW],
  vn: [en, vi],
};

/** The assessment service's own language codes, by country code in upper case. */
export const OBTLanguageList: Readonly<Record<string, string>> = {
  SG: 'en',
  ID: 'id',
  VN: 'vi',
  TH: 'th',
  HK: 'zh',
  MY: 'ms',
  TW: 'zh',
  JP: 'ja',
};
