import type { Appointment, AppointmentStatus } from '@/core/records/Appointment';

const confirmed: readonly AppointmentStatus[] = [
  'CONFIRMED_BY_CLINIC',
  'CONFIRMED_BY_PATIENT_AND_CLINIC',
];
/** Visits that did not take place. */
export const PENDING_APPOINTMENTS: readonly AppointmentStatus[] = [
  'NO_SHOW',
  'RESCHEDULED',
  'NO_SHOW_RESCHEDULED',
];

/** The first appointment that is over, with "COMPLETED", or else the first that is confirmed. */
export const checkFieldInObjects = (
  appointments: readonly Appointment[] = [],
  status?: string,
): Appointment | undefined =>
  appointments.find(({ appointment_status }) =>
    status === 'COMPLETED'
      ? appointment_status === 'COMPLETED'
      : confirmed.includes(appointment_status),
  );

/** The visits at which the aligners are handed over, without those that did not take place. */
const fittingsIn = (appointments: readonly Appointment[]) =>
  appointments.filter(
    ({ appointment_type, appointment_status }) =>
      appointment_type === 'FITTING' && !PENDING_APPOINTMENTS.includes(appointment_status),
  );

/** Minutes after its beginning from which on the app asks how a fitting went. */
const FITTING_TAKES = 30;

/** How far the hand-over of the aligners at the clinic is; once it is "over", nobody has said yet how it went. */
export const handOverStage = (
  appointments: readonly Appointment[],
  now: Date,
): 'ahead' | 'over' | 'done' => {
  const fittings = fittingsIn(appointments);
  if (checkFieldInObjects(fittings, 'COMPLETED')) return 'done';
  const start = checkFieldInObjects(fittings)?.actual_appointment_date;
  return start && Date.parse(start) + FITTING_TAKES * 60_000 < now.getTime() ? 'over' : 'ahead';
};
