import { Storage } from '@/core/storage/Storage';

import { preloadScreen } from './lazyScreen';
import { screenOfRoute, Tabs } from './screens';

/** The start router takes a moment to find the first screen: the likely one is loaded meanwhile. */
export const preloadFirstScreen = async () => {
  const hasBeenHere = await Storage._retrieveOnboardingDisplayedStatus();
  const likely = hasBeenHere ? [Tabs, screenOfRoute.NewHome] : [screenOfRoute.OnBoarding];
  await Promise.all(likely.map(preloadScreen));
};
