import type { Treatment } from '@/core/records/Treatment';
import { KEEP_SWITCH_DAY } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { currentTreatment, evaluateNow } from '@/core/treatment/keeper';
import { isOfAlignerWorn, subjectOf } from '@/core/treatment/keptPhotos';
import { streamsOf } from '@/core/treatment/rules/aligners';
import { translations } from '@/localization/translations';

import { callSwitchAligner } from './callSwitchAligner';
import { showToast } from './toasts';

// In stream 1 a switch waits for its three photos, which may arrive long after every screen was left.
// Whether they have, the server tells; on which earlier day the switch was made, only the patient.

export const switchDayOf = (treatment: Treatment) => {
  const { switchDay } = store.getState().photos;
  return switchDay && isOfAlignerWorn(switchDay, treatment) ? switchDay.day : undefined;
};

/** "YYYY-MM-DD"; without it the switch will be one of the day on which it is sent. */
export const noteSwitchDay = (treatment: Treatment, day?: string) =>
  store.dispatch({
    type: KEEP_SWITCH_DAY,
    payload: day === undefined ? undefined : { ...subjectOf(treatment), day },
  });

/** The photos have arrived, and the patient is not there to be led to the dashboard: what it would do, and say. */
export const followPhotosElsewhere = async () => {
  const treatment = currentTreatment();
  const { isSwitchCardVisible, overdueDays } = evaluateNow(treatment, '');
  if (!streamsOf(treatment).isLumSmartStream1 || !isSwitchCardVisible)
    return showToast('success', translations.nice_photos_submitted);

  const { was } = await callSwitchAligner({
    treatment,
    switch_date: switchDayOf(treatment),
    overdueDays,
    isInFront: () => false,
  });
  if (was === 'refused') noteSwitchDay(treatment);
};
