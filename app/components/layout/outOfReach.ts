import { Platform } from 'react-native';

/** For what stays drawn but covered or out of sight: neither a screen reader nor the Tab key goes there. */
export const outOfReach = (isAway: boolean): object => ({
  'aria-hidden': isAway,
  ...(Platform.OS === 'web' && { inert: isAway }),
});
