import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { Image } from 'react-native';

import { isBody } from '@/core/requests/answers';
import { useLoad } from '@/core/requests/useLoad';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { store } from '@/core/store/store';
import { fetchAllIds, fetchMedia } from '@/core/treatment/mediaRequests';

import { addressOf, inJournalOrder, treatmentIdsOf } from './journalRules';

const idsIn = ({ auth }: RootState) => treatmentIdsOf(auth.allTreatment ?? [], auth.treatment);

const loadJournal = async () => {
  await fetchAllIds();
  const ids = idsIn(store.getState());
  const photos = ids.length > 0 ? await fetchMedia(`treatmentIds=${ids.join(',')}`) : [];
  if (!isBody(photos)) return undefined;
  // So that the lower photo follows the strip without a wait.
  void Promise.allSettled(
    photos
      .flatMap((photo) => addressOf(photo) ?? [])
      .map(async (address) => Image.prefetch(address)),
  );
  return { ids: ids.join(), photos: inJournalOrder(photos, ids) };
};

/** Every photo of every treatment, loaded anew at each return to the screen. */
export const useJournalPhotos = () => {
  const journal = useLoad(loadJournal, []);
  const { reload, body, isReloading, isStale } = journal;

  const isFirstShow = useRef(true);
  useFocusEffect(
    useCallback(() => {
      if (!isFirstShow.current) void reload();
      isFirstShow.current = false;
    }, [reload]),
  );

  const ids = useAppSelector((state) => idsIn(state).join());
  const isOfOtherTreatments = body !== undefined && body.ids !== ids && !isReloading && !isStale;
  useFocusEffect(
    useCallback(() => {
      if (isOfOtherTreatments) void reload();
    }, [isOfOtherTreatments, reload]),
  );

  return journal;
};
