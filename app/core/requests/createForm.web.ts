import type { ImageDetails } from '@/core/records/PhotoRecords';
import { readBytes } from '@/platform/files';

/** A field's name with its text, or with the photo to send in it. */
export type FormField = readonly [name: string, value: string | ImageDetails];

export const createForm = async (fields: readonly FormField[]): Promise<FormData> => {
  const form = new FormData();
  for (const [name, value] of fields) {
    if (typeof value === 'string') form.append(name, value);
    else {
      const bytes = new Uint8Array(await readBytes(value.uri));
      form.append(name, new Blob([bytes], { type: value.type }), value.name);
    }
  }
  return form;
};
