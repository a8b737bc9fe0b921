import {
  navigateToAlignersOrderedScreen,
  navigateToAppointmentAttendanceScreen,
  navigateToStatusScreen,
  navigateToTMDashboardWithNotificationParam,
  navigateToTMMYProgressScreenV2,
  navigateToTMOnboarding,
} from '@/core/navigation/landings';
import type { Landing } from '@/core/navigation/routes';
import type { Treatment } from '@/core/records/Treatment';
import { awaitsStart, stageOf } from '@/core/treatment/stage';
import type { Fittings, Stage } from '@/core/treatment/stage';

import type { Facts, Questions } from './decisions';

const screens: Record<Stage, (treatment: Treatment) => Landing> = {
  awaited: navigateToStatusScreen,
  fittingAhead: navigateToAlignersOrderedScreen,
  fittingOver: navigateToAppointmentAttendanceScreen,
  ready: navigateToTMOnboarding,
  underWay: () => navigateToTMDashboardWithNotificationParam(),
  finished: navigateToTMMYProgressScreenV2,
  unknown: () => navigateToTMDashboardWithNotificationParam(),
};

/** The screen on which a treatment in this state is followed; `fittings` where their hand-over matters. */
export const treatmentScreenHandler = (treatment: Treatment, fittings?: Fittings): Landing =>
  screens[stageOf(treatment, fittings)](treatment);

/** The same, where it has yet to be asked whether fittings are booked in the app. */
export const pendingPatientNavigation = async (
  treatment: Treatment,
  { appointments, now }: Pick<Facts, 'appointments' | 'now'>,
  { handleAppointments }: Pick<Questions, 'handleAppointments'>,
): Promise<Landing> => {
  const isRevampOn = awaitsStart(treatment) && (await handleAppointments());
  return treatmentScreenHandler(treatment, { isRevampOn, appointments, now });
};
