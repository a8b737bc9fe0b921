import type { ShopCartItem } from '@/core/shop/records';
import type { ShopCart } from '@/core/store/slices/shop';

import { getCouponValidationData, selectedRows } from '../cart/cartRules';
import { costsAsShown, isAboveLimit, isSamePurchase, totalOf } from './checkoutRules';
import type { OrderDraft } from './checkoutRules';

const row = (productId: string, quantity: number, status = 'Active'): [string, ShopCartItem] => [
  productId,
  {
    ...{ productId, quantity, status, price: 24.9, isGift: false, categoryId: '', productKey: '' },
    ...{ cardTags: {}, items: [], tileImages: [], landscapeImages: [], portraitImages: [] },
  },
];

const cart: ShopCart = {
  cartId: 'cart',
  items: new Map([row('heads', 3), row('floss', 1, 'InActive')]),
  checkoutCount: 1,
  count: 4,
  coupons: [],
  subTotal: 500,
  shippingCharges: 60,
  discountAmount: 50.5,
  totalAmount: 509.5,
};

test.each([
  ['TW', 'cash_on_delivery', 510],
  ['TW', 'digital_payment', 509.5],
  ['VN', 'cash_on_delivery', 509.5],
] as const)('the total in %s with %s is %d', (countryCode, method, total) => {
  expect(totalOf({ cart, countryCode, method })).toBe(total);
});

test.each([
  ['MY', 1000, false],
  ['MY', 1000.01, true],
  ['SG', 5000, false],
])('in %s a total of %d is above the limit: %s', (country, totalAmount, isAbove) => {
  expect(isAboveLimit({ ...cart, totalAmount }, country)).toBe(isAbove);
});

const asShown = {
  cart: { ...cart, discountAmount: 0.29 * 100 },
  countryCode: 'TW',
  method: 'digital_payment',
  shippingAddress: {},
  billingAddress: {},
} satisfies OrderDraft;

test.each([
  ['SGD', 24.9 * 3, 74.7, true],
  ['SGD', 24.9 * 3, 74.71, false],
  // 5% off, of which the server has rounded the total, or the discount.
  ['SGD', 24.9 * 0.95, 23.66, true],
  ['SGD', 24.9 * 0.95, 23.65, true],
  ['SGD', 24.9 * 0.95, 23.64, false],
  ['TWD', 568.1, 568, true],
  ['TWD', 568, 569, false],
  ['JPY', 947.75, 948, true],
])('in %s a cart of %d is ordered as shown for %d: %s', (currency, shown, totalAmount, isSame) => {
  const draft = { ...asShown, cart: { ...cart, totalAmount: shown } };
  const order = { id: '1', customerId: '', currency, totalAmount };
  expect(costsAsShown(order, draft)).toBe(isSame);
});

test('of a discount only what is less than a whole dollar is left out for cash', () => {
  expect(totalOf({ ...asShown, method: 'cash_on_delivery' })).toBe(531);
});

test('a code is checked against the selected rows, summed to the cent', () => {
  expect(getCouponValidationData(selectedRows(cart)).totalAmount).toBe(74.7);
});

test.each<[string, Partial<ShopCart>, boolean]>([
  ['a row that is not ordered', { items: new Map([row('heads', 3)]) }, true],
  ['the total', { totalAmount: 560 }, false],
  ['a product at the same price', { items: new Map([row('paste', 3)]) }, false],
])('after a change of %s the purchase is the same: %j %s', (_, changes, isSame) => {
  expect(isSamePurchase(cart, { ...cart, ...changes })).toBe(isSame);
});
