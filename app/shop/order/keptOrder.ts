import { currentBuyer } from '@/core/shop/shopMarket';
import { Storage } from '@/core/storage/Storage';
import { store } from '@/core/store/store';
import { createState } from '@/platform/shared/createState';
import { claimForWindow } from '@/platform/storage/otherWindows';

import { afterEvent, readKeptOrder } from './orderStates';
import type { KeptOrder, OrderEvent } from './orderStates';

// The one order under way of the person who is here, in this market. The device keeps it until it has
// ended, also over a sign-out, and one window of the browser at a time goes on with it.

type Held = { order: KeptOrder; buyer: string; letGo: () => void };

const here = createState<Held | undefined>(undefined);

// It waits for the person who has left, or gone to another market.
store.subscribe(() => {
  const held = here.get();
  if (!held || held.buyer === currentBuyer()) return;
  here.set(undefined);
  held.letGo();
});

export const keptOrder = () => here.get()?.order;

export const useKeptOrder = () => here.use()?.order;

/**
 * The token that a payment goes on with lies with those of the session, and goes with them. The bank is
 * asked only while the checkout is open.
 */
const keep = async (next: Held) => {
  here.set(next);
  const { charge } = next.order;
  const withoutTokens = charge && { ...charge, resumeToken: undefined, bankToken: undefined };
  const inTheOpen = { ...next.order, charge: withoutTokens };
  // Both at once: what is kept last is stored last.
  await Promise.all([
    Storage.storeKeptOrder(next.buyer, inTheOpen),
    charge?.resumeToken && Storage.storeResumeToken(charge.resumeToken),
  ]);
};

const retrieve = async (buyer: string): Promise<KeptOrder | undefined> => {
  const order = readKeptOrder(await Storage.retrieveKeptOrder(buyer));
  if (!order?.charge?.paymentId) return order;
  const resumeToken = (await Storage.readSecret('resumeToken')) ?? undefined;
  return { ...order, charge: { ...order.charge, resumeToken } };
};

/**
 * Takes up what an earlier start, another window or a session that has ended left, or else the new order.
 * False while another window has one, and before it is known who is here.
 */
export const takeUpOrder = async (begun?: KeptOrder): Promise<boolean> => {
  const held = here.get();
  if (held) {
    if (begun) await keep({ ...held, order: begun });
    return true;
  }
  const buyer = currentBuyer();
  const letGo = buyer && (await claimForWindow(`order ${buyer}`));
  if (!buyer || !letGo) return false;
  const stored = await retrieve(buyer);
  const order = stored ? afterEvent(stored, { type: 'restarted' }) : begun;
  if (order && buyer === currentBuyer()) await keep({ order, buyer, letGo });
  else letGo();
  return true;
};

export const forgetOrder = async () => {
  const held = here.get();
  if (!held) return;
  here.set(undefined);
  await Storage.clearKeptOrder(held.buyer);
  held.letGo();
};

/** Gives the order as the event leaves it. */
export const changeOrder = async (event: OrderEvent) => {
  const held = here.get();
  if (!held) return undefined;
  const order = afterEvent(held.order, event);
  if (order !== held.order) await keep({ ...held, order });
  return order;
};
