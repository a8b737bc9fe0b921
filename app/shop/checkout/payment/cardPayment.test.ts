import type { ErrorRecord } from '@/core/requests/apiCall';
import {
  createClientPaymentToken,
  createPayment,
  resumeSession,
} from '@/core/shop/checkoutRequests';
import { fetchOrderDetails } from '@/core/shop/shopRequests';
import { PAYMENT_TOKEN_CREATE_SUCCESS } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { allowAttachments } from '@/shell/shared/allowAttachments';

import { createCardPayment } from './cardPayment';

jest.mock('@/core/shop/checkoutRequests');
jest.mock('@/core/shop/shopRequests');
jest.mock('@/shell/shared/allowAttachments');

const order = { id: '7', customerId: 'wira', currency: 'SGD', totalAmount: 54 };
const reply = (status?: string, resumeToken?: string) => ({ paymentId: 'p', status, resumeToken });
const unanswered: ErrorRecord = { error: true };
const unknownToken: ErrorRecord = { error: true, statusCode: 404 };

const provider = {
  askForCard: async () => {
    expect(allowAttachments).toHaveBeenLastCalledWith(false);
    return { paymentMethodToken: 't', paymentMethod: 'PAYMENT_CARD' };
  },
  verify: jest.fn(),
};

beforeEach(() => {
  jest.resetAllMocks();
  jest.mocked(createClientPaymentToken).mockImplementation(async () => {
    store.dispatch({ type: PAYMENT_TOKEN_CREATE_SUCCESS, res: { clientToken: 'c' } });
    return { clientToken: 'c' };
  });
  jest.mocked(fetchOrderDetails).mockResolvedValue({ id: '7', status: 'Pending' });
});

test.each([
  ['paid', reply('SUCCESS'), undefined],
  ['declined', reply('FAILED'), undefined],
  [unanswered, unanswered, undefined],
  ['unconfirmed', undefined, undefined],
  ['unconfirmed', reply('ON_HOLD'), undefined],
  ['unconfirmed', reply('PENDING'), undefined],
  ['unconfirmed', reply('PENDING', 'r'), reply('PENDING')],
  ['cancelled', reply('PENDING', 'r'), reply('CANCELLED')],
])('a payment is %j after %j and %j, and leaves nothing behind', async (end, started, resumed) => {
  jest.mocked(createPayment).mockResolvedValue(started);
  jest.mocked(resumeSession).mockResolvedValue(resumed);

  expect(await createCardPayment(order)(provider)).toBe(end);
  expect(store.getState().shop.payment.token).toBeUndefined();
  expect(allowAttachments).toHaveBeenLastCalledWith(true);
});

test.each([
  { heard: reply('SUCCESS'), end: 'paid', cards: 1, bankPages: 1 },
  { heard: unanswered, end: unanswered, cards: 1, bankPages: 1 },
  { heard: reply('PENDING'), end: 'unconfirmed', cards: 1, bankPages: 2 },
  { heard: reply('DECLINED'), end: 'paid', cards: 2, bankPages: 1 },
  { heard: unknownToken, end: 'paid', cards: 2, bankPages: 1 },
])('another card is sent only once the open payment has ended: $heard', async (row) => {
  jest
    .mocked(createPayment)
    .mockResolvedValueOnce(reply('PENDING', 'r'))
    .mockResolvedValue(reply('SUCCESS'));
  jest.mocked(resumeSession).mockResolvedValueOnce(unanswered).mockResolvedValue(row.heard);
  const pay = createCardPayment(order);
  await pay(provider);

  expect(await pay(provider)).toBe(row.end);
  expect(createPayment).toHaveBeenCalledTimes(row.cards);
  expect(provider.verify).toHaveBeenCalledTimes(row.bankPages);
});

test('no card is sent again while it is not known whether the order is paid', async () => {
  jest.mocked(createPayment).mockResolvedValue(unanswered);
  jest.mocked(fetchOrderDetails).mockResolvedValue(unanswered);
  const pay = createCardPayment(order);
  await pay(provider);

  expect(await pay(provider)).toBe(unanswered);
  expect(createPayment).toHaveBeenCalledTimes(1);
});
