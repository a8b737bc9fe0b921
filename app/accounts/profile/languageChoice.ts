import { EN_COUNTRY_MAP } from '@/core/constants/countries';
import { serverCode } from '@/core/language/languageCode';
import { allLanguages, allowedLanguages, en } from '@/localization/languageLists';
import type { LanguageEntry } from '@/localization/languageLists';

/** The languages of the person's market; developers try them all. */
export const languagesFor = (countryId = '', isDevelopment = false): readonly LanguageEntry[] =>
  isDevelopment ? allLanguages : (allowedLanguages[countryId.toLowerCase()] ?? [en]);

/** Every market has an English of its own. */
export const codeOf = (languageId: string, countryId = ''): string =>
  languageId === en.id ? (EN_COUNTRY_MAP[countryId] ?? en.id) : languageId;

/** Whether a row shows the chosen language. Who has chosen none reads English. */
export const isChosen = (languageId: string, code: string | null): boolean =>
  languageId === code || (languageId === en.id && serverCode(code) === en.id);
