import { fieldOf, isRecord } from '@/core/records/readRecord';

import { initialAuthState } from './slices/auth';

const isListOrNone = (value: unknown) =>
  value === undefined || value === null || (Array.isArray(value) && !value.includes(null));
const isRecordOrNone = (value: unknown) => value === null || isRecord(value);

/** For the fields whose first value does not show their shape. */
const checks: Readonly<Record<string, (value: unknown) => boolean>> = {
  user: (user) =>
    isRecord(user) &&
    ['roles', 'tags', 'shippingAddresses'].every((list) => isListOrNone(user[list])),
  treatment: isRecordOrNone,
  current_survey: isRecordOrNone,
  allTreatment: isListOrNone,
  user_activities: isListOrNone,
  photos: isListOrNone,
  unsent: isListOrNone,
  media: isListOrNone,
};

const isSound = (name: string, value: unknown) => {
  const check = checks[name];
  if (check) return check(value);
  const first = fieldOf(initialAuthState, name);
  if (Array.isArray(first)) return Array.isArray(value) && isListOrNone(value);
  return !isRecord(first) || isRecord(value);
};

/** A saved slice without the fields that screens would break on. The others stay: they may hold photos. */
export const soundFields = (slice: unknown) =>
  Object.fromEntries(
    Object.entries(isRecord(slice) ? slice : {}).filter(([name, value]) => isSound(name, value)),
  );
