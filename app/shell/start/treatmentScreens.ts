import { PENDING } from '@/core/constants/statuses';
import type { Treatment } from '@/core/records/Treatment';

import type { Facts, Questions } from './decisions';
import { handOverStage } from '@/core/treatment/fittings';
import {
  navigateToAlignersOrderedScreen,
  navigateToAppointmentAttendanceScreen,
  navigateToStatusScreen,
  navigateToTMDashboardWithNotificationParam,
  navigateToTMMYProgressScreenV2,
  navigateToTMOnboarding,
} from '../shared/navigationFunctions';
import type { Landing } from '@/core/navigation/routes';
import { isBeforeArrival, isFinished } from '@/core/treatment/treatmentState';

/** The screen on which a treatment in this state is followed. */
export const treatmentScreenHandler = (treatment: Treatment): Landing => {
  if (isBeforeArrival(treatment)) return navigateToStatusScreen(treatment);
  if (isFinished(treatment)) return navigateToTMMYProgressScreenV2();
  if (treatment.treatment_status === PENDING) return navigateToTMOnboarding();
  return navigateToTMDashboardWithNotificationParam();
};

/** The aligners have arrived: they are handed over at the clinic, and then the treatment starts. */
export const pendingPatientNavigation = async (
  treatment: Treatment,
  { appointments, now }: Pick<Facts, 'appointments' | 'now'>,
  { handleAppointments }: Pick<Questions, 'handleAppointments'>,
): Promise<Landing> => {
  const stage = handOverStage(appointments, now);
  if (!(await handleAppointments()) || stage === 'done') return navigateToTMOnboarding();
  return stage === 'over'
    ? navigateToAppointmentAttendanceScreen()
    : navigateToAlignersOrderedScreen(treatment);
};
