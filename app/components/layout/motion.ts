import { useSyncExternalStore } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

import { createState } from '@/platform/shared/createState';

/** Phones run these animations beside the app's code; the browser has no such driver. */
export const useNativeDriver = Platform.OS !== 'web';

const isReduced = createState(false);
let isFollowed = false;

const subscribe = (listener: () => void) => {
  if (!isFollowed) {
    isFollowed = true;
    void AccessibilityInfo.isReduceMotionEnabled().then(isReduced.set);
    AccessibilityInfo.addEventListener('reduceMotionChanged', isReduced.set);
  }
  return isReduced.listen(listener);
};

/** Whether the person asked the phone for less movement. */
export const useReducedMotion = () => useSyncExternalStore(subscribe, isReduced.get);
