import { useEffect, useEffectEvent, useState } from 'react';

import type { MediaItem } from '@/core/records/PhotoRecords';
import { currentSession } from '@/core/requests/session/session';
import { storedPhoto } from '@/platform/camera/storedPhotos';
import { deleteFile } from '@/platform/files/files';

import { addressOf } from './journalRules';

const AT_A_TIME = 3;

/** Of the file, which never changes: a photo that is taken anew or edited has another one. */
const nameOf = (photo: MediaItem) =>
  `${photo.id}-${addressOf(photo)?.split(/[?#]/)[0]?.slice(-100)}`.replace(/[^\w.-]/g, '_');

const fetchPhoto = async (photo: MediaItem) => {
  const address = addressOf(photo);
  if (!address) return undefined;
  const session = currentSession();
  // Where it can't be kept, the picture's view may still get it.
  const source = await storedPhoto(address, nameOf(photo)).catch(() => address);
  if (session === currentSession()) return source;
  if (source !== address) await deleteFile(source).catch(() => undefined);
  return undefined;
};

/** Gives each photo's place on the device once it is there. Those on show are fetched first, then the latest ones. */
export const useFetchedPhotos = (
  photos: readonly MediaItem[],
  onShow: readonly (MediaItem | undefined)[],
) => {
  const [sources, setSources] = useState<Readonly<Record<string, string>>>({});
  const bring = useEffectEvent(async (photo: MediaItem | undefined) => {
    if (!photo || sources[nameOf(photo)]) return;
    const source = await fetchPhoto(photo);
    if (source) setSources((known) => ({ ...known, [nameOf(photo)]: source }));
  });
  const bringOnShow = useEffectEvent(() => Promise.all(onShow.map((photo) => bring(photo))));

  const shownIds = onShow.map((photo) => photo?.id).join();
  useEffect(() => {
    let isOver = false;
    const rest = [...photos].reverse().values();
    const bringRest = async () => {
      for (const photo of rest) {
        if (isOver) return;
        await bring(photo);
      }
    };
    void bringOnShow().then(() => Array.from({ length: AT_A_TIME }, bringRest));
    return () => {
      isOver = true;
    };
  }, [photos, shownIds]);

  return (photo: MediaItem) => sources[nameOf(photo)];
};
