import type { PreferredSlot } from '@/core/records/PreferredSlot';
import { fieldOf, listOf } from '@/core/records/readRecord';
import { heldVisit } from '@/core/requests/leadRequests';
import { Storage } from '@/core/storage/Storage';
import { store } from '@/core/store/store';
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

/** They were picked to take the place of one visit, and lapse with it. */
export const storePickedSlots = (slots: readonly PreferredSlot[], visit = heldVisit()) =>
  Storage.storeApptSlots(slots.map((slot) => ({ ...slot, visit })));

/**
 * What was picked in place of the visit that the lead has, and not yet sent. Slots may be stored without their
 * visit: those count for one that was missed, and never for one that people may still come to.
 */
export const readStoredSlots = async () => {
  const stored = slotsStillAhead(await Storage.retrieveApptSlots());
  const visit = heldVisit();
  const isMissed = store.getState().alignerAcquisition.appointmentStatus === 'No Show';
  return stored.filter((slot) => {
    const pickedFor = fieldOf(slot, 'visit');
    return pickedFor === undefined ? isMissed : pickedFor === visit;
  });
};
