import type { StorageKey } from '@/core/storage/Storage';

/** A pop-up that nobody has asked for: the dashboard finds it due until it has been answered. */
type Offer = {
  type: string;
  /** What the phone remembers of the answer, until somebody else signs in. */
  answer: readonly (readonly [flag: StorageKey, value: string | boolean])[];
  /** Back counts as having read it. A question is asked again another time. */
  isNews?: boolean;
  /** The next treatment has one of its own. */
  isPerTreatment?: boolean;
  /** It leads to the retainers' page, and a survey right after that would be too much. */
  dropsSurvey?: boolean;
};

const rows = [
  {
    type: 'refinement-additional-oc-initiated-reminder',
    answer: [['refinement_additional_oc_initiated_reminder', true]],
    isNews: true,
    isPerTreatment: true,
  },
  {
    type: 'take-picture-for-clinic-review',
    answer: [['clinic_review_picture_upload_popup', true]],
    isPerTreatment: true,
  },
  { type: 'start-lumstage', answer: [['start_lumstage_popup', true]], isPerTreatment: true },
  { type: 'lumstage-review', answer: [['lumstage_review_popup', true]], isPerTreatment: true },
  {
    type: 'retainers-photo-upload-for-review',
    answer: [['hide_retainers_photo_upload_for_review', true]],
    dropsSurvey: true,
  },
  {
    type: 'clinic-review-initial-reminder',
    answer: [['clinic_review_initial_reminder', true]],
    isNews: true,
    isPerTreatment: true,
  },
  {
    type: 'retainers-last-aligner-popup',
    answer: [
      ['show_retainers_last_aligner_popup', 'seen'],
      ['last_aligner_photo_upload_success', false],
      ['last_aligner_photo_upload_via_myprogress', 'via_myprogress_popup_shown'],
    ],
    dropsSurvey: true,
  },
] as const satisfies readonly Offer[];

export type OfferType = (typeof rows)[number]['type'];
export type OfferFlag = (typeof rows)[number]['answer'][number][0];

/** The most pressing first. */
export const offers: readonly (Offer & { type: OfferType })[] = rows;

export const flagsOf = (some: readonly Offer[]): StorageKey[] =>
  some.flatMap(({ answer }) => answer.map(([flag]) => flag));

/** The dashboard's pop-ups: its offers, and the next steps of what the patient has begun. */
export type PopUpType =
  | OfferType
  | 'lumsmart-photo-upload'
  | 'lumsmart-photo-upload-success'
  | 'lumsmart-reupload-photos'
  | 'time-for-aligner-switch'
  | 'tm-aligner-switch-photo-upload-success'
  | 'upload-picture-after-switch-aligner'
  | 'upload-picture-lumsmart-stream2'
  | 'upload-picture-success-message';
