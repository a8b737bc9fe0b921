import { getTreatmentTypeForTracking } from '@/core/analytics/getTreatmentTypeForTracking';
import type { HeldTreatment } from '@/core/records/Treatment';
import type { AlignerProgressType } from '@/core/treatment/dashboardConstants';
import dayjs from '@/localization/dayjs';
import type { Dayjs } from '@/localization/dayjs';

import { getCurrentAligner, isInLumstages } from './aligners';

const progressTexts: Record<AlignerProgressType, string> = {
  default: 'remaining time (blue)',
  success: 'switch now (green)',
  warning: 'photo required (orange)',
  danger: 'late (red)',
};

export const getProgressStringForTracking = (progressType: AlignerProgressType) =>
  progressTexts[progressType];

export const getSwitchTypeForTracking = (progressType: AlignerProgressType) =>
  progressTexts[progressType === 'success' ? 'success' : 'danger'];

/** "12/20", or "lumstage 3". */
export const getAlignerNumberForTracking = (treatment: HeldTreatment, next = false) => {
  const number = getCurrentAligner(treatment, next);
  return isInLumstages(treatment)
    ? `lumstage ${number}`
    : `${number}/${treatment?.no_of_aligner ?? 0}`;
};

/** What nearly every event of the dashboard says. */
export const alignerTracking = (treatment: HeldTreatment) => ({
  aligner_set_number: getAlignerNumberForTracking(treatment),
  treatment_type: getTreatmentTypeForTracking(treatment),
});

/** The aligner by the server's own count, as the events of a photo review have it. */
export const getServerAlignerNumberForTracking = (treatment: HeldTreatment) =>
  `${treatment?.current_aligner ?? 0}/${treatment?.no_of_aligner ?? 0}`;

/** From 0 to 1; the LumStages have none. */
export const getAlignerCompletionRate = (
  treatment: HeldTreatment,
  aligner = getCurrentAligner(treatment),
) =>
  treatment?.no_of_aligner && !isInLumstages(treatment)
    ? Number((aligner / treatment.no_of_aligner).toFixed(2))
    : null;

type Moment = Dayjs | string | null | undefined;

/** The whole hours between two moments, in days: "1.25". A missing moment is the present one. */
export const daysBetweenForTracking = (from: Moment, to: Moment) =>
  (dayjs(to ?? undefined).diff(from ?? undefined, 'hour') / 24).toFixed(2);

/** Negative once the switch is overdue. */
export const getDaysToSwitchForTracking = (treatment: HeldTreatment, now: Dayjs = dayjs()) =>
  daysBetweenForTracking(now, treatment?.next_aligner_date);
