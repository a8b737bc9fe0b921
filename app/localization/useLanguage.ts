import { useSyncExternalStore } from 'react';

import { getLanguage, onLanguageChange } from './translations';

/** Draws what stays on the screen anew when the language changes. */
export const useLanguage = () => useSyncExternalStore(onLanguageChange, getLanguage);
