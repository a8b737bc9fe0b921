import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { Storage } from '@/core/storage/Storage';
import type { Navigation } from '@/core/navigation/ScreenProps';

import { navigateToMyProfile } from './navigateAfterProcess';

/**
 * Each time the screen comes to the front: whoever is signed in already goes on to the profile menu.
 * True once it is known that nobody is.
 */
export const useGuestCheck = (navigation: Pick<Navigation<'SignIn'>, 'reset'>) => {
  const isFocused = useIsFocused();
  const [isGuest, setIsGuest] = useState(false);
  useEffect(() => {
    if (!isFocused) return;
    let isCurrent = true;
    void Storage._retrieveUserToken().then((token) => {
      if (!isCurrent) return;
      if (token) navigateToMyProfile(navigation);
      else setIsGuest(true);
    });
    return () => {
      isCurrent = false;
    };
  }, [isFocused, navigation]);
  return isGuest;
};
