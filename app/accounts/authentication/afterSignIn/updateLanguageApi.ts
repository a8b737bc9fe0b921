import { EN_COUNTRY_MAP } from '@/core/constants/countries';
import { setInterfaceLanguage } from '@/core/language/interfaceLanguage';
import { isLanguageEnglish, serverCode } from '@/core/language/languageCode';
import type { User } from '@/core/records/User';
import { updateLanguage } from '@/core/requests/CoreApi';
import { Storage } from '@/core/storage/Storage';

/** Who reads English reads their own country's from now on; the back-end knows one English only. */
export const updateLanguageApi = async ({ id, countryId = '' }: User): Promise<void> => {
  const stored = await Storage._retrieveLanguage();
  const isEnglish = !stored || (await isLanguageEnglish(stored));
  const language = isEnglish ? (EN_COUNTRY_MAP[countryId] ?? 'en') : stored;
  await setInterfaceLanguage(language);
  void updateLanguage(id, serverCode(language));
};
