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

/** A switch photo that waits to be sent. */
export interface KeptSwitchPhoto extends ImageDetails, PhotoSubject {
  /** The storage key under which it was last sent: whether it was filed, the server tells. */
  readonly sentAs?: string;
}

/** The one photo that follows a plain switch, from that switch until it is filed. */
export interface OwedSwitchPhoto extends PhotoSubject {
  /** Where it is kept, once it has been taken. */
  readonly photo?: string;
  /** Where the camera left it, which still shows it for another try. */
  readonly takenAs?: string;
  readonly sentAs?: string;
}

/** When the patient says that she put in the next aligner, where that switch waits for photos. */
export interface SwitchDay extends PhotoSubject {
  /** "YYYY-MM-DD" */
  readonly day: string;
}

/** A photo for the journal that has not arrived, and what is to be told of it. */
export interface UnsentPhoto {
  /** At which start of the app a page was opened that still holds it, and sends it itself. */
  readonly heldSince?: number;
  readonly photo: string;
  readonly record: TreatmentImageRecord;
  readonly treatmentId: Id;
  readonly sentAs?: string;
}

/** A photo that has reached storage. */
export interface UploadedKey {
  readonly s3Key: string;
  /** Where it can be fetched for a while. */
  readonly signedUrl: string;
}

export const isUploadedKey = (value: unknown): value is UploadedKey =>
  isRecord(value) && typeof value.s3Key === 'string' && typeof value.signedUrl === 'string';

/** A photo kept on the phone until it is uploaded. */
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
