import { PENDING } from '@/core/constants/statuses';
import { showNotConfirmed, showNotSent } from '@/core/messages/showFailure';
import type { Id } from '@/core/records/Id';
import type { SentPhoto } from '@/core/records/PhotoRecords';
import type { Treatment } from '@/core/records/Treatment';
import type { TreatmentImageRecord } from '@/core/records/TreatmentImageRecord';
import { isBody, isRefused } from '@/core/requests/answers';
import { apiCall, showHeldFailure } from '@/core/requests/apiCall';
import type { Answer, ExtraPayload } from '@/core/requests/apiCall';
import { getMyTreatment } from '@/core/requests/CoreApi';
import { isErrorRecord } from '@/core/requests/errorRecord';
import type { ErrorRecord } from '@/core/requests/errorRecord';
import { uploadImage } from '@/core/requests/photos/uploadImage';
import { silent, withAlert } from '@/core/requests/onFailure';
import { hasEnded, isCutOff } from '@/core/requests/sendOnce';
import { currentSession } from '@/core/requests/session/session';
import { takingTurns } from '@/core/requests/takingTurns';
import * as types from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { englishDate } from '@/localization/dayjs';

import { lookForMedia } from './mediaRequests';
import { photosHaveChanged } from './photoChanges';
import { isFiled, kindOf, onePlace, whatToFile } from './photoPlaces';
import type { SentPhotos, ToFile } from './photoPlaces';
import { readChangedTreatment } from './treatmentRequests';

/** The photo of a switch is put off until then, in UTC with a final "Z". */
type PostponedImageRecord = { img_src: 'SWITCH'; skip: true; skip_to: string };

/** Storage keys may be so long, and the end of a name is what tells photos apart. */
const LONGEST_NAME = 242;

export const generateFileName = (name: string) => name.slice(-LONGEST_NAME);

/** To the hundredth of a second, for which the date library has no pattern. */
export const generateTimeStamp = () => englishDate(new Date(), 'YYYYMMDDHHmmssSSS').slice(0, -1);

const send = (
  data: PostponedImageRecord | (TreatmentImageRecord & { image_urls: string[] }),
  extraPayload: ExtraPayload = withAlert,
) =>
  apiCall(
    {
      API_CALL: { method: 'PUT', data },
      TYPES: {
        requestType: types.UPLOAD_PHOTO_INIT,
        successType: types.UPDATE_TREATMENT_DATA_SUCCESS,
        failureType: types.UPLOAD_PHOTO_FAIL,
      },
      url: '/treatment/v4/image',
      extraPayload,
    },
    readChangedTreatment,
  );

/** Nobody knows yet whether the photos were filed; the patient has been told. */
export const NOT_CONFIRMED: ErrorRecord = { error: true };
/** The photo that was edited has been replaced meanwhile. */
export const PHOTO_IS_GONE: ErrorRecord = { error: true };
/** An earlier try may have filed the first photo: the list that tells comes with the start of its treatment. */
export const NOT_LISTED_YET: ErrorRecord = { error: true };

type UploadOptions = {
  sent?: SentPhotos;
  /** Called where no alert has told that the photos did not reach storage. */
  onRefused?: () => void;
};

/** What was sent for photos that were to be replaced, by their ids: a page may still show such a photo. */
const successors = new Map<string, readonly SentPhoto[]>();

const sentInPlaceOf = (id: Id, sent: SentPhotos): SentPhotos => ({
  get: (photo) => {
    const all = [...(sent.get(photo) ?? []), ...(successors.get(String(id)) ?? [])];
    return [...new Map(all.map((each) => [each.key, each])).values()];
  },
  set: (photo, all) => {
    sent.set(photo, all);
    successors.set(String(id), all);
  },
});

const loadFiled = async (treatmentIds: readonly (Id | undefined)[]) => {
  const ids = new Set(treatmentIds.flatMap((id) => (id === undefined ? [] : String(id))));
  const query = `treatmentIds=${[...ids].map(encodeURIComponent).join(',')}`;
  const photos = await lookForMedia(query);
  const hasNoList = !photos || (isErrorRecord(photos) && photos.statusCode === 404);
  if (!hasNoList) return photos;
  // Before a treatment begins it may have none, whatever was filed. Later none was.
  const { treatment } = store.getState().auth;
  const isToBegin = [treatment, treatment?.upcoming_treatment].some(
    (each) => each?.treatment_status === PENDING && ids.has(String(each.id)),
  );
  return isToBegin ? NOT_LISTED_YET : [];
};

type Filing = UploadOptions & {
  files: Readonly<Record<string, string>>;
  treatmentId: Id;
  sent: SentPhotos;
  /** What the server has. */
  look: () => ReturnType<typeof loadFiled>;
};

/** The storage keys of photos that had arrived when another one of their upload failed, by folder and photo. */
const arrived = new Map<string, string>();

