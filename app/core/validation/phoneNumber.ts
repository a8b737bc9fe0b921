import { isSupportedCountry, parsePhoneNumberFromString } from 'libphonenumber-js';

export const isValidNumber = (text = ''): boolean => /^[0-9]+$/.test(text);

/** A number as it is dialled within the country (ISO code), so without the country's calling code. */
export const validatePhoneNumber = (number = '', country = ''): boolean => {
  if (!isValidNumber(number) || !isSupportedCountry(country)) return false;
  const phone = parsePhoneNumberFromString(number, country);
  if (!phone?.isValid() || phone.country !== country) return false;
  const prefix = number.slice(0, -phone.nationalNumber.length);
  return prefix !== phone.countryCallingCode;
};
