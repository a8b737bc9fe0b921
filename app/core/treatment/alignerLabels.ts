import type { Treatment } from '@/core/records/Treatment';
import { translations } from '@/localization/translations';

import { getCurrentAligner, isInLumstages } from './rules/aligners';

export const alignerLabel = (number: number | string) => `${translations.aligner} #${number}`;

export const lumStageLabel = (number: number | string) => `${translations.lum_stage} #${number}`;

/** Of the aligner worn now. */
export const labelOfAligner = (treatment: Treatment) =>
  (isInLumstages(treatment) ? lumStageLabel : alignerLabel)(getCurrentAligner(treatment));

/** "SET 12" as "Aligner #12". A photo that belongs to no aligner is "SET null", and goes without a name. */
export const labelOfName = (name: string) => {
  const number = name.slice(4).trim();
  const isNumbered = /^\d/.test(number);
  if (name.startsWith('SET')) return isNumbered ? alignerLabel(number) : '';
  if (name.startsWith('LUM')) return isNumbered ? lumStageLabel(number) : '';
  return name;
};
