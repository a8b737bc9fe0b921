import { callingCodes } from '@/core/constants/callingCodes';
import { countryList } from '@/core/constants/countries';
import { getKeyByValue } from '@/core/constants/getKeyByValue';
import type { ServerAddress } from '@/core/records/User';
import type { CountryDetails } from '@/core/store/storedRecords';

import { getAddressFields } from './addressFields';
import type { AddressField } from './addressFields';

type PhoneRecord = {
  /** Two letters. */
  readonly country_code?: string;
  /** The calling code, with its "+". */
  readonly phone_code?: string;
  readonly mobile_number?: string;
};

type Dependent = 'area' | 'district' | 'ward';

/** An address while it is typed. Drop-downs hold their labels, and `country` the country's name. */
export type AddressFormDetails = {
  /** Of the saved address that the form shows. */
  readonly id?: string;
  readonly phone_number?: PhoneRecord;
} & { readonly [Field in Exclude<AddressField, 'phone_number' | Dependent>]?: string } & {
  /** Null once the place that it lies in has changed. */
  readonly [Field in Dependent]?: string | null;
};

/** A field, its new value and, for the digits of the phone number, the member they go to. */
export type FieldChange = [
  field: AddressField,
  value: string | PhoneRecord,
  member?: 'mobile_number',
];

export const getBasicAddress = ({
  country,
  countryCode,
  ISDCode,
}: CountryDetails): AddressFormDetails => ({
  country,
  phone_number: { country_code: countryCode, phone_code: ISDCode },
});

export const mapResponseToShippingFields = (address: ServerAddress): AddressFormDetails => ({
  id: address._id,
  first_name: address.firstName,
  last_name: address.lastName,
  address: address.street1,
  street_name_and_number: address.street1,
  postcode: address.zip,
  // Hong Kong keeps its region there.
  country_region: address.city,
  city: address.city,
  district: address.district,
  area: address.area,
  ward: address.ward,
  country: countryList.find(({ id }) => id === address.country?.toUpperCase())?.value,
  email: address.email,
  phone_number: {
    country_code: getKeyByValue(callingCodes, address.isdCode) ?? address.country,
    phone_code: address.isdCode,
    mobile_number: address.phoneNumber,
  },
});

export const getInitialShippingAddress = (preferred: ServerAddress, country: CountryDetails) =>
  Object.keys(preferred).length > 0
    ? mapResponseToShippingFields(preferred)
    : getBasicAddress(country);

/** A saved address fills both street fields and both city fields: the ones that show are sent. */
export const formatAddress = (
  form: AddressFormDetails,
  countryCode: string,
  isPreferred = false,
): ServerAddress => {
  const shown = getAddressFields(countryCode);
  return {
    firstName: form.first_name?.trim(),
    lastName: form.last_name?.trim(),
    street1: (shown.includes('address') ? form.address : form.street_name_and_number)?.trim(),
    zip: form.postcode,
    city: shown.includes('city') ? form.city : form.country_region || form.city,
    district: form.district,
    area: form.area,
    ward: form.ward,
    country: countryCode,
    email: form.email?.trim(),
    isdCode: form.phone_number?.phone_code,
    phoneNumber: form.phone_number?.mobile_number,
    default: isPreferred,
  };
};

/** What is left out of a request stays on the server as it was: the old choice goes out as null. */
const emptiedBy: Partial<Record<AddressField, AddressFormDetails>> = {
  country_region: { district: null, area: null },
  city: { district: null, ward: null },
  district: { area: null, ward: null },
};

/** The form after a change, without the choices that depended on the old value. */
export const getUpdatedDetails = (
  field: AddressField,
  value: string | PhoneRecord,
  member: 'mobile_number' | undefined,
  form: AddressFormDetails,
): AddressFormDetails => ({
  ...form,
  ...emptiedBy[field],
  [field]: member ? { ...form.phone_number, [member]: value } : value,
});
