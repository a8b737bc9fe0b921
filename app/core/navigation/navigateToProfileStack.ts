import { navigateTo } from './navigationService';
import type { RouteParams } from './tabRoutes';

/** Opens a screen of the profile tab; Back leads to the profile menu, wherever the person came from. */
export const navigateToProfileStack = (screen: string, params: RouteParams = {}) => {
  navigateTo('NewHome');
  navigateTo('Profile', { screen: 'MyProfile' });
  navigateTo('Profile', { screen, params });
};
