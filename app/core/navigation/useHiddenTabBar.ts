import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { BOTTOM_TAB_VISIBILITY_TOGGLE } from '@/core/store/ActionTypes';
import { useAppDispatch } from '@/core/store/hooks';

/** A screen and its parts may ask at once, and the next screen asks before the last has let go. */
let askers = 0;

/** Hides the tab bar for as long as this holds and the screen shows. */
export const useHiddenTabBar = (isHidden = true) => {
  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(() => {
      if (!isHidden) return;
      const count = (change: number) => {
        askers += change;
        dispatch({ type: BOTTOM_TAB_VISIBILITY_TOGGLE, visibility: askers === 0 });
      };
      count(1);
      return () => count(-1);
    }, [dispatch, isHidden]),
  );
};
