import { AppConfig } from '@/core/config/AppConfig';
import { beginSession } from '@/core/requests/session/session';
import { setCookie } from '@/platform/webPages/cookies';

import { getCookieName, writeSessionCookie } from './sessionCookie';

jest.mock('@/platform/webPages/cookies', () => ({ setCookie: jest.fn() }));

test('the cookie carries the bare token, safely and for a month; without a session there is none', async () => {
  await writeSessionCookie();
  expect(setCookie).not.toHaveBeenCalled();

  await beginSession({ idToken: 'token-1', refreshToken: 'r' });
  await writeSessionCookie();
  const [origin, cookie] = jest.mocked(setCookie).mock.lastCall ?? [];
  expect(origin).toBe(AppConfig.BASE_URL);
  expect(cookie).toMatchObject({ name: 'dev-AuthToken', value: 'token-1', secure: true });
  const days = (Number(cookie?.expires) - Date.now()) / 86_400_000;
  expect(days).toBeGreaterThan(27);
  expect(days).toBeLessThan(32);
});

test('production has the plain name', () => {
  jest.replaceProperty(AppConfig, 'ENVIRONMENT_NAME', 'production');
  expect(getCookieName()).toBe('AuthToken');
});
