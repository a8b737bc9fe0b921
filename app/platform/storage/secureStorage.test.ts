import * as keychain from 'expo-secure-store';

import { secureStorage } from './secureStorage';

test('where Android has spoilt its key, another one keeps the secrets', async () => {
  const values = new Map([['own userToken', 'from before']]);
  const placeOf = (key: string, options?: keychain.SecureStoreOptions) =>
    `${options?.keychainService ?? 'own'} ${key}`;
  const isSpoilt = (place: string) => place.startsWith('own');
  jest.mocked(keychain.getItemAsync).mockImplementation(async (key, options) => {
    const place = placeOf(key, options);
    if (isSpoilt(place) && values.has(place)) throw new Error('could not decrypt');
    return values.get(place) ?? null;
  });
  jest.mocked(keychain.setItemAsync).mockImplementation(async (key, value, options) => {
    const place = placeOf(key, options);
    if (isSpoilt(place)) throw new Error('could not encrypt');
    values.set(place, value);
  });
  jest
    .mocked(keychain.deleteItemAsync)
    .mockImplementation(async (key, options) => void values.delete(placeOf(key, options)));

  await expect(secureStorage.getItem('userToken')).rejects.toThrow('decrypt');
  await secureStorage.setItem('userToken', 'new');
  expect(await secureStorage.getItem('userToken')).toBe('new');
  await secureStorage.removeItem('userToken');
  expect(await secureStorage.getItem('userToken')).toBeNull();
});
