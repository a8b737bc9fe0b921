import { getAvailableLanguages, setLanguage, translations } from '@/localization/translations';

import { checkEmptyKeys, checkIfValidDetails, redemptionBody } from './redemptionForm';
import { rewardStateOf } from './rewardRules';

afterEach(() => setLanguage('en'));

test.each([
  [
    'COMPLETED',
    '2030-01-01T08:00',
    '2030-01-31T23:59',
    { heading: 'Completed', updated: 'Last updated: 1st January 2030' },
  ],
  ['COMPLETED', '2030-01-01T08:00', '2030-02-01T00:00', undefined],
  ['COMPLETED', '', '2030-02-01T00:00', { heading: 'Completed', updated: '' }],
  ['PENDING', '2029-01-01T08:00', '2030-02-01T00:00', { heading: 'Pending', description: 'Soon' }],
  ['REJECTED', '2030-01-01T08:00', '2030-01-02T00:00', undefined],
  [
    '',
    '',
    '2030-01-02T00:00',
    { heading: '', description: expect.stringMatching(/^Your submitted/) },
  ],
])('a reward "%s" of "%s", seen on %s', (status, updatedDate, now, shown) => {
  const page = { status_description: { pending: 'Soon', rejected: 'No' } };
  expect(rewardStateOf({ status, updatedDate }, page, Date.parse(now))).toEqual(
    shown && expect.objectContaining(shown),
  );
});

const form = {
  name: 'Al ',
  phoneNumber: '91234567',
  bankName: '011',
  bankAccountName: 'Al Tan',
  bankAccountNumber: '1234-5678-9012',
  street1: ' 1 Road ',
  zip: '',
};

test.each([
  ['HK', {}, []],
  ['HK', { bankName: '11', name: 'Al' }, ['name', 'bankName']],
  ['HK', { bankName: '01A' }, ['bankName']],
  ['SG', { bankName: '01A' }, []],
  ['SG', { phoneNumber: '9123456', zip: '12A' }, ['phoneNumber', 'zip']],
  ['SG', { bankAccountNumber: '12-34-56', street1: 'a \nb' }, ['bankAccountNumber', 'street1']],
])('in %s, of %j these are wrong: %j', (country, entries, wrong) => {
  expect(checkIfValidDetails({ ...form, ...entries }, country)).toEqual(wrong);
});

test.each(getAvailableLanguages())('in %s the form accepts its own examples', async (language) => {
  await setLanguage(language);
  const example = (row: 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8) =>
    /[(（](?:i\.e\.?|mis\.|VD:|เช่น|例如?：)\s*(.+)[)）]$/.exec(
      translations[`Referafriend_addressDetails_placeholder_${row}`],
    )?.[1] ?? '?';
  const examples = {
    name: example(1),
    phoneNumber: example(2),
    bankName: example(3),
    bankAccountName: example(4),
    bankAccountNumber: example(5).replaceAll('X', '0'),
    street1: example(6),
    zip: example(7),
  };
  expect(checkIfValidDetails(examples, 'SG')).toEqual([]);
  expect(checkIfValidDetails({ ...examples, bankName: example(8) }, 'HK')).toEqual([]);
});

test('only Hong Kong may leave the postal code out', () => {
  expect([checkEmptyKeys(form, 'HK'), checkEmptyKeys(form, 'SG')]).toEqual([false, true]);
});

test('what is sent is trimmed and signed', () => {
  expect(redemptionBody(form, { firstName: 'Wira', countryId: 'HK' })).toMatchObject({
    bankDetails: { name: 'Al', updatedBy: 'Wira' },
    referralAddress: { street1: '1 Road', country: 'HK', updatedBy: 'Wira' },
  });
});
