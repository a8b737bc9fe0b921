import type { JourneyRoutes } from '@/core/navigation/params/journey';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { lazyScreen } from '../lazyScreen';

export const journeyScreens: ScreenTable<JourneyRoutes> = {
  AlignerAcquisition: lazyScreen(() => import('@/journey/router/AlignerAcquisition'), 'AlignerAcquisition'),
  AlignerStatusScreen: lazyScreen(() => import('@/journey/status/AlignerStatusScreen'), 'AlignerStatusScreen'),
  AppointmentWelcomeScreen: lazyScreen(() => import('@/journey/welcome/AppointmentWelcomeScreen'), 'AppointmentWelcomeScreen'),
  AppointmentDetailsScreen: lazyScreen(() => import('@/journey/visit/AppointmentDetails'), 'AppointmentDetails'),
  SlotSummaryHome: lazyScreen(() => import('@/journey/slots/SlotSummary'), 'SlotSummary'),
  BehindTheScenes: lazyScreen(() => import('@/journey/status/BehindTheScenes'), 'BehindTheScenes'),
  ClinicCheckIn: lazyScreen(() => import('@/journey/checkIn/ClinicCheckIn'), 'ClinicCheckIn'),
  RescheduleAppointment: lazyScreen(() => import('@/appointments/booking/AppointmentReschedule'), 'AppointmentReschedule'),
  ThankYouScreenHome: lazyScreen(() => import('@/appointments/feedback/ThankYouScreen'), 'ThankYouScreen'),
};
