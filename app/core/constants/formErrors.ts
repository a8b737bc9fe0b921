/** The text to show for each kind of error in a form, by its key in the strings table. */
export const errorTexts = {
  default: 'something_went_wrong',
  email: 'invalid_email_only',
  emailAlreadyExist: 'email_already_exist',
  emailNotFound: 'user_with_given_email_not_found',
  firstName: 'invalid_first_name',
  lastName: 'invalid_last_name',
  mobileNumber: 'invalid_phone_number',
  phoneCode: 'invalid_country_code',
  phoneCodeAndMobileNumber: 'invalid_country_code_and_phone_number',
  phoneNumberAlreadyExist: 'phone_number_already_exist',
  phoneNumberNotFound: 'user_with_given_phone_number_not_found',
  smsService: 'sms_service_not_available',
  tooManyRequests: 'auth_too_many_requests',
} as const;

export type FormErrorKind = keyof typeof errorTexts;

/** Milliseconds until an error that belongs to no field goes away. */
export const showErrorTimer = 3000;
