import { idIn } from '@/core/records/Id';
import type { Id } from '@/core/records/Id';
import {
  eitherOf,
  flag,
  listReader,
  needed,
  number,
  recordReader,
  text,
} from '@/core/records/recordReader';
import type { RecordIn } from '@/core/records/recordReader';
import { mayStillArrive } from '@/core/requests/sendOnce';

/** What a payment has to know of its order. */
const readPlacedOrder = recordReader('PlacedOrder', {
  id: needed(idIn),
  /** Empty where nothing tells it. */
  customerId: needed(eitherOf(idIn, text)),
  currency: needed(text),
  totalAmount: needed(number),
});
export type PlacedOrder = RecordIn<typeof readPlacedOrder>;

const contents = {
  rows: needed(
    listReader(
      recordReader('Purchase.rows', {
        productId: needed(idIn),
        name: text,
        quantity: needed(number),
        isGift: flag,
      }),
    ),
  ),
  couponCodes: needed(listReader(text)),
};

/** What an order that stays unpaid has taken out of the cart. */
export const readMissing = recordReader('Missing', contents);
export type Missing = RecordIn<typeof readMissing>;

/** What the person agreed to, as far as it tells the order apart and fills the cart again. */
const readPurchase = recordReader('Purchase', {
  ...contents,
  /** The server's name for the way to pay. */
  paymentMode: needed(text),
  /** It waits for a card. Any other order needs nothing more. */
  isCharged: needed(flag),
  /** The orders that there were before. */
  knownOrders: needed(listReader(text)),
});
export type Purchase = RecordIn<typeof readPurchase>;

/** A charge under way. */
const readCharge = recordReader('Charge', {
  sentAt: needed(number),
  /** The provider has it, and waits for the bank. */
  isPending: flag,
  /** With these its end can be asked for. */
  paymentId: idIn,
  resumeToken: text,
  /** What the server wants the bank asked with. It stays the same when the page answers with a token to go on with. */
  bankToken: text,
});
export type Charge = RecordIn<typeof readCharge>;

export type OrderState =
  /** Sent to the server, without an answer yet. */
  | 'placing'
  /** It exists and waits for a card. None has been charged. */
  | 'placed'
  /** A card was sent for it. */
  | 'paying'
  /** An answer was lost: it may exist or, once it has its number, be paid. */
  | 'unclear'
  /** Nothing is left to do: by card it is paid, and cash is paid at the door. */
  | 'paid'
  /** There is none, and the cart is as it was. */
  | 'refused'
  /** It is nowhere to be found, and its items are not in the cart either. */
  | 'lost'
  /** It stays unpaid for good, and what it took out of the cart goes back there. */
  | 'givenUp';

export type OrderEvent =
  | { type: 'ordered'; order: PlacedOrder }
  | { type: 'notOrdered' }
  | { type: 'lost' }
  | { type: 'cardSent'; at: number }
  /** The provider waits for the bank. With both, the person can answer it and its end be asked for. */
  | { type: 'pending'; paymentId?: Id; resumeToken?: string }
  /** The page has asked the bank, and its end is asked for by another token. */
  | { type: 'bankAsked'; resumeToken: string }
  /** The provider no longer waits for the bank, and the order soon shows what came of it. */
  | { type: 'bankAnswered'; at: number }
  /** The server would not charge the card. An earlier try that it took shows in the order. */
  | { type: 'turnedDown' }
  | { type: 'paid' }
  | { type: 'notPaid'; isByChoice?: boolean }
  /** The shop takes no payment for it any more. */
  | { type: 'cancelled' }
  /** The answer to the order, or to its charge, was lost or tells nothing. `isOver`: nothing more can arrive. */
  | { type: 'unheard'; isOver?: boolean }
  /** The checkout was closed. */
  | { type: 'left' }
  /** It was taken up again, and whatever was under way has no answer any more. */
  | { type: 'restarted' };

/** What is to be done in a state; where nothing is, an answer or the person is waited for. */
export const nextSteps = {
  placing: 'wait',
  placed: 'wait',
  paying: 'wait',
  unclear: 'find out',
  paid: 'confirm',
  refused: 'forget',
  lost: 'warn',
  givenUp: 'fill the cart',
} as const satisfies Record<OrderState, string>;

const isState = (word: unknown): word is OrderState =>
  typeof word === 'string' && Object.hasOwn(nextSteps, word);

