import { AppState } from 'react-native';

import { createShakeDetector } from './shakeDetector';

export type Invocation = 'shake' | 'screenshot';

const followShakes = async (onInvoke: () => void) => {
  const { canFeelAcceleration, onAcceleration } = await import('../../device/acceleration');
  if (!(await canFeelAcceleration())) return;
  const detect = createShakeDetector(onInvoke);
  const listen = () => onAcceleration((acceleration) => detect(acceleration));
  let stop: (() => void) | undefined = listen();
  // The sensor costs power: it rests while nobody looks at the app.
  AppState.addEventListener('change', (state) => {
    if (state === 'active') stop ??= listen();
    else {
      stop?.();
      stop = undefined;
    }
  });
};

const followScreenshots = async (onInvoke: () => void) => {
  const { addScreenshotListener } = await import('expo-screen-capture');
  addScreenshotListener(onInvoke);
};

const followers = { shake: followShakes, screenshot: followScreenshots };

/** Opens a report when the phone is shaken or a screenshot taken, for as long as the app runs. */
export const followInvocations = (invokedBy: readonly Invocation[], onInvoke: () => void) =>
  invokedBy.forEach((invocation) => void followers[invocation](onInvoke).catch(() => {}));
