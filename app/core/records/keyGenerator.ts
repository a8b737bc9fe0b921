import { randomUUID } from 'expo-crypto';

/** A key for a row whose record has none; make it with the record, not while drawing. */
export const keyGenerator = (prefix: string) => prefix + randomUUID();
