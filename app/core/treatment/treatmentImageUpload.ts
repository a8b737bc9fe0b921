import type { TreatmentImageRecord } from '@/core/records/TreatmentImageRecord';
import { isBody } from '@/core/requests/answers';
import { apiCall, showHeldFailure } from '@/core/requests/apiCall';
import type { Answer } from '@/core/requests/apiCall';
import { getMyTreatment } from '@/core/requests/CoreApi';
import { uploadImage } from '@/core/requests/photos/uploadImage';
import { silent, withAlert } from '@/core/requests/onFailure';
import { currentSession } from '@/core/requests/session/session';
import * as types from '@/core/store/ActionTypes';
import { englishDate } from '@/localization/dayjs';
import type { Id } from '@/core/records/Id';
import type { Treatment } from '@/core/records/Treatment';

import { fetchMedia } from './mediaRequests';
import { photosHaveChanged } from './photoChanges';
import { readChangedTreatment } from './treatmentRequests';

/** The photo of a switch is put off until then, in UTC with a final "Z". */
type PostponedImageRecord = { img_src: 'SWITCH'; skip: true; skip_to: string };

/** Storage keys may be so long, and the end of a name is what tells photos apart. */
const LONGEST_NAME = 242;

export const generateFileName = (name: string) => name.slice(-LONGEST_NAME);

/** To the hundredth of a second, for which the date library has no pattern. */
export const generateTimeStamp = () => englishDate(new Date(), 'YYYYMMDDHHmmssSSS').slice(0, -1);

const send = (data: PostponedImageRecord | (TreatmentImageRecord & { image_urls: string[] })) =>
  apiCall(
    {
      API_CALL: { method: 'PUT', data },
      TYPES: {
        requestType: types.UPLOAD_PHOTO_INIT,
        successType: types.UPDATE_TREATMENT_DATA_SUCCESS,
        failureType: types.UPLOAD_PHOTO_FAIL,
      },
      url: '/treatment/v4/image',
      extraPayload: withAlert,
    },
    readChangedTreatment,
  );

/**
 * Under which storage key each photo was last sent, by the photo's address. Whoever holds photos holds
 * this too: another try then knows of the earlier ones, whatever else was sent meanwhile.
 */
export type SentPhotos = {
  get: (photo: string) => string | undefined;
  set: (photo: string, key: string) => unknown;
};

type UploadOptions = {
  sent?: SentPhotos;
  /** Called where no alert has told that the photos did not reach storage. */
  onRefused?: () => void;
};

/** Whether the treatment has the photo of that key; an error where the server is not there to ask. */
const isFiled = async (treatmentId: Id, key: string) => {
  const photos = await fetchMedia(`treatmentIds=${encodeURIComponent(treatmentId)}`, silent);
  if (isBody(photos)) {
    const name = encodeURIComponent(key.slice(key.lastIndexOf('/') + 1));
    return photos.some(({ url }) => url?.includes(name));
  }
  // A treatment that has not begun may have no list, and that must not keep its photo away for good.
  if (photos?.statusCode === 404) return false;
  if (photos) showHeldFailure(photos);
  return { error: true } as const;
};

const upload = async (
  record: TreatmentImageRecord,
  files: Readonly<Record<string, string>>,
  treatmentId: Id,
  { sent, onRefused }: UploadOptions,
): Promise<Answer<{ data?: Treatment }>> => {
  const photos = Object.values(files);
  // One that was taken anew since makes them other photos, and all of them go out.
  const earlierKeys = photos.map((photo) => sent?.get(photo));
  const earlierKey = earlierKeys.every(Boolean) ? earlierKeys[0] : undefined;
  if (earlierKey) {
    const filed = await isFiled(treatmentId, earlierKey);
    // The lost reply held the treatment as the photos left it.
    if (filed === true) await getMyTreatment();
    if (filed) return filed === true ? {} : filed;
  }

  const folder = `images/treatments/${treatmentId}/${record.img_src}`;
  const uploaded = await uploadImage(
    Object.fromEntries(
      Object.entries(files).map(([name, path]) => [
        `${folder}/${generateTimeStamp()}_${generateFileName(name)}`,
        path,
      ]),
    ),
    false,
    onRefused,
  );
  if (uploaded.length === 0) return { error: true } as const;
  // Noted before the record goes out: the app may be closed before an answer comes.
  uploaded.forEach(({ s3Key }, index) => sent?.set(photos[index] ?? '', s3Key));
  return send({ ...record, image_urls: uploaded.map(({ s3Key }) => s3Key) });
};

/**
 * Uploads photos, given as file addresses by name, and files them with the treatment. Where they do
 * not reach storage nothing is filed, and the answer is an error; `onRefused` is called
 * when no alert has told of that. Nothing comes of it for somebody who has signed out meanwhile.
 *
 * The server files every record it gets. So the same photos are not sent again when they were filed:
 * by a try whose reply was lost, or before a later step failed.
 */
export function treatmentImageUpload(
  record: PostponedImageRecord,
): Promise<Answer<{ data?: Treatment }>>;
export function treatmentImageUpload(
  record: TreatmentImageRecord,
  files: Readonly<Record<string, string>>,
  treatmentId: Id,
  options?: UploadOptions,
): Promise<Answer<{ data?: Treatment }>>;
export async function treatmentImageUpload(
  record: PostponedImageRecord | TreatmentImageRecord,
  files: Readonly<Record<string, string>> = {},
  treatmentId: Id = '',
  options: UploadOptions = {},
) {
  if (record.skip) return send(record);
  const session = currentSession();
  const answer = await upload(record, files, treatmentId, options);
  if (session !== currentSession()) return undefined;
  if (isBody(answer)) photosHaveChanged();
  return answer;
}
