import type { JourneyRoutes } from '@/core/navigation/params/journey';

import { toCome, walk } from '../walk';

export const journey = walk<JourneyRoutes>({
  AlignerAcquisition: toCome,
  AlignerRegisterScreen: toCome,
  AlignerOTPVerification: toCome,
  AlignerStatusScreen: toCome,
  AppointmentWelcomeScreen: toCome,
  AppointmentDetailsScreen: toCome,
  SlotSummaryHome: toCome,
  ClinicCheckIn: toCome,
  RescheduleAppointment: toCome,
  ThankYouScreenHome: toCome,
});
