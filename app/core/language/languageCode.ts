import { EN_COUNTRY_MAP } from '@/core/constants/countries';
import { Storage } from '@/core/storage/Storage';

const englishCodes = Object.values(EN_COUNTRY_MAP);

/** About the given language, or the stored one. Who has chosen none reads English. */
export const isLanguageEnglish = async (language?: string | null): Promise<boolean> => {
  const code = language || (await Storage._retrieveLanguage());
  return !code || englishCodes.includes(code);
};

/** The stored language as the back-end writes it: "zh_HK", and "en" for the English of any market. */
export const formatLanguageCode = async (): Promise<string> => {
  const code = await Storage._retrieveLanguage();
  return code && !(await isLanguageEnglish(code)) ? code.replace('-', '_') : 'en';
};
