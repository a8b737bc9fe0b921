import { Storage } from '@/core/storage/Storage';

import { preloadScreen } from './lazyScreen';
import { screenOfRoute, Tabs } from './screens';

/** The start router takes a moment to find the first screen: the likely one is loaded meanwhile. */
export const preloadFirstScreen = async () => {
  if (await Storage._retrieveOnboardingDisplayedStatus())
    await Promise.all([Tabs, screenOfRoute.NewHome].map(preloadScreen));
};
