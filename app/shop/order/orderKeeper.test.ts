import { allowAttachments } from '@/core/logging/allowAttachments';
import { showMessage } from '@/core/messages/showMessage';
import { fetchOrders } from '@/core/requests/CoreApi';
import { beginSession, leaveSession } from '@/core/requests/session/session';
import {
  createClientPaymentToken,
  createPayment,
  resumeSession,
} from '@/core/shop/checkoutRequests';
import { fetchOrderDetails } from '@/core/shop/shopRequests';
import { Storage } from '@/core/storage/Storage';
import { GET_USER_DETAILS_SUCCESS, STORE_COUNTRY } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { claimForWindow } from '@/platform/storage/otherWindows';

import { loadCart } from '../cart/loadCart';
import { chargeCard, findCharge } from './chargeCard';
import { changeOrder, keptOrder, takeUpOrder } from './keptOrder';
import { inTurn, openCheckout, placeOrder, resumeOrder, settleOrder } from './orderKeeper';
import { createOrder, readOrderReply } from './orderRequests';
import { giveBack } from './refillCart';

jest.mock('@/core/analytics/analytics');
jest.mock('@/core/logging/developerConsole');
jest.mock('@/core/requests/CoreApi');
jest.mock('@/core/messages/showMessage');
jest.mock('@/core/shop/checkoutRequests');
jest.mock('@/core/shop/shopRequests');
jest.mock('@/core/logging/allowAttachments');
jest.mock('@/platform/storage/otherWindows', () => ({
  claimForWindow: jest.fn(async () => () => {}),
}));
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
const purchase = {
  rows: [],
  couponCodes: [],
  paymentMode: 'card',
  isCharged: true,
  knownOrders: [],
};
const WIRA = 'wira SG';
const provider = { askForCard: async () => card, verify: async () => undefined, close: () => {} };

const shopIn = (countryCode: string) =>
  store.dispatch({ type: STORE_COUNTRY, country: { status: '', countryCode, country: '' } });

const signIn = async (id: string, countryCode = 'SG') => {
  await beginSession({ idToken: id, refreshToken: 'r' });
  store.dispatch({ type: GET_USER_DETAILS_SUCCESS, res: { data: { id } } });
  shopIn(countryCode);
};

const atRest = () => new Promise((resolve) => setTimeout(resolve, 20));

beforeEach(async () => {
  jest.clearAllMocks();
  await signIn('wira');
  jest.mocked(loadCart).mockResolvedValue(cart);
  jest.mocked(fetchOrders).mockResolvedValue([]);
  jest.mocked(createOrder).mockResolvedValue(order);
  jest.mocked(giveBack).mockResolvedValue(true);
  jest.mocked(createClientPaymentToken).mockResolvedValue({ clientToken: 'c' });
  jest.mocked(fetchOrderDetails).mockResolvedValue({ id: '7', status: 'Pending' });
});
afterEach(async () => {
  leaveSession();
  await Storage.clearKeptOrder(WIRA);
});

test('an order is kept on the device before it is sent, and until its cart is whole again', async () => {
  jest.mocked(createOrder).mockImplementation(async () => {
    expect(await Storage.retrieveKeptOrder(WIRA)).toMatchObject({ state: 'placing' });
    return order;
  });
  const leave = openCheckout(() => true);
  await placeOrder(draft, () => true);
  expect(await Storage.retrieveKeptOrder(WIRA)).toMatchObject({ state: 'placed', order });

  leave();
  await atRest();
  expect(giveBack).toHaveBeenCalledTimes(1);
  expect(await Storage.retrieveKeptOrder(WIRA)).toBeNull();
});

const home = { _id: 'home', street1: '12 Tiong Bahru Road', country: 'SG' };
const moved = { ...home, street1: '7 Orchard Turn' };

test.each([
  ['holds up an order to the old one', home, moved, 0],
  ['holds up none where the server only notes something beside it', home, { ...home, used: 2 }, 1],
  ['holds up none where it was edited here', moved, moved, 1],
])('an address that the profile has anew %s', async (_, shippingAddress, saved, orders) => {
  const data = { id: 'wira', defaultShippingAddress: saved };
  store.dispatch({ type: GET_USER_DETAILS_SUCCESS, res: { data } });
  const end = await placeOrder({ ...draft, savedAddress: home, shippingAddress }, () => true);
  expect(end).toBe(orders ? undefined : 'changed');
  expect(createOrder).toHaveBeenCalledTimes(orders);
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
  await signIn('mei');
  answer(order);
  await placing;
  await atRest();
  expect([keptOrder(), jest.mocked(giveBack).mock.calls]).toEqual([undefined, []]);
  expect(showMessage).not.toHaveBeenCalled();
});

