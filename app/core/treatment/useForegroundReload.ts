import { useEffect } from 'react';

import { isPatient } from '@/core/records/User';
import { isBody } from '@/core/requests/answers';
import { treatmentIdsOf } from '@/core/requests/appointmentRequests';
import { getAppointments, getMyTreatment } from '@/core/requests/CoreApi';
import { silent } from '@/core/requests/onFailure';
import { untilLoaded } from '@/core/requests/untilLoaded';
import { store } from '@/core/store/store';
import { onAppStateChange } from '@/platform/device/appState';

import { awaitsStart } from './stage';

const FOREGROUND_PAUSE = 10_000;

/** The visits come with it while a start lies ahead: whether the fitting is over decides where the journey leads. */
const reloadTreatment = async () => {
  const answer = await getMyTreatment();
  const { treatment } = store.getState().auth;
  const isStartAhead = [treatment, treatment?.upcoming_treatment].some(
    (course) => course && awaitsStart(course),
  );
  return isBody(answer) && isStartAhead
    ? getAppointments(treatmentIdsOf(treatment), silent)
    : answer;
};

/**
 * Whichever screen people come back to, it goes by the treatment as it is now: a switch may have been made on another
 * device, and a photo be of the next aligner. The tabs are not drawn under other screens, so the store tells
 * who is here.
 */
export const useForegroundReload = () =>
  useEffect(() => {
    let lastForegroundRefresh = 0;
    return onAppStateChange((state) => {
      const { token, user } = store.getState().auth;
      if (state !== 'active' || !token || !isPatient(user)) return;
      if (Math.abs(Date.now() - lastForegroundRefresh) <= FOREGROUND_PAUSE) return;
      lastForegroundRefresh = Date.now();
      void untilLoaded(reloadTreatment);
    });
  }, []);
