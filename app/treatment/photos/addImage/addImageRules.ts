import { hyphenDateFormat } from '@/core/constants/dateFormats';
import { ADDITIONAL_OC, AFTER_SALES, COMPLETED, REFINEMENT } from '@/core/constants/statuses';
import type { Treatment } from '@/core/records/Treatment';
import { PHOTO_UPLOAD_INSTRUCTION_TYPES } from '@/core/treatment/dashboardConstants';
import { formatDate } from '@/localization/formatters';
import { isInLumstages, photoSpecificationOf, streamsOf } from '@/core/treatment/rules/aligners';

import { alignerLabel, lumStageLabel } from '../shared/alignerLabels';

export const modalTypes = {
  uploadPictureSwitchAligner: 'upload-picture-normal-switch',
  uploadPictureSwitchAlignerLumSmart: 'upload-picture-lumsmart-switch',
} as const;

type SwitchPrompt = (typeof modalTypes)[keyof typeof modalTypes];

/** The switch that is due, and is offered before a photo is added. */
export const switchPromptOf = (treatment: Treatment, now: Date): SwitchPrompt | undefined => {
  const hasCome = (date: string | null | undefined) => {
    const day = formatDate(date, hyphenDateFormat);
    return day !== '' && formatDate(now, hyphenDateFormat) >= day;
  };
  const { isLumSmartStream1, isLumSmartStream2 } = streamsOf(treatment);

  if (isLumSmartStream2) {
    const { next_upload_date, last_submission_status, last_instruction } =
      photoSpecificationOf(treatment) ?? {};
    const arePhotosWanted =
      !last_submission_status ||
      (last_submission_status === COMPLETED &&
        last_instruction === PHOTO_UPLOAD_INSTRUCTION_TYPES.ContinueInCurrentAligner);
    return !isInLumstages(treatment) && hasCome(next_upload_date) && arePhotosWanted
      ? modalTypes.uploadPictureSwitchAlignerLumSmart
      : undefined;
  }
  if (!hasCome(treatment.next_aligner_date)) return undefined;
  return isLumSmartStream1 && !isInLumstages(treatment)
    ? modalTypes.uploadPictureSwitchAlignerLumSmart
    : modalTypes.uploadPictureSwitchAligner;
};

const countsOf = (treatment: Treatment) => ({
  worn: treatment.aligner_in_effect ?? 0,
  set: treatment.clubbed_set_aligner_count ?? 0,
  own: treatment.no_of_aligner ?? 0,
});

/** The aligner that the prompt for a plain switch names. */
export const nextAlignerLabel = (treatment: Treatment) => {
  const { worn, set, own } = countsOf(treatment);
  const hasSet =
    treatment.opportunity_type === AFTER_SALES || treatment.refinement_type !== ADDITIONAL_OC;
  return hasSet && worn <= set
    ? alignerLabel(Math.min((treatment.current_aligner ?? 0) + 1, own))
    : lumStageLabel(worn - set);
};

const labels = (label: (number: number) => string, first: number, last: number) =>
  Array.from({ length: Math.max(0, last - first + 1) }, (_, index) => label(first + index));

/** The aligners of this treatment that have been worn. A photo is filed under its place here, from 1. */
export const alignerListOf = (treatment: Treatment): readonly string[] => {
  const { opportunity_type, refinement_type } = treatment;
  const { worn, set, own } = countsOf(treatment);
  if (opportunity_type === REFINEMENT && refinement_type === ADDITIONAL_OC) {
    const earlier =
      (treatment.clubbed_lum_aligner_count ?? 0) - own - (treatment.no_of_aligner_lumstage ?? 0);
    return labels(lumStageLabel, earlier + 1, worn - set);
  }
  if (opportunity_type !== AFTER_SALES && opportunity_type !== REFINEMENT) return [];
  return [...labels(alignerLabel, 1, Math.min(worn, set)), ...labels(lumStageLabel, 1, worn - set)];
};

/** Whether a photo is of the set's last aligner while that is worn. `picked` is the picker's choice. */
export const isOfLastAligner = (treatment: Treatment, picked: number | undefined) => {
  const { worn, set } = countsOf(treatment);
  return set !== 0 && worn === set && (picked ?? set) === set;
};
