import { Storage } from '@/core/storage/Storage';

/** The start router takes a moment to find the first screen: the likely one is loaded meanwhile. */
export const preloadFirstScreen = async () => {
  const hasBeenHere = await Storage._retrieveOnboardingDisplayedStatus();
  await (hasBeenHere ? import('./BottomNavigator') : import('./OnBoarding'));
};
