import { beginSession, leaveSession } from '@/core/requests/session/session';
import { ShowNotification } from '@/core/requests/ShowNotification';
import { createClientPaymentToken, createPayment } from '@/core/shop/checkoutRequests';
import { fetchOrderDetails } from '@/core/shop/shopRequests';
import { Storage } from '@/core/storage/Storage';
import { store } from '@/core/store/store';

import { loadCart } from '../cart/loadCart';
import { chargeCard } from './chargeCard';
import { keptOrder } from './keptOrder';
import { openCheckout, placeOrder } from './orderKeeper';
import { createOrder } from './orderRequests';
import { refillCart } from './refillCart';

jest.mock('@/core/analytics/analytics');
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

test('an order that another window has given up is charged to no card', async () => {
  await placeOrder(draft, () => true);
  await Storage._clearDataItem('kept_order');
  expect(await chargeCard(provider)).toBe('changed');
  expect(createPayment).not.toHaveBeenCalled();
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
