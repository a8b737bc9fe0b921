/*
 * Holds what the details page shows for each stage: an image, a hint, blocks of text and a button,
 * as keys and not as finished texts or pictures. Small builders make the blocks, and the pages
 * that several stages share are constants, so one object can stand under two stage keys.
 * ProgressDetails looks a page up by its stage, StageBlock draws the blocks in the order of their
 * array, and both translate the keys while rendering. The constants must stay above the record,
 * which reads them as soon as the module loads.
 */
import type { global_images } from '@/core/constants/global_images';
import type { TextKey } from '@/localization/translations';

import type { ListType } from './TextList';

/**
 * The presence of listType tells the two shapes apart: without it the description is one key, with
 * it an array of keys. StageBlock tests that field alone before it maps over the description, so
 * an array must not come without it. The title also serves as the React key of the block, so two
 * blocks of one page need different titles.
 */
export type Block = { title: TextKey; extraText?: TextKey; opensChat?: boolean } & (
  | { description: TextKey; listType?: undefined }
  | { description: readonly TextKey[]; listType: ListType }
);

/**
 * The screen decides what a press does as well as where it leads. ProgressDetails goes straight to
 * 'TMFaq', but for 'OffboardingCamera' it first turns to the web application or the camera
 * permission. A further screen added here would be opened directly, like 'TMFaq'.
 */
export type StageButton = {
  buttonText: TextKey;
  buttonNavigationScreen: 'TMFaq' | 'OffboardingCamera';
  /** With it the button is disabled once the stage is past, and says this. */
  disabledButtonText?: TextKey;
};

type StagePage = {
  /**
   * A key of global_images, checked by the compiler. As the import is of a type only, this table
   * doesn't load the images; ProgressDetails does.
   */
  image?: keyof typeof global_images;
  infoBoxContent?: TextKey;
  blockContents: readonly Block[];
  button?: StageButton;
};

const text = (title: TextKey, description: TextKey): Block => ({ title, description });
/**
 * Makes a block whose whole card opens the chat. ProgressDetails drops it entirely where the chat
 * is removed, so it should hold nothing that has to be read in any case.
 */
const chat = (title: TextKey, description: TextKey): Block => ({
  title,
  description,
  opensChat: true,
});
/**
 * The keys after the title are gathered into the array, and their order is the order on the page.
 */
const bullets = (title: TextKey, ...description: TextKey[]): Block => ({
  title,
  description,
  listType: 'bullets',
});
/**
 * The order matters here, as TextList numbers by position: the front view is 1 and the lower teeth
 * are 5.
 */
const fivePhotos = (title: TextKey): Block => ({
  title,
  listType: 'numbers',
  description: [
    'Yourjourney_lastset_front_view',
    'Yourjourney_lastset_left_profile',
    'Yourjourney_lastset_right_profile',
    'Yourjourney_lastset_upper_teeth',
    'Yourjourney_lastset_lower_teeth',
  ],
});

/**
 * The narrow type of n lets the compiler check each composed key against TextKey, which a plain
 * number would not. Stages 3 and 4 share one hint, so they need no info text of their own. For
 * example, n = 5 gives 'ZUZ_progress_details_stage5_info' and the titles and descriptions that end
 * in 1 and 2, while n = 3 gives the shared hint with its own titles and descriptions.
 */
const beforeTreatment = (n: 1 | 2 | 3 | 4 | 5 | 6 | 7): StagePage => ({
  infoBoxContent:
    n === 3 || n === 4 ? 'ZUZ_progress_details_browse' : `ZUZ_progress_details_stage${n}_info`,
  blockContents: [
    text(`ZUZ_progress_details_stage${n}_title1`, `ZUZ_progress_details_stage${n}_desc1`),
    text(`ZUZ_progress_details_stage${n}_title2`, `ZUZ_progress_details_stage${n}_desc2`),
  ],
});

/**
 * A const keeps its literal type, so it passes as a TextKey without a cast.
 */
const WHATS_NEXT = 'Yourjourney_doctorsreview_whats_next';
/**
 * Has no disabledButtonText, so the questions can still be opened from a stage that is past.
 */
const toFaq: StageButton = { buttonText: 'Yourjourney_FAQs', buttonNavigationScreen: 'TMFaq' };
/**
 * Closes the pages of review outcomes 3 and 4, and is missing from both where the chat is removed.
 */
const questions = chat(
  'Yourjourney_reviewoutcome_questions',
  'Yourjourney_reviewoutcome_chat_with_us',
);

/**
 * Serves the start of the treatment and of a refinement alike, so a change here shows on both
 * pages.
 */
const start: StagePage = {
  image: 'ready_to_begin',
  blockContents: [
    bullets(
      'Yourjourney_treatmentstart_how_to_take_care',
      'Yourjourney_treatmentstart_clean_them_regularly',
      'Yourjourney_treatmentstart_keep_them_safely',
      'Yourjourney_treatmentstart_avoid_heavy_pressure',
    ),
    bullets(
      'Yourjourney_treatmentstart_how_to_clean',
      'Yourjourney_treatmentstart_grab_a_glass',
      'Yourjourney_treatmentstart_soak_as_instructed',
    ),
  ],
  button: toFaq,
};

/**
 * Also shared, by the last set of the treatment and that of a refinement. It lists the photos
 * without a button; the one for uploading them is on the page of the photo submission.
 */
const lastSet: StagePage = {
  image: 'dentist_review',
  blockContents: [
    text('Yourjourney_lastset_congratulations', 'Yourjourney_lastset_you_are_on_final_set'),
    fivePhotos('Yourjourney_lastset_what_to_submit'),
  ],
};

/**
 * An array of blocks and not a page, so that outcome 1 can take it as it is and outcome 4 can add
 * the questions after it.
 */
