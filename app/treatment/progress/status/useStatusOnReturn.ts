import { useCallback } from 'react';

import { deliveryOf } from '@/core/navigation/landings';
import type { TreatmentPageName } from '@/core/navigation/params/progress';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import type { Treatment } from '@/core/records/Treatment';
import { isBody } from '@/core/requests/answers';
import { isAppointmentEnabled } from '@/core/requests/appointmentRequests';
import { useReloadOnReturn } from '@/core/requests/useReloadOnReturn';
import { store } from '@/core/store/store';
import { awaitedPageOf, isStillAhead, stageOf } from '@/core/treatment/stage';

/** A first treatment has a page for each stage. Those of a later one are opened from the dashboard. */
const pageOf = async (treatment: Treatment) => {
  if (!isStillAhead(treatment))
    return treatment.upcoming_treatment && deliveryOf(treatment.upcoming_treatment);
  const revamp = await isAppointmentEnabled();
  if (!isBody(revamp)) return undefined;
  const isRevampOn = revamp.is_appointment_revamp_enabled;
  const { appointments } = store.getState().auth;
  const fittings = { isRevampOn, appointments, now: new Date() };
  return stageOf(treatment, fittings) === 'ready'
    ? { type: 'TREATMENT_ONBOARDING' as const }
    : { type: awaitedPageOf(treatment), ...deliveryOf(treatment) };
};

/**
 * The page can be left open from the order of the aligners to their arrival. Where it offers the start it stays:
 * the dashboard opens it without asking for the fitting.
 */
export const useStatusOnReturn = (
  { setParams }: ScreenProps<'StatusScreen'>['navigation'],
  reload: () => Promise<Treatment | undefined>,
  type: TreatmentPageName,
) => {
  const follow = useCallback(async () => {
    const treatment = await reload();
    const page = treatment && (await pageOf(treatment));
    if (page) setParams(page);
  }, [reload, setParams]);
  useReloadOnReturn(type === 'TREATMENT_ONBOARDING' ? undefined : follow);
};
