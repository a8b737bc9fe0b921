import type { ComponentType } from 'react';
import type { ImageSourcePropType } from 'react-native';

import { Duration } from '@/components/icons/Duration';
import type { IconProps } from '@/components/icons/Icon';
import { Pain } from '@/components/icons/Pain';
import { Price } from '@/components/icons/Price';
import { TreatmentProcess } from '@/components/icons/TreatmentProcess';
import { global_images } from '@/core/constants/global_images';
import { translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';

/** One choice of a question. `value` is what is kept and sent. */
export type AnswerOption<Label = string> = {
  id: number;
  label: Label;
  value: string;
  image?: ImageSourcePropType;
  svg?: ComponentType<IconProps>;
};

/** Its label is the key of a text, its value English in every language. */
export type TileOption = AnswerOption<TextKey>;

export const teethTypeOne: readonly TileOption[] = [
  { id: 1, label: 'crowding_teeth', image: global_images.crowding, value: 'Crowding' },
  { id: 2, label: 'protruding_teeth', image: global_images.protruding, value: 'Protruding teeth' },
];

export const teethTypeTwo: readonly TileOption[] = [
  { id: 3, label: 'gaps_in_teeth', image: global_images.gaps_in_Teeth, value: 'Gaps in teeth' },
  { id: 4, label: 'crooked_teeth', image: global_images.crooked, value: 'Minor Crooked teeth' },
];

export const teethTypeException: TileOption = {
  id: 5,
  label: 'i_just_want_straighter',
  value: 'Straighter teeth',
};

export const concernsOne: readonly TileOption[] = [
  { id: 1, label: 'price', svg: Price, value: 'Price' },
  { id: 2, label: 'treatment_Process', svg: TreatmentProcess, value: 'Treatment Process' },
];

export const concernsTwo: readonly TileOption[] = [
  { id: 3, label: 'duration', svg: Duration, value: 'Duration' },
  { id: 4, label: 'pain', svg: Pain, value: 'Pain' },
];

export const teethConcernException: TileOption = {
  id: 5,
  label: 'none_of_the_above',
  value: 'None of the above',
};

/** Asked in Japan, and sent in the words that the person read. */
export const callTimeOptions = (): AnswerOption[] =>
  [
    translations.call_timings_option1,
    translations.call_timings_option2,
    translations.call_timings_option3,
  ].map((text, index) => ({ id: index + 1, label: text, value: text }));

/** What is chosen after a press: the exclusive answer and the others never stand together. */
export const afterPick = (chosen: readonly string[], pressed: string, exclusive?: string) => {
  if (pressed === exclusive || chosen.some((value) => value === exclusive)) return [pressed];
  return chosen.includes(pressed)
    ? chosen.filter((value) => value !== pressed)
    : [...chosen, pressed];
};
