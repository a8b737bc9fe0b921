import { readBytes } from '@/platform/files/files';

import type * as Phone from './createForm';

export const createForm: typeof Phone.createForm = async (fields) => {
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
