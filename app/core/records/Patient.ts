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
  readonly patientID: string;
  readonly unreadCount: number;
}
