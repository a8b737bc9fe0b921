import { AFTER_SALES, REFINEMENT } from '@/core/constants/statuses';
import type { Treatment } from '@/core/records/Treatment';
import { store } from '@/core/store/store';
import { isInTreatment, statusesWhere } from '@/core/treatment/stage';

import { isFeatureOn } from './featureForPerson';

const RETAINER_SCREEN_ENABLED_AFTERSALES_STATUS = statusesWhere(isInTreatment);

// The way to the retainers' page shows where both are true.

export const isRetainerScreenEnabledForCountry = (): boolean =>
  isFeatureOn('enable_retainer_story_page', store.getState().auth.user.countryName);

export const isRetainerScreenEnabledForUser = (treatment?: Treatment | null): boolean => {
  const { opportunity_type, treatment_status = '', upcoming_treatment } = treatment ?? {};
  if (opportunity_type === REFINEMENT) return true;
  return (
    opportunity_type === AFTER_SALES &&
    (Boolean(upcoming_treatment) ||
      RETAINER_SCREEN_ENABLED_AFTERSALES_STATUS.includes(treatment_status))
  );
};
