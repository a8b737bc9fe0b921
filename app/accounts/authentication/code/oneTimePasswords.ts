import { store } from '@/core/store/store';

/** How a one-time password reaches the person. */
export const validationTypes = {
  emailOtpValidation: 'email-otp-validation',
  smsOtpValidation: 'sms-otp-validation',
} as const;

export type ValidationType = (typeof validationTypes)[keyof typeof validationTypes];

export const CODE_LENGTH = 5;

/** The refusals that the code's own screen answers in its own way. */
export const OTP_ERROR_CODES = {
  INVALID_OTP: 'INVALID_OTP',
  TOO_MANY_REQUESTS: 'TOO_MANY_REQUESTS',
  SERVICE_NOT_AVAILABLE_FOR_ISDCODE: 'SERVICE_NOT_AVAILABLE_FOR_ISDCODE',
  INVALID_PHONENUMBER: 'INVALID_PHONENUMBER',
  USER_WITH_EMAIL_ALREADY_EXIST: 'USER_WITH_EMAIL_ALREADY_EXIST',
} as const;

type PersonName = { firstName: string; lastName: string };

export type OtpArguments = {
  validationType?: ValidationType;
  emailId?: string;
  /** As it is dialled within the country. */
  mobileNumber?: string;
  /** The calling code, with its "+". */
  phoneCode?: string;
  name?: PersonName;
  otp?: string;
  recaptcha?: string;
};

type OtpBodyKind = 'signin-otp' | 'resend-signin-otp' | 'register-otp' | 'resend-register-otp';

/** What each of the requests about a code that was sent already carries; fields without a value stay out. */
export const getApiBody = (
  kind: OtpBodyKind,
  {
    validationType = validationTypes.emailOtpValidation,
    emailId: email,
    mobileNumber: phoneNumber,
    phoneCode: isdCode,
    name,
    otp,
    recaptcha,
  }: OtpArguments,
) => {
  const isByEmail = validationType === validationTypes.emailOtpValidation;
  const type = isByEmail ? 'EMAIL' : 'MOBILE';
  const { countryCode: countryId } = store.getState().auth.countryDetails;
  const phone = { phoneNumber, isdCode };
  const recipient = isByEmail ? { email } : phone;
  switch (kind) {
    case 'signin-otp':
      return { ...recipient, type, countryId, fallback: false, otp };
    case 'resend-signin-otp':
      return { ...recipient, type, countryId, fallback: false, recaptcha };
    case 'register-otp':
      return { email, ...phone, ...name, type, countryId, otp };
    case 'resend-register-otp':
      return { email, ...phone, type, fallback: false, recaptcha };
  }
};
