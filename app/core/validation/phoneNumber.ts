import type * as NumberingPlans from 'libphonenumber-js';

let plans: typeof NumberingPlans | undefined;

/** The numbering plans of all countries are large: only screens that ask for a number wait for them. */
export const loadNumberingPlans = async (): Promise<void> => {
  plans ??= await import('libphonenumber-js');
};

const numberingPlans = () => {
  if (!plans) throw new Error('A screen that checks phone numbers first awaits loadNumberingPlans');
  return plans;
};

export const isValidNumber = (text = ''): boolean => /^[0-9]+$/.test(text);

/** A number as it is dialled within the country (ISO code), so without the country's calling code. */
export const validatePhoneNumber = (number = '', country = ''): boolean => {
  const { getCountryCallingCode, isSupportedCountry, parsePhoneNumberFromString } =
    numberingPlans();
  if (!isValidNumber(number) || !isSupportedCountry(country)) return false;
  const phone = parsePhoneNumberFromString(number, country);
  // Countries can share a calling code, and then people choose any of them.
  if (!phone?.isValid() || phone.countryCallingCode !== getCountryCallingCode(country))
    return false;
  const prefix = number.slice(0, -phone.nationalNumber.length);
  return prefix !== phone.countryCallingCode;
};

/**
 * Many write the calling code without its "+": "60123456789". It goes where this is no number within the country; without
 * the numbering plans all stays as it is.
 */
export const withoutCallingCode = (number: string, country: string): string => {
  if (!plans?.isSupportedCountry(country) || !isValidNumber(number)) return number;
  const phone = plans.parsePhoneNumberFromString(number, country);
  if (!phone?.isValid()) return number;
  const code = plans.getCountryCallingCode(country);
  const prefix = number.slice(0, -phone.nationalNumber.length);
  return prefix.startsWith(code) ? number.slice(code.length) : number;
};

/** The one country, of those that share a calling code ("+1"), that a stored number belongs to. */
export const countryOfNumber = (callingCode = '', number = ''): string | undefined => {
  const phone = numberingPlans().parsePhoneNumberFromString(callingCode + number);
  return phone?.isValid() ? phone.country : undefined;
};
