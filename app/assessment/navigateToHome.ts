import { navigateTo } from '@/core/navigation/navigationService';

/** The root's route, its home tab and that tab's first screen all bear one name. */
export const navigateToHome = () =>
  navigateTo('NewHome', { screen: 'NewHome', params: { screen: 'NewHome' } });
