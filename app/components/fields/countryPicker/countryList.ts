import { callingCodes } from '@/core/constants/callingCodes';
import type { Country } from './Country';
import { countryNames } from './countryNames';
import { flagOf } from './flags';

export type CountryRow = Country & {
  name: string;
  flag: string;
  /** The letter of the index that the name stands under. */
  letter: string;
  /** What a search looks in. */
  searchText: string;
};

// The usual names; the full ones name the state that they belong to.
const shortNamed = ['HK', 'MO', 'PS'];

const localNames = (language: string) => {
  if (typeof Intl.DisplayNames !== 'function') return undefined;
  const long = new Intl.DisplayNames(language, { type: 'region' });
  const short = new Intl.DisplayNames(language, { type: 'region', style: 'short' });
  return (code: string) => (shortNamed.includes(code) ? short : long).of(code);
};

// How the Chinese characters that begin a Japanese name are read: such names stand among the others.
const readings: readonly (readonly [start: string, reading: string])[] = [
  ['中', 'チユウ'],
  ['仏', 'フツ'],
  ['北朝鮮', 'キタチ'],
  ['北', 'キタ'],
  ['南極', 'ナンキ'],
  ['南', 'ミナミ'],
  ['台', 'タイ'],
  ['日', 'ニホン'],
  ['東', 'ヒガシ'],
  ['米', 'ベイ'],
  ['英', 'エイ'],
  ['西', 'ニシ'],
  ['赤', 'セキ'],
  ['韓', 'カン'],
  ['香', 'ホン'],
];

const readJapanese = (name: string) => {
  const [start = '', reading = ''] = readings.find(([first]) => name.startsWith(first)) ?? [];
  return reading + name.slice(start.length);
};

const withoutAccents = (text: string) => text.normalize('NFD').replace(/[\u0300-\u036f]/g, '');

const KANA_ROWS = 'アカサタナハマヤラワ';
const THAI_LEADING_VOWELS = /^[เแโใไ]/;
const MOST_STROKES = 30;

/** The letter of a name in the index of its language, as a paper directory would have it. */
const letterFinder = (language: string, compare: (one: string, other: string) => number) => {
  const firstLetter = (name: string) => withoutAccents(name).charAt(0).toUpperCase();
  if (language.startsWith('ja')) {
    return (name: string) =>
      [...KANA_ROWS].findLast((row) => row <= firstLetter(name)) ?? firstLetter(name);
  }
  if (language.startsWith('th')) {
    return (name: string) => firstLetter(name.replace(THAI_LEADING_VOWELS, ''));
  }
  if (language.startsWith('zh')) {
    // Unicode's order by strokes holds a mark before the characters of each number of strokes.
    const marks = Array.from({ length: MOST_STROKES }, (_, index) =>
      String.fromCharCode(0xfdd0, 0x2801 + index),
    );
    return (name: string) => `${marks.filter((mark) => compare(mark, name) < 0).length}劃`;
  }
  return firstLetter;
};

/** All countries in the order of the language; in English where the engine knows no other names. */
export const listCountries = (language: string): CountryRow[] => {
  const nameIn = localNames(language);
  const namedIn = nameIn ? language : 'en';
  const { compare } = new Intl.Collator(namedIn);
  const letterOf = letterFinder(namedIn, compare);
  const spoken = namedIn.startsWith('ja') ? readJapanese : (name: string) => name;
  return Object.entries(countryNames)
    .map(([cca2, englishName]) => {
      const name = nameIn?.(cca2) ?? englishName;
      const callingCode = [callingCodes[cca2]].flatMap((code) => (code ? [code.slice(1)] : []));
      return {
        cca2,
        callingCode,
        name,
        flag: flagOf(cca2),
        letter: letterOf(spoken(name)),
        searchText: wordsOf([name, englishName, cca2, ...callingCode].join(' ')),
        order: spoken(name),
      };
    })
    .sort((one, other) => compare(one.order, other.order))
    .map(({ order, ...row }) => row);
};

/** Lower case without accents, each word after a blank. */
const wordsOf = (text: string) =>
  ` ${withoutAccents(text)
    .toLowerCase()
    .replace(/[\s&(),.+-]+/g, ' ')
    .trim()}`;

/** Those with a word of their name, their two letters or their calling code beginning like this. */
export const findCountries = (countries: readonly CountryRow[], wanted: string) => {
  const words = wordsOf(wanted);
  // Thai, Chinese and Japanese put no blanks between words.
  const text = /^ [a-z\d]/.test(words) ? words : words.trim();
  return text ? countries.filter(({ searchText }) => searchText.includes(text)) : countries;
};
