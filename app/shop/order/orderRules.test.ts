import type { ServerOrder } from '@/core/shop/records';

import { isOrderOf, paymentOf } from './orderRules';
import type { Purchase } from './orderStates';

const address = { street1: 'Harbour Road' };
const purchase: Purchase = {
  rows: [{ productId: 'heads', quantity: 3, isGift: false }],
  couponCodes: [],
  isCash: false,
  countryCode: 'SG',
  totalAmount: 509.5,
  shippingAddress: address,
};
const order: ServerOrder = {
  id: '8',
  status: 'Pending',
  totalAmount: 509.5,
  paymentMethod: 'card',
  orderAddress: address,
  items: [{ productId: 'heads', orderedQuantity: 3, price: 24.9 }],
};

test.each<[changes: Partial<ServerOrder>, isItByLooks: boolean, isItAmongNew: boolean]>([
  [{}, true, true],
  [{ id: '7' }, true, false],
  [{ status: 'Ordered' }, false, true],
  [{ totalAmount: 510 }, false, true],
  [{ orderAddress: { street1: 'Another Road' } }, false, true],
  [{ paymentMethod: 'COD' }, false, false],
  [{ items: [{ productId: 'heads', orderedQuantity: 2, price: 24.9 }] }, false, false],
])('an order with %j is the one whose reply was lost: %s, %s', (changes, byLooks, amongNew) => {
  const found = { ...order, ...changes };
  expect(isOrderOf(found, purchase)).toBe(byLooks);
  expect(isOrderOf(found, { ...purchase, knownOrders: ['7'] })).toBe(amongNew);
});

test.each([
  ['Pending', 'waiting'],
  ['Ordered', 'paid'],
  ['OutOfStock', 'paid'],
  ['A status of tomorrow', 'paid'],
  ['Cancelled', 'notPaid'],
  [undefined, undefined],
])('of an order that is %s the payment is %s', (status, payment) => {
  expect(paymentOf(status)).toBe(payment);
});
