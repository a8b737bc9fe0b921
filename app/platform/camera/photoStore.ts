import { copyToPhotoFolder, presentAddress } from './photoFolder';

/**
 * Photos on their way to the server. On a phone they are files, which it removes when it needs the room; in the
 * browser they are gone with the page.
 */
export const keepPhoto = async (uri: string): Promise<string> => uri;

/**
 * For a photo that may wait for days. It stays until `deleteFile` is given the new address, which is one of our
 * own that only these functions and `files` understand.
 */
export const keepUntilSent = async (uri: string): Promise<string> => copyToPhotoFolder(uri);

/** The address under which an image view can show the photo. */
export const photoSource = async (uri: string): Promise<string> => presentAddress(uri);

/** The same for drawing; undefined until it is known, and when there is no such photo. */
export const usePhotoSource = (uri: string | null | undefined): string | undefined =>
  uri ? presentAddress(uri) : undefined;
