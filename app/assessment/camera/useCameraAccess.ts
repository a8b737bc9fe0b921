import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { AppState } from 'react-native';

import { askForCamera, askForGallery } from '@/core/permissions/photoPermissions';
import { answerOf } from '@/core/requests/answers';
import { pickPhoto } from '@/platform/camera/photos';
import { checkPermission } from '@/platform/device/permissions';

/** Asks for the camera when it is first needed. From then on the page has a button for that. */
export const useCameraAccess = (isNeeded: boolean) => {
  const [isAllowed, setIsAllowed] = useState(false);
  const hasAsked = useRef(false);
  const ask = useCallback(() => void answerOf(() => askForCamera(() => setIsAllowed(true))), []);

  useFocusEffect(
    useCallback(() => {
      if (!isNeeded || isAllowed) return undefined;
      if (!hasAsked.current) ask();
      hasAsked.current = true;
      // People come back from the settings.
      const returns = AppState.addEventListener('change', (state) => {
        if (state === 'active')
          void answerOf(async () => setIsAllowed((await checkPermission('camera')) === 'granted'));
      });
      return () => returns.remove();
    }, [ask, isAllowed, isNeeded]),
  );

  /** Null where the library is not allowed, or nothing was picked. */
  const openGallery = async () => {
    let mayOpen = false;
    await askForGallery(() => (mayOpen = true));
    return mayOpen ? pickPhoto() : null;
  };

  return { isAllowed, ask, openGallery };
};
