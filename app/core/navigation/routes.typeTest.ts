// Never run: the compiler checks it, and fails where a line that it should refuse is accepted.
import { navigateToProfileStack } from './navigateToProfileStack';
import { navigateAndReset, navigateTo, resetRoot } from './navigationService';
import type { Routes } from './params/Routes';
import type { ScreenProps, ScreenTable } from './ScreenProps';

export const navigations = () => {
  // @ts-expect-error misspelt
  navigateTo('SignInn');
  // @ts-expect-error its params are missing
  navigateTo('VideoFullScreen');
  // @ts-expect-error a misspelt param
  navigateTo('SignIn', { sorce: 'intercom' });
  // @ts-expect-error the screen lies in another tab
  navigateTo('Shop', { screen: 'SignIn' });
  // @ts-expect-error the params of the inner screen are missing
  navigateTo('NewHome', { screen: 'Profile', params: { screen: 'OTPVerification' } });
  // @ts-expect-error its params are missing
  navigateAndReset('OTPVerification');
  // @ts-expect-error the root stack does not hold it
  resetRoot([{ name: 'SignIn' }]);
  // @ts-expect-error the profile tab does not hold it
  navigateToProfileStack('OnBoarding');
};

export const inTab = ({ navigation }: ScreenProps<'SignIn'>) => {
  navigation.navigate('CreateAccount');
  navigation.navigate('VideoFullScreen', { videoUri: '' });
  // @ts-expect-error its params are missing
  navigation.replace('OTPVerification');
  return null;
};

export const aboveTabs = ({ navigation }: ScreenProps<'OnBoarding'>) =>
  // @ts-expect-error the root stack does not see into the tabs
  navigation.navigate('SignIn');

export const table: ScreenTable<Pick<Routes, 'SignIn' | 'About'>> = {
  SignIn: inTab,
  // @ts-expect-error the screen of another route
  About: inTab,
};
