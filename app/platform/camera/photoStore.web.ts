import { useEffect, useState } from 'react';

import { holdBlob, isKept, keepBlob, knownSource, loadSource, readBlob } from './photoDatabase.web';
import type * as Phone from './photoStore';

export const keepPhoto: typeof Phone.keepPhoto = async (uri) =>
  uri.startsWith('data:') ? holdBlob(await readBlob(uri)) : uri;

export const keepUntilSent: typeof Phone.keepUntilSent = async (uri) =>
  isKept(uri) ? uri : keepBlob(await readBlob(uri));

export const photoSource: typeof Phone.photoSource = loadSource;

export const usePhotoSource: typeof Phone.usePhotoSource = (uri) => {
  const [, setLoaded] = useState('');
  const known = uri ? knownSource(uri) : undefined;
  useEffect(() => {
    if (!uri || known) return undefined;
    let isShown = true;
    loadSource(uri).then(
      (source) => isShown && setLoaded(source),
      // The photo is gone; the image view shows that it has none.
      () => undefined,
    );
    return () => {
      isShown = false;
    };
  }, [uri, known]);
  return known;
};
