import type * as Phone from './secureStorage';
import { isRecord } from '../shared/records';

// A browser has no keychain: the values lie together in one entry of its storage, apart from what
// the app writes there in the open.
export const ENTRY = 'secure_storage';

const readAll = (): Map<string, string> => {
  try {
    const values: unknown = JSON.parse(localStorage.getItem(ENTRY) ?? '{}');
    const entries = isRecord(values) ? Object.entries(values) : [];
    return new Map(
      entries.flatMap(([key, value]) => (typeof value === 'string' ? [[key, value]] : [])),
    );
  } catch {
    return new Map();
  }
};

const change = (apply: (values: Map<string, string>) => void) => {
  const values = readAll();
  apply(values);
  localStorage.setItem(ENTRY, JSON.stringify(Object.fromEntries(values)));
};

export const secureStorage: typeof Phone.secureStorage = {
  getItem: async (key) => readAll().get(key) ?? null,
  setItem: async (key, value) => change((values) => values.set(key, value)),
  removeItem: async (key) => change((values) => values.delete(key)),
};
