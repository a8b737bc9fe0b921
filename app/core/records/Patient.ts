import type { Id } from './Id';
import type { TreatmentPlan } from './Treatment';

/** A patient as the staff's list shows them. Opened, the record stands in for the treatment. */
export interface PatientRow {
  readonly name: string;
  readonly aligner: string;
  /** Dates as they are shown. */
  readonly startDate: string;
  readonly endDate: string;
  readonly nextAlignerDate: string;
  readonly status: string;
  readonly treatmentPlan: TreatmentPlan;
  readonly treatmentID: Id;
  readonly currentAligner: number;
  readonly totalAligners: number;
  readonly starred: boolean;
  readonly patientID: Id;
  readonly unreadCount: number;
}

/** Null, "" and false switch a filter off. Days are written "2024-03-05T00:00:00Z". */
export type PatientFilter = {
  readonly start_date_from: string | null;
  readonly start_date_to: string | null;
  readonly patient_visited_from: string | null;
  readonly patient_visited_to: string | null;
  readonly last_photo_from: string | null;
  readonly last_photo_to: string | null;
  readonly photo_uploaded: 'YES' | 'NO' | 'ALL' | null;
  /** The aligner in wear, and the day of wearing it. */
  readonly current_stage: number | null;
  readonly day: number | null;
  readonly unread_messages: boolean;
  readonly flagged_patients: boolean;
  readonly country: string;
  readonly employee: Id;
};

/** A patient's photo as staff are shown it. */
export type MediaItem = {
  /** When it was made, which two photos can share. */
  readonly id: string;
  /** Its caption. */
  readonly date: string;
  readonly image: string;
};
