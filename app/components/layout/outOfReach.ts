import { Platform } from 'react-native';

/** For what stays drawn but covered or out of sight: neither a screen reader nor the Tab key goes there. */
export const outOfReach = (isAway: boolean): object => ({
  'aria-hidden': isAway,
  // Or phones would move all that stands in it to another view: a field would lose the keyboard, a film its picture.
  collapsable: false,
  ...(Platform.OS === 'web' && { inert: isAway }),
});
