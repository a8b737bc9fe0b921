import { EN_COUNTRY_MAP } from '@/core/constants/countries';
import { Storage } from '@/core/storage/Storage';
import { setLanguage } from '@/localization/translations';

import { syncMomentLocaleWithAppLanguage } from './dateLocale';

const languageOfCountry: Readonly<Record<string, string>> = {
  JP: 'ja',
  HK: 'zh-HK',
  TW: 'zh-TW',
  VN: 'vi',
};

type Facts = {
  /** The phone's own, such as "zh-Hant-TW". */
  deviceLanguage: string;
  availableLanguages: readonly string[];
  /** Of the profile; a person who is signed out mostly has none. */
  userCountry?: string;
  connectionCountry: string;
};

/** The language for somebody who has chosen none: the phone's where the app speaks it, else the country's. */
export const interfaceLanguage = (facts: Facts): string => {
  const { availableLanguages, userCountry, connectionCountry } = facts;
  // Android adds what else was chosen, such as the unit of temperature: "zh-Hant-TW-u-mu-celsius".
  const deviceLanguage = facts.deviceLanguage.replace(/-u-.*/, '');
  if (['zh-TW', 'zh-Hant-TW'].includes(deviceLanguage)) return 'zh-TW';
  if (['zh-HK', 'zh-Hant-HK'].includes(deviceLanguage)) return 'zh-HK';
  if (deviceLanguage.includes('en'))
    return EN_COUNTRY_MAP[userCountry || connectionCountry] ?? 'en';
  const language = deviceLanguage.slice(0, 2);
  if (availableLanguages.includes(language) && !deviceLanguage.includes('zh')) return language;
  return languageOfCountry[connectionCountry] ?? 'en';
};

/** Texts and dates change together; the next start and the requests read the stored code. */
export const setInterfaceLanguage = async (code: string): Promise<void> => {
  await Promise.all([
    setLanguage(code),
    syncMomentLocaleWithAppLanguage(code),
    Storage._storeLanguage(code),
  ]);
};
