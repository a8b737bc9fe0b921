import { getAlignerDetails } from '@/core/records/alignerDetails';
import type { LeadRecord } from '@/core/records/Lead';
import { loadNumberingPlans } from '@/core/validation/phoneNumber';

import { ageRowsOf, getPossibleCountryCode } from './ageOptions';
import { afterPick } from './answerOptions';
import { contactRecordOf, findContactProblem, hasEmailChanged, prefillOf } from './formRules';
import type { Contact } from './formRules';

beforeAll(loadNumberingPlans);

const contact: Contact = {
  name: 'Tan Mei',
  email: ' Tan.Mei@example.com',
  phone: '81234567',
  phoneCode: '+65',
  countryCode: 'SG',
  occupation: '',
  prefecture: '',
};
const japanese = { countryCode: 'JP', phoneCode: '+81', phone: '9012345678' };

test.each<[Partial<Contact>, string | undefined]>([
  [{}, undefined],
  [{ name: ' ', email: '' }, 'nameError'],
  [{ email: '', phone: '' }, 'emailError'],
  [{ phoneCode: '+12345678' }, 'phoneCodeError'],
  [{ phone: '123' }, 'mobileError'],
  [{ ...japanese, phone: '0' }, 'mobileErrorJP'],
  [japanese, 'occupationError'],
  [{ ...japanese, occupation: 'Student' }, 'prefectureError'],
])('the first problem of %j is %s', (changes, error) => {
  expect(Object.keys(findContactProblem({ ...contact, ...changes }) ?? {})[0]).toBe(error);
});

test('a link adds its campaign, but cannot file the lead under somebody else', () => {
  const link = { email: 'x@y.z', name: 'X', phone: '1', whatsapp_number: '2', utm_campaign: 'tv' };
  expect(contactRecordOf(contact, link)).toEqual({
    name: 'Tan Mei',
    phone: '+6581234567',
    email: 'tan.mei@example.com',
    phone_isd_code: '+65',
    phone_number: '81234567',
    utm_campaign: 'tv',
    whatsapp_number: '+6581234567',
  });
  expect(contactRecordOf({ ...contact, countryCode: 'TH' }, link).whatsapp_number).toBeUndefined();
});

const user = { appFirstName: 'Mei', lastName: 'Tan', email: 'account@example.com' };
const american = { phone_isd_code: '+1', phone_number: '2025550143' };

test.each<[string, Record<string, unknown>, LeadRecord, object]>([
  [
    'the account before the lead',
    {},
    { name: 'Lead', city_of_residence: 'Kobe' },
    { name: 'Mei Tan', prefecture: 'Kobe', phoneCode: '+66', countryCode: 'TH' },
  ],
  ['the device before both', { name: 'Kept' }, { name: 'Lead' }, { name: 'Kept' }],
  ['a kept empty list', { concerns: [] }, { invisible_braces_concern: 'Pain' }, { concerns: [] }],
  ['no empty answer', {}, { describe_your_teeth: '' }, { teethType: [] }],
  ['the kept country', { phoneCode: '+1', countryCode: 'US' }, {}, { countryCode: 'US' }],
  ['else the number’s own', {}, american, { countryCode: 'US' }],
  [
    'a Japanese number without its 0',
    {},
    { phone_isd_code: '+81', phone_number: '09012345678' },
    { phone: '9012345678' },
  ],
])('the prefill takes %s', (_case, stored, lead, filled) => {
  const connection = { countryCode: 'TH', country: 'Thailand', ISDCode: '+66' };
  expect(prefillOf({ stored, lead: getAlignerDetails(lead), user, connection })).toMatchObject(
    filled,
  );
});

test.each([
  [[undefined, '', null], false],
  [['A@example.com'], false],
  [['a@example.com', '', 'b@example.com'], true],
])('after %j, a@example.com is somebody else: %s', (earlier, isChanged) => {
  expect(hasEmailChanged('a@example.com', earlier)).toBe(isChanged);
});

test.each([
  ['ID', 'ID', 'Below 15,15-25,26-35,36-45,46-55,Above 55'],
  ['SG', 'SG', 'Below 16,16-17,18-20,21-35,36-50,Above 50'],
  ['US', 'SG', 'Below 18,18-25,26-35,36-45,46-55,Above 55'],
])('somebody in %s is filed under %s and offered %s', (country, market, ages) => {
  expect(getPossibleCountryCode(country)).toBe(market);
  expect(
    ageRowsOf(country)
      .flatMap((row) => row.map(({ value }) => value))
      .join(),
  ).toBe(ages);
});

test.each([
  [['b'], 'a', ['b', 'a']],
  [['a', 'b'], 'a', ['b']],
  [['a'], 'a', []],
  [['a', 'b'], 'none', ['none']],
  [['none'], 'none', ['none']],
  [['none'], 'a', ['a']],
])('with %j chosen, a press on %s leaves %j', (chosen, pressed, after) => {
  expect(afterPick(chosen, pressed, 'none')).toEqual(after);
});
