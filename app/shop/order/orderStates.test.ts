import {
  afterEvent,
  holdsUpCheckout,
  mayStillBeCharged,
  nextSteps,
  readKeptOrder,
} from './orderStates';
import type { KeptOrder, OrderEvent, OrderState } from './orderStates';

const order = { id: '7', customerId: 'wira', currency: 'SGD', totalAmount: 54 };
const placing: KeptOrder = {
  state: 'placing',
  purchase: { rows: [], couponCodes: [], paymentMode: 'card', isCharged: true, knownOrders: [] },
  sentAt: 0,
  isLeft: false,
};
const charge = { sentAt: 0 };

const records = {
  placing,
  'placing, unheard': { ...placing, state: 'unclear' },
  placed: { ...placing, state: 'placed', order },
  paying: { ...placing, state: 'paying', order, charge },
  'paying, unheard': { ...placing, state: 'unclear', order, charge },
  paid: { ...placing, state: 'paid', order },
  refused: { ...placing, state: 'refused' },
  givenUp: { ...placing, state: 'givenUp', order, isLeft: true },
} satisfies Record<string, KeptOrder>;

const allEvents: OrderEvent[] = [
  { type: 'ordered', order },
  { type: 'notOrdered' },
  { type: 'lost' },
  { type: 'cardSent', at: 1 },
  { type: 'pending' },
  { type: 'bankAsked', resumeToken: 't' },
  { type: 'bankAnswered', at: 1 },
  { type: 'turnedDown' },
  { type: 'paid' },
  { type: 'notPaid' },
  { type: 'cancelled' },
  { type: 'unheard' },
  { type: 'left' },
  { type: 'restarted' },
];

// "." changes nothing. The columns are the events in their order above.
const table: Record<keyof typeof records, string> = {
  placing: 'placed refused lost . . . . . . . . unclear . unclear',
  'placing, unheard': 'placed refused lost . . . . . . . . . . .',
  placed: '. . . paying . . . . paid . givenUp . givenUp givenUp',
  paying: '. . . . unclear . unclear unclear paid placed givenUp unclear . unclear',
  'paying, unheard': '. . . . . . . . paid placed givenUp . . .',
  paid: '. . . . . . . . . . . . . .',
  refused: '. . . . . . . . . . . . . .',
  givenUp: '. . . . . . . . . . . . . .',
};

test.each(Object.entries(table))('%s: %s', (name, row) => {
  const before: KeptOrder = records[name as keyof typeof records];
  const expected = row.split(' ').map((state) => (state === '.' ? before.state : state));
  expect(allEvents.map((event) => afterEvent(before, event).state)).toEqual(expected);
});

const run = (from: KeptOrder, ...names: OrderEvent['type'][]) =>
  names
    .flatMap((name) => allEvents.filter(({ type }) => type === name))
    .reduce<KeptOrder>(afterEvent, from);

test.each<[string, KeptOrder, OrderState, string]>([
  ['left before it was made', run(placing, 'left', 'ordered'), 'givenUp', 'fill the cart'],
  ['left while a card is charged', run(records.paying, 'left', 'paid'), 'paid', 'confirm'],
  [
    'left, and the card declined',
    run(records.paying, 'left', 'notPaid'),
    'givenUp',
    'fill the cart',
  ],
  ['a charge that is lost', run(records.paying, 'unheard', 'cardSent'), 'unclear', 'find out'],
  ['an app killed while paying', run(records.paying, 'restarted'), 'unclear', 'find out'],
  ['its end', run(records.paying, 'restarted', 'notPaid'), 'givenUp', 'fill the cart'],
  [
    'a second card after a declined one',
    run(records.paying, 'notPaid', 'cardSent'),
    'paying',
    'wait',
  ],
  [
    'cash',
    run({ ...placing, purchase: { ...placing.purchase, isCharged: false } }, 'left', 'ordered'),
    'paid',
    'confirm',
  ],
])('%s', (_, kept, state, step) => {
  expect([kept.state, nextSteps[kept.state]]).toEqual([state, step]);
});

test('the bank has an hour, a silent server five minutes, and a card that is declined or refused none', () => {
  const after = (kept: KeptOrder) =>
    [4, 6, 59, 61].map((minutes) => mayStillBeCharged(kept.charge, minutes * 60_000));
  expect(after(records.paying)).toEqual([true, false, false, false]);
  expect(after(run(records.paying, 'pending'))).toEqual([true, true, true, false]);
  for (const end of ['notPaid', 'turnedDown'] as const)
    expect(after(run(records.paying, end))).toEqual([false, false, false, false]);
});

test('nothing else is bought while an order that was left may be paid or fills the cart', () => {
  const leftRecords = Object.entries(records).map(
    ([name, kept]) => [name, run(kept, 'left')] as const,
  );
  expect(leftRecords.filter(([, kept]) => holdsUpCheckout(kept)).map(([name]) => name)).toEqual([
    'placing',
    'placed',
    'paying',
    'paying, unheard',
    'paid',
    'givenUp',
  ]);
});

test('an order is read as it was kept: by its number as it came, also without a customer', () => {
  const kept = { ...records.placed, order: { ...order, id: 7, customerId: '' } };
  expect(readKeptOrder(kept)).toEqual(kept);
});
