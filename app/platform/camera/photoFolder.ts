import { Directory, File, Paths } from 'expo-file-system';

// Cameras and pickers leave their photos in the cache, which the phone may empty. Those that have to
// last lie with the documents, under an address of our own: iOS moves that folder with each update.

const SCHEME = 'photo-store:';

export const photoFolder = () => new Directory(Paths.document, 'waiting-photos');

/** Where the file lies now. Any other address stays as it is. */
export const presentAddress = (uri: string) =>
  uri.startsWith(SCHEME) ? new File(photoFolder(), uri.slice(SCHEME.length)).uri : uri;

export const fileAt = (uri: string) =>
  new File(uri.startsWith('/') ? `file://${uri}` : presentAddress(uri));

export const copyToPhotoFolder = (uri: string) => {
  const address = `${SCHEME}${Date.now()}-${Math.random().toString(36).slice(2)}.jpeg`;
  photoFolder().create({ idempotent: true });
  fileAt(uri).copySync(fileAt(address));
  return address;
};
