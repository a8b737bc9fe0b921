import type * as ReactNative from 'react-native';

import type * as Session from '@/core/requests/session/resetData';

import type * as Module from './loginWithLine';

const showMessage = jest.fn();
const leftLine = jest.fn();
jest.mock('@/core/analytics/analytics', () => ({ handleLogout: jest.fn() }));

type Refusal = { code: string; message: string };

/** The SDK's own scripts run. Its native half has one sign-in at a time, and refuses a second one. */
const phoneWith = (refusal?: Refusal) => {
  const refuse = (code: string, message: string) => Object.assign(new Error(message), { code });
  let isRunning = false;
  const native = {
    setup: async () => null,
    login: async () => {
      if (isRunning) throw refuse('LOGIN_IN_PROGRESS', 'A login is already in progress');
      isRunning = true;
      await new Promise((resolve) => setTimeout(resolve, 50));
      isRunning = false;
      if (refusal) throw refuse(refusal.code, refusal.message);
      return { accessToken: { accessToken: 'from LINE' } };
    },
    logout: async () => leftLine(),
  };
  jest.resetModules();
  showMessage.mockClear();
  jest.doMock('@/core/messages/showMessage', () => ({ showMessage }));
  process.env.EXPO_PUBLIC_SDKS = '{"ios":{"line":"LineLogin"}}';
  process.env.EXPO_PUBLIC_STAND_INS_URL = '';
  jest.requireActual<typeof ReactNative>('react-native').NativeModules.LineLogin = native;
  return jest.requireActual<typeof Module>('./loginWithLine').loginWithLine;
};

test('a double tap signs in once and shows no error, and a later tap opens the page again', async () => {
  const loginWithLine = phoneWith();
  const twice = await Promise.all([loginWithLine(), loginWithLine()]);
  expect(twice).toEqual(['from LINE', undefined]);
  expect(showMessage).not.toHaveBeenCalled();
  expect(await loginWithLine()).toBe('from LINE');
});

test.each([
  ['CANCEL', 'The sign-in with LINE was cancelled.'],
  ['LOGIN_CANCELLED', 'The sign-in with LINE was cancelled.'],
  ['3003', 'The sign-in with LINE was cancelled.'],
  ['NETWORK_ERROR', expect.stringContaining('Something went wrong')],
])(
  'of a sign-in that ends with %s, people read no text for developers',
  async (code, description) => {
    const loginWithLine = phoneWith({ code, message: 'java.net.UnknownHostException' });
    expect(await loginWithLine()).toBeUndefined();
    expect(showMessage).toHaveBeenCalledWith(expect.objectContaining({ description }));
  },
);

test('a sign-out ends what LINE has left on the phone', async () => {
  phoneWith();
  await jest.requireActual<typeof Session>('@/core/requests/session/resetData').resetData();
  await new Promise((resolve) => setTimeout(resolve));
  expect(leftLine).toHaveBeenCalledTimes(1);
});
