import type { JourneyRoutes } from '@/core/navigation/params/journey';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { ScreenToCome } from '../ScreenToCome';

export const journeyScreens: ScreenTable<JourneyRoutes> = {
  AlignerAcquisition: ScreenToCome,
  AlignerRegisterScreen: ScreenToCome,
  AlignerOTPVerification: ScreenToCome,
  AlignerStatusScreen: ScreenToCome,
  AppointmentWelcomeScreen: ScreenToCome,
  AppointmentDetailsScreen: ScreenToCome,
  SlotSummaryHome: ScreenToCome,
  ClinicCheckIn: ScreenToCome,
  RescheduleAppointment: ScreenToCome,
  ThankYouScreenHome: ScreenToCome,
};
