import { isBody } from '@/core/requests/answers';
import { isErrorRecord } from '@/core/requests/apiCall';
import type { Answer, ErrorRecord } from '@/core/requests/apiCall';
import { silent } from '@/core/requests/onFailure';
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

/** What "failed" has said so itself; an error is yet to be told. "unconfirmed" may turn out paid. */
export type PaymentEnd = 'paid' | 'declined' | 'cancelled' | 'failed' | 'unconfirmed' | ErrorRecord;

/** One try to pay. */
export type CardPayment = (provider: PaymentProvider) => Promise<PaymentEnd>;

type Pending = { paymentId: string; resumeToken: string };

const endOf = (payment: Answer<{ status?: string }>): PaymentEnd => {
  if (!isBody(payment)) return payment ?? 'unconfirmed';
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

export const isUnclear = (end: PaymentEnd) => end === 'unconfirmed' || isErrorRecord(end);

/** The server knows no such open payment, as opposed to being busy or out of reach. */
const isRefusal = (end: PaymentEnd) =>
  isErrorRecord(end) && [400, 403, 404, 409, 410, 422].includes(end.statusCode ?? 0);

/** Pays an order in as many tries as it takes. Each first settles what the one before left open. */
export const createCardPayment = (order: PlacedOrder): CardPayment => {
  const { id: orderId, currency, customerId, totalAmount: amount } = order;
  let wasCardSent = false;
  /** The payment that the bank may have approved, until its end is heard. */
  let pending: Pending | undefined;

  const resume = async (payment: Pending) => {
    const end = endOf(await resumeSession(payment, silent));
    pending = isUnclear(end) && !isRefusal(end) ? payment : undefined;
    return end;
  };

  // Only the server knows what the bank said, also when its page was closed.
  const askBank = async (payment: Pending, provider: PaymentProvider) => {
    await provider.verify(payment.resumeToken);
    return resume(payment);
  };

  const charge: CardPayment = async (provider) => {
    const token = await createClientPaymentToken({
      amount,
      currencyCode: currency,
      customerId,
      orderId,
    });
    if (isErrorRecord(token)) return 'failed';
    if (!token?.clientToken) return 'unconfirmed';

    const card = await provider.askForCard(token.clientToken);
    if (!card) return 'cancelled';
    wasCardSent = true;
    const payment = await createPayment({ currency, orderId, ...card }, silent);
    if (!isBody(payment) || payment.status !== PAYMENT_STATUSES.Pending) return endOf(payment);
    const { paymentId, resumeToken } = payment;
    return paymentId && resumeToken ? askBank({ paymentId, resumeToken }, provider) : 'unconfirmed';
  };

  const goOn: CardPayment = async (provider) => {
    if (!pending) return charge(provider);
    const end = await resume(pending);
    if (!pending) return end === 'paid' ? end : charge(provider);
    return isErrorRecord(end) ? end : askBank(pending, provider);
  };

  const askOrder = async (): Promise<PaymentEnd | 'unpaid'> => {
    if (!wasCardSent) return 'unpaid';
    const current = await fetchOrderDetails(orderId, silent);
    if (!current || !isBody(current)) return endOf(current);
    return isPaidStatus(current.status) ? 'paid' : 'unpaid';
  };

  return async (provider) => {
    const before = await askOrder();
    if (before !== 'unpaid') return before;
    allowAttachments(false);
    try {
      const end = await goOn(provider);
      // Whoever is told that a payment failed may leave, and buy it all once more.
      return isUnclear(end) && (await askOrder()) === 'paid' ? 'paid' : end;
    } finally {
      store.dispatch({ type: PAYMENT_TOKEN_REMOVE });
      allowAttachments(true);
    }
  };
};
