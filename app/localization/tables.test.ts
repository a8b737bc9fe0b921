import { table as enHK } from './tables/en-HK';
import { table as enJP } from './tables/en-JP';
import { table as enMY } from './tables/en-MY';
import { table as enTW } from './tables/en-TW';
import { table as enVN } from './tables/en-VN';
import { table as en, type TextTable } from './tables/en/table';
import { table as id } from './tables/id/table';
import { table as ja } from './tables/ja/table';
import { table as th } from './tables/th/table';
import { table as vi } from './tables/vi/table';
import { table as zhHK } from './tables/zh-HK/table';
import { table as zhTW } from './tables/zh-TW/table';
import { formatString } from './translations';
import type { TranslatedLanguage } from './translations';

const translated: Record<TranslatedLanguage, TextTable> = {
  id,
  ja,
  th,
  vi,
  'zh-HK': zhHK,
  'zh-TW': zhTW,
};

const tables: Record<string, TextTable> = {
  en,
  'en-HK': { ...en, ...enHK },
  'en-JP': { ...en, ...enJP },
  'en-MY': { ...en, ...enMY },
  'en-TW': { ...en, ...enTW },
  'en-VN': { ...en, ...enVN },
  ...translated,
};

/** Every text with its path, groups included, in the table's order. */
function texts(group: object, path = ''): [string, string][] {
  return Object.entries(group).flatMap(([key, value]): [string, string][] =>
    typeof value === 'string' ? [[path + key, value]] : texts(value, `${path + key}.`),
  );
}

const placeholders = (text: string) => [...new Set(text.match(/\{\d\}/g))].sort().join(' ');
const tags = (text: string) => (text.match(/<[^>]*>/g) ?? []).sort().join(' ');
const wellFormed = /^[^<]*(<(\d)>[^<]*<\/\2>[^<]*)*$/;

const emergencyNumbers: Record<string, [number: string, country: string]> = {
  en: ['995', 'Singapore'],
  'en-HK': ['999', 'Hong Kong'],
  'en-JP': ['119', 'Japan'],
  'en-MY': ['999', 'Malaysia'],
  'en-TW': ['119', 'Taiwan'],
  'en-VN': ['115', 'Vietnam'],
  id: ['119', 'Indonesia'],
  ja: ['119', '日本'],
  th: ['1669', 'ประเทศไทย'],
  vi: ['115', 'Việt Nam'],
  'zh-HK': ['999', '香港'],
  'zh-TW': ['119', '台灣'],
};

// What the app enforces has to be said in every language.
const numbers: [keyof TextTable, string][] = [
  ['limit_character', '240'],
  ['wear_them_for_a_day', '22'],
  ['this_tracks_hours', '22'],
  ['Appointments_booking_slot_selection', '3'],
  ['ZUZ_SelectReschedule_description', '6'],
  ['ZUZ_AddTimePopUp_select_min_2_hrs', '2'],
  ['item_quantity_reached_content', '10'],
  ['your_otp_send_to', '5'],
  ['track_your_progress', '21'],
];

const reference = texts(en);

describe.each(Object.entries(tables))('texts in %s', (code, table) => {
  const all = texts(table);

  it('has every key, in the order of the base table', () => {
    expect(all.map(([key]) => key)).toEqual(reference.map(([key]) => key));
    // Only a Japanese camera has instructions of its own here.
    expect(all.filter(([key, text]) => !text.trim() && key !== 'bite_down_jp')).toEqual([]);
  });

  it('keeps the placeholders and the emphasis of the base text', () => {
    const base = new Map(reference);
    const changed = all.filter(([key, text]) => {
      const original = base.get(key) ?? '';
      return (
        placeholders(text) !== placeholders(original) ||
        tags(text) !== tags(original) ||
        !wellFormed.test(text)
      );
    });
    expect(changed).toEqual([]);
  });

  it('has braces only around placeholders', () => {
    expect(all.filter(([, text]) => /[{}]/.test(text.replace(/\{\d\}/g, '')))).toEqual([]);
  });

  it('holds without the parts in square brackets', () => {
    const shortened = all
      .filter(([, text]) => text.includes('['))
      .map(([key, text]) => [key, formatString(text)] as const);
    expect(shortened.filter(([, text]) => /[[\]{}]|^\s|\s[\s.,!?]/.test(text))).toEqual([]);
  });

  it('tells the choices of a list apart, since forms send them as shown', () => {
    const { area, country_region, district } = table.checkout_dropdown.HK;
    const t = table;
    const lists = [
      country_region,
      ...Object.values(district),
      ...Object.values(area),
      table.obt_jp_questions.prefectures_jp,
      table.occupations,
      [t.call_timings_option1, t.call_timings_option2, t.call_timings_option3],
      [t.smile_goal_1, t.smile_goal_2, t.smile_goal_3, t.smile_goal_4],
      [t.dorvik_invisible_braces, t.toothbrushes, t.toothpastes, t.breath_shield, t.floss],
      [t.dorvik, t.lazada, t.shopee, t.guardian, t.not_applicable, t.others],
    ].map((list) => Object.values<string>(list));
    expect(lists.filter((list) => new Set(list).size < list.length)).toEqual([]);
  });

  it('states the numbers that the app enforces', () => {
    expect(numbers.filter(([key, number]) => !String(table[key]).includes(number))).toEqual([]);
  });

  // A language says nothing about where its reader is.
  it('gives an emergency number only with its country', () => {
    const [number, country] = emergencyNumbers[code] ?? [];
    const hasNumber = new RegExp(`(^|\\D)${number}(\\D|$)`);
    const naming = all.filter(([, text]) => hasNumber.test(text));
    expect(naming).toEqual([['disclaimer', expect.stringContaining(String(country))]]);
  });

  if (code.startsWith('en')) return;

  it('leaves no sentence in English', () => {
    const base = new Map(reference);
    // Place names of Hong Kong, and what only people in Japan are asked.
    const mayStayEnglish =
      code === 'ja' ? /^checkout_dropdown/ : /^(checkout_dropdown|obt_jp_questions|occupations)/;
    const copied = all.filter(
      ([key, text]) =>
        !mayStayEnglish.test(key) && text === base.get(key) && text.split(/\s+/).length > 3,
    );
    expect(copied).toEqual([]);
  });
});
