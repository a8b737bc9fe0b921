/*
 * Lists account screens with the person who opens them, their params and what has to appear, and
 * hands the list to walk. A person of null stands for nobody signed in. What appears is given as
 * plain text, as a pattern, or as a function that picks it from the app's texts, so that it
 * follows their wording. A route with an array is visited once for each entry.
 */
import type { AccountsRoutes } from '@/core/navigation/params/accounts';

import { walk } from './walk';

export const accounts = walk<AccountsRoutes>({
  AuthenticationScreen: { person: null, shows: (texts) => texts.register },
  CreateAccount: { person: null, shows: (texts) => texts.enter_your_email },
  SignIn: {
    person: null,
    params: { signInPreference: 'sign-in-via-email' },
    shows: (texts) => texts.send_otp_to_email_address,
    // Goes on from the opened screen: sending the code has to bring up a web view.
    andThen: async (phone, texts) => {
      await phone.type(texts.enter_your_email, 'wira@example.com');
      await phone.press(texts.send_otp_to_email_address);
      await phone.seesView('RNCWebView');
    },
  },
  OTPVerification: {
    person: null,
    params: {
      otpValidateMethod: 'email-otp-validation',
      comingFrom: 'signin',
      emailId: 'wira@example.com',
    },
    shows: /wira@example\.com/,
  },
  MyProfile: [
    {
      person: 'wira',
      shows: (texts) => texts.sign_out,
      // What the app has to say while another one is in front, it says afterwards.
      andThen: async (phone, texts) => {
        // The order is the point: the question is raised in the background, and can be answered
        // with no only after the app is active again. The person then remains signed in.
        await phone.hears('appStateDidChange', { app_state: 'background' });
        await phone.press(texts.sign_out);
        await phone.settle();
        await phone.hears('appStateDidChange', { app_state: 'active' });
        await phone.press(texts.no);
        await phone.sees(texts.sign_out);
      },
    },
    { person: 'drlim', shows: (texts) => texts.sign_out },
  ],
  NoTreatment: { person: 'aisyah', shows: (texts) => texts.start_smile_assessment },
  EditProfile: { person: 'hana', shows: 'Sato' },
  DeleteAccount: { person: 'wira', shows: (texts) => texts.Profile_DeleteAccount_keep_my_account },
  ContactUs: { person: 'ploy', shows: (texts) => texts.email_us },
  About: { person: 'wira', shows: (texts) => texts.terms_and_conditions },
  SelectLanguage: { person: 'winnie', shows: (texts) => texts.confirm },
  Disclaimer: { person: 'wira', shows: (texts) => texts.disclaimer_title },
  AlignerRegisterScreen: {
    person: null,
    params: { source: 'assessment' },
    // Not the same text as on the SignIn screen, whose key ends in address.
    shows: (texts) => texts.send_otp_to_email,
  },
  AlignerOTPVerification: {
    person: null,
    params: { emailId: 'mei.lin@example.com', comingFrom: 'register' },
    shows: /mei\.lin@example\.com/,
  },
});
