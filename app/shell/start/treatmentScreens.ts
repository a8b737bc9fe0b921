import {
  aboveHome,
  inProfile,
  navigateToTMDashboardWithNotificationParam,
} from '@/core/navigation/landings';
import type { Landing } from '@/core/navigation/routes';
import { treatmentRoute } from '@/core/navigation/treatmentRoute';
import type { Treatment } from '@/core/records/Treatment';
import { awaitsStart } from '@/core/treatment/stage';
import type { Fittings } from '@/core/treatment/stage';

import type { Facts, Questions } from './decisions';

/** The screen on which a treatment in this state is followed; `fittings` where their hand-over matters. */
export const treatmentScreenHandler = (treatment: Treatment, fittings?: Fittings): Landing => {
  const route = treatmentRoute(treatment, fittings);
  // From there the way back leads to the home tab, not to the profile menu.
  if (route.name === 'TMHome') return navigateToTMDashboardWithNotificationParam();
  return route.name === 'StatusScreen'
    ? aboveHome(route.name, route.params)
    : inProfile(route.name, route.params);
};

/** The same, where it has yet to be asked whether fittings are booked in the app. */
export const pendingPatientNavigation = async (
  treatment: Treatment,
  { appointments, now }: Pick<Facts, 'appointments' | 'now'>,
  { handleAppointments }: Pick<Questions, 'handleAppointments'>,
): Promise<Landing> => {
  const isRevampOn = awaitsStart(treatment) && (await handleAppointments());
  return treatmentScreenHandler(treatment, { isRevampOn, appointments, now });
};
