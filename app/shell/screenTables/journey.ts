import type { JourneyRoutes } from '@/core/navigation/params/journey';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { lazyScreen } from '../lazyScreen';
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
  RescheduleAppointment: lazyScreen(() => import('@/appointments/booking/AppointmentReschedule'), 'AppointmentReschedule'),
  ThankYouScreenHome: lazyScreen(() => import('@/appointments/feedback/ThankYouScreen'), 'ThankYouScreen'),
};
