import { randomUUID } from 'expo-crypto';

/** A new key for what has none of its own. That of a row is made with its record, not while drawing. */
export const keyGenerator = (prefix: string) => prefix + randomUUID();
