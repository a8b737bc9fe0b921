import { useEffect, useState, useSyncExternalStore } from 'react';

import { answerOf, isBody } from '@/core/requests/answers';
import { store } from '@/core/store/store';
import { storeTreatment } from '@/core/store/storeActions';
import { setAppLastUsed } from '@/core/treatment/treatmentRequests';
import { translations } from '@/localization/translations';
import { onAppStateChange } from '@/platform/device/appState';
import { getNetworkState } from '@/platform/device/networkState';
import { showSystemAlert } from '@/platform/modals/systemAlert';

import { getPatients } from '../staffRequests';
import { offerLists } from './openLists';
import { createPatientLists } from './patientLists';
import type { ListsState, PatientLists } from './patientLists';
import { formatItem } from './patientRows';
import type { PatientQuery } from './patientRows';

const warnIfOffline = async () => {
  if ((await getNetworkState()).isConnected !== false) return;
  showSystemAlert({
    title: 'Network Error',
    message: 'Please check your internet Connection',
    buttons: [{ text: translations.ok }],
  });
};

const fetchSlice = (query: PatientQuery, offset: number) =>
  answerOf(async () => {
    if (query.treatment_status === null) void answerOf(warnIfOffline);
    const reply = await getPatients(query, offset);
    if (!isBody(reply)) return undefined;
    const { roles = [] } = store.getState().auth.user;
    return { rows: reply.list.map((item) => formatItem(item, roles)), next: reply.next_offset };
  });

/** Left in the store, the patient who was opened would pass for the person's own treatment. */
const forgetPatient = () => {
  if (store.getState().auth.treatment?.patientID !== undefined)
    void store.dispatch(storeTreatment(null));
};

/** The lists, for as long as their screen is open; they load again when the app is returned to. */
export const usePatientLists = () => {
  const [lists] = useState(() => createPatientLists(fetchSlice));

  useEffect(() => {
    void lists.reload();
    void setAppLastUsed();
    const withdraw = offerLists(lists);
    let wasAway = false;
    const stopListening = onAppStateChange((state) => {
      if (wasAway && state === 'active') void lists.reload();
      wasAway = state !== 'active';
    });
    return () => {
      stopListening();
      withdraw();
      lists.stop();
      forgetPatient();
      if (store.getState().auth.token) void setAppLastUsed();
    };
  }, [lists]);

  return lists;
};

export const useListsState = <Value>(lists: PatientLists, select: (state: ListsState) => Value) =>
  useSyncExternalStore(lists.subscribe, () => select(lists.getState()));
