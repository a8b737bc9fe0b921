export const isWebAddress = (uri: string) => /^https?:\/\//i.test(uri);

/** A name from outside must not lead out of its folder, and Android opens no file with brackets in its address. */
export const safeFileName = (name: string) =>
  name.replace(/[/\\:*?"<>|[\]\u0000-\u001f]/g, '_').replace(/^\.+/, '') || 'file';

/** "jpg" of "photo.JPG?size=2", "" where there is none. */
export const extensionOf = (uri: string) =>
  /\.([a-z0-9]+)$/i.exec(uri.split(/[?#]/)[0] ?? '')?.[1]?.toLowerCase() ?? '';

/** A part of an address as it is read; one with a badly written "%" stays as it is. */
export const decoded = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

/** "smile.jpg" of "smile.heic", for a picture that has been made a JPEG. */
export const jpegName = (name: string) =>
  /\.jpe?g$/i.test(name) ? name : `${name.replace(/\.[^.]*$/, '')}.jpg`;
