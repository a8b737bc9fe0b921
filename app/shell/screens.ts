import type { RouteNames } from '@/core/navigation/RouteNames';
import { loadNumberingPlans } from '@/core/validation/phoneNumber';

import { AuthLoading } from './start/AuthLoading';
import { lazyScreen } from './lazyScreen';
import type { Screen } from '@/core/navigation/ScreenProps';
import { screensToCome } from './screensToCome';

/** For a screen that checks phone numbers. */
const withNumberingPlans = (load: () => Promise<Screen>) => async () => {
  const [screen] = await Promise.all([load(), loadNumberingPlans()]);
  return screen;
};

/** The screen of every route, by the stack that holds it. Only the navigators read this. */
export const screens = {
  root: {
    ...screensToCome.root,
    AuthLoading,
    NewHome: lazyScreen(async () => (await import('./BottomNavigator')).BottomNavigator),
    OnBoarding: lazyScreen(async () => (await import('./OnBoarding')).OnBoarding),
    PrivacyPolicy: lazyScreen(async () => (await import('./PrivacyPolicy')).PrivacyPolicy),
    IntercomChatInfo: lazyScreen(async () => (await import('./IntercomChatInfo')).IntercomChatInfo),
    VideoFullScreen: lazyScreen(
      async () => (await import('@/components/video/VideoFullScreen')).VideoFullScreen,
    ),
  } satisfies Record<Exclude<(typeof RouteNames)[keyof typeof RouteNames], 'TMHome'>, Screen>,
  home: { ...screensToCome.home },
  shop: { ...screensToCome.shop },
  camera: { ...screensToCome.camera },
  profile: {
    ...screensToCome.profile,
    AuthenticationScreen: lazyScreen(
      async () => (await import('@/accounts/authentication/Authentication')).Authentication,
    ),
    CreateAccount: lazyScreen(
      withNumberingPlans(
        async () => (await import('@/accounts/authentication/CreateAccount')).CreateAccount,
      ),
    ),
    SignIn: lazyScreen(
      withNumberingPlans(async () => (await import('@/accounts/authentication/SignIn')).SignIn),
    ),
    OTPVerification: lazyScreen(
      async () => (await import('@/accounts/authentication/OTPVerification')).OTPVerification,
    ),
    MyProfile: lazyScreen(async () => (await import('@/accounts/profile/MyProfile')).MyProfile),
    NoTreatment: lazyScreen(
      async () => (await import('@/accounts/profile/NoTreatment')).NoTreatment,
    ),
    EditProfile: lazyScreen(
      withNumberingPlans(async () => (await import('@/accounts/profile/EditProfile')).EditProfile),
    ),
    DeleteAccount: lazyScreen(
      async () => (await import('@/accounts/profile/DeleteAccount')).DeleteAccount,
    ),
    ContactUs: lazyScreen(async () => (await import('@/accounts/profile/ContactUs')).ContactUs),
    About: lazyScreen(async () => (await import('@/accounts/profile/About')).About),
    SelectLanguage: lazyScreen(
      async () => (await import('@/accounts/profile/SelectLanguage')).SelectLanguage,
    ),
    Disclaimer: lazyScreen(
      async () => (await import('@/accounts/profile/DisclaimerScreen')).DisclaimerScreen,
    ),
  },
};
