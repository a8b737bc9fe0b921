import { COMPLETED } from '@/core/constants/statuses';
import type { Treatment } from '@/core/records/Treatment';
import { daysBetween } from '@/core/time/days';
import dayjs from '@/localization/dayjs';
import type { Dayjs } from '@/localization/dayjs';

/** By the local calendar, both ends included. */
const daysFrom = (first: string, last: string | Dayjs) => Math.max(0, daysBetween(first, last) + 1);

/** A treatment's days so far against those planned, which grow once it takes longer. */
export const daysOfTreatment = (treatment: Treatment, now: Dayjs = dayjs()) => {
  const { start_date, end_date, offboarding_date, treatment_status } = treatment;
  if (!start_date) return undefined;
  // One that is over does not count on while a refinement is worn.
  const endedOn = treatment_status === COMPLETED ? offboarding_date : undefined;
  const elapsed = daysFrom(start_date, endedOn || now);
  const total = Math.max(elapsed, daysFrom(start_date, end_date || endedOn || now));
  return total > 0 ? { elapsed, total } : undefined;
};

/** A completed journey, from its first day to its last. */
export const daysOfJourney = (treatments: readonly Treatment[], now: Dayjs = dayjs()) => {
  const start = treatments[0]?.onboarding_date;
  const days = start ? daysFrom(start, treatments.at(-1)?.offboarding_date || now) : 0;
  return days > 0 ? { elapsed: days, total: days } : undefined;
};

/** The aligner being worn counts. */
export const alignersOfTreatment = (treatment: Treatment) => {
  const worn = treatment.id ? (treatment.aligner_in_effect ?? 0) : 0;
  const set = Math.min(worn, treatment.clubbed_set_aligner_count ?? worn);
  return { set, lumStage: worn - set };
};

export const alignersOfJourney = (treatments: readonly Treatment[]) => ({
  set: treatments.reduce((sum, each) => sum + (each.clubbed_set_aligner_count ?? 0), 0),
  lumStage: treatments.reduce((sum, each) => sum + (each.clubbed_lum_aligner_count ?? 0), 0),
});
