import {
  ADDITIONAL_OC,
  APPROVED_FOR_RETAINERS,
  COMPLETED,
  CONTINUED_AS_REFINEMENT,
  CONTINUED_AS_REFINEMENT_AOC,
  LUMSTAGE_REQUIRED,
  PENDING,
  REFINEMENT,
  REFINEMENT_AOC_REQUIRED,
  REFINEMENT_REQUIRED,
} from '@/core/constants/statuses';
import type { HeldTreatment, Treatment } from '@/core/records/Treatment';
import { REVIEW_PENDING_STATUSES } from '@/core/treatment/dashboardConstants';
import type { AlignerProgressType } from '@/core/treatment/dashboardConstants';
import dayjs from '@/localization/dayjs';
import type { Dayjs } from '@/localization/dayjs';

import { isInLumstages } from './aligners';

/** What most rules judge. */
export type Situation = { treatment: Treatment; now: Dayjs; progressType: AlignerProgressType };

/** From this hour of the day before the switch, an aligner counts as worn to its end. */
const EVENING_HOUR = 20;

/** When the rules change their mind on this day: in the evening and at midnight. */
export const turningPointsOf = (day: Dayjs) => [
  day.startOf('day').hour(EVENING_HOUR),
  day.startOf('day').add(1, 'day'),
];

/** The aligner has been worn for its days. */
export const isDue = (progressType: AlignerProgressType) =>
  progressType === 'success' || progressType === 'danger';

/** By the calendar, whatever the hour. A day that is not set never comes. */
export const hasDayCome = (date: string | null | undefined, now: Dayjs) =>
  Boolean(date) && !now.isBefore(dayjs(date), 'day');

export const isAfter8PmOfFinalAlignerDate = ({ next_aligner_date }: Treatment, now: Dayjs) =>
  Boolean(next_aligner_date) &&
  now.isAfter(dayjs(next_aligner_date).startOf('day').subtract(1, 'day').hour(EVENING_HOUR));

/** Where the review at the end of the aligners stands; empty before it. */
export const reviewStatusOf = (treatment: HeldTreatment) =>
  treatment?.off_boarding_info?.status ?? '';

/** Its photos have yet to be sent, and no further treatment is planned. */
export const isReviewPending = (treatment: Treatment) =>
  !treatment.upcoming_treatment &&
  (!treatment.off_boarding_info || REVIEW_PENDING_STATUSES.includes(reviewStatusOf(treatment)));

/**
 * The clinic waits for the photos of a review that are taken in the app. The one after the LumStages follows the one
 * after the set, which was approved.
 */
export const awaitsReviewPhotos = (treatment: Treatment) =>
  !treatment.off_boarding_info?.is_photo_submitted_offline &&
  (isInLumstages(treatment)
    ? reviewStatusOf(treatment) === APPROVED_FOR_RETAINERS
    : isReviewPending(treatment));

const refinementOutcomes = [
  CONTINUED_AS_REFINEMENT_AOC,
  REFINEMENT_AOC_REQUIRED,
  CONTINUED_AS_REFINEMENT,
  REFINEMENT_REQUIRED,
];

export const needsRefinement = (treatment: Treatment) =>
  refinementOutcomes.includes(reviewStatusOf(treatment));

/** A refinement with a plan of its own. */
export const isRefinement = (treatment: HeldTreatment) =>
  treatment?.opportunity_type === REFINEMENT && treatment.refinement_type === REFINEMENT;

/** A refinement that only adds aligners. */
export const isAdditionalAligners = (treatment: HeldTreatment) =>
  treatment?.opportunity_type === REFINEMENT && treatment.refinement_type === ADDITIONAL_OC;

/** The aligners of the upcoming treatment are there, and so is its first day. */
export const canUpcomingStart = ({ upcoming_treatment: upcoming }: Treatment, now: Dayjs) =>
  upcoming?.treatment_status === PENDING && hasDayCome(upcoming.start_date, now);

/** The last aligner of the set is worn, and the dentist wants the LumStages after it. */
export const areLumstagesNext = (treatment: Treatment) =>
  treatment.aligner_in_effect === treatment.clubbed_set_aligner_count &&
  reviewStatusOf(treatment) === LUMSTAGE_REQUIRED &&
  Boolean(treatment.is_enable_lumstages);

export const canLumstagesStart = ({ treatment, progressType }: Situation) =>
  areLumstagesNext(treatment) && isDue(progressType);

/** Nothing is left but the last photo. */
export const isReadyToWrapUp = ({ treatment, progressType }: Situation) =>
  reviewStatusOf(treatment) === COMPLETED && !treatment.upcoming_treatment && isDue(progressType);
