// Writes the country picker's lists: npx tsx scripts/countryDirectories.ts
// Phones have no names for countries, and do not all sort alike; Node has Unicode's names and orders.
import { writeFileSync } from 'node:fs';

import { countryNames } from '../app/components/fields/countryPicker/countryNames';

// The usual names; the full ones name the state that they belong to.
const shortNamed = ['HK', 'MO', 'PS'];

const localNames = (language: string) => {
  const long = new Intl.DisplayNames(language, { type: 'region' });
  const short = new Intl.DisplayNames(language, { type: 'region', style: 'short' });
  return (code: string) => (shortNamed.includes(code) ? short : long).of(code) ?? code;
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
  ['合', 'カツ'],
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

const directoryOf = (language: string) => {
  const nameOf = localNames(language);
  const { compare } = new Intl.Collator(language);
  const letterOf = letterFinder(language, compare);
  const spoken = language === 'ja' ? readJapanese : (name: string) => name;
  const codes = Object.keys(countryNames).sort((one, other) =>
    compare(spoken(nameOf(one)), spoken(nameOf(other))),
  );
  const directory: Record<string, Record<string, string>> = {};
  for (const code of codes) {
    (directory[letterOf(spoken(nameOf(code)))] ??= {})[code] = nameOf(code);
  }
  return directory;
};

for (const language of ['en', 'id', 'ja', 'th', 'vi', 'zh-HK', 'zh-TW']) {
  writeFileSync(
    `app/components/fields/countryPicker/directories/${language}.json`,
    `${JSON.stringify(directoryOf(language), null, 2)}\n`,
  );
}
