import {
  AFTER_SALES,
  ALIGNERS_ORDERED,
  APPROVED_FOR_RETAINERS,
  COMPLETED,
  INITIATED,
  LUMSTAGE_REQUIRED,
  PENDING,
  REVIEW_SKIPPED,
  REVIEW_SUBMITTED,
  WAITING_TPV_APPROVAL,
} from '@/core/constants/statuses';
import type { ClinicReviewPhotos } from '@/core/store/storedRecords';
import { keptReviewPhotos } from '@/core/treatment/keptPhotos';
import type { StatusName } from '@/core/treatment/rules/statusNames';
import { lastVerdictOf, verdicts } from '@/core/treatment/verdicts';

import {
  isInLumstages,
  isUserOnLastAlignerOfCurrentTreatment,
  photoSpecificationOf,
  streamsOf,
} from './aligners';
import {
  areLumstagesNext,
  awaitsReviewPhotos,
  canUpcomingStart,
  isAdditionalAligners,
  isAfter8PmOfFinalAlignerDate,
  isDue,
  isRefinement,
  isReviewPending,
  needsRefinement,
  reviewStatusOf,
} from './facts';
import type { Situation } from './facts';

type Facts = Situation & { overdueDays: number; clinic_review_photos: ClinicReviewPhotos };

/** False is "no row"; nothing is "this rule has no say". */
type Ruling = StatusName | false | undefined;

export const handleInstructionViewForReviewUpdate = ({
  clinic_review_photos,
  treatment,
}: Facts): StatusName =>
  keptReviewPhotos(clinic_review_photos, treatment).some(Boolean)
    ? 'clinic_review_resume_photo_upload'
    : 'clinic_review_photo_upload';

const ofUpcomingTreatment = ({ treatment, now, progressType }: Facts): Ruling => {
  const upcoming = treatment.upcoming_treatment;
  const isDone = treatment.treatment_status === COMPLETED;
  if (!upcoming || !(isDue(progressType) || isDone)) return undefined;

  const status = upcoming.treatment_status;
  const isAfterSales = upcoming.opportunity_type === AFTER_SALES;
  if (status === INITIATED && isAfterSales) return 'multiple_aftersales_initiated';
  if (status === INITIATED && isRefinement(upcoming)) return 'refinement_refinement_initiated';

  const isScheduled = status === PENDING && Boolean(upcoming.start_date);
  const isTooEarly = !canUpcomingStart(treatment, now) || (progressType === 'success' && !isDone);
  if (status === ALIGNERS_ORDERED || (isScheduled && isTooEarly)) {
    if (isRefinement(upcoming) || isAdditionalAligners(upcoming))
      return 'refinement_and_adoc_aligner_ordered';
    if (isAfterSales) return 'multiple_aftersales_aligners_ordered';
  }
  if (isScheduled && isRefinement(upcoming)) return 'refinement_refinement_pending';
  if (isScheduled && isAfterSales) return 'multiple_aftersales_pending';

  if (!isDue(progressType) || !isAdditionalAligners(upcoming)) return undefined;
  if (status === INITIATED) return 'refinement_additional_oc_initiated';
  return status === PENDING ? false : undefined;
};

const ofOpenReview = ({ treatment }: Facts): Ruling => {
  if (reviewStatusOf(treatment) === REVIEW_SUBMITTED)
    return isInLumstages(treatment)
      ? 'clinic_review_in_progress_in_lumstage'
      : 'clinic_review_in_progress';
  const upcoming = treatment.upcoming_treatment;
  return isRefinement(upcoming) && upcoming?.treatment_status === WAITING_TPV_APPROVAL
    ? 'refinement_refinement_waiting_tpv_approval'
    : undefined;
};

const ofLumstages = (facts: Facts): Ruling => {
  const { treatment, now, progressType, overdueDays } = facts;
  if (!isInLumstages(treatment)) return undefined;
  const review = reviewStatusOf(treatment);
  if (awaitsReviewPhotos(treatment) || review === REVIEW_SKIPPED)
    return handleInstructionViewForReviewUpdate(facts);

  if (photoSpecificationOf(treatment)?.lum_stage_aligner_switch_allowed) return false;
  const isPhotoDue =
    overdueDays > 0
      ? progressType === 'danger' && (review === LUMSTAGE_REQUIRED || review === '')
      : isAfter8PmOfFinalAlignerDate(treatment, now);
  if (!isPhotoDue) return false;
  return overdueDays > 1 ? 'lumstage_photo_upload_day_2' : 'lumstage_photo_upload';
};

/** The dentist has answered, but the patient cannot act on the answer yet. */
export const isVerdictWithheld = ({ treatment, progressType }: Situation) =>
  reviewStatusOf(treatment) === APPROVED_FOR_RETAINERS ||
  (areLumstagesNext(treatment) && !isDue(progressType)) ||
  (needsRefinement(treatment) && !treatment.upcoming_treatment);

const ofLastAligner = (facts: Facts): Ruling => {
  const { treatment, now, progressType } = facts;
  if (!isUserOnLastAlignerOfCurrentTreatment(treatment)) return undefined;
  if (!isAfter8PmOfFinalAlignerDate(treatment, now)) return undefined;
  if (isReviewPending(treatment)) return handleInstructionViewForReviewUpdate(facts);
  const isNextAhead = Boolean(treatment.upcoming_treatment) && !isDue(progressType);
  return (isVerdictWithheld(facts) || isNextAhead) && 'clinic_review_in_progress';
};

const ofLumSmart = ({ treatment, now }: Facts): Ruling => {
  const asked = photoSpecificationOf(treatment);
  if (!asked || !streamsOf(treatment).isLumSmartStream2) return undefined;
  if (asked.last_submission_status && asked.last_submission_status !== COMPLETED)
    return 'lumsmart_review';
  const verdict = lastVerdictOf(treatment);
  return verdict !== undefined && verdicts[verdict].statusRow(treatment, now);
};

/** Which status row shows. Where no rule has a say, the row that shows stays. */
export const handleInstructionBox = (facts: Facts): Ruling =>
  ofUpcomingTreatment(facts) ??
  ofOpenReview(facts) ??
  ofLumstages(facts) ??
  ofLastAligner(facts) ??
  ofLumSmart(facts);
