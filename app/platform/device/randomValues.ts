import { getRandomValues, randomUUID } from 'expo-crypto';

/** Phones lack the browser's `crypto`, with which SDKs make their ids: call this before loading one. */
export const provideRandomValues = () => {
  if (!('crypto' in globalThis))
    Object.defineProperty(globalThis, 'crypto', { value: { getRandomValues, randomUUID } });
};
