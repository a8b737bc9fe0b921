/*
 * Logs the choice of a sharing option together with the treatment that the store holds at that
 * moment.
 */
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { getTreatmentTypeForTracking } from '@/core/analytics/getTreatmentTypeForTracking';
import type { Treatment } from '@/core/records/Treatment';
import { store } from '@/core/store/store';

const treatmentProperties = (treatment: Treatment | null | undefined) => {
  // An empty object counts as no treatment, just like null.
  if (!treatment || Object.keys(treatment).length === 0)
    return { treatment_type: 'No treatment', aligner_completion_rate: 'No treatment' };
  const {
    aligner_in_effect: worn = 0,
    clubbed_set_aligner_count: mainSet,
    no_of_aligner: all,
  } = treatment;
  // Without a main set count the limit is Infinity, so nothing lies past it. With a count of 20,
  // aligner 21 gives a null rate.
  const isPastMainSet = worn > (mainSet ?? Infinity);
  // Aligner 7 of 30 gives 0.23; a missing or zero total gives null, which avoids dividing by it.
  return {
    treatment_type: getTreatmentTypeForTracking(treatment),
    aligner_completion_rate: isPastMainSet || !all ? null : Number((worn / all).toFixed(2)),
  };
};

export const shareReferralEvent = (option: string) =>
  logEvent(events.share_referral_clicked.id, {
    ...treatmentProperties(store.getState().auth.treatment),
    referral_option: option,
  });
