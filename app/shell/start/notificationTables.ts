import { verdicts } from '@/core/treatment/verdicts';

/** Push messages that open the treatment dashboard, which shows what each is about. */
export const TMDASHBOARD_NOTIFICATION_TYPES: readonly string[] = [
  'SWITCH-LATER-REMINDER',
  'PHOTO-LATER-REMINDER',
  'LUM_SMART_SWITCH_ALIGNER',
  'LUMSTAGE_ALIGNER_SWITCH_LAST_DAY_PATIENT',
  'LUMSTAGE_ALIGNER_SWITCH',
  ...Object.values(verdicts).map(({ push }) => push),
  'LUM_SMART_INTERNAL_DISCUSSION_REQUIRED',
  'LUM_SMART_UPLOAD_PHOTO_TWO_DAYS_BEFORE_ALIGNER_SWITCH',
];

/** Links name a product of the web shop by one of these. */
export const shopProducts: readonly string[] = [
  'dorvik-sonic',
  'dorvik-white',
  'lumfresh-day',
  'lumfresh-night',
  'lumfresh-shield',
  'lumfresh-floss',
  'grin-routine',
];

const appointmentLabels: Readonly<Record<string, string>> = {
  SELECT_APPOINTMENT_SLOT: 'Schedule Appointment',
  CONFIRM_APPOINTMENT_REMINDER_TWO_DAYS_BEFORE: 'Patient Confirm Appointment',
  APPOINTMENT_RESCHEDULE: 'Appointment Rescheduled',
  APPOINTMENT_CONFIRMED_BY_CLINIC: 'Appointment Booked',
  APPOINTMENT_ATTENDANCE: 'Appointment Feedback',
};

/** What the analytics call a push message about an appointment. */
export const getAppointmentNotificationType = (type: string) => appointmentLabels[type] ?? '';
