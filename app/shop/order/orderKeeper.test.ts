import { fetchOrders } from '@/core/requests/CoreApi';
import { beginSession, leaveSession } from '@/core/requests/session/session';
import { ShowNotification } from '@/core/requests/ShowNotification';
import {
  createClientPaymentToken,
  createPayment,
  resumeSession,
} from '@/core/shop/checkoutRequests';
import { fetchOrderDetails } from '@/core/shop/shopRequests';
import { Storage } from '@/core/storage/Storage';
import { store } from '@/core/store/store';

import { loadCart } from '../cart/loadCart';
import { chargeCard, findCharge } from './chargeCard';
import { keptOrder, restoreOrder } from './keptOrder';
import { inTurn, openCheckout, placeOrder } from './orderKeeper';
import { createOrder } from './orderRequests';
import { refillCart } from './refillCart';

jest.mock('@/core/analytics/analytics');
jest.mock('@/core/logging/developerConsole');
jest.mock('@/core/requests/CoreApi');
jest.mock('@/core/requests/ShowNotification');
jest.mock('@/core/shop/checkoutRequests');
jest.mock('@/core/shop/shopRequests');
jest.mock('@/shell/shared/allowAttachments');
jest.mock('../cart/loadCart');
jest.mock('./orderRequests');
jest.mock('./refillCart');

const pen = { productId: 'pen', quantity: 1, status: 'Active', price: 54 };
const emptyCart = store.getState().shop.cart;
const cart = { ...emptyCart, items: new Map([['pen', pen as never]]), totalAmount: 54 };
const order = { id: '7', customerId: 'wira', currency: 'SGD', totalAmount: 54 };
const addresses = { shippingAddress: {}, billingAddress: {} };
const draft = { cart, countryCode: 'SG', method: 'digital_payment', ...addresses } as const;
const card = { paymentMethodToken: 't', paymentMethod: 'PAYMENT_CARD' };
const provider = { askForCard: async () => card, verify: async () => undefined };

const atRest = () => new Promise((resolve) => setTimeout(resolve, 20));

beforeEach(async () => {
  jest.clearAllMocks();
  await beginSession({ idToken: 'a', refreshToken: 'b' });
  jest.mocked(loadCart).mockResolvedValue(cart);
  jest.mocked(createOrder).mockResolvedValue(order);
  jest.mocked(refillCart).mockResolvedValue('whole');
  jest.mocked(createClientPaymentToken).mockResolvedValue({ clientToken: 'c' });
  jest.mocked(fetchOrderDetails).mockResolvedValue({ id: '7', status: 'Pending' });
});
afterEach(async () => {
  leaveSession();
  await Storage._clearStorage();
});

test('an order is kept on the device before it is sent, and until its cart is whole again', async () => {
  jest.mocked(createOrder).mockImplementation(async () => {
    expect(await Storage.retrieveKeptOrder()).toMatchObject({ state: 'placing' });
    return order;
  });
  const leave = openCheckout(() => true);
  await placeOrder(draft, () => true);
  expect(await Storage.retrieveKeptOrder()).toMatchObject({ state: 'placed', order });

  leave();
  await atRest();
  expect(refillCart).toHaveBeenCalledTimes(1);
  expect(await Storage.retrieveKeptOrder()).toBeNull();
});

test('a step that breaks leaves an order to be looked for', async () => {
  jest.mocked(createOrder).mockRejectedValueOnce(new Error('Broken'));
  await inTurn(() => placeOrder(draft, () => true));
  expect(keptOrder()?.state).toBe('unclear');
});

test('an order that the next person finds under way gives them nothing, and tells them nothing', async () => {
  let answer: (placed: typeof order) => void = () => {};
  jest.mocked(createOrder).mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const leave = openCheckout(() => true);
  const placing = placeOrder(draft, () => true);
  await atRest();
  leave();
  leaveSession();
  await beginSession({ idToken: 'c', refreshToken: 'd' });
  answer(order);
  await placing;
  await atRest();
  expect([keptOrder(), jest.mocked(refillCart).mock.calls]).toEqual([undefined, []]);
  expect(ShowNotification).not.toHaveBeenCalled();
});

