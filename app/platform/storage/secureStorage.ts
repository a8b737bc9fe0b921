import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { KeyValueStorage } from './deviceStorage';

/** The phone's keychain. Keys may hold letters, digits, ".", "-" and "_". */
export const secureStorage: KeyValueStorage = {
  getItem: (key) => getItemAsync(key),
  setItem: (key, value) => setItemAsync(key, value),
  removeItem: (key) => deleteItemAsync(key),
};
