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

/** The phone's keychain. Keys may hold letters, digits, ".", "-" and "_". */
export const secureStorage: KeyValueStorage = {
  getItem: (key) => getItemAsync(key),
  setItem: (key, value) => setItemAsync(key, value, options),
  removeItem: (key) => deleteItemAsync(key),
};
