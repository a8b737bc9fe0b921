import { isRecord, readJson } from '@/core/records/readRecord';
import { KEPT_FOR } from '@/core/storage/Storage';
import { deviceStorage } from '@/platform/storage/deviceStorage';

import type { AuthState } from './slices/auth';
import type { PhotosState } from './slices/photos';
import type { WaitingPhotos } from './storedRecords';

// A session can end by itself while photos wait to be sent. They then wait for their person, apart from the store,
// which may be somebody else's by the time they are back.

const PREFIX = 'waiting_photos ';

type SetAside = WaitingPhotos & { readonly since: number };

const isSetAside = (value: unknown): value is SetAside =>
  isRecord(value) &&
  typeof value.since === 'number' &&
  isRecord(value.clinic_review_photos) &&
  isRecord(value.lumsmart_switch_photos) &&
  Array.isArray(value.unsent);

const read = async (key: string) => {
  const note = readJson((await deviceStorage.getItem(key)) ?? '', null);
  return isSetAside(note) ? note : undefined;
};

const readAll = async () => {
  const keys = (await deviceStorage.getAllKeys()).filter((key) => key.startsWith(PREFIX));
  return Promise.all(keys.map(async (key) => ({ key, note: await read(key) })));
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
  await deviceStorage.setItem(PREFIX + user.id, JSON.stringify(note));
};

export const photosSetAsideFor = (person: string) => read(PREFIX + person);

export const forgetSetAside = (person: string) => deviceStorage.removeItem(PREFIX + person);

/** Of everybody who may come back. */
export const filesSetAside = async () =>
  (await readAll()).flatMap(({ note }) => (note ? filesOf(note) : []));

/** Whoever has not come back by then may have no account any more. */
export const dropOldPhotos = async () => {
  for (const { key, note } of await readAll()) {
    if (note && Date.now() - note.since <= KEPT_FOR) continue;
    const { deleteFile } = await import('@/platform/files/files');
    if (note) await Promise.allSettled(filesOf(note).map(deleteFile));
    await deviceStorage.removeItem(key);
  }
};
