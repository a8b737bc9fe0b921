import { ADDITIONAL_OC, AFTER_SALES, REFINEMENT } from '@/core/constants/statuses';
import type { Treatment } from '@/core/records/Treatment';
import { alignerLabel, lumStageLabel } from '@/core/treatment/alignerLabels';
import { maySwitch } from '@/core/treatment/rights';
import { isInLumstages, streamsOf } from '@/core/treatment/rules/aligners';
import type { Evaluation } from '@/core/treatment/rules/evaluateTreatment';
import { swipeRoadOf } from '@/core/treatment/rules/swipeRoad';

export const modalTypes = {
  uploadPictureSwitchAligner: 'upload-picture-normal-switch',
  uploadPictureSwitchAlignerLumSmart: 'upload-picture-lumsmart-switch',
} as const;

type SwitchPrompt = (typeof modalTypes)[keyof typeof modalTypes];

/** The switch that is due, and is offered before a photo is added: as the dashboard's card would offer it. */
export const switchPromptOf = (evaluation: Evaluation): SwitchPrompt | undefined => {
  const road = evaluation.isSwitchCardVisible && swipeRoadOf(evaluation, evaluation.photoState);
  const wantsPhotos =
    road === 'stream1Photos' || road === 'stream2Photos' || road === 'stream2LatePhotos';
  if (wantsPhotos && !isInLumstages(evaluation.treatment))
    return modalTypes.uploadPictureSwitchAlignerLumSmart;
  // In stream 2 a switch that the dentist has allowed is made on the dashboard.
  return !streamsOf(evaluation.treatment).isLumSmartStream2 && maySwitch(evaluation)
    ? modalTypes.uploadPictureSwitchAligner
    : undefined;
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
