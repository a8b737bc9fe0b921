import { deviceFacts } from '@/platform/device/deviceFacts';
import { REQUEST_TIME_LIMIT, withinTime } from '@/platform/device/timeLimit';

import { table as baseTable, type TextTable } from './tables/en/table';

/** The names of all single texts, without the groups of choices. */
export type TextKey = {
  [Key in keyof TextTable]: TextTable[Key] extends string ? Key : never;
}[keyof TextTable];

// Each table is a chunk of its own, loaded when its language is chosen.
const tables = {
  en: null,
  'en-ID': null,
  'en-TH': null,
  'en-HK': () => import('./tables/en-HK'),
  'en-JP': () => import('./tables/en-JP'),
  'en-VN': () => import('./tables/en-VN'),
  'en-MY': () => import('./tables/en-MY'),
  'en-TW': () => import('./tables/en-TW'),
  id: () => import('./tables/id/table'),
  ja: () => import('./tables/ja/table'),
  th: () => import('./tables/th/table'),
  vi: () => import('./tables/vi/table'),
  'zh-HK': () => import('./tables/zh-HK/table'),
  'zh-TW': () => import('./tables/zh-TW/table'),
} satisfies Record<string, null | (() => Promise<{ table: Partial<TextTable> }>)>;

export type LanguageCode = keyof typeof tables;

/** The languages other than English, which has variants for the markets. */
export type TranslatedLanguage = Exclude<LanguageCode, `en${string}`>;

const activeTexts: TextTable = { ...baseTable };
let activeCode: LanguageCode = 'en';
let latestChoice = 0;
const listeners = new Set<() => void>();

/**
 * The texts in the active language. A switch of language changes this object in place, so read a
 * text when it is drawn and do not keep it.
 */
export const translations: Readonly<TextTable> = activeTexts;

/**
 * Makes the texts of a language active. Gives false, and leaves the texts as they are, when the
 * language is unknown, its table cannot be loaded, or another language was chosen meanwhile.
 */
export async function setLanguage(code: string): Promise<boolean> {
  if (!isLanguageCode(code)) return false;
  const choice = ++latestChoice;
  const load = tables[code];
  try {
    const texts = load ? (await withinTime(REQUEST_TIME_LIMIT, load)).table : {};
    if (choice !== latestChoice) return false;
    if (load || tables[activeCode]) Object.assign(activeTexts, baseTable, texts);
    activeCode = code;
    listeners.forEach((listener) => listener());
    return true;
  } catch {
    return false;
  }
}

export function getLanguage(): LanguageCode {
  return activeCode;
}

export function onLanguageChange(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export function getAvailableLanguages(): LanguageCode[] {
  return Object.keys(tables).filter(isLanguageCode);
}

/** The phone's own language, such as "zh-Hant-TW". */
export function getInterfaceLanguage(): string {
  return deviceFacts.languageTag;
}

/**
 * Fills "{0}" to "{9}" with the values. One that is missing leaves its place empty, or takes the part
 * in square brackets around it along: "Winners will be announced[ on {0}]."
 */
export function formatString(
  text: string,
  ...values: readonly (string | number | null | undefined)[]
): string {
  const valueAt = (position: string | undefined) => String(values[Number(position)] ?? '');
  return text
    .replace(/\[([^[\]]*\{\d\}[^[\]]*)\]/g, (_, part: string) =>
      [...part.matchAll(/\{(\d)\}/g)].every(([, position]) => valueAt(position)) ? part : '',
    )
    .replace(/\{(\d)\}/g, (_, position: string) => valueAt(position));
}

/** The text of a name that comes from the server or a list, or undefined when there is none. */
export function findText(name: string): string | undefined {
  return isTextKey(name) ? translations[name] : undefined;
}

/** The same text in every language, for the analysts. Nothing for what is no key. */
export function englishText(name: string | undefined): string | undefined {
  return name !== undefined && isTextKey(name) ? baseTable[name] : undefined;
}

export function isTextKey(name: string): name is TextKey {
  return Object.hasOwn(baseTable, name) && typeof Reflect.get(baseTable, name) === 'string';
}

function isLanguageCode(code: string): code is LanguageCode {
  return Object.hasOwn(tables, code);
}
