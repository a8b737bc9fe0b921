import { useEffect, useState } from 'react';

import type { GuideStep } from '@/core/navigation/guideSteps';
import { useHiddenTabBar } from '@/core/navigation/useHiddenTabBar';
import { Storage } from '@/core/storage/Storage';

/** The dashboard's side of the guide, which shows until it has been ended once on this phone. */
export const useGuide = () => {
  const [isGuideVisible, guideHandler] = useState(false);
  const [step, setCurrentGuide] = useState<GuideStep>('EMPTY');
  const currentGuide = isGuideVisible ? step : 'EMPTY';
  useHiddenTabBar(isGuideVisible);

  useEffect(() => {
    const checkGuideStatus = async () =>
      guideHandler((await Storage._retrieveDataItem('habit_dashboard_guided')) !== true);
    void checkGuideStatus();
  }, []);

  return { isGuideVisible, guideHandler, currentGuide, setCurrentGuide };
};