test('an order waits for the person and the market that it was made in', async () => {
  await placeOrder(draft, () => true);
  const { purchase } = keptOrder() ?? {};
  const hasGoneOn = async () => {
    await resumeOrder();
    await atRest();
    return jest.mocked(giveBack).mock.calls;
  };
  leaveSession();
  expect(keptOrder()).toBeUndefined();
  await Storage._clearStorage();
  expect(await hasGoneOn()).toEqual([]);
  await signIn('mei');
  expect(await hasGoneOn()).toEqual([]);
  leaveSession();
  await signIn('wira', 'MY');
  expect(await hasGoneOn()).toEqual([]);
  shopIn('SG');
  expect(await hasGoneOn()).toEqual([[purchase]]);
  expect(await Storage.retrieveKeptOrder(WIRA)).toBeNull();
});

test('while another window has an order, this one sends none, and takes it up when that one is closed', async () => {
  await Storage.storeKeptOrder(WIRA, {
    state: 'placed',
    purchase,
    order,
    sentAt: 0,
    isLeft: false,
  });
  jest.mocked(claimForWindow).mockResolvedValueOnce(undefined);
  expect(await placeOrder(draft, () => true)).toBe('elsewhere');
  await placeOrder(draft, () => true);
  expect(keptOrder()).toMatchObject({ state: 'givenUp', order });
  expect(createOrder).not.toHaveBeenCalled();
});

test('a cash order without an answer is not sent again while it may still arrive', async () => {
  const inCash = { ...draft, countryCode: 'VN', method: 'cash_on_delivery' } as const;
  jest.mocked(createOrder).mockResolvedValue({ error: true });
  await placeOrder(inCash, () => true);
  expect(await placeOrder(inCash, () => true)).toBe('underWay');
  expect(createOrder).toHaveBeenCalledTimes(1);

  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 6 * 60_000);
  await placeOrder(inCash, () => true);
  now.mockRestore();
  expect(createOrder).toHaveBeenCalledTimes(2);
});

test('an order that is nowhere to be found may still arrive; later its person is told', async () => {
  jest.mocked(createOrder).mockResolvedValue(undefined);
  await placeOrder(draft, () => true);
  jest.mocked(loadCart).mockResolvedValue(emptyCart);
  expect(await placeOrder(draft, () => true)).toBe('underWay');
  expect(keptOrder()?.state).toBe('unclear');

  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 6 * 60_000);
  await placeOrder(draft, () => true);
  now.mockRestore();
  await settleOrder();
  const description = expect.stringContaining('look at your orders');
  expect(showMessage).toHaveBeenCalledWith(expect.objectContaining({ description }));
  expect(await Storage.retrieveKeptOrder(WIRA)).toBeNull();
});

test.each([
  ['waits for its payment', { id: '7', status: 'Pending' }],
  ['has failed, maybe with an earlier card', { id: '7', status: 'Failed' }],
  ['has no status', { id: '7' }],
  ['was deleted', { error: true, statusCode: 404 }],
  ['is refused', { error: true, statusCode: 403 }],
] as const)('a charge of which nothing is heard ends where the order %s', async (_, answer) => {
  jest.mocked(fetchOrderDetails).mockResolvedValue(answer);
  const ends = [1, 6].map((minutes) => {
    const charge = { sentAt: Date.now() - minutes * 60_000 };
    return findCharge({ state: 'unclear', purchase, sentAt: 0, order, charge, isLeft: true });
  });
  expect(await Promise.all(ends)).toEqual([undefined, { type: 'notPaid' }]);
});

test('where the order itself cannot be shown, the list of orders tells how its payment ended', async () => {
  jest.mocked(fetchOrderDetails).mockResolvedValue({ error: true, statusCode: 500 });
  const ends = [[{ id: 7, status: 'Ordered' }], [{ id: '7', status: 'Pending' }], []].map(
    async (orders) => {
      jest.mocked(fetchOrders).mockResolvedValueOnce(orders);
      return findCharge({ state: 'unclear', purchase, sentAt: 0, order, isLeft: true });
    },
  );
  expect(await Promise.all(ends)).toEqual([
    { type: 'paid' },
    { type: 'notPaid' },
    { type: 'notPaid' },
  ]);
});

test('the token of a payment under way is a secret of its session', async () => {
  const pending = { status: 'PENDING', paymentId: 'p', resumeToken: 'the token' };
  jest.mocked(createPayment).mockResolvedValue(pending);
  jest.mocked(resumeSession).mockResolvedValue(pending);
  await placeOrder(draft, () => true);
  await chargeCard(provider);
  expect(keptOrder()?.charge).toMatchObject({ resumeToken: 'the token' });
  expect(JSON.stringify(await Storage.retrieveKeptOrder(WIRA))).not.toContain('the token');

  // The app is closed, and then its person signs out.
  shopIn('');
  shopIn('SG');
  await inTurn(takeUpOrder);
  expect(keptOrder()?.charge).toMatchObject({ paymentId: 'p', resumeToken: 'the token' });
  await Storage._clearStorage();
  expect(await Storage.readSecret('resumeToken')).toBeNull();
});

