import { getLanguage, onLanguageChange } from '@/localization/translations';

import type * as Phone from './pageLanguage';

/** Browsers draw Chinese and Japanese letters, and read pages aloud, by the language of the page. */
export const followPageLanguage: typeof Phone.followPageLanguage = () => {
  const tell = () => {
    document.documentElement.lang = getLanguage();
  };
  tell();
  onLanguageChange(tell);
};
