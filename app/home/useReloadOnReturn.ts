import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/** For what may have changed while the person was on another screen. `reload` stays the same function. */
export const useReloadOnReturn = (reload: () => unknown) => {
  const hasLeft = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (hasLeft.current) void reload();
      return () => {
        hasLeft.current = true;
      };
    }, [reload]),
  );
};
