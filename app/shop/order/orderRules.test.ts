import type { ServerOrder } from '@/core/shop/records';

import { isOrderOf, paymentOf } from './orderRules';
import type { Purchase } from './orderStates';

const purchase: Purchase = {
  rows: [{ productId: 'heads', quantity: 3, isGift: false }],
  couponCodes: [],
  paymentMode: 'card',
  isCharged: true,
  knownOrders: ['7'],
};
const order: ServerOrder = {
  id: '8',
  status: 'Pending',
  paymentMethod: 'card',
  items: [{ productId: 'heads', orderedQuantity: 3, price: 24.9 }],
};

test.each<[changes: Partial<ServerOrder>, isIt: boolean]>([
  [{ status: 'Ordered' }, true],
  [{ id: '7' }, false],
  [{ id: 7 }, false],
  [{ paymentMethod: 'COD' }, false],
  [{ items: [{ productId: 'heads', orderedQuantity: 2, price: 24.9 }] }, false],
])('an order with %j is the one whose reply was lost: %s', (changes, isIt) => {
  expect(isOrderOf({ ...order, ...changes }, purchase)).toBe(isIt);
});

test.each<[Partial<ServerOrder>, string]>([
  [{ status: 'Pending' }, 'waiting'],
  [{ status: 'Ordered' }, 'paid'],
  [{ status: 'OutOfStock' }, 'paid'],
  [{ status: 'A status of tomorrow' }, 'paid'],
  [{ status: 'Failed' }, 'notPaid'],
  [{ status: 'Cancelled' }, 'cancelled'],
  [{ paymentInfo: { last4Digits: '4242' } }, 'paid'],
  [{}, 'waiting'],
])('of an order with %j the payment is %s', (facts, payment) => {
  expect(paymentOf({ id: '8', ...facts })).toBe(payment);
});
