import type { Appointment } from '@/core/records/Appointment';
import type { Id } from '@/core/records/Id';

/** The appointment that a push message is about. */
export type NotifiedAppointment = {
  notificationType: string;
  comingFrom: string;
  appointmentData: Appointment;
  appointmentId: Id;
  /** "1" for those to come, "2" for those that are over. */
  currentAppointmentTab: '1' | '2';
  // Only where a slot is still to be chosen.
  submitNavigation?: 'AppointmentBooking';
  type?: 'TMA';
  appointmentType?: string;
  expectedDate?: string | null;
};

export type AppointmentsRoutes = {
  TMAppointments:
    | (Partial<NotifiedAppointment> & {
        surveyId?: Id;
        surveyType?: string;
        submitSuccess?: boolean;
      })
    | undefined;
  TMAppointmentDetails: NotifiedAppointment;
  TMRescheduleAppointment: NotifiedAppointment;
  AppointmentAttendance: { comingFrom?: string } | undefined;
  AppointmentBooking: undefined;
  TMRating: { comingFrom?: string } | undefined;
  ThankYouScreen: undefined;
};
