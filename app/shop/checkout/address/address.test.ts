import { logEvent } from '@/core/analytics/analytics';
import { loadNumberingPlans } from '@/core/validation/phoneNumber';

import { logSegmentEvents } from './addressEvents';
import type { AddressField } from './addressFields';
import { formatAddress, getUpdatedDetails, mapResponseToShippingFields } from './addressForm';
import type { AddressFormDetails } from './addressForm';
import { checkForFieldErrors, checkIfErrorsExist } from './addressValidation';
import { getDropdownData } from './places';

jest.mock('@/core/analytics/analytics');
beforeAll(loadNumberingPlans);

const saved = {
  firstName: 'Wira',
  lastName: 'Tan',
  street1: '12 Tiong Bahru Road',
  zip: '168731',
  email: 'wira@example.com',
  isdCode: '+65',
  phoneNumber: '81234567',
};
const form = mapResponseToShippingFields({ ...saved, _id: 'home', country: 'sg' });
const phone = (changes: object) => ({ phone_number: { ...form.phone_number, ...changes } });

test.each<[string, string, AddressFormDetails, AddressField[]]>([
  ['a whole address', 'SG', {}, []],
  [
    'blanks for a name and a street',
    'SG',
    { first_name: ' ', address: '  ' },
    ['first_name', 'address'],
  ],
  ['no postcode', 'SG', { postcode: '' }, ['postcode']],
  ['no postcode', 'TW', { postcode: '' }, []],
  ['a letter in the postcode', 'TW', { postcode: '10a' }, ['postcode']],
  ['a mistyped e-mail address', 'SG', { email: 'wira@example.con' }, ['email']],
  ['an e-mail address with the blank of a keyboard', 'SG', { email: 'wira@example.com ' }, []],
  ['no number', 'SG', phone({ mobile_number: '' }), ['phone_number']],
  ['no calling code', 'SG', phone({ phone_code: '' }), ['phone_number']],
  ['no area', 'HK', { country_region: 'Hong Kong', district: 'Eastern' }, ['area']],
  ['no area in Macau', 'HK', { country_region: 'Macau', district: 'Taipa' }, []],
  ['no places', 'VN', {}, ['city', 'district', 'ward']],
])('%s in %s', (_, country, changes, wrong) => {
  expect(Object.keys(checkForFieldErrors({ ...form, ...changes }, country))).toEqual(wrong);
});

test('an error waits until the field is left, and goes as soon as the field is right or hidden', () => {
  const typed = { ...form, email: 'wira@' };
  expect(checkIfErrorsExist({}, 'email', typed, 'SG', false)).toEqual({});
  const errors = checkIfErrorsExist({}, 'email', typed, 'SG');
  expect(errors).toEqual({ email: 'Invalid email. Try again' });
  expect(checkIfErrorsExist(errors, 'email', { ...form, email: '' }, 'SG', false)).toEqual(errors);
  expect(checkIfErrorsExist(errors, 'email', form, 'SG', false)).toEqual({});
  expect(
    checkIfErrorsExist({ area: 'Required' }, 'country_region', { country_region: 'Macau' }, 'HK'),
  ).toEqual({});
});

test('a saved address goes back as it came, and an edit sends the fields that show', () => {
  expect(form).toMatchObject({ country: 'Singapore', phone_number: { country_code: 'SG' } });
  expect(formatAddress(form, 'SG', true)).toEqual({ ...saved, country: 'SG', default: true });

  const edited = {
    ...form,
    address: ' A ',
    email: 'wira@example.com ',
    street_name_and_number: ' B ',
    city: 'Huế',
    country_region: 'Macau',
  };
  expect(formatAddress(edited, 'VN')).toMatchObject({
    street1: 'B',
    city: 'Huế',
    email: saved.email,
  });
  const inMacau = getUpdatedDetails('country_region', 'Macau', undefined, edited);
  expect(formatAddress(inMacau, 'HK')).toMatchObject({ street1: 'A', city: 'Macau', area: null });
});

test('a list offers what lies in the place chosen above it, and is emptied when that changes', () => {
  const vnAddressList = {
    city: ['Huế'],
    district: { Huế: ['Phú Xuân'] },
    ward: { 'Phú Xuân': ['Kim Long'] },
  };
  const options = (
    field: 'area' | 'district' | 'ward',
    countryCode: string,
    details: AddressFormDetails,
  ) => getDropdownData({ field, details, countryCode, vnAddressList }).map(({ option }) => option);

  const inHue = { city: 'Huế', district: 'Phú Xuân', ward: 'Kim Long' };
  expect(options('ward', 'VN', inHue)).toEqual(['Kim Long']);
  expect(options('ward', 'VN', getUpdatedDetails('city', 'Huế', undefined, inHue))).toEqual([]);
  expect(options('district', 'HK', { country_region: 'Macau' })).toHaveLength(4);
  expect(options('area', 'HK', { country_region: 'Hong Kong', district: 'Lantau' })).toContain(
    "Penny's Bay",
  );
  expect(options('area', 'HK', { country_region: 'Macau', district: 'Lantau' })).toEqual([]);
  // As the Southern District was once called.
  expect(options('area', 'HK', { country_region: 'Hong Kong', district: 'Yau Tong' })).toContain(
    'Aberdeen',
  );
});

test.each<[AddressField, string, AddressFormDetails, string[]]>([
  ['last_name', 'SG', {}, ['sp_name_filled']],
  ['last_name', 'SG', { first_name: '' }, []],
  ['address', 'SG', {}, ['sp_address_filled']],
  ['address', 'HK', {}, []],
  ['address', 'HK', { country_region: 'Macau', district: 'Taipa' }, ['sp_address_filled']],
  ['phone_number', 'SG', phone({ mobile_number: '' }), []],
])('leaving %s in %s with %j logs %j', (field, country, changes, logged) => {
  jest.mocked(logEvent).mockClear();
  logSegmentEvents(field, { ...form, ...changes }, country, false);
  expect(jest.mocked(logEvent).mock.calls.flat()).toEqual(logged);
});
