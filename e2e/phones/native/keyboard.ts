import { scripts } from './runtime';

const say = (event: string, top: number) =>
  scripts('RCTDeviceEventEmitter').emit?.(event, {
    endCoordinates: { screenX: 0, screenY: top, width: 390, height: 844 - top },
    duration: 0,
    easing: 'keyboard',
  });

/** It comes with the field that is typed in, and stays until the app or a tap beside it closes it. */
export const showKeyboard = () => say('keyboardDidShow', 508);
export const hideKeyboard = () => say('keyboardDidHide', 844);
