import {
  CONTINUED_AS_REFINEMENT_AOC,
  POST_SET_REVIEW_PENDING,
  REFINEMENT_AOC_REQUIRED,
  REVIEW_SKIPPED,
} from '@/core/constants/statuses';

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