test('a payment that goes on under another token is asked for by that one', async () => {
  const pending = { status: 'PENDING', paymentId: 'p', resumeToken: 'r' };
  jest.mocked(createPayment).mockResolvedValue(pending);
  jest.mocked(resumeSession).mockResolvedValue({ ...pending, resumeToken: 's' });
  await placeOrder(draft, () => true);
  await chargeCard(provider);
  expect(keptOrder()?.state).toBe('unclear');

  const paid = { status: 'SUCCESS', paymentId: 'p', resumeToken: undefined };
  jest
    .mocked(resumeSession)
    .mockImplementation(async ({ resumeToken }) =>
      resumeToken === 's' ? paid : { error: true, statusCode: 404 },
    );
  await chargeCard(provider);
  expect(keptOrder()?.state).toBe('paid');
});

test.each([
  ['is still pending', { status: 'PENDING', paymentId: 'p' }],
  [
    'is pending under the token that was sent',
    { status: 'PENDING', paymentId: 'p', resumeToken: 'the page' },
  ],
  [
    'is pending under the first token',
    { status: 'PENDING', paymentId: 'p', resumeToken: 'the server' },
  ],
  ['is lost', { error: true }],
])(
  'after an answer that %s the page is asked with the token of the server again, never with its own',
  async (_, answer) => {
    const pending = { status: 'PENDING', paymentId: 'p', resumeToken: 'the server' };
    jest.mocked(createPayment).mockResolvedValue(pending);
    jest.mocked(resumeSession).mockResolvedValue(answer as never);
    const verify = jest.fn(async () => ({ resumeToken: 'the page' }));
    await placeOrder(draft, () => true);
    await chargeCard({ ...provider, verify });
    await chargeCard({ ...provider, verify });

    // The app is closed.
    shopIn('');
    shopIn('SG');
    await inTurn(takeUpOrder);
    await settleOrder();
    expect(verify.mock.calls).toEqual([['the server'], ['the server']]);
    const asked = jest.mocked(resumeSession).mock.calls.map(([{ resumeToken }]) => resumeToken);
    expect(new Set(asked)).toEqual(new Set(['the page']));
  },
);

test('no problem report takes a picture while the form for the card is open', async () => {
  const allowed: unknown[] = [];
  const askForCard = async () => {
    allowed.push(jest.mocked(allowAttachments).mock.lastCall?.[0]);
    return undefined;
  };
  await placeOrder(draft, () => true);
  await chargeCard({ ...provider, askForCard });
  expect([...allowed, jest.mocked(allowAttachments).mock.lastCall?.[0]]).toEqual([false, true]);
});

test('a bank with a further question is answered in the same page, unless that was closed', async () => {
  const pending = { status: 'PENDING', paymentId: 'p', resumeToken: 'first' };
  jest.mocked(createPayment).mockResolvedValue(pending);
  jest.mocked(resumeSession).mockResolvedValue({ ...pending, resumeToken: 'second' });
  const verify = jest.fn().mockResolvedValueOnce({ resumeToken: '' }).mockResolvedValue(undefined);
  const close = jest.fn();
  await placeOrder(draft, () => true);
  await chargeCard({ ...provider, verify, close });
  expect(verify.mock.calls).toEqual([['first'], ['second']]);
  expect(close).toHaveBeenCalledTimes(1);
});

test('however long the bank took, its answer has time to reach the order', async () => {
  const now = jest.spyOn(Date, 'now');
  const pass = async (minutes: number) => void now.mockReturnValue(Date.now() + minutes * 60_000);
  const pending = { status: 'PENDING', paymentId: 'p', resumeToken: 'r' };
  jest.mocked(createPayment).mockResolvedValue(pending);
  jest.mocked(resumeSession).mockResolvedValue({ error: true, statusCode: 404 });
  await placeOrder(draft, () => true);
  await chargeCard({ ...provider, verify: () => pass(10) });
  expect(keptOrder()?.state).toBe('unclear');
  await pass(6);
  await chargeCard(provider);
  expect(keptOrder()?.state).toBe('placed');
  now.mockRestore();
});

