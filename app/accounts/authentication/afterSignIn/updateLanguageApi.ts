import { EN_COUNTRY_MAP } from '@/core/constants/countries';
import { setInterfaceLanguage } from '@/core/language/interfaceLanguage';
import { formatLanguageCode, isLanguageEnglish } from '@/core/language/languageCode';
import type { User } from '@/core/records/User';
import { updateLanguage } from '@/core/requests/CoreApi';
import { untilLoaded } from '@/core/requests/untilLoaded';
import { Storage } from '@/core/storage/Storage';
import { store } from '@/core/store/store';

const sendLanguage = async () =>
  updateLanguage(store.getState().auth.user.id, await formatLanguageCode());

/** The server writes to people in it: where it could not be told, it is once there is a connection again. */
export const tellLanguage = () => untilLoaded(sendLanguage);

/** Who reads English reads their own country's from now on; the back-end knows one English only. */
export const updateLanguageApi = async ({ countryId = '' }: User): Promise<void> => {
  const stored = await Storage._retrieveLanguage();
  const isEnglish = !stored || (await isLanguageEnglish(stored));
  const language = isEnglish ? (EN_COUNTRY_MAP[countryId] ?? 'en') : stored;
  await setInterfaceLanguage(language);
  await tellLanguage();
};
