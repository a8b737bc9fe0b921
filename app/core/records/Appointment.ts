import type { Id } from './Id';
import { isRecord } from './readRecord';

export type AppointmentStatus =
  | 'NONE'
  | 'PREFERRED_SLOTS_REQUESTED'
  | 'PREFERRED_SLOTS_SUBMITTED'
  | 'COULD_NOT_MAKE_IT'
  | 'CONFIRMED_BY_CLINIC'
  | 'CONFIRMED_BY_PATIENT_AND_CLINIC'
  | 'NO_SHOW'
  | 'NO_SHOW_RESCHEDULED'
  | 'RESCHEDULED'
  | 'CANCELLED'
  | 'COMPLETED';

/** Times in UTC, written to the second with a final "Z". */
export interface PreferredSlotSent {
  readonly from: string;
  readonly to: string;
  /** A text, and only there on a slot of a whole day. */
  readonly isAllDay?: 'true';
}

export interface Appointment {
  readonly appointment_id: Id;
  readonly appointment_status: AppointmentStatus;
  readonly appointment_type?: string;
  readonly appointment_type_label?: string;
  readonly expected_appointment_date?: string | null;
  readonly actual_appointment_date?: string | null;
  readonly doctor_name?: string | null;
  readonly doctor_clinic?: string | null;
  readonly enabled?: boolean;
  /** Days before the expected date from which on the visit can be booked. */
  readonly advance_notice_period?: number | null;
  /** Set while the visit's survey is still open. */
  readonly open_surveys?: unknown;
  readonly patient_preferred_slots_date_time?: readonly PreferredSlotSent[] | null;
}

export const isAppointment = (value: unknown): value is Appointment =>
  isRecord(value) && 'appointment_id' in value;
