import { BackHandler } from 'react-native';

import { hasWayBack, pressBack } from '@/core/navigation/back';
import { handleHardwareBack } from '@/core/navigation/handleHardwareBack';

/** Answers Android's button, or the browser's, until it is stopped. With no way back the app is left. */
export const answerSystemBack = () => {
  const subscription = BackHandler.addEventListener(
    'hardwareBackPress',
    () => hasWayBack() && handleHardwareBack({ goBack: pressBack }),
  );
  return () => subscription.remove();
};

/** Only a browser has an address to name the screen in. */
export const showAddress = (_routeName: string) => {};
