import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { AppState } from 'react-native';

import { answerOf } from '@/core/requests/answers';
import { pickPhoto } from '@/platform/camera/photos';
import { askForCamera, askForGallery } from '@/shell/shared/photoPermissions';

/** Asks for the camera whenever it is needed, and again when people come back from the settings. */
export const useCameraAccess = (isNeeded: boolean) => {
  const [isAllowed, setIsAllowed] = useState(false);
  // The phone's question and its photo library also take the app out of the foreground.
  const isAway = useRef(false);

  const ask = useCallback(async () => {
    if (isAway.current) return;
    isAway.current = true;
    await answerOf(() => askForCamera(() => setIsAllowed(true)));
    isAway.current = false;
  }, []);

  useFocusEffect(
    useCallback(() => {
      if (!isNeeded || isAllowed) return undefined;
      void ask();
      const returns = AppState.addEventListener('change', (state) => {
        if (state === 'active') void ask();
      });
      return () => returns.remove();
    }, [ask, isAllowed, isNeeded]),
  );

  /** Null where the library is not allowed, or nothing was picked. */
  const openGallery = async () => {
    let mayOpen = false;
    isAway.current = true;
    try {
      await askForGallery(() => (mayOpen = true));
      return mayOpen ? await pickPhoto() : null;
    } finally {
      isAway.current = false;
    }
  };

  return { isAllowed, ask: () => void ask(), openGallery };
};
