import type { LanguageCode, TranslatedLanguage } from './translations';

export type LanguageEntry = { id: LanguageCode; name: string };

const languages = {
  en: { id: 'en', name: 'English' },
  'zh-HK': { id: 'zh-HK', name: '中文(繁體,香港)' },
  id: { id: 'id', name: 'Bahasa Indonesia' },
  ja: { id: 'ja', name: '日本語' },
  th: { id: 'th', name: 'ไทย' },
  'zh-TW': { id: 'zh-TW', name: '繁體中文 - 台灣' },
  vi: { id: 'vi', name: 'Tiếng Việt' },
} satisfies Record<'en' | TranslatedLanguage, LanguageEntry>;

export const { en } = languages;

export const allLanguages: readonly LanguageEntry[] = Object.values(languages);

/** The languages offered in a market, by its country code in lower case. */
export const allowedLanguages: Readonly<Record<string, readonly LanguageEntry[]>> = {
  hk: [en, languages['zh-HK']],
  id: [en, languages.id],
  jp: [en, languages.ja],
  my: [en],
  sg: [en],
  th: [en, languages.th],
  tw: [en, languages['zh-TW']],
  vn: [en, languages.vi],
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