const wellDone = [
  text('Yourjourney_reviewoutcome_well_done', 'Yourjourney_reviewoutcome_your_doctor_has_reviewed'),
  text(WHATS_NEXT, 'Yourjourney_reviewoutcome_retainers_are_recommended'),
];

/** The page of each stage. A number after its name tells one of several apart. */
export const JourneyStageContent: Readonly<Record<string, StagePage>> = {
  ZUZ_smile_assessment: beforeTreatment(1),
  ZUZ_dental_consultation_at_clinic: beforeTreatment(2),
  ZUZ_treatment_plan_preparation: beforeTreatment(3),
  ZUZ_doctors_reviews: beforeTreatment(4),
  ZUZ_your_treatment_plan_approval: beforeTreatment(5),
  ZUZ_payment: beforeTreatment(6),
  ZUZ_production_of_aligners: beforeTreatment(7),

  Yourjourney_treatment_start: start,
  Yourjourney_in_treatment: {
    image: 'appointment_details_1',
    blockContents: [
      text('Yourjourney_intreatment_wear_your_aligners', 'Yourjourney_intreatment_remember_to_use'),
      text(
        'Yourjourney_intreatment_keep_your_aligners_clean',
        'Yourjourney_intreatment_use_your_aligner',
      ),
      chat('Yourjourney_intreatment_any_questions', 'Yourjourney_intreatment_read_our_FAQ'),
    ],
    button: toFaq,
  },
  Yourjourney_on_last_aligner_set: lastSet,
  Yourjourney_photo_submission: {
    image: 'dentist_review',
    infoBoxContent: 'Yourjourney_photosubmission_remove_your_aligners',
    blockContents: [fivePhotos('Yourjourney_photosubmission_submit_the_following')],
    button: {
      buttonText: 'Yourjourney_photosubmission_upload_photos_now',
      buttonNavigationScreen: 'OffboardingCamera',
      disabledButtonText: 'Yourjourney_photosubmission_photos_uploaded',
    },
  },
  Yourjourney_doctors_review_1: {
    image: 'review_results',
    infoBoxContent: 'Yourjourney_doctorsreview_keep_wearing_your_current_set',
    blockContents: [
      bullets(
        'Yourjourney_doctorsreview_your_review_outcome',
        'Yourjourney_doctorsreview_treatment_success',
        'Yourjourney_doctorsreview_tighten_your_teeth',
        'Yourjourney_doctorsreview_further_refinement',
      ),
      text(WHATS_NEXT, 'Yourjourney_doctorsreview_your_doctor_is_reviewing'),
    ],
  },
  // The treatment is completed.
  Yourjourney_review_outcome_1: { image: 'celebration', blockContents: wellDone },
  // A refinement follows.
  Yourjourney_review_outcome_2: {
    image: 'booking_done',
    blockContents: [
      text(
        'Yourjourney_reviewoutcome_please_continue_with_refinement',
        'Yourjourney_reviewoutcome_your_doctor_has_reviewed_refinement',
      ),
      {
        ...bullets(
          WHATS_NEXT,
          'Yourjourney_reviewoutcome_get_rescans',
          'Yourjourney_reviewoutcome_your_refinement_aligners',
          'Yourjourney_reviewoutcome_we_will_get_refinement_aligners_soon',
        ),
        extraText: 'Yourjourney_reviewoutcome_we_will_be_in_touch',
      },
    ],
  },
  // LumStages or additional aligners follow.
  Yourjourney_review_outcome_3: {
    image: 'review_outcome_3',
    blockContents: [
      text(
        'Yourjourney_reviewoutcome_please_continue_with_lumstages',
        'Yourjourney_reviewoutcome_your_doctor_has_reviewed_lumstages',
      ),
      bullets(
        WHATS_NEXT,
        'Yourjourney_reviewoutcome_continue_to_lumstage_1',
        'Yourjourney_reviewoutcome_after_10_days',
        'Yourjourney_reviewoutcome_you_may_finish',
      ),
      questions,
    ],
  },
  // A refinement is completed.
  Yourjourney_review_outcome_4: { image: 'celebration', blockContents: [...wellDone, questions] },

  Yourjourney_refinement_planning: {
    image: 'review_failed',
    blockContents: [
      text(
        'Yourjourney_refinementplanning_your_treatment_plan',
        'Yourjourney_refinementplanning_you_will_receive_soon',
      ),
      bullets(
        WHATS_NEXT,
        'Yourjourney_refinementplanning_receive_plan',
        'Yourjourney_refinementplanning_approve_plan',
        'Yourjourney_refinementplanning_we_will_get_aligners_made',
      ),
    ],
  },
  Yourjourney_refinement_production: {
    image: 'arriving_soon',
    blockContents: [
      text(
        'Yourjourney_refinementproduction_refinement_aligners_made',
        'Yourjourney_refinementproduction_thanks_for_patience',
      ),
      text(WHATS_NEXT, 'Yourjourney_refinementproduction_we_will_ship_aligners'),
    ],
  },
  Yourjourney_refinement_start: start,
  Yourjourney_on_last_refinements_aligner_set: lastSet,
  Yourjourney_doctors_review_2: {
    image: 'review_progress',
    infoBoxContent: 'Yourjourney_doctorsreview_keep_wearing_your_current_set',
    blockContents: [
      bullets(
        'Yourjourney_doctorsreview_your_review_outcome',
        'Yourjourney_doctorsreview_treatment_completed',
        'Yourjourney_doctorsreview_tighten_your_teeth',
      ),
      text(WHATS_NEXT, 'Yourjourney_doctorsreview_the_doctor_is_reviewing'),
    ],
  },
};
