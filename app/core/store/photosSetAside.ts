import { isRecord } from '@/core/records/readRecord';
import { KEPT_FOR, Storage } from '@/core/storage/Storage';

import type { AuthState } from './slices/auth';
import type { PhotosState } from './slices/photos';
import type { WaitingPhotos } from './storedRecords';

// A session can end by itself while photos wait to be sent. They then wait for their person, apart from the store,
// which may be somebody else's by the time they are back.

type SetAside = WaitingPhotos & { readonly since: number };

const isSetAside = (value: unknown): value is SetAside =>
  isRecord(value) &&
  typeof value.since === 'number' &&
  isRecord(value.clinic_review_photos) &&
  isRecord(value.lumsmart_switch_photos) &&
  Array.isArray(value.unsent);

export const photosSetAsideFor = async (person: string) => {
  const note = await Storage.retrieveWaitingPhotos(person);
  return isSetAside(note) ? note : undefined;
};

const readAll = async () => {
  const people = await Storage.listWhosePhotosWait();
  return Promise.all(
    people.map(async (person) => ({ person, note: await photosSetAsideFor(person) })),
  );
};

const filesOf = ({ unsent, lumsmart_switch_photos: series }: WaitingPhotos) => [
  ...unsent.flatMap(({ photo }) => photo ?? []),
  ...[series.photo1, series.photo2, series.photo3].flatMap((photo) => photo?.uri ?? []),
];

type Held = { auth: AuthState; photos: PhotosState };

export const setPhotosAside = async ({ auth, photos }: Held): Promise<void> => {
  const { user, clinic_review_photos, triedReview, lumsmart_switch_photos } = auth;
  const { switchDay, unsent = [] } = photos;
  const series = [clinic_review_photos, lumsmart_switch_photos].flatMap(Object.values);
  if (!user.id || ![...unsent, ...series].some(Boolean)) return;
  const note: SetAside = {
    since: Date.now(),
    clinic_review_photos,
    triedReview,
    lumsmart_switch_photos,
    switchDay,
    // The page that held it is gone.
    unsent: unsent.map((each) => ({ ...each, heldSince: undefined })),
  };
  await Storage.storeWaitingPhotos(user.id, note);
};

/** Of everybody who may come back. */
export const filesSetAside = async () =>
  (await readAll()).flatMap(({ note }) => (note ? filesOf(note) : []));

/** Also those that nothing names any more. Whoever has not come back by then may have no account. */
export const dropOldPhotos = async ({ auth, photos }: Held) => {
  const { deleteFile, deleteOldPhotos } = await import('@/platform/files/files');
  const notes = await readAll();
  for (const { person, note } of notes) {
    if (!note || Date.now() - note.since <= KEPT_FOR) continue;
    await Promise.allSettled(filesOf(note).map(deleteFile));
    await Storage.clearWaitingPhotos(person);
  }
  // One that could not be copied waits where it was taken.
  const waiting = JSON.stringify([notes, auth.lumsmart_switch_photos, photos]);
  await deleteOldPhotos((name) => waiting.includes(name));
};
