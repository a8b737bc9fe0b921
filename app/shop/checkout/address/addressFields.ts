import { marketOf } from '@/core/constants/markets';
import { formatString, translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';

/** Each is also the form's member and the key of the field's label. */
export const ADDRESS_FIELDS = {
  Address: 'address',
  Area: 'area',
  City: 'city',
  Country: 'country',
  CountryRegion: 'country_region',
  District: 'district',
  Email: 'email',
  FirstName: 'first_name',
  LastName: 'last_name',
  PhoneNumber: 'phone_number',
  Postcode: 'postcode',
  Street_Name_And_Number: 'street_name_and_number',
  Ward: 'ward',
} as const;
export type AddressField = (typeof ADDRESS_FIELDS)[keyof typeof ADDRESS_FIELDS];
type Fields = readonly AddressField[];

export const NAME_FIELDS: Fields = ['first_name', 'last_name'];
export const CONTACT_INFO_FIELDS: Fields = ['phone_number', 'email'];
/** Wrong until they are typed to the end: their errors wait until the field is left. */
export const FIELDS_WITH_MIN_LENGTH_VALIDATION: Fields = ['postcode', 'phone_number', 'email'];

const placeFields: Readonly<Record<string, Fields>> = {
  HK: ['address', 'country_region', 'district', 'area'],
  VN: ['city', 'district', 'ward', 'street_name_and_number', 'country'],
};

export const getAddressFields = (countryCode: string): Fields => [
  ...NAME_FIELDS,
  ...(placeFields[countryCode] ?? (['address', 'postcode', 'country'] as const)),
];

export const getAllFields = (countryCode: string): Fields => [
  ...getAddressFields(countryCode),
  ...CONTACT_INFO_FIELDS,
];

export const getMandatoryFields = (countryCode: string): Fields =>
  getAllFields(countryCode).filter(
    (field) => field !== 'postcode' || !marketOf(countryCode).isPostcodeOptional,
  );

/** The fields that show: Macau has no areas. */
export const getUpdatedFields = (hasArea: boolean, fields: Fields): Fields =>
  fields.filter((field) => hasArea || field !== 'area');

const dropdownPlaceholders = {
  area: 'Checkout_enter_your_area',
  city: 'Checkout_select_your_city',
  country_region: 'Checkout_enter_your_country_region',
  district: 'Checkout_select_your_district',
  ward: 'Checkout_select_your_ward',
} as const satisfies Partial<Record<AddressField, TextKey>>;

export type DropdownField = keyof typeof dropdownPlaceholders;

export const isDropdownField = (field: AddressField): field is DropdownField =>
  field in dropdownPlaceholders;

const placeholders: Partial<Record<AddressField, TextKey>> = {
  address: 'Checkout_enter_your_address',
  email: 'enter_your_email',
  first_name: 'EditProfile_enter_your_first_name',
  last_name: 'EditProfile_enter_your_last_name',
  postcode: 'Checkout_enter_your_postcode',
  street_name_and_number: 'Checkout_enter_your_street_name_and_number',
};

/** A drop-down takes the key of its placeholder, the other fields the text. */
export const getPlaceholder = (field: AddressField): string =>
  isDropdownField(field) ? dropdownPlaceholders[field] : translations[placeholders[field] ?? field];

const faults: Partial<Record<AddressField, TextKey>> = {
  address: 'invalid_address',
  email: 'invalid_email_only',
  first_name: 'invalid_first_name',
  last_name: 'invalid_last_name',
  phone_number: 'invalid_number',
  postcode: 'invalid_postcode',
};

export const getErrorMessage = (field: AddressField): string => {
  const fault = faults[field];
  return fault
    ? formatString(translations.invalid_try_again, translations[fault])
    : translations.required;
};
