import type { PatientRow } from '@/core/records/Patient';
import type {
  KeptSwitchPhoto,
  SwitchDay,
  UnsentPhoto,
  UploadedKey,
} from '@/core/records/PhotoRecords';
import type { Treatment } from '@/core/records/Treatment';

/** For staff the patient last opened from their list stands here. */
export type StoredTreatment = Treatment & Partial<PatientRow>;

export interface ObtUser {
  readonly email: string | null;
  readonly countryCode: string | null;
}

export interface CountryDetails {
  readonly countryCode: string;
  readonly country: string;
  /** Absent for a country without a calling code. */
  readonly ISDCode?: string;
  /** How the detection went; absent before it. */
  readonly status?: string;
}

export interface ClinicReviewPhotos {
  readonly photoFront: UploadedKey | null;
  readonly photoLower: UploadedKey | null;
  readonly photoUpper: UploadedKey | null;
  readonly photoRight: UploadedKey | null;
  readonly photoLeft: UploadedKey | null;
}

/** A clinic review that has been sent, and whose answer has not come. */
export interface TriedReview {
  /** Of which treatment, and of which kind. */
  readonly name: string;
  /** The clinic had an earlier one already, so that the treatment tells nothing of this. */
  readonly isFurther: boolean;
  /** It waits for another try, as the photos do. */
  readonly comment?: string;
}

export interface SwitchPhotos {
  readonly photo1: KeptSwitchPhoto | null;
  readonly photo2: KeptSwitchPhoto | null;
  readonly photo3: KeptSwitchPhoto | null;
}

/**
 * All photos that the server does not have yet, and what is noted of those on their way to the clinic. A new kind
 * also needs its place in `setPhotosAside`, in `filesOf` and in the reducers of `BRING_BACK_PHOTOS`, or it is lost
 * with a session that ends by itself.
 */
export interface WaitingPhotos {
  readonly clinic_review_photos: ClinicReviewPhotos;
  readonly triedReview?: TriedReview;
  readonly lumsmart_switch_photos: SwitchPhotos;
  readonly switchDay?: SwitchDay;
  readonly unsent: readonly UnsentPhoto[];
}
