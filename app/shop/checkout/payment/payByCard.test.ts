import {
  createClientPaymentToken,
  createPayment,
  resumeSession,
} from '@/core/shop/checkoutRequests';
import { PAYMENT_TOKEN_CREATE_SUCCESS } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { allowAttachments } from '@/shell/shared/allowAttachments';

import { payByCard } from './payByCard';

jest.mock('@/core/shop/checkoutRequests');
jest.mock('@/shell/shared/allowAttachments');

const order = { id: '7', customerId: 'wira', currency: 'SGD', totalAmount: 54 };
const reply = (status?: string, resumeToken?: string) => ({ paymentId: 'p', status, resumeToken });

test.each([
  ['paid', reply('SUCCESS'), undefined],
  ['declined', reply('FAILED'), undefined],
  ['failed', { error: true as const }, undefined],
  ['unconfirmed', undefined, undefined],
  ['unconfirmed', reply('ON_HOLD'), undefined],
  ['unconfirmed', reply('PENDING'), undefined],
  ['unconfirmed', reply('PENDING', 'r'), reply('PENDING')],
  ['cancelled', reply('PENDING', 'r'), reply('CANCELLED')],
])('a payment is %s after %j and %j, and leaves nothing behind', async (end, started, resumed) => {
  jest.mocked(createClientPaymentToken).mockImplementation(async () => {
    store.dispatch({ type: PAYMENT_TOKEN_CREATE_SUCCESS, res: { clientToken: 'c' } });
    return { clientToken: 'c' };
  });
  jest.mocked(createPayment).mockResolvedValue(started);
  jest.mocked(resumeSession).mockResolvedValue(resumed);
  const askForCard = async () => {
    expect(allowAttachments).toHaveBeenLastCalledWith(false);
    return { paymentMethodToken: 't', paymentMethod: 'PAYMENT_CARD' };
  };

  expect(await payByCard(order, { askForCard, verify: async () => {} }, false)).toBe(end);
  expect(store.getState().shop.payment.token).toBeUndefined();
  expect(allowAttachments).toHaveBeenLastCalledWith(true);
});
