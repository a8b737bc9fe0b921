import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { Storage } from '@/core/storage/Storage';

/**
 * Each time the screen comes to the front: whoever is signed in already is led on.
 * True once it is known that nobody is.
 */
export const useGuestCheck = (onSignedIn: () => void) => {
  const isFocused = useIsFocused();
  const [isGuest, setIsGuest] = useState(false);
  const leadOn = useEffectEvent(onSignedIn);
  useEffect(() => {
    if (!isFocused) return;
    let isCurrent = true;
    void Storage._retrieveUserToken().then((token) => {
      if (!isCurrent) return;
      if (token) leadOn();
      else setIsGuest(true);
    });
    return () => {
      isCurrent = false;
    };
  }, [isFocused]);
  return isGuest;
};
