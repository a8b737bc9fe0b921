import { useSyncExternalStore } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** Phones run these animations beside the app's code; the browser has no such driver. */
export const useNativeDriver = Platform.OS !== 'web';

let isReduced = false;
let isFollowed = false;
const listeners = new Set<() => void>();

const apply = (reduced: boolean) => {
  isReduced = reduced;
  listeners.forEach((listener) => listener());
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  if (!isFollowed) {
    isFollowed = true;
    void AccessibilityInfo.isReduceMotionEnabled().then(apply);
    AccessibilityInfo.addEventListener('reduceMotionChanged', apply);
  }
  return () => {
    listeners.delete(listener);
  };
};

/** Whether the person asked the phone for less movement. */
export const useReducedMotion = () => useSyncExternalStore(subscribe, () => isReduced);
