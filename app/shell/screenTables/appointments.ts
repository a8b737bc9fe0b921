import type { AppointmentsRoutes } from '@/core/navigation/params/appointments';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { ScreenToCome } from '../ScreenToCome';

export const appointmentsScreens: ScreenTable<AppointmentsRoutes> = {
  TMAppointments: ScreenToCome,
  TMAppointmentDetails: ScreenToCome,
  TMRescheduleAppointment: ScreenToCome,
  AppointmentAttendance: ScreenToCome,
  AppointmentBooking: ScreenToCome,
  TMRating: ScreenToCome,
  ThankYouScreen: ScreenToCome,
};
