/*
 * Carries out the presses on appointment cards, working on a few fields picked from the visit's
 * record. The visit's status picks the route: a screen, the confirm pop-up, the attendance request
 * or the surveys. No state is kept here; pop-up setters, the attendance call and the follow-up to
 * a confirmation come in as callbacks from the caller. Analytics events are logged along the way,
 * with properties derived from the visit and its treatment.
 */
import { logEvent } from '@/core/analytics/analytics';
import type { Navigation } from '@/core/navigation/ScreenProps';
import type { Appointment } from '@/core/records/Appointment';
import type { Id } from '@/core/records/Id';
import type { Treatment } from '@/core/records/Treatment';
import { isBody } from '@/core/requests/answers';
import {
  getAppointmentSurvey,
  setAppointmentAttendance,
} from '@/core/requests/appointmentRequests';
import type { Attendance } from '@/core/requests/appointmentRequests';

import { CONFIRMED_APPT } from '../appointmentConstants';
import { visitProperties } from '../visitProperties';
import { isTimeToConfirm } from './listRules';

/**
 * The slots fall back to an empty list, so the booking screen gets an array even when the record
 * has none. The whole record travels along in `seen`.
 */
export const pressedVisit = (appointment: Appointment) => ({
  appointmentId: appointment.appointment_id,
  appointmentStatus: appointment.appointment_status,
  appointmentType: appointment.appointment_type_label,
  expectedDate: appointment.expected_appointment_date,
  actualDate: appointment.actual_appointment_date,
  clinic: appointment.doctor_clinic,
  slots: appointment.patient_preferred_slots_date_time ?? [],
  seen: appointment,
});

export type PressedVisit = ReturnType<typeof pressedVisit>;
export type NoShowData = Pick<PressedVisit, 'actualDate' | 'appointmentId'>;

/**
 * The status is a wording chosen by the calling branch, such as "Pending - Patient", not the raw
 * appointment status.
 */
const logBookingClick = (visit: PressedVisit, treatment: Treatment | null, status: string) => {
  const { booking_type, treatment_type } = visitProperties(visit, treatment);
  logEvent('appointment_booking_clicked', { booking_type, booking_status: status, treatment_type });
};

const logAttendance = (appt_id: Id, status: 'show up' | 'no show') =>
  logEvent('appointment_attendance_marked', { appt_id, attendance_marked_by: 'patient', status });

/** The button of a coming visit. */
export const handleOnPressToSchedule = (
  visit: PressedVisit,
  navigation: Pick<Navigation<'TMAppointments'>, 'navigate'>,
  treatment: Treatment | null,
  isRevampOn: boolean,
  setPopupVisible: (isVisible: boolean) => void,
  setPopupData: (visit: PressedVisit) => void,
) => {
  const { appointmentId, appointmentType, expectedDate, slots } = visit;
  switch (visit.appointmentStatus) {
    case 'CONFIRMED_BY_PATIENT_AND_CLINIC':
      logBookingClick(visit, treatment, 'Confirmed');
      return navigation.navigate('TMAppointmentDetails', { appointmentId });
    case 'CONFIRMED_BY_CLINIC':
      logBookingClick(visit, treatment, 'Pending - Patient');
      // With the revamp on, a visit on 17 June at 10:00 opens the pop-up once 15 June 10:00 has
      // passed. Earlier than that, without a date, or with the revamp off, the press shows the
      // details instead.
      if (!isTimeToConfirm(visit.actualDate, isRevampOn))
        return navigation.navigate('TMAppointmentDetails', { appointmentId });
      // The pop-up needs both calls: the first says which visit it asks about, the second shows
      // it.
      setPopupData(visit);
      return setPopupVisible(true);
    case 'PREFERRED_SLOTS_SUBMITTED':
      logBookingClick(visit, treatment, 'Pending');
      return navigation.navigate('AppointmentBooking', {
        slots,
        appointmentId,
        appointmentType,
        preferredSlotSubmitted: true,
      });
    // Statuses without a case of their own, NONE among them, lead to choosing a date, and log a
    // different event from the booked ones.
    default:
      logEvent('appointment_to_schedule_clicked', visitProperties(visit, treatment));
      return navigation.navigate('TMRescheduleAppointment', {
        expectedDate,
        appointmentId,
        appointmentType,
        submitNavigation: 'AppointmentBooking',
        type: 'TMA',
      });
  }
};

/** "I showed up", or "Rate your experience" once that is known. Gives the visit's surveys. */
export const handleOnPressShowedUp = async (
  visit: PressedVisit,
  treatment: Treatment | null,
  callAppointmentAttendanceApi: (id: Id, fields: Attendance) => Promise<unknown>,
) => {
  const { appointmentId } = visit;
  // A confirmed visit is first marked as completed, then its surveys are fetched. With another
  // status attendance needs no request, so the press goes straight to the surveys.
  if (CONFIRMED_APPT.includes(visit.appointmentStatus)) {
    const fields = { appointment_status: 'COMPLETED' } as const;
    const answer = await callAppointmentAttendanceApi(appointmentId, fields);
    logAttendance(appointmentId, 'show up');
    // An answer without a body ends the press here: no surveys are requested and the caller gets
    // undefined.
    if (!isBody(answer)) return undefined;
  } else logBookingClick(visit, treatment, 'Completed');
  return getAppointmentSurvey(appointmentId);
};

export const handleOnPressNoShow = (
  actualDate: NoShowData['actualDate'],
  appointmentId: Id,
  setNoShowData: (data: NoShowData) => void,
  setNoShowVisible: (isVisible: boolean) => void,
) => {
  // Nothing is sent to the server at this point; the date and id are stored for the next step,
  // which is then made visible.
  setNoShowData({ actualDate, appointmentId });
  setNoShowVisible(true);
  logAttendance(appointmentId, 'no show');
};

/** Either answer of the confirm pop-up. */
export const onPressConfirm = (
  isConfirmed: boolean,
  visit: PressedVisit,
  treatment: Treatment | null,
  onFoundMade: (body: object) => unknown,
) => {
  logEvent('appointment_confirmation_clicked', {
    ...visitProperties(visit, treatment),
    confirmed: isConfirmed ? 'yes' : 'no',
  });
  // Declining is a status of its own, and splitAppointments keeps such a visit among the upcoming
  // ones.
  const appointment_status = isConfirmed ? 'CONFIRMED_BY_PATIENT_AND_CLINIC' : 'COULD_NOT_MAKE_IT';
  return setAppointmentAttendance(visit.appointmentId, { appointment_status }, onFoundMade);
};
