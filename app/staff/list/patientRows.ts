import { ROLES } from '@/core/constants/kinds';
import { idIn } from '@/core/records/Id';
import type { PatientFilter, PatientRow } from '@/core/records/Patient';
import { fieldOf, textOr } from '@/core/records/readRecord';
import { flag, needed, number, recordReader } from '@/core/records/recordReader';
import type { Read, RecordIn } from '@/core/records/recordReader';
import { readTreatment } from '@/core/records/Treatment';
import type { Treatment } from '@/core/records/Treatment';
import { formatDate } from '@/localization/dates';

const readListing = recordReader('PatientItem', {
  id: needed(idIn),
  is_flag: flag,
  /** Unread messages, as doctors and as employees are shown them. */
  message_count: number,
  emp_message_count: number,
});

type PatientItem = Treatment & RecordIn<typeof readListing>;

/** A patient in the lists is a treatment with a few fields more. */
export const readPatientItem: Read<PatientItem> = (sent) => {
  const treatment = readTreatment(sent);
  const listing = readListing(treatment);
  return treatment && listing && { ...treatment, ...listing };
};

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
    startDate: formatDate(item.start_date, 'MMM DD, YYYY'),
    endDate: formatDate(item.end_date, 'MMM DD, YYYY'),
    nextAlignerDate: formatDate(item.next_aligner_date, 'MMM DD, YYYY'),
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
  // A tablet's keyboard adds a blank to a name that it completes.
  keyword: keyword.trim(),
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
