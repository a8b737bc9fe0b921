import type { AppointmentStatus } from '@/core/records/Appointment';
import type { TextKey } from '@/localization/translations';

/** The statuses of a booked visit. */
export const CONFIRMED_APPT: readonly AppointmentStatus[] = [
  'CONFIRMED_BY_PATIENT_AND_CLINIC',
  'CONFIRMED_BY_CLINIC',
];

/** A coming visit of these has only an expected date. */
export const UPCOMING_APPT_STATUSES: readonly AppointmentStatus[] = [
  'NONE',
  'PREFERRED_SLOTS_REQUESTED',
  'PREFERRED_SLOTS_SUBMITTED',
  'RESCHEDULED',
  'NO_SHOW_RESCHEDULED',
];

/** The `key` goes to the back-end. */
export type NoShowReason = { readonly key: string; readonly value: TextKey };

export const NO_SHOW_REASONS: readonly NoShowReason[] = [
  { key: 'BUSY', value: 'Appointment_NoShow_i_was_busy' },
  { key: 'FORGOT', value: 'Appointment_NoShow_i_forgot' },
  { key: 'PERSONAL', value: 'Appointment_NoShow_personal_reasons' },
  { key: 'NOT_WELL', value: 'Appointment_NoShow_not_feeling_well' },
  { key: 'OTHERS', value: 'Appointment_NoShow_others' },
];
