/**
 * Photos that wait to be sent. On a phone they are files; in the browser their bytes lie in its
 * database under an address of our own, which only these functions and `files` understand.
 */
export const keepPhoto = async (uri: string): Promise<string> => uri;

/** The address under which an image view can show the photo. */
export const photoSource = async (uri: string): Promise<string> => uri;

/** The same for drawing; undefined until it is known, and when there is no such photo. */
export const usePhotoSource = (uri: string | null | undefined): string | undefined =>
  uri || undefined;
