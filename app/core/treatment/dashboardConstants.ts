import {
  CONTINUED_AS_REFINEMENT_AOC,
  POST_SET_REVIEW_PENDING,
  REFINEMENT_AOC_REQUIRED,
  REVIEW_SKIPPED,
} from '@/core/constants/statuses';

/** The dashboard's pop-ups. */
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
  UploadPictureSuccessLumsmart: 'upload-picture-success-lumsmart',
  UploadPictureLumsmartStream2: 'upload-picture-lumsmart-stream2',
  LumSmartPhotoUpload: 'lumsmart-photo-upload',
  LumsmartPhotoUploadSuccess: 'lumsmart-photo-upload-success',
  LumsmartReuploadPhotos: 'lumsmart-reupload-photos',
  LumStageReview: 'lumstage-review',
} as const;

export type TMModalType = (typeof TM_MODAL_TYPES)[keyof typeof TM_MODAL_TYPES];

export const TM_BOTTOM_SHEET_TYPES = {
  DatePickerBottomSheet: 'datePicker',
  Instructions: 'instructions',
  Timer: 'timer',
  LumsmartReviewInstrcution: 'lumsmart_review_instruction',
} as const;

export type TMBottomSheetType = (typeof TM_BOTTOM_SHEET_TYPES)[keyof typeof TM_BOTTOM_SHEET_TYPES];

/** Where the current aligner stands; each value is also the theme of the card that says so. */
export const ALIGNER_PROGRESS_TYPES = {
  OnAligner: 'default',
  SwitchToday: 'success',
  PhotoDue: 'warning',
  SwitchOverDue: 'danger',
  LumsmartSwitch: 'warning',
} as const;

export type AlignerProgressType =
  (typeof ALIGNER_PROGRESS_TYPES)[keyof typeof ALIGNER_PROGRESS_TYPES];

/** The review at the end of the treatment is still due. */
export const REVIEW_PENDING_STATUSES: readonly string[] = [REVIEW_SKIPPED, POST_SET_REVIEW_PENDING];

/** The treatment goes on with more aligners. */
export const REFINEMENT_AOC_STATUSES: readonly string[] = [
  CONTINUED_AS_REFINEMENT_AOC,
  REFINEMENT_AOC_REQUIRED,
];
