import { Directory, File, Paths } from 'expo-file-system';

import { downloadToCache } from '../files/files';

const folder = () => new Directory(Paths.cache, 'stored-photos');

const A_MONTH = 30 * 24 * 60 * 60_000;
let hasDroppedOld = false;

/** They are fetched anew when somebody looks again: those of years would fill the phone. */
const dropOldOnce = () => {
  if (hasDroppedOld) return;
  hasDroppedOld = true;
  for (const photo of folder().exists ? folder().list() : []) {
    try {
      const fetchedAt = photo instanceof File && photo.info().modificationTime;
      if (fetchedAt && Date.now() - fetchedAt > A_MONTH) photo.delete();
    } catch {
      // The next start tries again.
    }
  }
};

const fetchTo = async (file: File, address: string) => {
  // One that was cut off is no photo.
  const whole = new File(await downloadToCache(address, `part-${file.name}`));
  folder().create({ idempotent: true });
  whole.moveSync(file);
  return file.uri;
};

const underWay = new Map<string, Promise<string>>();

/**
 * Gives where a photo from storage lies on the device, and fetches it only when it is not there yet. It goes by its
 * name: the signed address is another one each time. A sign-out deletes it.
 */
export const fetchedPhoto = async (address: string, name: string): Promise<string> => {
  // Before any of them shows.
  dropOldOnce();
  const file = new File(folder(), `${name}.jpg`);
  if (file.exists) return file.uri;
  const fetching =
    underWay.get(name) ?? fetchTo(file, address).finally(() => underWay.delete(name));
  underWay.set(name, fetching);
  return fetching;
};
