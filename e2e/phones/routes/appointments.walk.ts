import type { AppointmentsRoutes } from '@/core/navigation/params/appointments';

import { toCome, walk } from '../walk';

export const appointments = walk<AppointmentsRoutes>({
  TMAppointments: toCome,
  TMAppointmentDetails: toCome,
  TMRescheduleAppointment: toCome,
  AppointmentAttendance: toCome,
  AppointmentBooking: toCome,
  TMRating: toCome,
  ThankYouScreen: toCome,
});
