import { BackHandler } from 'react-native';

/**
 * Listens to Android's back button, and to the browser's, for something that lies over the screens:
 * the screen below does not hear of it.
 */
export const onHardwareBack = (listener: () => void): (() => void) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    listener();
    return true;
  });
  return () => subscription.remove();
};
