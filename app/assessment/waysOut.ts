import { inTab, land } from '@/core/navigation/landings';
import { navigateTo } from '@/core/navigation/navigationService';

/** The root's route, its home tab and that tab's first screen all bear one name. */
export const navigateToHome = () =>
  navigateTo('NewHome', { screen: 'NewHome', params: { screen: 'NewHome' } });

/** Going back from the form leads to the way of signing in. */
export const navigateToRegisterScreen = () =>
  land(
    inTab(
      'Profile',
      { name: 'AuthenticationScreen' },
      { name: 'CreateAccount', params: { source: 'ObtAssessment' } },
    ),
  );
