import { deviceStorage } from '@/platform/storage/deviceStorage';
import { secureStorage } from '@/platform/storage/secureStorage';

import { Storage } from './Storage';
import type { StorageKey } from './Storage';

jest.mock('@/core/logging/developerConsole');

test.each([
  [true, true],
  [false, false],
  ['seen', 'seen'],
  [JSON.stringify({ step: 2 }), { step: 2 }],
  ['12345', 12345],
  ['12345678901234567890', '12345678901234567890'],
])('a flag stored as %j reads as %j', async (stored, read) => {
  expect(await Storage._storeDataItem('rp_onboarding_data', stored)).toBe(true);
  expect(await Storage._retrieveDataItem('rp_onboarding_data')).toEqual(read);
});

test('only known flags are stored', async () => {
  expect(await Storage._storeDataItem('userToken' as StorageKey, 'x')).toBe(false);
  expect(await Storage._retrieveUserToken()).toBeNull();
});

test('records come back, and what is no record reads as nothing', async () => {
  await Storage.storeApptSlots('');
  expect(await Storage.retrieveApptSlots()).toBe('');
  await Storage._storeDataItem('OBT_details', 'no record');
  expect(await Storage.retrieveOBTDetails()).toBeNull();
  expect(await Storage._retrieveDataItem('OBT_details')).toBe('no record');
});

test('the tokens lie in the secure store alone', async () => {
  await Storage._storeUserTokenAsync('abc');
  await Storage.storeRefreshToken('def');
  expect(await Storage._retrieveUserToken()).toBe('Bearer abc');
  expect(await secureStorage.getItem('refreshToken')).toBe('def');
  expect(await deviceStorage.getItem('userToken')).toBeNull();
  expect(await deviceStorage.getItem('refreshToken')).toBeNull();
});

test('what a full device does not take holds as long as the app runs', async () => {
  const [order, other] = [{ sentAt: 1 }, { sentAt: 2 }];
  const refuse = (method: 'setItem' | 'removeItem') =>
    jest.spyOn(deviceStorage, method).mockRejectedValueOnce(new Error('full'));
  const kept = () => Storage.retrieveKeptOrder('wira SG');

  refuse('setItem');
  expect(await Storage._storeDataItem('OBT_stage', 2)).toBe(false);
  expect(await Storage._retrieveDataItem('OBT_stage')).toBe(2);
  await Storage._clearStorage();
  expect(await Storage._retrieveDataItem('OBT_stage')).toBeNull();

  refuse('setItem');
  await Storage.storeKeptOrder('wira SG', order);
  await Storage._clearStorage();
  expect(await kept()).toEqual(order);
  await Storage.storeKeptOrder('wira SG', other);
  expect(await kept()).toEqual(other);
  refuse('removeItem');
  await Storage.clearKeptOrder('wira SG');
  expect(await kept()).toBeNull();
  // As another window does.
  await deviceStorage.setItem('kept_order wira SG', JSON.stringify(order));
  expect(await kept()).toEqual(order);
});

test('a session end goes on after an entry that cannot be removed', async () => {
  await Storage._storeLanguage('th');
  await Storage._storeUserTokenAsync('abc');
  await Storage.storeRefreshToken('def');
  jest.spyOn(deviceStorage, 'removeItem').mockRejectedValueOnce(new Error('broken'));
  expect(await Storage._clearStorage()).toBe(false);
  expect(await Storage._retrieveUserToken()).toBeNull();
  expect(await Storage.retrieveRefreshToken()).toBeNull();
  expect(await Storage._retrieveLanguage()).toBe('th');
});

test('an order waits for its person over a session end, but not for good', async () => {
  const day = 24 * 60 * 60_000;
  await Storage.storeKeptOrder('wira SG', { sentAt: Date.now() - day });
  await Storage.storeKeptOrder('mei HK', { sentAt: Date.now() - 8 * day });
  await Storage._clearStorage();
  expect(await Storage.retrieveKeptOrder('wira SG')).not.toBeNull();
  expect(await Storage.retrieveKeptOrder('mei HK')).toBeNull();
});
