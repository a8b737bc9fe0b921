import { EN_COUNTRY_MAP } from '@/core/constants/countries';
import { Storage } from '@/core/storage/Storage';

const englishCodes = Object.values(EN_COUNTRY_MAP);

/** About the given language, or the stored one. Who has chosen none reads English. */
export const isLanguageEnglish = async (language?: string | null): Promise<boolean> => {
  const code = language || (await Storage._retrieveLanguage());
  return !code || englishCodes.includes(code);
};

/** A language as the back-end writes it: "zh_HK", and "en" for the English of any market, or for none. */
export const serverCode = (code: string | null): string =>
  !code || englishCodes.includes(code) ? 'en' : code.replaceAll('-', '_');

/** The stored language, written so. */
export const formatLanguageCode = async (): Promise<string> =>
  serverCode(await Storage._retrieveLanguage());
