import type { PreferredSlot } from '@/core/records/PreferredSlot';
import { fieldOf, listOf } from '@/core/records/readRecord';
import { Storage } from '@/core/storage/Storage';
import { today } from '@/core/time/days';

const isTime = (value: unknown) =>
  ['hr', 'min', 'ampm'].every((name) => typeof fieldOf(value, name) === 'string');

const isPreferredSlot = (value: unknown): value is PreferredSlot =>
  typeof fieldOf(value, 'date') === 'string' &&
  isTime(fieldOf(value, 'start')) &&
  isTime(fieldOf(value, 'end'));

/** Slots that were picked earlier, without those whose day has passed since. */
export const slotsStillAhead = (slots: unknown) =>
  listOf(slots, isPreferredSlot).filter(({ date }) => date >= today());

/** What was picked for the clinic visit before the treatment, and not yet sent. */
export const readStoredSlots = async () => slotsStillAhead(await Storage.retrieveApptSlots());
