import { EN_COUNTRY_MAP } from '@/core/constants/countries';
import { allLanguages, allowedLanguages, en } from '@/localization/languageLists';
import type { LanguageEntry } from '@/localization/languageLists';

const isEnglish = (code: string) => Object.values(EN_COUNTRY_MAP).includes(code);

/** The languages of the person's market; developers try them all. */
export const languagesFor = (countryId = '', isDevelopment = false): readonly LanguageEntry[] =>
  isDevelopment ? allLanguages : (allowedLanguages[countryId.toLowerCase()] ?? [en]);

/** Every market has an English of its own. */
export const codeOf = (languageId: string, countryId = ''): string =>
  languageId === en.id ? (EN_COUNTRY_MAP[countryId] ?? en.id) : languageId;

/** Whether a row shows the chosen language. Who has chosen none reads English. */
export const isChosen = (languageId: string, code: string | null): boolean =>
  languageId === code || (languageId === en.id && (!code || isEnglish(code)));

/** The language as the back-end writes it. */
export const serverCode = (code: string): string =>
  isEnglish(code) ? 'en' : code.replaceAll('-', '_');
