import { Platform } from 'react-native';

import { getLanguage, onLanguageChange } from '@/localization/translations';

/** Browsers draw Chinese and Japanese letters, and read pages aloud, by the language of the page. */
export const followPageLanguage = () => {
  if (Platform.OS !== 'web') return;
  const tell = () => {
    document.documentElement.lang = getLanguage();
  };
  tell();
  onLanguageChange(tell);
};
