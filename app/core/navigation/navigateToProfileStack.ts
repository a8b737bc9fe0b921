import { navigateTo } from './navigationService';
import type { ParamsArgument, RouteNameIn } from './routes';

/** Opens a screen of the profile tab; Back leads to the profile menu, wherever the person came from. */
export const navigateToProfileStack = <Name extends RouteNameIn<'Profile'>>(
  screen: Name,
  ...params: ParamsArgument<Name>
) => {
  navigateTo('NewHome');
  navigateTo('Profile', { screen: 'MyProfile' });
  navigateTo(screen, ...params);
};

/** From a screen of the profile tab to the home tab. The profile tab shows its menu again. */
export const leaveProfileStack = () => {
  navigateTo('Profile', { screen: 'MyProfile' });
  navigateTo('NewHome');
};
