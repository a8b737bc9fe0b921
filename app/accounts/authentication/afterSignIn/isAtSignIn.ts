import { navigator } from '@/core/navigation/navigationService';

/** The profile menu too: it shows while a sign-in with LINE is finished. */
const places = [
  'AuthenticationScreen',
  'SignIn',
  'CreateAccount',
  'OTPVerification',
  'AlignerRegisterScreen',
  'AlignerOTPVerification',
  'MyProfile',
];

/** Whoever has gone elsewhere while the sign-in went on is left there. */
export const isAtSignIn = () => places.includes(navigator?.getCurrentRoute()?.name ?? '');
