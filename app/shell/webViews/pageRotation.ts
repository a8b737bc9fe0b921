import { Platform } from 'react-native';

let mayTurn = false;

/** The app itself stands upright; a web page, its videos and tables may be turned. */
export const letPagesTurn = (isAllowed: boolean) => {
  if (Platform.OS === 'web' || isAllowed === mayTurn) return;
  mayTurn = isAllowed;
  void import('expo-screen-orientation').then(({ lockAsync, unlockAsync, OrientationLock }) =>
    mayTurn ? unlockAsync() : lockAsync(OrientationLock.PORTRAIT_UP),
  );
};
