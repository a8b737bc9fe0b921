import { idIn } from './Id';
import {
  anything,
  flag,
  listReader,
  needed,
  number,
  oneOf,
  recordReader,
  text,
} from './recordReader';
import type { RecordIn } from './recordReader';

const statuses = [
  'NONE',
  'PREFERRED_SLOTS_REQUESTED',
  'PREFERRED_SLOTS_SUBMITTED',
  'COULD_NOT_MAKE_IT',
  'CONFIRMED_BY_CLINIC',
  'CONFIRMED_BY_PATIENT_AND_CLINIC',
  'NO_SHOW',
  'NO_SHOW_RESCHEDULED',
  'RESCHEDULED',
  'CANCELLED',
  'COMPLETED',
  /** One that the app doesn't know, or none. */
  'UNKNOWN',
] as const;
export type AppointmentStatus = (typeof statuses)[number];

/** Times in UTC, written to the second with a final "Z". */
const readPreferredSlotSent = recordReader('PreferredSlotSent', {
  from: needed(text),
  to: needed(text),
  /** A text, and only there on a slot of a whole day. */
  isAllDay: (sent) => (sent ? 'true' : undefined),
});
export interface PreferredSlotSent extends RecordIn<typeof readPreferredSlotSent> {}

export const readAppointment = recordReader('Appointment', {
  appointment_id: needed(idIn),
  appointment_status: needed(oneOf(statuses), 'UNKNOWN'),
  appointment_type: text,
  appointment_type_label: text,
  expected_appointment_date: text,
  actual_appointment_date: text,
  doctor_name: text,
  doctor_clinic: text,
  enabled: flag,
  /** Days before the expected date from which on the visit can be booked. */
  advance_notice_period: number,
  /** Set while the visit's survey is still open. */
  open_surveys: anything,
  patient_preferred_slots_date_time: listReader(readPreferredSlotSent),
});
export interface Appointment extends RecordIn<typeof readAppointment> {}
