import type { AppointmentsRoutes } from '@/core/navigation/params/appointments';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { lazyScreen } from '../lazyScreen';

export const appointmentsScreens: ScreenTable<AppointmentsRoutes> = {
  TMAppointments: lazyScreen(() => import('@/appointments/list/TMAppointments'), 'TMAppointments'),
  TMAppointmentDetails: lazyScreen(() => import('@/appointments/details/TMAppointmentDetails'), 'TMAppointmentDetails'),
  TMRescheduleAppointment: lazyScreen(() => import('@/appointments/booking/AppointmentReschedule'), 'AppointmentReschedule'),
  AppointmentAttendance: lazyScreen(() => import('@/appointments/attendance/AppointmentAttendance'), 'AppointmentAttendance'),
  AppointmentBooking: lazyScreen(() => import('@/appointments/booking/AppointmentBooking'), 'AppointmentBooking'),
  TMRating: lazyScreen(() => import('@/appointments/feedback/TMRating'), 'TMRating'),
  ThankYouScreen: lazyScreen(() => import('@/appointments/feedback/ThankYouScreen'), 'ThankYouScreen'),
};
