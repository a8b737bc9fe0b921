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

test('amounts that the server has not rounded are compared to the cent', () => {
  const draft: OrderDraft = {
    cart: { ...cart, discountAmount: 0.29 * 100, totalAmount: 24.9 * 3 },
    countryCode: 'SG',
    method: 'digital_payment',
    shippingAddress: {},
    billingAddress: {},
  };
  const order = { id: '1', customerId: '', currency: 'SGD' };
  expect(costsAsShown({ ...order, totalAmount: 74.7 }, draft)).toBe(true);
  expect(costsAsShown({ ...order, totalAmount: 74.71 }, draft)).toBe(false);
  expect(totalOf({ ...draft, countryCode: 'TW', method: 'cash_on_delivery' })).toBe(531);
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
