import { callingCodes } from '@/core/constants/callingCodes';
import { withoutAccents } from '@/localization/formatters';
import type { TranslatedLanguage } from '@/localization/translations';

import type { Country } from './Country';
import { countryNames } from './countryNames';
import en from './directories/en.json';
import id from './directories/id.json';
import ja from './directories/ja.json';
import th from './directories/th.json';
import vi from './directories/vi.json';
import zhHK from './directories/zh-HK.json';
import zhTW from './directories/zh-TW.json';
import { flagOf } from './flags';

export type CountryRow = Country & {
  name: string;
  flag: string;
  /** The letter of the index that the name stands under. */
  letter: string;
  /** What a search looks in. */
  searchText: string;
};

/** By letter of the index, the names by code, in order. Written by scripts/countryDirectories.ts. */
type Directory = Record<string, Record<string, string>>;

const directories: Record<string, Directory> = {
  id,
  ja,
  th,
  vi,
  'zh-HK': zhHK,
  'zh-TW': zhTW,
} satisfies Record<TranslatedLanguage, Directory>;
const englishNames: Record<string, string> = countryNames;

/** All countries, named and ordered as in the language. */
export const listCountries = (language: string): CountryRow[] =>
  Object.entries(directories[language] ?? en).flatMap(([letter, names]) =>
    Object.entries(names).map(([cca2, name]) => {
      const callingCode = [callingCodes[cca2]].flatMap((code) => (code ? [code.slice(1)] : []));
      return {
        cca2,
        callingCode,
        name,
        flag: flagOf(cca2),
        letter,
        searchText: wordsOf([name, englishNames[cca2], cca2, ...callingCode].join(' ')),
      };
    }),
  );

/** Lower case without accents, each word after a blank. */
const wordsOf = (text: string) =>
  ` ${withoutAccents(text)
    .replace(/[\s&(),.+-]+/g, ' ')
    .trim()}`;

/** Those with a word of their name, their two letters or their calling code beginning like this. */
export const findCountries = (countries: readonly CountryRow[], wanted: string) => {
  const words = wordsOf(wanted);
  // Thai, Chinese and Japanese put no blanks between words.
  const text = /^ [a-z\d]/.test(words) ? words : words.trim();
  return text ? countries.filter(({ searchText }) => searchText.includes(text)) : countries;
};
