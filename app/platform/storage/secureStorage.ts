import {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  deleteItemAsync,
  getItemAsync,
  setItemAsync,
} from 'expo-secure-store';

import type { KeyValueStorage } from './deviceStorage';

// An iPhone may start the app while it is locked, for a push: what is kept must be readable then too. To
// another phone it does not move, also not with a backup.
const options = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

// An update of Android can spoil the key that it keeps for the app. The package would never make a new one, but
// has another for each name.
const withOtherKey = { ...options, keychainService: 'other' };

/** The phone's keychain. Keys may hold letters, digits, ".", "-" and "_". */
export const secureStorage: KeyValueStorage = {
  getItem: async (key) => (await getItemAsync(key)) ?? getItemAsync(key, withOtherKey),
  setItem: async (key, value) => {
    try {
      await setItemAsync(key, value, options);
    } catch {
      await setItemAsync(key, value, withOtherKey);
      // It would be read first.
      await deleteItemAsync(key);
    }
  },
  removeItem: async (key) => {
    await Promise.all([deleteItemAsync(key), deleteItemAsync(key, withOtherKey)]);
  },
};
