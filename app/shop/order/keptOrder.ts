import { useSyncExternalStore } from 'react';

import { fieldOf, isRecord } from '@/core/records/readRecord';
import { currentSession } from '@/core/requests/session/session';
import { Storage } from '@/core/storage/Storage';
import { store } from '@/core/store/store';

import { afterEvent, nextSteps } from './orderStates';
import type { KeptOrder, OrderEvent } from './orderStates';

// The one order under way. It is kept on the device until it has ended, and is its person's alone.

let held: { order: KeptOrder; session: number } | undefined;
/** Whether the device has it too. */
let isStored = false;
const listeners = new Set<() => void>();

export const keptOrder = () => (held?.session === currentSession() ? held.order : undefined);

const hold = (order: KeptOrder | undefined) => {
  held = order && { order, session: currentSession() };
  listeners.forEach((listener) => listener());
};

/** Nothing is sent before it is kept. */
export const keepOrder = async (order: KeptOrder) => {
  hold(order);
  isStored = await Storage.storeKeptOrder(order);
};

export const forgetOrder = async () => {
  if (!keptOrder()) return;
  hold(undefined);
  await Storage._clearDataItem('kept_order');
};

/** Gives the order as the event leaves it. */
export const changeOrder = async (event: OrderEvent) => {
  const before = keptOrder();
  if (!before) return undefined;
  const order = afterEvent(before, event);
  if (order !== before) await keepOrder(order);
  return order;
};

const isKeptOrder = (value: unknown): value is KeptOrder =>
  isRecord(value) &&
  Object.keys(nextSteps).includes(String(value.state)) &&
  Array.isArray(fieldOf(value.purchase, 'rows')) &&
  Array.isArray(fieldOf(value.purchase, 'couponCodes'));

const storedOrder = async () => {
  const stored = await Storage.retrieveKeptOrder();
  return isKeptOrder(stored) ? stored : undefined;
};

/** Takes up what an earlier start of the app has left. False where that has to wait. */
export const restoreOrder = async () => {
  const session = currentSession();
  const stored = await storedOrder();
  if (!stored || keptOrder() || session !== currentSession()) return true;
  // Its products go back to the cart of their own country, which a start may learn late.
  const { countryCode } = store.getState().auth.countryDetails;
  if (stored.purchase.countryCode !== countryCode) return false;
  hold(stored);
  await changeOrder({ type: 'restarted' });
  return true;
};

/** Another window of the browser may have given the order up, and filled the cart again. */
export const isStillOurs = async () => {
  if (!isStored) return true;
  const [stored, kept] = [await storedOrder(), keptOrder()];
  return stored?.state === kept?.state && stored?.order?.id === kept?.order?.id;
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const useKeptOrder = () => useSyncExternalStore(subscribe, keptOrder, keptOrder);
