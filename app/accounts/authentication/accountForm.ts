import type { Country } from '@/components/fields/countryPicker/Country';
import { errorTexts } from '@/core/constants/formErrors';
import type { FormError } from '@/core/validation/getMessageFromErrorCode';
import { inputValidator } from '@/core/validation/inputValidator';
import type { InputKind } from '@/core/validation/inputValidator';

const kinds = {
  firstName: 'NAME',
  lastName: 'NAME',
  email: 'EMAIL',
  mobileNumber: 'MOBILE_NUMBER',
  phoneCode: 'PHONE_CODE',
} as const satisfies Record<string, InputKind>;

export type AccountField = keyof typeof kinds;
export type AccountForm = Readonly<Record<AccountField, string>>;

export const accountFields = [
  'firstName',
  'lastName',
  'email',
  'mobileNumber',
  'phoneCode',
] as const;

/** The error of each field, by the key of its text; "general" stands for the whole form. */
export type AccountErrors = Readonly<
  Partial<Record<AccountField | 'general', FormError['errorMessage']>>
>;

/** `country` is the one of the phone number. */
export const isValidField = (field: AccountField, form: AccountForm, country: string) =>
  inputValidator(kinds[field], form[field], country);

export const withoutError = (errors: AccountErrors, field: keyof AccountErrors): AccountErrors => {
  const { [field]: _gone, ...others } = errors;
  return others;
};

/** The errors after these fields were checked again: those of valid ones go, the others get theirs. */
export const checkFields = (
  errors: AccountErrors,
  fields: readonly AccountField[],
  form: AccountForm,
  country: string,
): AccountErrors =>
  fields.reduce<AccountErrors>(
    (all, field) =>
      isValidField(field, form, country)
        ? withoutError(all, field)
        : { ...all, [field]: errorTexts[field] },
    errors,
  );

/** Some territories have no calling code of their own. */
export const phoneCodeOf = ({ callingCode: [code] }: Country) => (code ? `+${code}` : '');
