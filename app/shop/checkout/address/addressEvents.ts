import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';

import { getAddressFields } from './addressFields';
import type { AddressField } from './addressFields';
import type { AddressFormDetails } from './addressForm';

/** For the countries whose places are chosen from lists. */
export const logAddressEvent = (
  countryCode: string,
  form: AddressFormDetails,
  hasArea: boolean,
) => {
  const parent = getAddressFields(countryCode).includes('city') ? form.city : form.country_region;
  if (parent && form.district && form.address && (!hasArea || form.area))
    logEvent(events.sp_address_filled.id);
};

/** Tells which part of the shipping form is filled, when one of its fields is left. */
export const logSegmentEvents = (
  field: AddressField,
  form: AddressFormDetails,
  countryCode: string,
  hasArea: boolean,
) => {
  if (field === 'first_name' || field === 'last_name') {
    if (form.first_name && form.last_name) logEvent(events.sp_name_filled.id);
  } else if (field === 'address' && getAddressFields(countryCode).includes('district')) {
    logAddressEvent(countryCode, form, hasArea);
  } else if (field === 'address' || field === 'postcode') {
    if (form.address && form.postcode) logEvent(events.sp_address_filled.id);
  } else if (field === 'email') {
    if (form.email) logEvent(events.sp_email_filled.id);
  } else if (field === 'phone_number' && form.phone_number?.mobile_number) {
    logEvent(events.sp_number_filled.id);
  }
};
