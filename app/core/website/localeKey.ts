/** "hk_zh": how the tables of the website's locales name a country and a language. */
export const localeKey = (country = '', language = '') =>
  `${country}_${websiteLanguage(language)}`.toLowerCase();

/** Only the languages that are written in several ways name the country too, and all are Chinese. */
export const websiteLanguage = (language: string) => (language.includes('_') ? 'zh' : language);
