import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler, Platform } from 'react-native';

/**
 * While the screen shows, the phone's back button does the same as the one in its header. A browser's
 * Back walks through the screens by itself.
 */
export const useHardwareBack = (goBack: () => void) => {
  const isFocused = useIsFocused();
  const answer = useEffectEvent(() => {
    goBack();
    return true;
  });
  useEffect(() => {
    if (!isFocused || Platform.OS === 'web') return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => answer());
    return () => subscription.remove();
  }, [isFocused]);
};