export const readKeptOrder = recordReader('KeptOrder', {
  state: needed((sent) => (isState(sent) ? sent : undefined)),
  purchase: needed(readPurchase),
  sentAt: needed(number),
  order: readPlacedOrder,
  /** No card has failed for it yet. */
  isFirstTry: flag,
  charge: readCharge,
  /** The server was through with the request for it, and only did not say how it ended. */
  isOver: flag,
  /** Nobody is at its checkout any more: it cannot be paid now. */
  isLeft: needed(flag),
});
export type KeptOrder = RecordIn<typeof readKeptOrder>;

/** Whoever left while a card was charged still waits for its end: such an order keeps the charge until that is told. */
const unpaid = (kept: KeptOrder): KeptOrder =>
  kept.isLeft ? { ...kept, state: 'givenUp' } : { ...kept, charge: undefined, state: 'placed' };

const whenOrdered = (kept: KeptOrder, event: OrderEvent): KeptOrder => {
  switch (event.type) {
    case 'ordered': {
      const ordered = { ...kept, order: event.order, isFirstTry: true };
      return kept.purchase.isCharged ? unpaid(ordered) : { ...ordered, state: 'paid' };
    }
    case 'notOrdered':
      return { ...kept, state: 'refused' };
    case 'lost':
      return { ...kept, state: 'lost' };
    case 'unheard':
      return { ...kept, state: 'unclear', isOver: event.isOver };
    default:
      return kept;
  }
};

const whenCharged = (kept: KeptOrder, event: OrderEvent): KeptOrder => {
  switch (event.type) {
    case 'paid':
      return { ...kept, charge: undefined, state: 'paid' };
    case 'notPaid':
      return unpaid({ ...kept, isFirstTry: false });
    case 'cancelled':
      return { ...kept, state: 'givenUp' };
    case 'pending': {
      const { paymentId, resumeToken } = event;
      const charge = { sentAt: kept.sentAt, ...kept.charge, isPending: true };
      if (!paymentId || !resumeToken) return { ...kept, state: 'unclear', charge };
      // A token that is known is no new question, and the page may have answered the old one. After a restart only
      // the server knows what the bank asks.
      const isKnown =
        charge.bankToken && [charge.resumeToken, charge.bankToken].includes(resumeToken);
      const tokens = isKnown ? {} : { resumeToken, bankToken: resumeToken };
      return { ...kept, charge: { ...charge, paymentId, ...tokens } };
    }
    case 'bankAsked':
      return { ...kept, charge: kept.charge && { ...kept.charge, resumeToken: event.resumeToken } };
    case 'turnedDown':
      return { ...kept, state: 'unclear', charge: undefined };
    case 'bankAnswered':
      return { ...kept, state: 'unclear', charge: { sentAt: event.at } };
    case 'unheard':
      return { ...kept, state: 'unclear' };
    default:
      return kept;
  }
};

const whenAnswered = (kept: KeptOrder, event: OrderEvent): KeptOrder => {
  switch (kept.state) {
    case 'placing':
      return whenOrdered(kept, event);
    case 'paying':
      return whenCharged(kept, event);
    case 'unclear':
      return kept.order ? whenCharged(kept, event) : whenOrdered(kept, event);
    case 'placed':
      if (event.type === 'cardSent')
        return { ...kept, state: 'paying', charge: { sentAt: event.at } };
      return event.type === 'paid' || event.type === 'cancelled' ? whenCharged(kept, event) : kept;
    default:
      return kept;
  }
};

/** An event that does not fit the state, such as an answer that comes late, changes nothing. */
export const afterEvent = (kept: KeptOrder, event: OrderEvent): KeptOrder => {
  if (event.type !== 'left' && event.type !== 'restarted') return whenAnswered(kept, event);
  const left = { ...kept, isLeft: true };
  if (kept.state === 'placed') return unpaid(left);
  return event.type === 'restarted' ? whenAnswered(left, { type: 'unheard' }) : left;
};

/** Within it the bank has been answered, or its question has lapsed. */
const PENDING_FOR = 60 * 60_000;

/** Whether the charge can still go through, although the order waits for its payment. */
export const mayStillBeCharged = (charge: Charge | undefined, now: number) => {
  if (!charge) return false;
  const { sentAt, isPending } = charge;
  return isPending ? Math.abs(now - sentAt) <= PENDING_FOR : mayStillArrive(sentAt, now);
};

/** Another purchase now could be a second payment for the same things, or lack what is on its way back. */
export const holdsUpCheckout = ({ state, order, isLeft }: KeptOrder) =>
  isLeft && state !== 'refused' && !(state === 'unclear' && !order);
