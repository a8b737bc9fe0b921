import { downloadToCache } from '../files/files';
import { isHeld } from './photoDatabase.web';
import type * as Phone from './fetchedPhotos';

const fetched = new Map<string, Promise<string>>();

/** For as long as the page lives. */
export const fetchedPhoto: typeof Phone.fetchedPhoto = (address, name) => {
  const download = () => downloadToCache(address, name);
  const known = fetched.get(name);
  const fetching = known
    ? known.then((uri) => (isHeld(uri) ? uri : download()), download)
    : download();
  fetched.set(name, fetching);
  return fetching;
};
