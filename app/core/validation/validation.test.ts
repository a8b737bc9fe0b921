import { isValidBankAccountName, isValidBankAccountNumber, isValidBankName } from './bankDetails';
import { validateEmail } from './email';
import { getMessageFromErrorCode } from './getMessageFromErrorCode';
import { inputValidator } from './inputValidator';
import { isValidName } from './names';
import { loadNumberingPlans, validatePhoneNumber } from './phoneNumber';

beforeAll(loadNumberingPlans);

const accepts = (
  validate: (text: string) => boolean,
  valid: readonly string[],
  invalid: readonly string[],
) => {
  expect(valid.filter((text) => !validate(text))).toEqual([]);
  expect(['', ...invalid].filter(validate)).toEqual([]);
};

test('names', () =>
  accepts(
    isValidName,
    ["Anne-Marie O'Neill", '林 志明', 'Tan (Jr.), 2/3'],
    ['   ', 'a_b', 'a#b', 'a\\b', 'a[b', 'a]b', '<b>', 'a|b', 'a^b'],
  ));

test('e-mail addresses', () =>
  accepts(
    validateEmail,
    [
      'sixsix@gmail.com',
      'a@b.co',
      'ann@my-gmail.example',
      'gmail@dorvik.example',
      'a_b.c-d@x.y.example',
    ],
    [
      'fives@gmail.com',
      'fives@GMAIL.com',
      'anna.tan@gmail.con',
      'a@b.c',
      'a@b',
      'a b@c.example',
      ' a@b.example',
      'a@b@c.example',
      '@b.example',
    ],
  ));

test('bank details', () => {
  accepts(isValidBankName, ['DBS', 'みずほ銀行'], ['D B', 'D_BS']);
  accepts(isValidBankAccountName, ['Wu X Y', 'Tan'], ['Wu', '王小明', 'Tan 2', 'a\nb\nc']);
  accepts(
    isValidBankAccountNumber,
    ['1234567', '123 45-67', '1 2 3 4 5 6 7'],
    ['123456', '123  4567', '1234567a'],
  );
});

test.each([
  ['SG', '81234567', '8123456'],
  ['ID', '081234567890', '0812'],
  ['VN', '0912345678', '912345'],
  ['TH', '0812345678', '08123'],
  ['HK', '51234567', '512345678'],
  ['MY', '0123456789', '012'],
  ['TW', '0912345678', '09123456789'],
  ['JP', '09012345678', '0901234'],
  // Found by the calling codes +44 and +1, which these two stand first for.
  ['GG', '07911123456', '0791112'],
  ['CA', '2125550123', '212555'],
])('phone numbers of %s', (country, valid, invalid) =>
  accepts((number) => validatePhoneNumber(number, country), [valid], [invalid, `+${valid}`]),
);

test('a phone number is the national one, and of the chosen country', () =>
  accepts(
    (number) => validatePhoneNumber(number, 'SG'),
    ['91234567'],
    ['6591234567', '9123 4567', '09012345678'],
  ));

test.each([
  ['PHONE_CODE', '+65', true],
  ['PHONE_CODE', '123456789', false],
  ['PHONE_CODE', '', false],
  ['EMAIL', ' Ann.Tan@Example.COM ', true],
  ['MOBILE_NUMBER', '81234567', true],
  ['NAME', undefined, false],
  ['POSTCODE' as 'NAME', '018956', false],
] as const)('%s "%s": %s', (kind, value, isValid) => {
  expect(inputValidator(kind, value, 'SG')).toBe(isValid);
});

test.each([
  ['USER_WITH_EMAIL_ALREADY_EXIST', 'email', 'email_already_exist'],
  ['USER_WITH_PHONENUMBER_ALREADY_EXIST', 'mobileNumber', 'phone_number_already_exist'],
  ['USER_WITH_EMAIL_NOT_FOUND', 'email', 'user_with_given_email_not_found'],
  ['USER_WITH_PHONENUMBER_NOT_FOUND', 'mobileNumber', 'user_with_given_phone_number_not_found'],
  ['VALIDATION_ERROR', 'mobileNumber', 'invalid_phone_number'],
  ['INVALID_PHONENUMBER', 'mobileNumber', 'invalid_phone_number'],
  ['INVALID_EMAIL', 'email', 'invalid_email_only'],
  ['SERVICE_NOT_AVAILABLE_FOR_ISDCODE', 'phoneCode', 'sms_service_not_available'],
  ['TOO_MANY_REQUESTS', 'general', 'auth_too_many_requests'],
  ['ERROR_FOUND', '', ''],
  ['SOMETHING_NEW', 'general', 'something_went_wrong'],
  [undefined, 'general', 'something_went_wrong'],
])('%s shows at "%s" as "%s"', (code, errorType, errorMessage) => {
  expect(getMessageFromErrorCode(code, { validationErrors: [] })).toEqual({
    errorType,
    errorMessage,
  });
});

test('a refused input shows at the field it names', () => {
  const details = { validationErrors: [{ property: 'email' }, { property: 'phoneNumber' }] };
  expect(getMessageFromErrorCode('VALIDATION_ERROR', details).errorType).toBe('email');
});
