import { useEffect, useEffectEvent, useRef } from 'react';
import { Platform } from 'react-native';

/**
 * Calls `onModalHide` once a modal is gone, when the next dialog or page may show. iOS shows no
 * other modal until this one is dismissed, and says so itself: its `Modal` takes what this gives.
 */
export const useHiddenCall = (isMounted: boolean, onModalHide?: () => void) => {
  const wasMounted = useRef(isMounted);
  const tellHidden = useEffectEvent(() => onModalHide?.());
  useEffect(() => {
    if (wasMounted.current && !isMounted && Platform.OS !== 'ios') tellHidden();
    wasMounted.current = isMounted;
  }, [isMounted]);
  return Platform.OS === 'ios' ? onModalHide : undefined;
};
