/** @jest-environment node */
import { lineAccessTokenFor } from './lineAccounts';
import { issueRecaptchaToken } from './recaptchaTokens';
import { backendForTests } from './testBackend';

const backend = backendForTests();
const { ask, signIn } = backend;
beforeEach(() => ask('POST', '/dev/reset'));

const profile = '/ums/v1/users/profile';
const byEmail = { email: 'wira@example.com', type: 'EMAIL', fallback: false };
const requestCode = (body: object = byEmail) =>
  ask('POST', '/ums/v2/auth/generate-otp/signin', { ...body, recaptcha: issueRecaptchaToken() });
const lastCode = async () => (await ask('GET', '/dev/codes')).body[0].code;

test('a one-time password signs in once, and a later one replaces it', async () => {
  await requestCode();
  const first = await lastCode();
  await requestCode();
  const second = await lastCode();
  const validate = (otp: string) =>
    ask('POST', '/ums/v1/auth/validate-otp/signin', { ...byEmail, countryId: 'SG', otp });

  if (first !== second) expect((await validate(first)).body.errors.errorCode).toBe('INVALID_OTP');
  const { idToken } = (await validate(second)).body.data;
  expect((await ask('GET', profile, undefined, idToken)).body.data.firstName).toBe('Wira');
  expect((await validate(second)).status).toBe(400);
});

test.each([
  [{ type: 'EMAIL', email: 'nobody@example.com' }, 'USER_WITH_EMAIL_NOT_FOUND'],
  [{ type: 'EMAIL', email: 'nobody' }, 'VALIDATION_ERROR'],
  [{ type: 'MOBILE', isdCode: '+65', phoneNumber: '123' }, 'INVALID_PHONENUMBER'],
  [{ type: 'MOBILE', isdCode: '+65', phoneNumber: '98765432' }, 'USER_WITH_PHONENUMBER_NOT_FOUND'],
])('asking for a code with %j is refused with %s', async (body, errorCode) => {
  expect((await requestCode(body)).body.errors.errorCode).toBe(errorCode);
});

test('a code is sent for a reCAPTCHA token, and each token counts once', async () => {
  const recaptcha = issueRecaptchaToken();
  const request = (token: string) =>
    ask('POST', '/ums/v2/auth/generate-otp/signin', { ...byEmail, recaptcha: token });
  expect((await request(recaptcha)).status).toBe(200);
  expect((await request(recaptcha)).body.errors.errorCode).toBe('INVALID_RECAPTCHA');
  expect((await request('made-up')).status).toBe(400);
});

test('a new person registers by SMS; their address is then taken', async () => {
  const contact = { email: 'new@example.com', phoneNumber: '98765432', isdCode: '+65' };
  const register = () =>
    ask('POST', '/ums/v2/auth/generate-otp/register?countrycode=SG', {
      ...contact,
      type: 'MOBILE',
      recaptcha: issueRecaptchaToken(),
    });
  expect((await register()).status).toBe(200);
  const { body } = await ask('POST', '/ums/v1/auth/validate-otp/register', {
    ...contact,
    firstName: 'Nur',
    lastName: 'Lee',
    type: 'MOBILE',
    countryId: 'SG',
    otp: await lastCode(),
  });
  const person = (await ask('GET', profile, undefined, body.data.idToken)).body.data;
  expect(person).toMatchObject({ email: 'new@example.com', roles: ['CUSTOMER'], countryId: 'SG' });
  expect((await register()).body.errors.errorCode).toBe('USER_WITH_EMAIL_ALREADY_EXIST');
});

test('an expired session is refreshed once with each refresh token', async () => {
  const { idToken, refreshToken } = (await ask('POST', '/dev/sign-in', { person: 'wira' })).body;
  await ask('POST', '/dev/expire-sessions');
  const expired = await ask('GET', profile, undefined, idToken);
  expect(expired).toEqual({ status: 401, body: { message: 'The incoming token has expired' } });

  const refresh = () => ask('POST', '/ums/v1/auth/refresh', { refreshToken }, idToken);
  const renewed = (await refresh()).body.data;
  expect((await ask('GET', profile, undefined, renewed.idToken)).status).toBe(200);
  expect((await refresh()).status).toBe(400);
  // Requests that were under way with the old token still hear that it expired, not that it is wrong.
  expect((await ask('GET', profile, undefined, idToken)).body).toEqual(expired.body);

  await ask('POST', '/ums/v1/auth/logout', undefined, renewed.idToken);
  expect((await ask('GET', profile, undefined, renewed.idToken)).body.message).toBe('Unauthorized');
});

test('a profile takes a name but neither a blank one, a foreign number nor another role', async () => {
  const token = await signIn('wira');
  const change = (fields: object) => ask('PATCH', profile, fields, token);
  expect((await change({ appFirstName: 'Will' })).body.data.appFirstName).toBe('Will');
  expect((await change({ appFirstName: ' ' })).body.errors.validationErrors[0].property).toBe(
    'appFirstName',
  );
  expect((await change({ isdCode: '+65', phoneNumber: '91234567' })).status).toBe(409);
  expect((await change({ roles: ['DOCTOR'] })).status).toBe(400);
});

test('a LINE account signs in once it is linked to somebody', async () => {
  const accessToken = lineAccessTokenFor('line-aisyah');
  const lineSignIn = () => ask('POST', '/ums/v1/auth/login/line', { accessToken });
  expect((await lineSignIn()).status).toBe(404);
  const link = async (id: string) =>
    ask('PATCH', `/ums/v1/users/${id}/line`, { accessToken }, await signIn('aisyah'));
  expect((await link('wira')).status).toBe(403);
  await link('aisyah');
  const { idToken } = (await lineSignIn()).body.data;
  expect((await ask('GET', profile, undefined, idToken)).body.data.id).toBe('aisyah');
});