test.each([
  ['Ordered', 'paid', undefined],
  ['Cancelled', 'givenUp', undefined],
  ['Failed', 'givenUp', undefined],
  ['Pending', 'placed', { error: true, statusCode: 409 }],
] as const)('an order that takes no card and is %s ends as %s', async (status, state, end) => {
  jest.mocked(createClientPaymentToken).mockResolvedValue({ error: true, statusCode: 409 });
  await placeOrder(draft, () => true);
  jest.mocked(fetchOrderDetails).mockResolvedValue({ id: '7', status });
  expect(await chargeCard(provider)).toEqual(end);
  expect(keptOrder()?.state).toBe(state);
});

test('after a card that was told as declined and has paid all the same, no other is charged', async () => {
  jest.mocked(createPayment).mockResolvedValue({ status: 'DECLINED' } as never);
  await placeOrder(draft, () => true);
  expect(await chargeCard(provider)).toBe('declined');
  jest.mocked(fetchOrderDetails).mockResolvedValue({ id: '7', status: 'Ordered' });
  await chargeCard(provider, true);
  expect(createPayment).toHaveBeenCalledTimes(1);
  expect(keptOrder()?.state).toBe('paid');
});

test('an order that failed with its first card is open while the second one is charged', async () => {
  jest.mocked(createPayment).mockResolvedValueOnce({ status: 'DECLINED' } as never);
  await placeOrder(draft, () => true);
  expect(await chargeCard(provider)).toBe('declined');
  jest.mocked(fetchOrderDetails).mockResolvedValue({ id: '7', status: 'Failed' });
  const pending = { status: 'PENDING', paymentId: 'p', resumeToken: 'r' };
  jest.mocked(createPayment).mockResolvedValue(pending);
  jest.mocked(resumeSession).mockResolvedValue(pending);
  await chargeCard(provider, true);
  expect(keptOrder()?.state).toBe('unclear');
});

test('an order that failed with its only card tells at once, also after the form was closed once', async () => {
  jest.mocked(createPayment).mockResolvedValueOnce({ error: true });
  await placeOrder(draft, () => true);
  await chargeCard({ ...provider, askForCard: async () => undefined });
  jest.mocked(fetchOrderDetails).mockResolvedValue({ id: '7', status: 'Failed' });
  expect(await chargeCard(provider, true)).toBe('declined');
  expect(keptOrder()?.state).toBe('placed');
});

test('a payment that has ended leads nobody to the bank', async () => {
  const pending = { status: 'PENDING', paymentId: 'p', resumeToken: 'r' };
  jest.mocked(createPayment).mockResolvedValue(pending);
  jest.mocked(resumeSession).mockResolvedValueOnce(pending);
  await placeOrder(draft, () => true);
  await chargeCard(provider);
  await changeOrder({ type: 'left' });
  const ended = { status: 'CANCELLED', paymentId: 'p', resumeToken: undefined };
  jest.mocked(resumeSession).mockResolvedValue(ended);
  const verify = jest.fn(provider.verify);
  await chargeCard({ ...provider, verify });
  expect([keptOrder()?.state, verify.mock.calls]).toEqual(['givenUp', []]);
});

test('an order that arrives during the second try is found, and waits for its card', async () => {
  jest.mocked(createOrder).mockResolvedValueOnce({ error: true });
  await placeOrder(draft, () => true);
  const items = [{ productId: 'pen', orderedQuantity: 1 }];
  const late = [{ ...order, paymentMethod: 'card', items }];
  jest.mocked(readOrderReply).mockReturnValueOnce(order);
  jest.mocked(fetchOrders).mockResolvedValueOnce([]).mockResolvedValue(late);
  jest.mocked(createOrder).mockImplementationOnce(async () => {
    jest.mocked(loadCart).mockResolvedValue(emptyCart);
    return { error: true, statusCode: 409 };
  });
  await placeOrder(draft, () => true);
  expect(keptOrder()).toMatchObject({ state: 'placed', order });
});

test('whoever leaves in the moment in which the order is noted gets its products back', async () => {
  let isOpen = true;
  const leave = openCheckout(() => true);
  jest.mocked(claimForWindow).mockImplementationOnce(async () => {
    isOpen = false;
    leave();
    return () => {};
  });
  await placeOrder(draft, () => isOpen);
  await settleOrder();
  expect(giveBack).toHaveBeenCalledTimes(1);
});

test('a reply that opens no card form is told', async () => {
  jest.mocked(createClientPaymentToken).mockResolvedValue({ clientToken: undefined });
  await placeOrder(draft, () => true);
  expect(await chargeCard(provider)).toBe('unreachable');
});

test.each([
  ['declined', { status: 'DECLINED' }, 'placed', 'declined'],
  ['refused', { error: true, statusCode: 422 }, 'placed', 'declined'],
  ['refused, and may have been sent twice', { error: true, statusCode: 409 }, 'unclear', undefined],
  ['refused with its session', { error: true, statusCode: 401 }, 'unclear', undefined],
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
