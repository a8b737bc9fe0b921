/** Where a sign-in was started: that decides where it goes on. */
type SignInSource = { source?: string };

/** The assessment sends people to their profile, and gets them back. */
type FromAssessment = { source?: string; obtId?: string };

type FromMenu = { source?: 'MyProfile' } | undefined;

export type AccountsRoutes = {
  AuthenticationScreen: (SignInSource & { goTo?: 'Your Journey' }) | undefined;
  /** With an error, the number or the address was refused when its code was asked for again. */
  CreateAccount:
    | (SignInSource & { isdError?: boolean; mobileError?: boolean; isEmailTaken?: boolean })
    | undefined;
  SignIn:
    | (SignInSource & {
        signInPreference?: 'sign-in-via-email' | 'sign-in-via-sms';
        registeredEmailId?: string;
        registeredNumber?: {
          registeredMobileNumber: string;
          registeredPhoneCode: string;
          registeredCountryCode: string;
        };
      })
    | undefined;
  OTPVerification: SignInSource & ({ loginType: 'LINE' } | SentCode);
  MyProfile: undefined;
  NoTreatment: { email?: string } | undefined;
  EditProfile: (FromAssessment & { deleteInitiated?: boolean }) | undefined;
  DeleteAccount: FromAssessment | undefined;
  ContactUs: FromMenu;
  About: FromMenu;
  SelectLanguage: FromMenu;
  Disclaimer: undefined;
  AlignerRegisterScreen: { source: string };
  AlignerOTPVerification: {
    emailId?: string;
    comingFrom: 'register' | 'signin';
    source?: string;
    name?: { firstName: string; lastName: string };
  };
};

/** A one-time password that is on its way. */
export type SentCode = {
  otpValidateMethod: 'email-otp-validation' | 'sms-otp-validation';
  comingFrom: 'register' | 'signin';
  emailId?: string;
  mobileNumber?: string;
  phoneCode?: string;
  /** Of somebody who is creating an account. */
  name?: { firstName: string; lastName: string };
};
