import { store } from '@/core/store/store';
import { loadTimerEarly } from '@/treatment/wearTime/timer/earlyLoad';

import { treatmentCards } from './homeLayout';

/** For a start that leads to the home screen, once the treatment and the features are known. */
export const prepareHome = async () => {
  const { auth, featureFlag } = store.getState();
  const { user, treatment } = auth;
  const { showTimerWidget } = treatmentCards({ user, treatment, ...featureFlag, now: Date.now() });
  if (showTimerWidget && treatment?.id) await loadTimerEarly(treatment.id);
};
