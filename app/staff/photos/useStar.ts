import { useRef, useState } from 'react';

import type { PatientRow } from '@/core/records/Patient';

import { refreshListFromChat } from '../list/openLists';
import { setStar } from './setStar';

/** A patient's star. It turns once the server has turned it; quick presses follow one another. */
export const useStar = (id: PatientRow['patientID'] | undefined, wasOn = false) => {
  const [isOn, setIsOn] = useState(wasOn);
  const [isWaiting, setIsWaiting] = useState(false);
  const lastPress = useRef<{ isOn: boolean }>(undefined);

  const press = async () => {
    if (!id) return;
    const wanted = { isOn: !(lastPress.current?.isOn ?? isOn) };
    lastPress.current = wanted;
    setIsWaiting(true);
    const follow = () => {
      setIsOn(wanted.isOn);
      refreshListFromChat(id, wanted.isOn);
    };
    if (await setStar(id, wanted.isOn, follow)) follow();
    if (lastPress.current !== wanted) return;
    lastPress.current = undefined;
    setIsWaiting(false);
  };

  return { isOn, isWaiting, press: () => void press() };
};
