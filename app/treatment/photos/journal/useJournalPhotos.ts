import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import type { Treatment } from '@/core/records/Treatment';
import { isBody } from '@/core/requests/answers';
import { useLoad } from '@/core/requests/useLoad';
import { useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';
import { fetchAllIds, fetchMedia } from '@/core/treatment/mediaRequests';
import { useFreshPhotos } from '@/core/treatment/photoChanges';
import { useKnownTreatments } from '@/core/treatment/useKnownTreatments';

import { inJournalOrder, treatmentIdsOf } from './journalRules';

const NONE: readonly Treatment[] = [];

const loadJournal = async (known: readonly Treatment[]) => {
  await fetchAllIds();
  const { allTreatment, treatment } = store.getState().auth;
  const ids = treatmentIdsOf(allTreatment ?? known, treatment);
  const photos = ids.length > 0 ? await fetchMedia(`treatmentIds=${ids.join(',')}`) : [];
  if (!isBody(photos)) return undefined;
  return { ids: ids.join(), photos: inJournalOrder(photos, ids) };
};

/** Every photo of every treatment, loaded anew at each return to the screen. */
export const useJournalPhotos = () => {
  const allTreatment = useKnownTreatments() ?? NONE;
  const journal = useLoad(() => loadJournal(allTreatment), []);
  const { reload, body, isReloading, isStale } = journal;

  useFreshPhotos(reload);

  const ids = useAppSelector(({ auth }) => treatmentIdsOf(allTreatment, auth.treatment).join());
  const isOfOtherTreatments = body !== undefined && body.ids !== ids && !isReloading && !isStale;
  useFocusEffect(
    useCallback(() => {
      if (isOfOtherTreatments) void reload();
    }, [isOfOtherTreatments, reload]),
  );

  return { ...journal, allTreatment };
};
