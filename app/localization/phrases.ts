import { getLanguage } from './translations';
import type { LanguageCode } from './translations';

type Habits = {
  /** Between two parts of a phrase. */
  between: string;
  beforeName: string;
  afterName: string;
  end: string;
};

const european: Habits = { between: ' ', beforeName: " '", afterName: "' ", end: '.' };
const eastAsian: Habits = { between: '', beforeName: '「', afterName: '」', end: '。' };
const habits: Partial<Record<LanguageCode, Habits>> = {
  ja: eastAsian,
  'zh-HK': eastAsian,
  'zh-TW': eastAsian,
  th: { between: '', beforeName: ' “', afterName: '” ', end: '' },
};

const active = () => habits[getLanguage()] ?? european;

/** Puts texts that were translated one by one together to one phrase. */
export const joinPhrase = (...parts: string[]) => parts.join(active().between);

/** A sentence about two things by their names: "You agree to our 'Terms' and 'Policy'." */
export const sentenceWithNames = (opening: string, first: string, and: string, second: string) => {
  const { beforeName, afterName, end } = active();
  const named = (name: string) => `${beforeName}${name}${afterName}`;
  return `${opening}${named(first)}${and}${named(second).trimEnd()}${end}`;
};
