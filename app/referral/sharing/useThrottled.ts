import { useRef } from 'react';

/** A second tap on what was meant as one press. */
export const DOUBLE_TAP = 700;

/**
 * Drops the presses that follow within `pause` milliseconds: a messenger, or the phone's own sheet, takes
 * a moment to open, and would open twice.
 */
export const useThrottled = (onPress: () => void, pause: number) => {
  const lastPress = useRef(-Infinity);
  return () => {
    if (performance.now() - lastPress.current < pause) return;
    lastPress.current = performance.now();
    onPress();
  };
};
