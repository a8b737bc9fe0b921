import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { useHiddenTabBar } from '@/core/navigation/useHiddenTabBar';
import { Storage } from '@/core/storage/Storage';
import { noteAnswer } from '@/platform/modals/layers';

/** The guide shows at each visit until it has been put away. */
export const useProgressGuide = (isWanted: boolean) => {
  const [isDue, setIsDue] = useState(false);
  useFocusEffect(
    useCallback(() => {
      let isFocused = true;
      void Storage._retrieveDataItem('tm_progress_guided').then((isGuided) => {
        if (isFocused) setIsDue(isGuided !== true);
      });
      return () => {
        isFocused = false;
      };
    }, []),
  );

  const showGuide = isDue && isWanted;
  useHiddenTabBar(showGuide);

  const finishGuide = () => {
    // The guide is no modal, and photos lie under its button.
    noteAnswer();
    void Storage._storeDataItem('tm_progress_guided', true);
    setIsDue(false);
  };
  return { showGuide, finishGuide };
};
