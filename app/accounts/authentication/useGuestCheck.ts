import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useAppSelector } from '@/core/store/hooks';

/**
 * Each time the screen comes to the front: whoever is signed in already is led on. True for a guest,
 * also while a sign-in on the screen itself still leads to the next one.
 */
export const useGuestCheck = (onSignedIn: () => void) => {
  const isFocused = useIsFocused();
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.token));
  const [wasGuest] = useState(!isSignedIn);
  const leadOn = useEffectEvent(() => {
    if (isSignedIn) onSignedIn();
  });
  useEffect(() => {
    if (isFocused) leadOn();
  }, [isFocused]);
  return wasGuest || !isSignedIn;
};
