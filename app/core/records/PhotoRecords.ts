import { idIn } from './Id';
import type { Id } from './Id';
import { isRecord } from './readRecord';
import { listReader, needed, number, recordReader, text } from './recordReader';
import type { RecordIn } from './recordReader';
import type { TreatmentImageRecord } from './TreatmentImageRecord';

/** A photo in a file on the phone. */
export interface ImageDetails {
  readonly uri: string;
  readonly name: string;
  readonly type: string;
}

/** Whose photo it is, as noted when it was taken: a treatment, and the aligner that was worn. */
export interface PhotoSubject {
  readonly treatmentId?: Id;
  readonly aligner?: number;
}

/** One time that a photo was sent. Whether it was filed, the server's list tells by the storage key. */
export interface SentPhoto {
  readonly photo: string;
  readonly key: string;
  /** As long as nobody knows what became of it. */
  readonly openSince?: number;
  /** What it was to do to a photo that is there: once another has replaced that, the server refuses it. */
  readonly as?: 'edit' | 'retake';
}

export interface WaitingPhoto {
  /** What was sent of it, and of those in whose place it was taken. */
  readonly sent?: readonly SentPhoto[];
}

/** A switch photo that waits to be sent. */
export interface KeptSwitchPhoto extends ImageDetails, PhotoSubject, WaitingPhoto {}

/** When the patient says that she put in the next aligner, where that switch waits for photos. */
export interface SwitchDay extends PhotoSubject {
  /** "YYYY-MM-DD" */
  readonly day: string;
}

/**
 * A photo that the server does not have yet. Without a record it is the one that follows a plain switch: that is
 * owed from the switch until it is filed, also before it has been taken.
 */
export interface UnsentPhoto extends PhotoSubject, WaitingPhoto {
  /** Where it is kept. */
  readonly photo?: string;
  /** Where the camera left it, which still shows it for another try. */
  readonly takenAs?: string;
  readonly record?: TreatmentImageRecord;
  /** At which start of the app a page was opened that still holds it, and sends it itself. */
  readonly heldSince?: number;
}

/** A photo that has reached storage. */
export interface UploadedKey {
  readonly s3Key: string;
  /** Where it can be fetched for a while. */
  readonly signedUrl: string;
}

export const isUploadedKey = (value: unknown): value is UploadedKey =>
  isRecord(value) && typeof value.s3Key === 'string' && typeof value.signedUrl === 'string';

/** A full-size photo whose small copy was sent. */
export interface LocalPhoto {
  readonly image: string;
}

/** A treatment photo as the server keeps it. */
export const readMediaItem = recordReader('MediaItem', {
  id: needed(idIn),
  treatment_id: idIn,
  /** Where it can be fetched for a while. */
  url: text,
  uri: text,
  /** "SET 8" or "LUM 2": the aligner by its series. */
  name: text,
  /** Of an edited photo, the photo as it was before. */
  original_url: text,
  original_key: text,
  media: text,
  created_date: text,
  date_of_upload: text,
  /** When it was taken. */
  original_date: text,
  aligner: number,
  aligner_number: number,
  /** Counts on through the planned set and the aligners after it. */
  aligner_in_effect: number,
  labels: listReader(text),
  upload_source: text,
});
export interface MediaItem extends RecordIn<typeof readMediaItem> {}
