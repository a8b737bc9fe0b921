import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { MediaItem } from '@/core/records/PhotoRecords';
import { currentSession } from '@/core/requests/session/session';
import { deleteFile } from '@/core/storage/keptFiles';
import { fetchedPhoto } from '@/platform/camera/fetchedPhotos';

import { addressOf } from './journalRules';

const AT_A_TIME = 3;

/** How far from the centred thumbnail photos are fetched ahead: all those of some years would be gigabytes. */
const REACH = 60;

/** Photos that only fly past are not fetched. */
const REST_MS = 150;

/** The nearest first. */
const around = (photos: readonly MediaItem[], centred: number) =>
  Array.from({ length: REACH }, (_, step) => [
    photos[centred - step],
    photos[centred + step + 1],
  ]).flat();

/** Of the file, which never changes: a photo that is taken anew or edited has another one. */
const nameOf = (photo: MediaItem) =>
  `${photo.id}-${addressOf(photo)?.split(/[?#]/)[0]?.slice(-100)}`.replace(/[^\w.-]/g, '_');

const fetchPhoto = async (photo: MediaItem) => {
  const address = addressOf(photo);
  if (!address) return undefined;
  const session = currentSession();
  // Where it can't be kept, the picture's view may still get it.
  const source = await fetchedPhoto(address, nameOf(photo)).catch(() => address);
  if (session === currentSession()) return source;
  if (source !== address) await deleteFile(source);
  return undefined;
};

/**
 * Gives each photo's place on the device once it is there. Those on show are fetched first, then those around the
 * centred one.
 */
export const useFetchedPhotos = (
  photos: readonly MediaItem[],
  onShow: readonly (MediaItem | undefined)[],
  centred: number,
) => {
  const [sources, setSources] = useState<Readonly<Record<string, string>>>({});
  const bring = useEffectEvent(async (photo: MediaItem | undefined) => {
    if (!photo || sources[nameOf(photo)]) return;
    const source = await fetchPhoto(photo);
    if (source) setSources((known) => ({ ...known, [nameOf(photo)]: source }));
  });
  const bringOnShow = useEffectEvent(() => Promise.all(onShow.map((photo) => bring(photo))));

  const shownIds = onShow.map((photo) => photo?.id).join();
  const hasBegun = useRef(false);
  useEffect(() => {
    let isOver = false;
    const rest = around(photos, centred).values();
    const bringRest = async () => {
      for (const photo of rest) {
        if (isOver) return;
        await bring(photo);
      }
    };
    const begin = () => {
      hasBegun.current = true;
      void bringOnShow().then(() => Array.from({ length: AT_A_TIME }, bringRest));
    };
    const timer = setTimeout(begin, hasBegun.current ? REST_MS : 0);
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [photos, shownIds, centred]);

  return (photo: MediaItem) => sources[nameOf(photo)];
};
