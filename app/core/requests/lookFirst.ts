import { withinTime } from '@/platform/device/timeLimit';

import { LONGEST_HOLD } from './useIsHeld';

/**
 * For what is about to be sent by a record that may have been changed on another device. A slow answer holds nobody up
 * for long: it then gives nothing.
 */
export const lookFirst = <Result>(ask: () => Promise<Result>) =>
  withinTime(LONGEST_HOLD, () => ask()).catch(() => undefined);
