import type { ImageDetails } from '@/core/records/PhotoRecords';

import { readPhoto } from './photos/ImageFileHelpers';

/** A field's name with its text, or with the photo to send in it. */
export type FormField = readonly [name: string, value: string | ImageDetails];

/** The phones' own fetch takes a file as anything that can give its bytes. */
type FileSource = { name: string; type: string; bytes: () => Promise<Uint8Array> };

declare global {
  interface FormData {
    append(name: string, value: FileSource): void;
  }
}

/** Also of a photo in our storage, which a phone cannot read as a file. */
const bytesOf = async (uri: string) => {
  const bytes = await readPhoto(uri);
  if (!bytes) throw new Error('The photo cannot be read.');
  return bytes;
};

export const createForm = async (fields: readonly FormField[]): Promise<FormData> => {
  const form = new FormData();
  for (const [field, value] of fields) {
    if (typeof value === 'string') form.append(field, value);
    else {
      const { uri, name, type } = value;
      form.append(field, { name, type, bytes: () => bytesOf(uri) });
    }
  }
  return form;
};
