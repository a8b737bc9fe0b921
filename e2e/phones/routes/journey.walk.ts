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
  RescheduleAppointment: {
    person: 'linh',
    shows: (texts) => texts.ZUZ_SelectReschedule_description,
  },
  ThankYouScreenHome: { person: 'linh', shows: (texts) => texts.continue },
});
