import { BackHandler } from 'react-native';

export type HardwareBack = {
  /** For a control that does the same as the phone's button. */
  press: () => void;
  stop: () => void;
};

/**
 * Listens to Android's back button, and to the browser's, for something that lies over the screens:
 * the screen below does not hear of it.
 */
export const onHardwareBack = (listener: () => void): HardwareBack => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    listener();
    return true;
  });
  return { press: listener, stop: () => subscription.remove() };
};
