import { ROLES } from '@/core/constants/kinds';
import { isId } from '@/core/records/Id';
import type { Id } from '@/core/records/Id';
import type { PatientFilter, PatientRow } from '@/core/records/Patient';
import { fieldOf, isRecord, textOr } from '@/core/records/readRecord';
import type { Treatment } from '@/core/records/Treatment';
import { formatDate } from '@/localization/dates';

type PatientItem = Treatment & {
  readonly id: Id;
  readonly is_flag?: boolean | null;
  /** Unread messages, as doctors and as employees are shown them. */
  readonly message_count?: number | null;
  readonly emp_message_count?: number | null;
};

export const isPatientItem = (value: unknown): value is PatientItem =>
  isRecord(value) && isId(value.id);

export const fullName = (person: unknown) =>
  ['first_name', 'last_name']
    .map((part) => textOr(fieldOf(person, part), ''))
    .join(' ')
    .trim();

export const formatItem = (item: PatientItem, roles: readonly string[]): PatientRow => {
  const currentAligner = item.current_aligner ?? 0;
  const totalAligners = (item.no_of_aligner ?? 0) + (item.no_of_aligner_lumstage ?? 0);
  return {
    name: fullName(item.patient),
    aligner: `Aligner ${currentAligner}/${totalAligners}`,
    startDate: formatDate(textOr(item.start_date, ''), 'MMM DD, YYYY'),
    endDate: formatDate(textOr(item.end_date, ''), 'MMM DD, YYYY'),
    nextAlignerDate: formatDate(textOr(item.next_aligner_date, ''), 'MMM DD, YYYY'),
    status: item.treatment_status ?? '',
    treatmentPlan: item.treatment_plan ?? {},
    treatmentID: item.id,
    currentAligner,
    totalAligners,
    starred: item.is_flag ?? false,
    patientID: item.patient?.id ?? '',
    unreadCount: (roles.includes(ROLES.DOCTOR) ? item.message_count : item.emp_message_count) ?? 0,
  };
};

export const patientQuery = (
  treatment_status: string | null,
  keyword: string,
  filter: PatientFilter,
) => ({
  treatment_status,
  keyword,
  current_aligner: filter.current_stage,
  country_id: filter.country,
  employee_id: filter.employee,
  current_day: filter.day,
  start_date_from: filter.start_date_from,
  start_date_to: filter.start_date_to,
  last_photo_uploaded_from: filter.last_photo_from,
  last_photo_uploaded_to: filter.last_photo_to,
  app_last_visited_from: filter.patient_visited_from,
  app_last_visited_to: filter.patient_visited_to,
  is_photo: filter.photo_uploaded,
  // To the server, true means unread.
  is_read: filter.unread_messages,
  is_flag: filter.flagged_patients,
});

export type PatientQuery = ReturnType<typeof patientQuery>;
