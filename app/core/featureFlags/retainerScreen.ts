import { AFTER_SALES, REFINEMENT } from '@/core/constants/statuses';
import type { Treatment } from '@/core/records/Treatment';
import { store } from '@/core/store/store';
import { isInTreatment } from '@/core/treatment/stage';

import { isFeatureOn } from './featureForPerson';

// The way to the retainers' page shows where both are true.

export const isRetainerScreenEnabledForCountry = (): boolean =>
  isFeatureOn('enable_retainer_story_page', store.getState().auth.user.countryName);

export const isRetainerScreenEnabledForUser = (treatment?: Treatment | null): boolean => {
  if (treatment?.opportunity_type === REFINEMENT) return true;
  return (
    treatment?.opportunity_type === AFTER_SALES &&
    (Boolean(treatment.upcoming_treatment) || isInTreatment(treatment))
  );
};
