import { navigateTo } from '@/core/navigation/navigationService';
import { Storage } from '@/core/storage/Storage';
import { showSystemAlert } from '@/platform/modals/systemAlert';

import { apiCall } from './apiCall';

jest.mock('@/core/logging/developerConsole');
jest.mock('@/core/analytics/analytics', () => ({ handleLogout: jest.fn() }));
jest.mock('@/platform/modals/systemAlert', () => ({ showSystemAlert: jest.fn() }));
jest.mock('@/core/navigation/navigationService', () => ({ navigateTo: jest.fn() }));

test('a guest who is refused ends no session that the keychain may still hold', async () => {
  await Storage._storeUserTokenAsync('unread');
  const text = async () => '{"message":"Unauthorized"}';
  jest.spyOn(globalThis, 'fetch').mockResolvedValue({ status: 401, text } as Response);
  await apiCall({ API_CALL: { method: 'GET' }, url: '/device' });
  await new Promise(setImmediate);
  expect(await Storage._retrieveUserToken()).toBe('Bearer unread');
  expect(showSystemAlert).toHaveBeenCalledTimes(1);
  expect(navigateTo).not.toHaveBeenCalled();
});
