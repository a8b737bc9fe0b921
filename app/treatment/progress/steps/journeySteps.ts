import { englishText, formatString, isTextKey, translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';

export type Step = {
  /** Its place in the list as drawn, from 1. */
  id: number;
  /** Names the stage, and its pages. */
  stage: TextKey;
  info?: TextKey;
  /** Ready texts, which go before those of `stage` and `info`. */
  stageName?: string;
  infoString?: string;
};

const numbered = (
  stages: readonly (readonly [stage: TextKey, info?: TextKey])[],
): readonly Step[] => stages.map(([stage, info], index) => ({ id: index + 1, stage, info }));

export const ProgressData = numbered([
  ['ZUZ_smile_assessment'],
  ['ZUZ_dental_consultation_at_clinic'],
  ['ZUZ_treatment_plan_preparation'],
  ['ZUZ_doctors_reviews'],
  ['ZUZ_your_treatment_plan_approval'],
  ['ZUZ_payment'],
  ['ZUZ_production_of_aligners'],
]);

export const JourneyData = numbered([
  ['Yourjourney_smile_assessment', 'Yourjourney_smileassessment_you_have_been_assessed'],
  ['Yourjourney_treatment_start', 'Yourjourney_treatmentstart_you_have_received_aligners'],
  ['Yourjourney_in_treatment', 'Yourjourney_intreatment_what_to_do_during_treatment'],
  ['Yourjourney_on_last_aligner_set', 'Yourjourney_lastset_what_to_do_when_reach_last_set'],
  ['Yourjourney_photo_submission', 'Yourjourney_photosubmission_your_last_photo_submission'],
  ['Yourjourney_doctors_review', 'Yourjourney_doctorsreview_your_dentist_reviews'],
  ['Yourjourney_review_outcome', 'Yourjourney_reviewoutcome_view_the_outcome'],
]);

export const JourneyDataRefinement = numbered([
  ['Yourjourney_main_treatment', 'Yourjourney_main_treatment_you_completed_main_treatment'],
  [
    'Yourjourney_refinement_planning',
    'Yourjourney_refinementplanning_expect_to_receive_treatment_plan',
  ],
  ['Yourjourney_refinement_production', 'Yourjourney_refinementproduction_receive_aligners_soon'],
  ['Yourjourney_refinement_start', 'Yourjourney_treatmentstart_you_have_received_aligners'],
  ['Yourjourney_in_treatment', 'Yourjourney_intreatment_what_to_do_during_refinement'],
  [
    'Yourjourney_on_last_refinements_aligner_set',
    'Yourjourney_lastset_what_to_do_when_reach_last_set',
  ],
  [
    'Yourjourney_photo_submission',
    'Yourjourney_photosubmission_your_last_photo_submission_refinement',
  ],
  ['Yourjourney_doctors_review', 'Yourjourney_doctorsreview_your_dentists_review_refinement'],
  ['Yourjourney_review_outcome', 'Yourjourney_reviewoutcome_view_the_outcome'],
]);

export const JourneyContexts = {
  ZUZ: { title: 'ZUZ_your_progress_title', steps: ProgressData },
  TMRefinement: { title: 'YourJourney_your_journey', steps: JourneyDataRefinement },
  TMAfterSales: { title: 'YourJourney_your_journey', steps: JourneyData },
} as const;

/** As the analysts know it, whichever refinement it is of. */
export const stageForTracking = (stage: string | undefined) =>
  englishText(stage)?.replace(' {0}', '');

/** Each refinement that is over gets a card of its own, after the first stage. */
export const getNewRefinementJourneySteps = (
  steps: readonly Step[],
  pastRefinements: number,
  ordinals: Readonly<Record<number, string | undefined>>,
): Step[] => {
  const refinements = Array.from({ length: pastRefinements }, (_, index): Omit<Step, 'id'> => {
    const number = index + 1;
    return {
      stage: 'Yourjourney_refinement',
      stageName: formatString(translations.Yourjourney_refinement, number),
      infoString: formatString(
        translations.Yourjourney_you_have_completed_refinement_treatment,
        ordinals[number] || formatString(translations.Yourjourney_number_nth, number),
      ),
    };
  });
  const planning =
    pastRefinements > 0
      ? formatString(translations.Yourjourney_refinement_planning, pastRefinements + 1)
      : translations.Yourjourney_refinement_treatment_planning;

  return [...steps.slice(0, 1), ...refinements, ...steps.slice(1)].map((step, index) => ({
    ...step,
    id: index + 1,
    ...(step.stage === 'Yourjourney_refinement_planning' && { stageName: planning }),
  }));
};

/** Before the treatment, the opener says what stands under each stage. */
export const getFormattedStepData = (steps: readonly Step[], progressInfo: readonly string[]) =>
  steps.map((step, index): Step => {
    const info = progressInfo[index] ?? '';
    return { ...step, info: isTextKey(info) ? info : undefined };
  });
