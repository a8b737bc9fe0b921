import { formattedEmail, validateEmail } from './email';
import { isValidName } from './names';
import { validatePhoneNumber } from './phoneNumber';

export type InputKind = 'NAME' | 'EMAIL' | 'MOBILE_NUMBER' | 'PHONE_CODE';

const validators: Record<InputKind, (value: string, country?: string) => boolean> = {
  NAME: isValidName,
  EMAIL: (value) => validateEmail(formattedEmail(value)),
  MOBILE_NUMBER: validatePhoneNumber,
  PHONE_CODE: (value) => value.length <= 8,
};

/** Whether a field of a form is filled in well; `country` is the one of a phone number. */
export const inputValidator = (
  kind: InputKind,
  value?: string | null,
  country?: string,
): boolean =>
  value && Object.keys(validators).includes(kind) ? validators[kind](value, country) : false;