/** Gives the storage keys of the photos, and none where they did not get there. */
const storePhotos = async (
  { record, photos }: ToFile,
  { files, treatmentId, onRefused }: Filing,
): Promise<string[]> => {
  const folder = `images/treatments/${treatmentId}/${record.img_src}`;
  const places = Object.entries(files)
    .filter(([, path]) => photos.includes(path))
    .map(([name, path]) => {
      const place = `${folder} ${path}`;
      const newKey = `${folder}/${generateTimeStamp()}_${generateFileName(name)}`;
      return { path, place, key: arrived.get(place) ?? newKey };
    });
  const missing = places.filter(({ place }) => !arrived.has(place));
  if (missing.length > 0) {
    const byKey = Object.fromEntries(missing.map(({ key, path }) => [key, path]));
    const uploaded = await uploadImage(byKey, false, (stored) => {
      for (const { place, key } of missing)
        if (stored.some(({ s3Key }) => s3Key === key)) arrived.set(place, key);
      onRefused?.();
    });
    if (uploaded.length === 0) return [];
  }
  for (const { place } of places) arrived.delete(place);
  return places.map(({ key }) => key);
};

/** Files photos under one record. Where the answer was lost, what the server has tells how it went. */
const filePhotos = async (
  toFile: ToFile,
  filing: Filing,
): Promise<Answer<{ data?: Treatment }>> => {
  const { record, photos } = toFile;
  const { sent, look } = filing;
  const session = currentSession();
  const keys = await storePhotos(toFile, filing);
  if (keys.length === 0) return { error: true };
  const note = (how?: Pick<SentPhoto, 'openSince' | 'as'>) =>
    photos.forEach((photo, index) => {
      const key = keys[index] ?? '';
      const others = (sent.get(photo) ?? []).filter((each) => each.key !== key);
      sent.set(photo, how ? [...others, { photo, key, ...how }] : others);
    });

  // Before the record goes out: the app may be closed before an answer comes.
  const openSince = Date.now();
  note({ openSince, as: kindOf(record) });
  const answer = await send({ ...record, image_urls: keys }, silent);
  if (isBody(answer)) {
    note({});
    return answer;
  }
  // A record is filed in a moment: a connection that breaks off leaves nothing under way.
  const isOver = hasEnded(answer) || isCutOff(answer, openSince);
  if (session !== currentSession()) return undefined;
  const filed = await look();
  if (session !== currentSession()) return undefined;
  if (isBody(filed) && keys.some((key) => isFiled(filed, { key }))) {
    note({});
    // The lost reply held the treatment as the photos left it.
    await getMyTreatment();
    return session === currentSession() ? {} : undefined;
  }
  if (!isOver || !(isBody(filed) || filed === NOT_LISTED_YET)) {
    if (isOver) note({});
    showNotConfirmed();
    return NOT_CONFIRMED;
  }
  // Without a list, only a refusal tells that it was not filed.
  note(isBody(filed) || isRefused(answer) ? undefined : {});
  if (answer) showHeldFailure(answer);
  return answer;
};

const upload = async (
  record: TreatmentImageRecord,
  files: Readonly<Record<string, string>>,
  treatmentId: Id,
  { sent: held = onePlace(), onRefused }: UploadOptions,
): Promise<Answer<{ data?: Treatment }>> => {
  const session = currentSession();
  const [replacedId] = record.replace_ids ?? [];
  const replaced = replacedId === undefined ? undefined : store.getState().media.byId[replacedId];
  const sent = replacedId === undefined ? held : sentInPlaceOf(replacedId, held);
  // An edited photo may be of an earlier treatment.
  const look = () => loadFiled([treatmentId, replaced?.treatment_id]);

  const photos = Object.values(files);
  const wasSent = photos.some((photo) => sent.get(photo)?.length);
  const known = wasSent || record.replace ? await look() : [];
  if (session !== currentSession()) return undefined;
  // Nothing that was sent can be filed twice, and the server may well take what it is asked for.
  if (!isBody(known) && wasSent) {
    if (known && known !== NOT_LISTED_YET) showHeldFailure(known);
    return known;
  }
  const wanted = { record, photos, sent, replaced };
  const toFile = isBody(known) ? whatToFile(known, wanted) : [{ record, photos }];
  if (toFile === 'gone') return PHOTO_IS_GONE;
  if (toFile === 'open') {
    showNotSent();
    return NOT_CONFIRMED;
  }
  if (toFile.length === 0) await getMyTreatment();
  let answer: Answer<{ data?: Treatment }> = {};
  for (const each of toFile) {
    answer = await filePhotos(each, { files, treatmentId, sent, look, onRefused });
    if (!isBody(answer)) return answer;
  }
  return answer;
};

/** One change of a photo after the other: the server goes by what it got last. */
export const photosInTurn = takingTurns('photos');

/**
 * Uploads photos, given as file addresses by name, and files them with the treatment. Where they do
 * not reach storage nothing is filed, and the answer is an error; `onRefused` is called
 * when no alert has told of that. Nothing comes of it for somebody who has signed out meanwhile.
 *
 * The server files every record it gets. So what was filed already is not sent again, though its reply was lost
 * or a later step failed; and a photo that was taken anew takes the place of the one before.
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
  const work = () => upload(record, files, treatmentId, options);
  const answer = await (record.replace ? photosInTurn(work) : work());
  if (session !== currentSession()) return undefined;
  if (isBody(answer)) photosHaveChanged();
  return answer;
}
