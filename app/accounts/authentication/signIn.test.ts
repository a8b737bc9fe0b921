import { Storage } from '@/core/storage/Storage';
import { STORE_RESET } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { loadNumberingPlans } from '@/core/validation/phoneNumber';
import { getLanguage } from '@/localization/translations';

import { checkFields } from './accountForm';
import { marketOfLanguage } from './authenticationRequests';
import { callOtpVerificationApi } from './code/callOtpVerificationApi';
import { finishSignIn } from './afterSignIn/finishSignIn';
import { getApiBody, validationTypes } from './code/oneTimePasswords';
import { resendOtp } from './code/resendOtp';
import { updateLanguageApi } from './afterSignIn/updateLanguageApi';

jest.mock('@/core/logging/developerConsole');
jest.mock('@/core/analytics/analytics');
jest.mock('@/core/analytics/moEngage');

beforeAll(loadNumberingPlans);

type Answer = { status: number; body: unknown };
const answers: Record<string, Answer | undefined> = {};
const sent: { path: string; body: unknown }[] = [];

jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
  const path =
    String(address)
      .replace(/^.*?\/(ums|control-panel|ims)\/v\d/, '')
      .split('?')[0] ?? '';
  sent.push({ path, body: JSON.parse(String(options?.body ?? 'null')) });
  const answer = answers[`${options?.method} ${path}`] ?? answers[path];
  if (!answer) throw new TypeError('Failed to fetch');
  return { status: answer.status, text: async () => JSON.stringify(answer.body) } as Response;
});

const codeScreen = () => ({
  setLoading: jest.fn(),
  setOtpError: jest.fn(),
  setErrorMessage: jest.fn(),
});

beforeEach(async () => {
  Object.keys(answers).forEach((path) => delete answers[path]);
  sent.length = 0;
  store.dispatch({ type: STORE_RESET });
  await Storage._clearDataItem('userToken');
});

const phone = { mobileNumber: '81234567', phoneCode: '+65' };
const number = { phoneNumber: '81234567', isdCode: '+65' };
const name = { firstName: 'Mei', lastName: 'Lin' };
const sms = { ...phone, emailId: 'a@b.co', validationType: validationTypes.smsOtpValidation };

test.each([
  [
    'signin-otp',
    { emailId: 'a@b.co', otp: '1' },
    { email: 'a@b.co', type: 'EMAIL', countryId: 'SG', fallback: false, otp: '1' },
  ],
  [
    'signin-otp',
    { ...sms, otp: '1' },
    { ...number, type: 'MOBILE', countryId: 'SG', fallback: false, otp: '1' },
  ],
  [
    'resend-signin-otp',
    { ...sms, recaptcha: 't' },
    { ...number, type: 'MOBILE', countryId: 'SG', fallback: false, recaptcha: 't' },
  ],
  [
    'register-otp',
    { ...sms, name, otp: '1' },
    { email: 'a@b.co', ...number, ...name, type: 'MOBILE', countryId: 'SG', otp: '1' },
  ],
  [
    'register-otp',
    { emailId: 'a@b.co', otp: '1' },
    { email: 'a@b.co', type: 'EMAIL', countryId: 'SG', otp: '1' },
  ],
  [
    'resend-register-otp',
    { ...sms, recaptcha: '' },
    { email: 'a@b.co', ...number, type: 'MOBILE', fallback: false, recaptcha: '' },
  ],
] as const)('the body "%s" of %j', (kind, args, body) => {
  expect(JSON.parse(JSON.stringify(getApiBody(kind, args)))).toEqual(body);
});

test('a registration names the market whose people speak the language', () => {
  const languages = ['en', 'en-MY', 'zh-TW', 'ja', null];
  expect(languages.map(marketOfLanguage)).toEqual(['SG', 'SG', 'TW', 'JP', 'SG']);
});

const verify = async (answer?: Answer) => {
  answers['/auth/validate-otp/signin'] = answer;
  const screen = codeScreen();
  const callGetUserDetailsAPI = jest.fn();
  await callOtpVerificationApi({ type: 'signin', emailId: 'a@b.co', otp: '12345' }, screen, {
    callGetUserDetailsAPI,
  });
  return { ...screen, callGetUserDetailsAPI };
};

test('a code that is accepted signs the person in, and the loader stays', async () => {
  const data = { idToken: 'id', refreshToken: 'refresh' };
  const screen = await verify({ status: 200, body: { data } });
  expect(await Storage._retrieveUserToken()).toBe('Bearer id');
  expect(store.getState().auth.token).toBe('id');
  expect(screen.callGetUserDetailsAPI).toHaveBeenCalled();
  expect(screen.setLoading.mock.calls).toEqual([[true]]);
});

