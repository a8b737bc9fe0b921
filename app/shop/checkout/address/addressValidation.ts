import { validatePostcode } from '@/core/shop/addresses';
import { validateEmail } from '@/core/validation/email';
import { isValidName } from '@/core/validation/names';
import { validatePhoneNumber } from '@/core/validation/phoneNumber';

import {
  getAllFields,
  getErrorMessage,
  getMandatoryFields,
  getUpdatedFields,
} from './addressFields';
import type { AddressField } from './addressFields';
import type { AddressFormDetails } from './addressForm';
import { hasAreaField } from './places';

export type AddressErrors = Readonly<Partial<Record<AddressField, string>>>;

const textOf = (form: AddressFormDetails, field: AddressField) =>
  (field === 'phone_number' ? form.phone_number?.mobile_number : form[field]) ?? '';

/** True where the field is in error. */
export const validateFields = ({
  field,
  fieldValue,
  countryCode,
  details,
}: {
  field: AddressField;
  /** Checked in place of what the form holds. */
  fieldValue?: string;
  countryCode: string;
  details: AddressFormDetails;
}): boolean => {
  const value = fieldValue || textOf(details, field);
  switch (field) {
    case 'email':
      return !validateEmail(value.trim());
    case 'postcode':
      return value
        ? !validatePostcode(value, countryCode)
        : getMandatoryFields(countryCode).includes(field);
    case 'phone_number': {
      const { country_code, phone_code } = details.phone_number ?? {};
      return !phone_code || !validatePhoneNumber(value, country_code);
    }
    case 'first_name':
    case 'last_name':
      return !isValidName(value);
    default:
      return value.trim() === '';
  }
};

export const checkForEmptyField = (form: AddressFormDetails, countryCode: string) =>
  getUpdatedFields(hasAreaField(form), getMandatoryFields(countryCode)).some(
    (field) => !textOf(form, field),
  );

const errorsOf = (
  form: AddressFormDetails,
  isWrong: (field: AddressField) => boolean,
  countryCode: string,
): AddressErrors =>
  Object.fromEntries(
    getUpdatedFields(hasAreaField(form), getAllFields(countryCode))
      .filter(isWrong)
      .map((field) => [field, getErrorMessage(field)]),
  );

/** What is wrong with the fields that show. */
export const checkForFieldErrors = (details: AddressFormDetails, countryCode: string) =>
  errorsOf(details, (field) => validateFields({ field, countryCode, details }), countryCode);

/**
 * The errors after a field was changed or left. An emptied field raises none, nor does any field
 * without `show`. A field that the change has hidden takes its error with it.
 */
export const checkIfErrorsExist = (
  errors: AddressErrors,
  changed: AddressField,
  details: AddressFormDetails,
  countryCode: string,
  show = true,
) =>
  errorsOf(
    details,
    (field) =>
      field === changed
        ? validateFields({ field, countryCode, details }) &&
          (field in errors || (show && Boolean(details[field])))
        : field in errors,
    countryCode,
  );
