import { translations } from './translations';

type Occupation = keyof typeof translations.occupations;
type Prefecture = keyof typeof translations.obt_jp_questions.prefectures_jp;

const OCCUPATIONS = [
  'office_worker',
  'management',
  'freelancer',
  'housewife',
  'student',
  'other',
] as const satisfies readonly Occupation[];

// In the order of the national prefecture codes, from north to south, as every Japanese form has it.
const PREFECTURES = [
  'Hokkaidō',
  'Aomori',
  'Iwate',
  'Miyagi',
  'Akita',
  'Yamagata',
  'Fukushima',
  'Ibaraki',
  'Tochigi',
  'Gunma',
  'Saitama',
  'Chiba',
  'Tōkyō',
  'Kanagawa',
  'Niigata',
  'Toyama',
  'Ishikawa',
  'Fukui',
  'Yamanashi',
  'Nagano',
  'Gifu',
  'Shizuoka',
  'Aichi',
  'Mie',
  'Shiga',
  'Kyōto',
  'Ōsaka',
  'Hyōgo',
  'Nara',
  'Wakayama',
  'Tottori',
  'Shimane',
  'Okayama',
  'Hiroshima',
  'Yamaguchi',
  'Tokushima',
  'Kagawa',
  'Ehime',
  'Kōchi',
  'Fukuoka',
  'Saga',
  'Nagasaki',
  'Kumamoto',
  'Ōita',
  'Miyazaki',
  'Kagoshima',
  'Okinawa',
] as const satisfies readonly Prefecture[];

/** The occupations in the order of the form, in the active language. */
export function occupationTexts(): string[] {
  return OCCUPATIONS.map((occupation) => translations.occupations[occupation]);
}

/** The 47 prefectures in the order of the form, in the active language. */
export function prefectureTexts(): string[] {
  const texts = translations.obt_jp_questions.prefectures_jp;
  return PREFECTURES.map((prefecture) => texts[prefecture]);
}
