/*
 * Maps the key of a stage ahead to the keys of its texts, which are translated only when the sheet
 * draws them. FutureEventBottomSheet draws nothing for a stage without an entry. Since the record
 * takes any string as a key, a misspelt stage here raises no type error; its sheet just stays
 * away.
 */
import type { TextKey } from '@/localization/translations';

import type { ListType } from './TextList';

/**
 * A bulleted list must name its listType, because TextList numbers the items when it is left out.
 */
type Description = { description: TextKey; listType?: ListType; list?: readonly TextKey[] };

/** What is told of a stage that is still to come. */
export const FutureStageDescriptions: Readonly<Record<string, Description>> = {
  Yourjourney_in_treatment: { description: 'Yourjourney_futuredesc_1' },
  Yourjourney_on_last_aligner_set: { description: 'Yourjourney_futuredesc_2' },
  Yourjourney_photo_submission_1: { description: 'Yourjourney_futuredesc_3' },
  Yourjourney_doctors_review: { description: 'Yourjourney_futuredesc_4' },
  Yourjourney_review_outcome_1: {
    description: 'Yourjourney_doctorsreview_your_review_outcome',
    listType: 'bullets',
    list: [
      'Yourjourney_futuredesc_8',
      'Yourjourney_doctorsreview_tighten_your_teeth',
      'Yourjourney_doctorsreview_further_refinement',
    ],
  },
  Yourjourney_refinement_production: { description: 'Yourjourney_futuredesc_5' },
  Yourjourney_refinement_start: { description: 'Yourjourney_futuredesc_6' },
  Yourjourney_on_last_refinements_aligner_set: { description: 'Yourjourney_futuredesc_2' },
  Yourjourney_photo_submission_2: { description: 'Yourjourney_futuredesc_7' },
  Yourjourney_review_outcome_2: {
    description: 'Yourjourney_doctorsreview_your_review_outcome',
    listType: 'bullets',
    list: [
      'Yourjourney_doctorsreview_treatment_completed',
      'Yourjourney_doctorsreview_tighten_your_teeth',
    ],
  },
};
