import { errorTexts } from '@/core/constants/formErrors';
import type { FormErrorKind } from '@/core/constants/formErrors';
import { fieldOf } from '@/core/records/readRecord';

/** The field that shows the error: "general" stands for the whole form, "" for none. */
type ErrorField = 'email' | 'mobileNumber' | 'phoneCode' | 'general' | '';

export type FormError = {
  errorType: ErrorField;
  /** A key of the strings table. */
  errorMessage: (typeof errorTexts)[FormErrorKind] | '';
};

const invalidEmail: FormError = { errorType: 'email', errorMessage: errorTexts.email };
const invalidNumber: FormError = {
  errorType: 'mobileNumber',
  errorMessage: errorTexts.mobileNumber,
};

const errors = new Map<unknown, FormError>([
  [
    'USER_WITH_EMAIL_ALREADY_EXIST',
    { errorType: 'email', errorMessage: errorTexts.emailAlreadyExist },
  ],
  [
    'USER_WITH_PHONENUMBER_ALREADY_EXIST',
    { errorType: 'mobileNumber', errorMessage: errorTexts.phoneNumberAlreadyExist },
  ],
  ['USER_WITH_EMAIL_NOT_FOUND', { errorType: 'email', errorMessage: errorTexts.emailNotFound }],
  [
    'USER_WITH_PHONENUMBER_NOT_FOUND',
    { errorType: 'mobileNumber', errorMessage: errorTexts.phoneNumberNotFound },
  ],
  ['INVALID_EMAIL', invalidEmail],
  ['INVALID_PHONENUMBER', invalidNumber],
  [
    'SERVICE_NOT_AVAILABLE_FOR_ISDCODE',
    { errorType: 'phoneCode', errorMessage: errorTexts.smsService },
  ],
  ['TOO_MANY_REQUESTS', { errorType: 'general', errorMessage: errorTexts.tooManyRequests }],
  // The request has shown its own alert.
  ['ERROR_FOUND', { errorType: '', errorMessage: '' }],
]);

/**
 * What a form shows when signing in or up was refused. Both come from the `errors` of the answer:
 * `code` is their `errorCode`, `details` the whole record.
 */
export const getMessageFromErrorCode = (code: unknown, details?: unknown): FormError => {
  if (code === 'VALIDATION_ERROR') {
    const problems = fieldOf(details, 'validationErrors');
    const first: unknown = Array.isArray(problems) ? problems[0] : undefined;
    return fieldOf(first, 'property') === 'email' ? invalidEmail : invalidNumber;
  }
  return errors.get(code) ?? { errorType: 'general', errorMessage: errorTexts.default };
};
