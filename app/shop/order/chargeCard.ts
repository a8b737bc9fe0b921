import { allowAttachments } from '@/core/logging/allowAttachments';
import type { Id } from '@/core/records/Id';
import { isBody, isTurnedDown } from '@/core/requests/answers';
import type { Answer } from '@/core/requests/apiCall';
import type { ErrorRecord } from '@/core/requests/errorRecord';
import { silent } from '@/core/requests/onFailure';
import {
  createClientPaymentToken,
  createPayment,
  resumeSession,
} from '@/core/shop/checkoutRequests';
import { PAYMENT_STATUSES, TOKENIZE_ERROR_TYPES } from '@/core/shop/shopConstants';
import { PAYMENT_TOKEN_REMOVE } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { withinTime } from '@/platform/device/timeLimit';
import type { PaymentProvider } from '@/platform/outside/payments/usePaymentProvider';

import { findPayment } from './findOrder';
import { changeOrder, keptOrder } from './keptOrder';
import { mayStillBeCharged } from './orderStates';
import type { Charge, KeptOrder, OrderEvent, PlacedOrder } from './orderStates';

type Payment = { paymentId?: Id; status?: string; resumeToken?: string };

/** What is to be told of a try that ended without a payment. The rest follows from the order's state. */
export type ChargeEnd = 'declined' | 'unreachable' | ErrorRecord | undefined;

const eventOf = ({ status = '', paymentId, resumeToken }: Payment): OrderEvent => {
  if (status === 'SUCCESS') return { type: 'paid' };
  if (TOKENIZE_ERROR_TYPES.includes(status))
    return { type: 'notPaid', isByChoice: status === PAYMENT_STATUSES.Cancelled };
  // Whatever else the provider says of it, it has not ended.
  return { type: 'pending', paymentId, resumeToken };
};

const endOf = (event: OrderEvent | undefined): ChargeEnd =>
  event?.type === 'notPaid' && !event.isByChoice ? 'declined' : undefined;

const hasResumeToken = (
  charge: Charge | undefined,
): charge is Charge & { paymentId: Id; resumeToken: string } =>
  Boolean(charge?.paymentId && charge.resumeToken);

/** The order is not in a state to be paid: the network has sent the card twice, or it was paid elsewhere. */
const CONFLICT = 409;

/** How far the payment is, by the server's answer to the card. */
const chargeEventOf = (answer: Answer<Payment>): OrderEvent => {
  if (isBody(answer)) return eventOf(answer);
  return {
    type: isTurnedDown(answer) && answer.statusCode !== CONFLICT ? 'turnedDown' : 'unheard',
  };
};

/** Whoever waits for the bank's "no" does not wait longer for this. */
const LOOK = 5_000;

/** Of a request that the network has sent twice, the second may have failed because the first has paid. */
const unlessPaid = async (event: OrderEvent, orderId: Id): Promise<OrderEvent> => {
  if (event.type !== 'notPaid') return event;
  const payment = await withinTime(LOOK, () => findPayment(orderId)).catch(() => undefined);
  return payment === 'paid' ? { type: 'paid' } : event;
};

/** How the order's payment ended; nothing while that is open, or could not be looked up. */
export const findCharge = async (kept: KeptOrder): Promise<OrderEvent | undefined> => {
  const { order } = kept;
  let { charge } = kept;
  if (!order) return undefined;
  if (hasResumeToken(charge)) {
    const payment = await resumeSession(charge, silent);
    const event = isBody(payment) ? eventOf(payment) : undefined;
    if (event && event.type !== 'pending') return unlessPaid(event, order.id);
    // It may go on under another token.
    if (event) charge = (await changeOrder(event))?.charge;
    else if (isTurnedDown(payment))
      charge = (await changeOrder({ type: 'bankAnswered', at: Date.now() }))?.charge;
  }
  const payment = await findPayment(order.id);
  // "Failed" may still tell of a card before this one.
  const isOpen = payment === 'waiting' || (payment === 'notPaid' && !kept.isFirstTry);
  if (!isOpen) return payment && { type: payment };
  return mayStillBeCharged(charge, Date.now()) ? undefined : { type: 'notPaid' };
};

const settleCharge = async (): Promise<ChargeEnd> => {
  const kept = keptOrder();
  const event = kept && (await findCharge(kept));
  await changeOrder(event ?? { type: 'unheard' });
  return endOf(event);
};

/** What the bank is still to be asked. A payment that has ended keeps its token until that is told. */
const openQuestion = () => {
  const kept = keptOrder();
  return kept?.state === 'unclear' ? kept.charge?.bankToken : undefined;
};

/** Only the server knows what the bank said, also when its page was closed. It may have a further question. */
const askBank = async (bankToken: string, provider: PaymentProvider): Promise<ChargeEnd> => {
  const answer = await provider.verify(bankToken);
  if (answer?.resumeToken)
    await changeOrder({ type: 'bankAsked', resumeToken: answer.resumeToken });
  const end = await settleCharge();
  const next = openQuestion();
  return answer && next && next !== bankToken ? askBank(next, provider) : end;
};

/** Takes up a charge that is open, once more with the bank's page where the bank still asks. */
const goOnWithCharge = async (provider: PaymentProvider) => {
  const end = await settleCharge();
  const bankToken = openQuestion();
  return bankToken ? askBank(bankToken, provider) : end;
};

const sendCard = async (
  order: PlacedOrder,
  provider: PaymentProvider,
  isRetry: boolean,
): Promise<ChargeEnd> => {
  const { id: orderId, currency, customerId, totalAmount: amount } = order;
  const token = await createClientPaymentToken(
    { amount, currencyCode: currency, customerId, orderId },
    silent,
  );
  if (!isBody(token)) {
    const payment = isTurnedDown(token) && (await findPayment(orderId));
    if (!payment || payment === 'waiting') return token;
    // It was paid on another device, or can't be paid any more.
    await changeOrder({ type: payment === 'paid' ? 'paid' : 'cancelled' });
    return undefined;
  }
  if (!token.clientToken) return 'unreachable';
  const card = await provider.askForCard(token.clientToken);
  if (!card) return undefined;
  // An earlier card that was told as declined may turn out to have paid.
  if (isRetry && (await findPayment(orderId)) === 'paid') {
    await changeOrder({ type: 'paid' });
    return undefined;
  }
  if ((await changeOrder({ type: 'cardSent', at: Date.now() }))?.state !== 'paying')
    return undefined;

  const payment = await createPayment({ currency, orderId, ...card }, silent);
  const event = await unlessPaid(chargeEventOf(payment), orderId);
  const kept = await changeOrder(event);
  if (kept?.state === 'paying' && kept.charge?.bankToken)
    return askBank(kept.charge.bankToken, provider);
  return kept?.state === 'unclear' ? settleCharge() : endOf(event);
};

/** Asks for a card and charges it, and tells what the state of the order does not. */
export const chargeCard = async (
  provider: PaymentProvider,
  isRetry = false,
): Promise<ChargeEnd> => {
  const kept = keptOrder();
  if (!kept?.order) return undefined;
  allowAttachments(false);
  try {
    return await (kept.state === 'placed'
      ? sendCard(kept.order, provider, isRetry)
      : goOnWithCharge(provider));
  } finally {
    provider.close();
    store.dispatch({ type: PAYMENT_TOKEN_REMOVE });
    allowAttachments(true);
  }
};
