import type { LanguageCode, TranslatedLanguage } from '@/localization/translations';

const suffixes = ['th', 'st', 'nd', 'rd'];

export const getOrdinal = (position: number) =>
  (Math.floor(position / 10) % 10 !== 1 && suffixes[position % 10]) || 'th';

type PlaceText = (position: number) => string;

const chinese: PlaceText = (position) => `第${position}名`;

const places: Partial<Record<LanguageCode, PlaceText>> = {
  ja: (position) => `${position}位`,
  'zh-HK': chinese,
  'zh-TW': chinese,
  id: (position) => `ke-${position}`,
  th: String,
  vi: String,
} satisfies Record<TranslatedLanguage, PlaceText>;

/** A place in a ranking, as the language writes it. */
export const placeText = (position: number, language: LanguageCode) =>
  places[language]?.(position) ?? `${position}${getOrdinal(position)}`;