test.each([
  ['given up', undefined],
  ['given up for one of its own', { ...order, id: '8' }],
])('an order that another window has %s is charged to no card', async (_, other) => {
  await placeOrder(draft, () => true);
  if (other) await Storage.storeKeptOrder({ ...keptOrder(), order: other });
  else await Storage._clearDataItem('kept_order');
  expect(await chargeCard(provider)).toBe('changed');
  expect(createPayment).not.toHaveBeenCalled();
});

test('a cash order without an answer is not sent again while it may still arrive', async () => {
  const inCash = { ...draft, countryCode: 'VN', method: 'cash_on_delivery' } as const;
  jest.mocked(createOrder).mockResolvedValue({ error: true });
  jest.mocked(fetchOrders).mockResolvedValue([]);
  await placeOrder(inCash, () => true);
  expect(await placeOrder(inCash, () => true)).toBe('underWay');
  expect(createOrder).toHaveBeenCalledTimes(1);

  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 6 * 60_000);
  await placeOrder(inCash, () => true);
  now.mockRestore();
  expect(createOrder).toHaveBeenCalledTimes(2);
});

test.each([
  ['waits for its payment', { id: '7', status: 'Pending' }],
  ['was deleted', { error: true, statusCode: 404 }],
] as const)('a charge of which nothing is heard ends where the order %s', async (_, answer) => {
  jest.mocked(fetchOrderDetails).mockResolvedValue(answer);
  jest.mocked(resumeSession).mockResolvedValue({ error: true, statusCode: 404 });
  const purchase = {
    ...{ rows: [], couponCodes: [], isCash: false, countryCode: 'SG' },
    ...{ totalAmount: 54, shippingAddress: {} },
  };
  const ends = [1, 6].map((minutes) => {
    const charge = {
      sentAt: Date.now() - minutes * 60_000,
      isPending: true,
      paymentId: 'p',
      resumeToken: 'r',
    };
    return findCharge({ state: 'unclear', purchase, sentAt: 0, order, charge, isLeft: true });
  });
  expect(await Promise.all(ends)).toEqual([undefined, { type: 'notPaid' }]);
});

test.each([
  ['SG', 'givenUp'],
  ['MY', undefined],
])('an order of %s is taken up only where its products are sold', async (countryCode, state) => {
  await placeOrder(draft, () => true);
  const stored = { ...keptOrder(), purchase: { ...keptOrder()?.purchase, countryCode } };
  leaveSession();
  await beginSession({ idToken: 'a', refreshToken: 'b' });
  await Storage.storeKeptOrder(stored);
  await restoreOrder();
  expect(keptOrder()?.state).toBe(state);
  expect(await Storage.retrieveKeptOrder()).toMatchObject({ order });
});

test.each([
  ['declined', { status: 'DECLINED' }, 'placed', 'declined'],
  ['refused', { error: true, statusCode: 422 }, 'placed', undefined],
  ['unanswered', { error: true }, 'unclear', undefined],
  ['pending without a way to ask for its end', { status: 'PENDING' }, 'unclear', undefined],
  ['in a status of tomorrow', { status: 'ON_HOLD' }, 'unclear', undefined],
] as const)(
  'after a charge that is %s another card is asked for only where it is over',
  async (...row) => {
    const [, payment, state, end] = row;
    const askForCard = jest.fn(provider.askForCard);
    jest.mocked(createPayment).mockResolvedValue(payment as never);
    await placeOrder(draft, () => true);
    expect(await chargeCard({ ...provider, askForCard })).toBe(end);
    expect(keptOrder()?.state).toBe(state);

    await chargeCard({ ...provider, askForCard });
    expect(askForCard).toHaveBeenCalledTimes(state === 'placed' ? 2 : 1);
  },
);
