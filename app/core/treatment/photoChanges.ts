import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useReloadEachTime } from '@/core/requests/useReloadOnReturn';

const shown = new Set<() => unknown>();

/** An upload may end after its camera was left, when the list that it belongs to is on show again. */
export const photosHaveChanged = () => shown.forEach((reload) => void reload());

/** Loads a list of photos anew at each return to its screen, and whenever one was filed or changed. */
export const useFreshPhotos = (reload: () => unknown) => {
  useReloadEachTime(reload);
  useFocusEffect(
    useCallback(() => {
      shown.add(reload);
      return () => void shown.delete(reload);
    }, [reload]),
  );
};
