import type { AccountsRoutes } from '@/core/navigation/params/accounts';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { lazyScreen } from '../lazyScreen';
import { withNumberingPlans } from '../withNumberingPlans';

export const accountsScreens: ScreenTable<AccountsRoutes> = {
  AuthenticationScreen: lazyScreen(() => import('@/accounts/authentication/Authentication'), 'Authentication'),
  CreateAccount: lazyScreen(() => withNumberingPlans(import('@/accounts/authentication/CreateAccount')), 'CreateAccount'),
  SignIn: lazyScreen(() => withNumberingPlans(import('@/accounts/authentication/SignIn')), 'SignIn'),
  OTPVerification: lazyScreen(() => import('@/accounts/authentication/code/OTPVerification'), 'OTPVerification'),
  MyProfile: lazyScreen(() => import('@/accounts/profile/MyProfile'), 'MyProfile'),
  NoTreatment: lazyScreen(() => import('@/accounts/profile/NoTreatment'), 'NoTreatment'),
  EditProfile: lazyScreen(() => withNumberingPlans(import('@/accounts/profile/EditProfile')), 'EditProfile'),
  DeleteAccount: lazyScreen(() => import('@/accounts/profile/DeleteAccount'), 'DeleteAccount'),
  ContactUs: lazyScreen(() => import('@/accounts/profile/ContactUs'), 'ContactUs'),
  About: lazyScreen(() => import('@/accounts/profile/About'), 'About'),
  SelectLanguage: lazyScreen(() => import('@/accounts/profile/SelectLanguage'), 'SelectLanguage'),
  Disclaimer: lazyScreen(() => import('@/accounts/profile/DisclaimerScreen'), 'DisclaimerScreen'),
  AlignerRegisterScreen: lazyScreen(() => import('@/accounts/signUp/Register'), 'Register'),
  AlignerOTPVerification: lazyScreen(() => import('@/accounts/signUp/OTPVerification'), 'OTPVerification'),
};
