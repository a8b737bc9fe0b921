import { BackHandler } from 'react-native';

import { hasWayBack, pressBack } from '@/core/navigation/back';

/** Answers Android's button, or the browser's, until it is stopped. With no way back the app is left. */
export const answerSystemBack = () => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    if (!hasWayBack()) return false;
    pressBack();
    return true;
  });
  return () => subscription.remove();
};

/** Only a browser has an address to name the screen in. */
export const showAddress = (_routeName: string) => {};
