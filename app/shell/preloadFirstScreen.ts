import { Storage } from '@/core/storage/Storage';

import { preloadScreen } from './lazyScreen';
import { Tabs } from './rootScreens';
import { screenOfRoute } from './screens';

/** The start router takes a moment to find the first screen: the likely one is loaded meanwhile. */
export const preloadFirstScreen = async () => {
  if (await Storage._retrieveUserToken()) import('./start/signedInStart').catch(() => {});
  if (await Storage._retrieveOnboardingDisplayedStatus())
    await Promise.all([Tabs, screenOfRoute.NewHome].map(preloadScreen));
};
