import {
  ALIGNERS_ORDERED,
  CONTINUED_AS_REFINEMENT,
  CONTINUED_AS_REFINEMENT_AOC,
  INITIATED,
  INPROGRESS,
  PENDING,
} from '@/core/constants/statuses';
import type { Treatment } from '@/core/records/Treatment';
import { REFINEMENT_AOC_STATUSES } from '@/core/treatment/dashboardConstants';
import type { AlignerProgressType } from '@/core/treatment/dashboardConstants';
import type { Dayjs } from '@/localization/dayjs';
import type { StatusName } from '@/core/treatment/rules/statusNames';
import { verdictOf } from '@/core/treatment/verdicts';

import {
  daysLeftToSwitch,
  isInLumstages,
  isUserOnLastAlignerOfCurrentTreatment,
  photoSpecificationOf,
  streamsOf,
} from './aligners';
import { canUpcomingStart, hasDayCome, isDue, needsRefinement, reviewStatusOf } from './facts';
import type { Situation } from './facts';

/** Whether the server has the LumSmart photos of the aligner worn now; empty until it has told. */
export type PhotoState = '' | 'yes' | 'no';

type SwitchProgress = { progressType: AlignerProgressType; overdueDays: number };

const progress = (progressType: AlignerProgressType, overdueDays = 0): SwitchProgress => ({
  progressType,
  overdueDays,
});

/** What the treatment itself tells of the LumSmart photos, where nobody has counted them. */
export const photosToldBy = (treatment: Treatment): PhotoState => {
  if (!streamsOf(treatment).isLumSmartStream2) return '';
  return photoSpecificationOf(treatment)?.last_submission_status ? 'yes' : 'no';
};

const inStream2 = (treatment: Treatment, now: Dayjs, photos: PhotoState): SwitchProgress => {
  const daysLeft = daysLeftToSwitch(treatment, now);
  const arePhotosDue = hasDayCome(photoSpecificationOf(treatment)?.next_upload_date, now);
  const verdict = verdictOf(treatment);

  if (photos === 'no') {
    if (daysLeft <= 0) return progress('danger', Math.abs(daysLeft));
    // Whole days from now to the start of the switch day, so 0 on the day before it.
    if (arePhotosDue) return progress('warning', 1 - daysLeft);
  }
  if (photos === 'yes') {
    if (daysLeft === 0 && verdict === 'MOVE_TO_NEXT_ALIGNER') return progress('success');
    if (
      daysLeft <= 0 &&
      (verdict === 'MOVE_TO_NEXT_ALIGNER' || verdict === 'CONTINUE_IN_CURRENT_ALIGNER')
    )
      return progress('danger', Math.abs(daysLeft));
    if (arePhotosDue && verdict === 'CONTINUE_IN_CURRENT_ALIGNER') return progress('warning');
  }
  return progress('default');
};

/** Where the aligner stands today: being worn, due, overdue, or waiting for a photo. */
export const setSwitchProgressType = (
  treatment: Treatment,
  now: Dayjs,
  photos: PhotoState,
): SwitchProgress => {
  const { isLumSmartStream1, isLumSmartStream2 } = streamsOf(treatment);
  const daysLeft = daysLeftToSwitch(treatment, now);
  const daysPast = Math.abs(daysLeft);
  const isPlain = !isLumSmartStream1 && !isLumSmartStream2;

  if (isPlain && daysLeft > 1 && treatment.switch_photo_upload_skipped) return progress('warning');

  // Where no ordinary switch follows, the switch day itself counts as the first day overdue.
  const isAtEnd =
    isUserOnLastAlignerOfCurrentTreatment(treatment) ||
    [CONTINUED_AS_REFINEMENT_AOC, CONTINUED_AS_REFINEMENT].includes(reviewStatusOf(treatment));
  if (isAtEnd) return daysLeft > 0 ? progress('default') : progress('danger', daysPast + 1);

  if (isLumSmartStream2) return inStream2(treatment, now, photos);
  if (daysLeft > 0) return progress('default');
  if (isLumSmartStream1) return progress('warning', daysPast);
  if (isInLumstages(treatment) && !isLumstageSwitchAllowed(treatment))
    return progress('danger', daysPast + 1);
  if (treatment.treatment_status !== INPROGRESS) return progress('default');
  return progress(daysLeft === 0 ? 'success' : 'danger', daysPast);
};

/** In the LumStages the care team allows each switch after the floss test. */
export const isLumstageSwitchAllowed = (treatment: Treatment) =>
  photoSpecificationOf(treatment)?.lum_stage_aligner_switch_allowed === true;

const reviewNames: readonly (StatusName | false)[] = [
  'clinic_review_in_progress',
  'clinic_review_in_progress_in_lumstage',
  'clinic_review_resume_photo_upload',
  'clinic_review_photo_upload',
  'refinement_refinement_waiting_tpv_approval',
];

/** Whether the switch card shows. A due switch has none while a review or new aligners are awaited. */
export const setSwitchCard = (
  { treatment, now, progressType }: Situation,
  statusName: StatusName | false,
): boolean => {
  if (!isDue(progressType)) return progressType === 'warning';
  if (reviewNames.includes(statusName)) return false;

  const review = reviewStatusOf(treatment);
  const upcoming = treatment.upcoming_treatment?.treatment_status;
  const isBeingMade = upcoming === INITIATED || upcoming === ALIGNERS_ORDERED;
  if (needsRefinement(treatment) && isBeingMade) return false;
  if (isUserOnLastAlignerOfCurrentTreatment(treatment))
    return REFINEMENT_AOC_STATUSES.includes(review) && canUpcomingStart(treatment, now);
  if (review === CONTINUED_AS_REFINEMENT && upcoming === PENDING) return false;
  if (review === CONTINUED_AS_REFINEMENT_AOC && canUpcomingStart(treatment, now)) return true;
  return !isInLumstages(treatment) || isLumstageSwitchAllowed(treatment);
};

/** The first day of the additional aligners that the next switch leads to, once it has come. */
export const additionalAlignersStart = (treatment: Treatment, now: Dayjs) => {
  const review = reviewStatusOf(treatment);
  const goesOnWithMore =
    review === CONTINUED_AS_REFINEMENT_AOC ||
    (REFINEMENT_AOC_STATUSES.includes(review) && isUserOnLastAlignerOfCurrentTreatment(treatment));
  return goesOnWithMore && canUpcomingStart(treatment, now)
    ? treatment.upcoming_treatment?.start_date
    : undefined;
};

/** A switch cannot be dated back further than to the day on which it became possible. */
export const earliestSwitchDay = (treatment: Treatment, now: Dayjs) =>
  additionalAlignersStart(treatment, now) ?? treatment.next_aligner_date ?? treatment.start_date;