test.each<[string, Answer | undefined, string | undefined, string | undefined]>([
  ['half a session', { status: 200, body: { data: { idToken: 'id' } } }, 'Invalid OTP', undefined],
  ['no reason', { status: 400, body: { message: 'No' } }, 'Invalid OTP', undefined],
  [
    'a reason',
    { status: 429, body: { errors: { errorCode: 'TOO_MANY_REQUESTS' } } },
    undefined,
    'TOO_MANY_REQUESTS',
  ],
  [
    'a rate limit',
    { status: 429, body: { message: 'Too Many Requests' } },
    expect.stringContaining('Something went wrong'),
    undefined,
  ],
  [
    'a fault',
    { status: 502, body: {} },
    expect.stringContaining('Something went wrong'),
    undefined,
  ],
  ['nothing', undefined, expect.stringContaining('Something went wrong'), undefined],
])('a code that is answered with %s signs nobody in', async (_, answer, text, errorCode) => {
  const screen = await verify(answer);
  expect(await Storage._retrieveUserToken()).toBeNull();
  expect(store.getState().auth.token).toBeNull();
  expect(screen.callGetUserDetailsAPI).not.toHaveBeenCalled();
  expect(screen.setOtpError.mock.lastCall?.[0]).toEqual(text);
  expect(screen.setErrorMessage.mock.lastCall?.[0]).toBe(errorCode);
  expect(screen.setLoading).toHaveBeenLastCalledWith(false);
});

test('a code that cannot be sent again says so', async () => {
  const screen = codeScreen();
  const logTrackingEvent = jest.fn();
  await resendOtp({ type: 'login', emailId: 'a@b.co' }, screen, { logTrackingEvent });
  expect(screen.setOtpError).toHaveBeenCalledWith(expect.stringContaining('Something went wrong'));
  expect(screen.setLoading).toHaveBeenLastCalledWith(false);

  answers['/auth/generate-otp/signin'] = { status: 200, body: { data: {} } };
  await resendOtp({ type: 'login', emailId: 'a@b.co' }, screen, { logTrackingEvent });
  expect(logTrackingEvent.mock.calls).toEqual([['login']]);
});

test.each([
  ['en-ID', 'JP', 'en-JP', 'en'],
  [null, 'TH', 'en-TH', 'en'],
  ['en', 'FR', 'en', 'en'],
  ['zh-TW', 'SG', 'zh-TW', 'zh_TW'],
])('with "%s" stored, a person of %s reads "%s"', async (stored, countryId, language, told) => {
  if (stored) await Storage._storeLanguage(stored);
  else await Storage._clearDataItem('@language');
  await updateLanguageApi({ id: '1', countryId });
  expect([await Storage._retrieveLanguage(), getLanguage()]).toEqual([language, language]);
  expect(sent.find(({ path }) => path === '/users/language')?.body).toEqual({ language: told });
});

const finish = async () => {
  const onProfileMissing = jest.fn();
  await finishSignIn({ isNew: false, context: {}, setOtp: jest.fn(), onProfileMissing });
  await new Promise((resolve) => setTimeout(resolve, 20));
  return onProfileMissing;
};

test('what a guest answered is kept until the server has it', async () => {
  await Storage._storeDataItem('rp_onboarding_data', JSON.stringify({ brand: 'x' }));
  expect(await finish()).toHaveBeenCalled();

  const user = { id: '1', firstName: 'Mei', roles: ['CUSTOMER'] };
  answers['/users/profile'] = { status: 200, body: { data: user } };
  answers['PATCH /users/profile'] = { status: 500, body: {} };
  await finish();
  expect(await Storage._retrieveDataItem('rp_onboarding_data')).toEqual({ brand: 'x' });

  delete answers['PATCH /users/profile'];
  await finish();
  expect(sent).toContainEqual({ path: '/users/profile', body: { brand: 'x', firstName: 'Mei' } });
  expect(await Storage._retrieveDataItem('rp_onboarding_data')).toBeNull();
  expect(store.getState().auth.user.firstName).toBe('Mei');
});

test('another country makes the same number wrong or right', () => {
  const form = { ...name, email: 'a@b.co', mobileNumber: '81234567', phoneCode: '+65' };
  const wrong = checkFields({ general: 'something_went_wrong' }, ['mobileNumber'], form, 'TH');
  expect(wrong).toEqual({
    general: 'something_went_wrong',
    mobileNumber: 'invalid_phone_number',
  });
  expect(checkFields(wrong, ['mobileNumber'], form, 'SG')).toEqual({
    general: 'something_went_wrong',
  });
});
