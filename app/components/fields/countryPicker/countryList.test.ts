import { getAvailableLanguages } from '@/localization/translations';

import { findCountries, listCountries } from './countryList';

const codes = (language: string, wanted: string) =>
  findCountries(listCountries(language), wanted).map(({ cca2 }) => cca2);

test.each([
  ['en', 'sing', 'SG'],
  ['en', '+65', 'SG'],
  ['en', 'reunion', 'RE'],
  ['en', 'cote d’ivoire', 'CI'],
  ['th', 'ไทย', 'TH'],
  ['ja', 'シンガポール', 'SG'],
  ['ja', 'Singapore', 'SG'],
  ['zh-TW', '台灣', 'TW'],
  ['vi', 'dai loan', 'TW'],
])('in %s, "%s" finds %s', (language, wanted, code) => {
  expect(codes(language, wanted)[0]).toBe(code);
});

test('every country has its place, and those without a calling code say so', () => {
  const countries = listCountries('en');
  expect(countries).toHaveLength(250);
  expect(countries.find(({ cca2 }) => cca2 === 'SG')?.callingCode).toEqual(['65']);
  expect(countries.find(({ cca2 }) => cca2 === 'AQ')?.callingCode).toEqual([]);
  expect(findCountries(countries, 'nowhere')).toEqual([]);
});

test.each([
  ['en', 'AX', 'A'],
  ['vi', 'IN', 'A'],
  ['th', 'AU', 'อ'],
  ['ja', 'JP', 'ナ'],
  ['ja', 'VA', 'ハ'],
  ['zh-HK', 'CN', '4劃'],
])('the index of %s has %s under %s', (language, code, letter) => {
  const countries = listCountries(language);
  expect(countries.find(({ cca2 }) => cca2 === code)?.letter).toBe(letter);
  // Each letter's names stand together, so that the index can lead to them.
  const letters = countries.map((country) => country.letter);
  expect(letters.filter((each, index) => each !== letters[index - 1])).toEqual([
    ...new Set(letters),
  ]);
});

test.each(getAvailableLanguages())('%s has names of its own for all countries', (language) => {
  const countries = listCountries(language);
  expect(new Set(countries.map(({ cca2 }) => cca2)).size).toBe(250);
  const germany = countries.find(({ cca2 }) => cca2 === 'DE');
  expect(germany?.name === 'Germany').toBe(language.startsWith('en'));
});
