import { withinTime } from '@/platform/device/timeLimit';

import { getUserDetails } from './CoreApi';
import { silent } from './onFailure';
import { isSignedIn } from './session/session';
import { LONGEST_HOLD } from './useIsHeld';

/**
 * For what is about to be sent by the profile: it may have been changed on another device. A slow answer holds nobody
 * up for long.
 */
export const refreshProfile = async () => {
  if (isSignedIn()) await withinTime(LONGEST_HOLD, () => getUserDetails(silent)).catch(() => {});
};
