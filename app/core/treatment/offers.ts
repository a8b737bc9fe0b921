import type { StorageKey } from '@/core/storage/Storage';

/** The dashboard's pop-ups: its offers, and the next steps of what the patient has begun. */
export const TM_MODAL_TYPES = {
  ClinicReviewInitialReminder: 'clinic-review-initial-reminder',
  RefinementAdditionalOCInitiatedReminder: 'refinement-additional-oc-initiated-reminder',
  RetainerPhotoUploadForReview: 'retainers-photo-upload-for-review',
  RetainersLastAlignerPopup: 'retainers-last-aligner-popup',
  StartLumStage: 'start-lumstage',
  TakePictureForClinicReview: 'take-picture-for-clinic-review',
  TimeForAlignerSwitch: 'time-for-aligner-switch',
  TMAlignerSwitchPhotoUploadSuccess: 'tm-aligner-switch-photo-upload-success',
  UploadPictureAfterSwitchAligner: 'upload-picture-after-switch-aligner',
  UploadPictureSuccessMessage: 'upload-picture-success-message',
  UploadPictureLumsmartStream2: 'upload-picture-lumsmart-stream2',
  LumSmartPhotoUpload: 'lumsmart-photo-upload',
  LumsmartPhotoUploadSuccess: 'lumsmart-photo-upload-success',
  LumsmartReuploadPhotos: 'lumsmart-reupload-photos',
  LumStageReview: 'lumstage-review',
} as const;

export type PopUpType = (typeof TM_MODAL_TYPES)[keyof typeof TM_MODAL_TYPES];

/** A pop-up that nobody has asked for: the dashboard finds it due until it has been answered. */
type Offer = {
  type: PopUpType;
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
    type: TM_MODAL_TYPES.RefinementAdditionalOCInitiatedReminder,
    answer: [['refinement_additional_oc_initiated_reminder', true]],
    isNews: true,
    isPerTreatment: true,
  },
  {
    type: TM_MODAL_TYPES.TakePictureForClinicReview,
    answer: [['clinic_review_picture_upload_popup', true]],
    isPerTreatment: true,
  },
  {
    type: TM_MODAL_TYPES.StartLumStage,
    answer: [['start_lumstage_popup', true]],
    isPerTreatment: true,
  },
  {
    type: TM_MODAL_TYPES.LumStageReview,
    answer: [['lumstage_review_popup', true]],
    isPerTreatment: true,
  },
  {
    type: TM_MODAL_TYPES.RetainerPhotoUploadForReview,
    answer: [['hide_retainers_photo_upload_for_review', true]],
    dropsSurvey: true,
  },
  {
    type: TM_MODAL_TYPES.ClinicReviewInitialReminder,
    answer: [['clinic_review_initial_reminder', true]],
    isNews: true,
    isPerTreatment: true,
  },
  {
    type: TM_MODAL_TYPES.RetainersLastAlignerPopup,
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
