import {
  ALIGNERS_ORDERED,
  CONTINUED_AS_REFINEMENT_AOC,
  INITIATED,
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

/** What the care team decided after looking at the photos: the treatment's last instruction. */
export const PHOTO_UPLOAD_INSTRUCTION_TYPES = {
  BookAppointment: 'BOOK_APPOINTMENT',
  ContinueInCurrentAligner: 'CONTINUE_IN_CURRENT_ALIGNER',
  MoveToNextAligner: 'MOVE_TO_NEXT_ALIGNER',
  Others: 'OTHERS',
  RequestResubmission: 'REQUEST_RESUBMISSION',
  LumSmartBookAppointment: 'LUM_SMART_BOOK_APPOINTMENT',
  LumSmartConinueInCurrent: 'LUM_SMART_CONTINUE_IN_CURRENT',
  LumSmartMoveToNextAligner: 'LUM_SMART_MOVE_TO_NEXT_ALIGNER',
  LumSmartOthers: 'LUM_SMART_OTHERS',
} as const;

/** Notifications of these types bring the outcome of a photo review. */
export const LUMSMART_REVIEW_STATUSES: readonly string[] = [
  'LUM_SMART_MOVE_TO_NEXT_ALIGNER',
  'LUM_SMART_REQUEST_RESUBMISSION',
  'LUM_SMART_CONTINUE_IN_CURRENT',
  'LUM_SMART_BOOK_APPOINTMENT',
  'LUM_SMART_OTHERS',
];

/** The review at the end of the treatment is still due. */
export const REVIEW_PENDING_STATUSES: readonly string[] = [REVIEW_SKIPPED, POST_SET_REVIEW_PENDING];

/** The aligners are not in use yet. */
export const PREPENDING_STATUSES: readonly string[] = [INITIATED, ALIGNERS_ORDERED];

/** The treatment goes on with more aligners. */
export const REFINEMENT_AOC_STATUSES: readonly string[] = [
  CONTINUED_AS_REFINEMENT_AOC,
  REFINEMENT_AOC_REQUIRED,
];

/** Outcomes whose instructions begin with a line that the app writes itself. */
export const STATUS_WITH_DEFAULT_INSTRUCTION: readonly string[] = [
  PHOTO_UPLOAD_INSTRUCTION_TYPES.MoveToNextAligner,
  PHOTO_UPLOAD_INSTRUCTION_TYPES.ContinueInCurrentAligner,
];
