import { isBody } from '@/core/requests/answers';
import type { Answer } from '@/core/requests/apiCall';
import {
  createClientPaymentToken,
  createPayment,
  resumeSession,
} from '@/core/shop/checkoutRequests';
import { PAYMENT_STATUSES } from '@/core/shop/shopConstants';
import { fetchOrderDetails } from '@/core/shop/shopRequests';
import { PAYMENT_TOKEN_REMOVE } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import type { PaymentProvider } from '@/platform/outside/payments/usePaymentProvider';
import { allowAttachments } from '@/shell/shared/allowAttachments';

import { isPaidStatus } from '../checkoutRules';
import type { PlacedOrder } from '../orderRequests';

/** A request that "failed" has said so itself. What is "unconfirmed" may yet turn out paid. */
export type PaymentEnd = 'paid' | 'declined' | 'cancelled' | 'failed' | 'unconfirmed';

const endOf = (payment: Answer<{ status?: string }>): PaymentEnd => {
  if (!isBody(payment)) return payment ? 'failed' : 'unconfirmed';
  switch (payment.status) {
    case 'SUCCESS':
      return 'paid';
    case PAYMENT_STATUSES.Declined:
    case PAYMENT_STATUSES.Failed:
      return 'declined';
    case PAYMENT_STATUSES.Cancelled:
      return 'cancelled';
    default:
      return 'unconfirmed';
  }
};

const charge = async (order: PlacedOrder, provider: PaymentProvider): Promise<PaymentEnd> => {
  const { id: orderId, currency, customerId, totalAmount: amount } = order;
  const token = await createClientPaymentToken({
    amount,
    currencyCode: currency,
    customerId,
    orderId,
  });
  if (!isBody(token) || !token.clientToken) return endOf(isBody(token) ? undefined : token);

  const card = await provider.askForCard(token.clientToken);
  if (!card) return 'cancelled';
  const payment = await createPayment({ currency, orderId, ...card });
  if (!isBody(payment) || payment.status !== PAYMENT_STATUSES.Pending) return endOf(payment);

  const { paymentId, resumeToken } = payment;
  if (!paymentId || !resumeToken) return 'unconfirmed';
  // Only the server knows what the bank said, also when its page was closed.
  await provider.verify(resumeToken);
  return endOf(await resumeSession({ paymentId, resumeToken }));
};

/** Another try first asks whether the last one went through unheard. */
export const payByCard = async (
  order: PlacedOrder,
  provider: PaymentProvider,
  isRetry: boolean,
): Promise<PaymentEnd> => {
  if (isRetry) {
    const current = await fetchOrderDetails(order.id);
    if (!current || !isBody(current)) return endOf(current);
    if (isPaidStatus(current.status)) return 'paid';
  }
  allowAttachments(false);
  try {
    return await charge(order, provider);
  } finally {
    store.dispatch({ type: PAYMENT_TOKEN_REMOVE });
    allowAttachments(true);
  }
};
