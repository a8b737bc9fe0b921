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
import type { Stage } from '@/core/treatment/stage';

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

/** The screen on which a treatment in this state is followed. */
export const treatmentScreenHandler = (treatment: Treatment): Landing =>
  screens[stageOf(treatment)](treatment);

/** The same, where it matters whether the aligners have been handed over at the clinic. */
export const pendingPatientNavigation = async (
  treatment: Treatment,
  { appointments, now }: Pick<Facts, 'appointments' | 'now'>,
  { handleAppointments }: Pick<Questions, 'handleAppointments'>,
): Promise<Landing> => {
  const isRevampOn = awaitsStart(treatment) && (await handleAppointments());
  return screens[stageOf(treatment, { isRevampOn, appointments, now })](treatment);
};
