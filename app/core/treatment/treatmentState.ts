import { ALIGNERS_ORDERED, COMPLETED, INITIATED, INPROGRESS } from '@/core/constants/statuses';
import type { Treatment } from '@/core/records/Treatment';

/** Before the aligners have arrived. */
export const PREPENDING_STATUSES: readonly string[] = [INITIATED, ALIGNERS_ORDERED];

export const isBeforeArrival = ({ treatment_status = '' }: Treatment) =>
  PREPENDING_STATUSES.includes(treatment_status);

/** Over, with nothing to follow. */
export const isFinished = (treatment: Treatment) =>
  treatment.treatment_status === COMPLETED &&
  !treatment.upcoming_treatment &&
  !treatment.is_app_off_boarding_pending;

/** In progress, or completed with more to come. */
export const isUnderWay = (treatment: Treatment) =>
  treatment.treatment_status === INPROGRESS ||
  (treatment.treatment_status === COMPLETED && !isFinished(treatment));
