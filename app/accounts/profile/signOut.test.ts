import { Storage } from '@/core/storage/Storage';
import { navigateTo } from '@/core/navigation/navigationService';

import { signOutUser } from './signOut';

jest.mock('@/core/logging/developerConsole');
jest.mock('@/core/analytics/analytics', () => ({ handleLogout: jest.fn() }));
jest.mock('@/core/navigation/navigationService', () => ({ navigateTo: jest.fn() }));
jest.mock('@/platform/modals/systemAlert', () => ({ showSystemAlert: jest.fn() }));

const fetched = jest.spyOn(globalThis, 'fetch');
const reply = (status: number, body: object) =>
  ({ status, text: async () => JSON.stringify(body) }) as Response;

test.each([
  ['the server agrees', reply(200, {}), true],
  ['the server no longer knows the person', reply(404, { message: 'User does not exist.' }), true],
  ['the server fails', reply(500, { message: 'Try later' }), false],
])('signing out when %s', async (_case, answer, isSignedOut) => {
  const requests: string[] = [];
  fetched.mockImplementation(async (address, options) => {
    requests.push(`${options?.method} ${String(address).split('/').at(-1)}`);
    return String(address).endsWith('/logout') ? answer : reply(200, {});
  });
  await Storage._storeUserTokenAsync('abc');
  jest.mocked(navigateTo).mockClear();

  await signOutUser();

  expect(await Storage._retrieveUserToken()).toBe(isSignedOut ? null : 'Bearer abc');
  expect(navigateTo).toHaveBeenCalledTimes(isSignedOut ? 1 : 0);
  // Who stays is to go on getting push messages.
  expect(requests).toEqual([
    'DELETE device',
    'POST logout',
    ...(isSignedOut ? [] : ['POST device']),
  ]);
});
