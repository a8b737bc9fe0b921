import { store } from '@/core/store/store';
import { getUniqueDeviceId } from '@/platform/device/deviceFacts';

import { OptimizelyManager } from './OptimizelyManager';
import type { FeatureFlag } from './OptimizelyManager';

// The flags answer at once, but a phone tells its id only a moment later.
let deviceId = '';
void getUniqueDeviceId().then((id) => {
  deviceId = id;
});

/** Whether a feature is on for who uses the app; guests are told apart by their phone. */
export const isFeatureOn = (flag: FeatureFlag, user_country: string | undefined) =>
  OptimizelyManager.isFeatureEnabled(flag, store.getState().auth.user.id || deviceId, {
    user_country,
  });
