import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { beginSession, leaveSession } from '@/core/requests/session/session';
import { ShowNotification } from '@/core/requests/ShowNotification';
import { store } from '@/core/store/store';

import { loadCart } from '../cart/loadCart';
import type { PaymentMethod } from './checkoutConstants';
import { createOrder } from './orderRequests';
import { createCardPayment } from './payment/cardPayment';
import { refillCart } from './placeOrder';
import { useOrder } from './useOrder';

jest.mock('@/core/analytics/analytics');
jest.mock('@/core/requests/ShowNotification');
jest.mock('../cart/loadCart');
jest.mock('./orderRequests');
jest.mock('./payment/cardPayment', () => ({
  ...jest.requireActual('./payment/cardPayment'),
  createCardPayment: jest.fn(),
}));
jest.mock('./placeOrder', () => ({ ...jest.requireActual('./placeOrder'), refillCart: jest.fn() }));

const pen = { productId: 'pen', quantity: 1, status: 'Active', price: 54 };
const emptyCart = store.getState().shop.cart;
const cart = { ...emptyCart, items: new Map([['pen', pen as never]]), totalAmount: 54 };
const order = { id: '7', customerId: 'wira', currency: 'SGD', totalAmount: 54 };
const noAnswer = { error: true };

const [CARD, CASH] = ['digital_payment', 'cash_on_delivery'] as const;
const pay = jest.fn();
const steps = { cart: jest.mocked(loadCart), order: jest.mocked(createOrder), payment: pay };

beforeEach(() => {
  jest.resetAllMocks();
  steps.cart.mockResolvedValue(cart);
  steps.order.mockResolvedValue(order);
  jest.mocked(createCardPayment).mockReturnValue(pay);
});

const atRest = () => act(() => new Promise((resolve) => setImmediate(resolve)));

/** Gives the function that lets the answer come. */
const hang = (step: keyof typeof steps) => {
  let answer: (value: unknown) => void = () => {};
  steps[step].mockReturnValueOnce(new Promise((resolve) => (answer = resolve)) as never);
  return (value: unknown) => {
    answer(value);
    return atRest();
  };
};

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);

const pressOrder = async (method: PaymentMethod) => {
  const provider = { askForCard: jest.fn(), verify: jest.fn() };
  const { result, unmount } = renderHook(() => useOrder(provider, jest.fn()), { wrapper });
  const addresses = { shippingAddress: {}, billingAddress: {} };
  act(() => result.current.onProceedToPayment({ cart, countryCode: 'VN', method, ...addresses }));
  await atRest();
  return { leave: unmount };
};

const outcome = () => ({
  orders: steps.order.mock.calls.length,
  payments: pay.mock.calls.length,
  refills: jest.mocked(refillCart).mock.calls.length,
  told: jest.mocked(ShowNotification).mock.calls.map(([{ description }]) => description),
});

const ORDERED = ['Order #7'];
const UNHEARD = [expect.stringContaining('look at your orders')];

test.each([
  [CASH, 'cart', cart, { orders: 0, payments: 0, refills: 0, told: [] }],
  [CASH, 'order', order, { orders: 1, payments: 0, refills: 0, told: ORDERED }],
  [CASH, 'order', noAnswer, { orders: 1, payments: 0, refills: 0, told: UNHEARD }],
  [CARD, 'order', order, { orders: 1, payments: 0, refills: 1, told: [] }],
  [CARD, 'order', noAnswer, { orders: 1, payments: 0, refills: 1, told: [] }],
  [CARD, 'payment', 'paid', { orders: 1, payments: 1, refills: 0, told: ORDERED }],
  [CARD, 'payment', 'declined', { orders: 1, payments: 1, refills: 1, told: [] }],
  [CARD, 'payment', noAnswer, { orders: 1, payments: 1, refills: 0, told: UNHEARD }],
] as const)('%s is left while the %s hangs (case %#)', async (method, step, late, expected) => {
  const answer = hang(step);
  (await pressOrder(method)).leave();
  await atRest();
  expect(outcome()).toMatchObject({ refills: 0, told: [] });

  await answer(late);
  expect(outcome()).toEqual(expected);
});

test('a second checkout waits for the order of the first, and does not repeat it', async () => {
  const answer = hang('order');
  (await pressOrder(CASH)).leave();
  await pressOrder(CASH);

  steps.cart.mockResolvedValue(emptyCart);
  await answer(order);
  expect(outcome().orders).toBe(1);
});

test('an order that was confirmed is not told again when its checkout closes', async () => {
  (await pressOrder(CASH)).leave();
  await atRest();
  expect(outcome()).toEqual({ orders: 1, payments: 0, refills: 0, told: [] });
});

test.each([CARD, CASH])('the next person gets nothing of a late %s order', async (method) => {
  await beginSession({ idToken: 'a', refreshToken: 'b' });
  const answer = hang('order');
  (await pressOrder(method)).leave();
  leaveSession();
  await answer(order);
  expect(outcome()).toMatchObject({ refills: 0, told: [] });
});
