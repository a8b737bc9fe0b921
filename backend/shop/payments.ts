import { randomUUID } from 'node:crypto';

import { MINUTE, now } from '../clock';
import type { Person } from '../people';
import { textIn } from '../readers';
import { fieldsOf, onReset, refuse } from '../service';
import { cardOf, orderOf, payOrder } from './orders';
import type { Order } from './orders';

type Card = ReturnType<typeof cardOf>;

/** By the tokens that stand for them; "verify" asks the person to confirm with their bank. */
const cards = new Map<string, Card>([
  ['visa', cardOf('VISA', '4242')],
  ['mastercard', cardOf('MASTERCARD', '4444')],
  ['amex', cardOf('AMEX', '0005')],
  ['verify', cardOf('VISA', '3220')],
]);

type Pending = {
  paymentId: string;
  order: Order;
  card: Card;
  askedAt: number;
  isApproved?: boolean;
};

/** How long the bank waits for its answer. */
const BANK_WAITS = 10 * MINUTE;

const ordersByClientToken = new Map<string, Order>();
const pendingByResumeToken = new Map<string, Pending>();
onReset(() => {
  ordersByClientToken.clear();
  pendingByResumeToken.clear();
});

export const orderToPay = (clientToken: string) =>
  ordersByClientToken.get(clientToken) ?? refuse(404, 'The token is not valid');

export const paymentToVerify = (resumeToken: string) =>
  pendingByResumeToken.get(resumeToken) ?? refuse(404, 'No such payment');

const isWaiting = ({ askedAt, isApproved }: Pending) =>
  isApproved === undefined && now() - askedAt < BANK_WAITS;

const unpaid = (person: Person, orderId: string) => {
  const order = orderOf(person, orderId);
  return order.status === 'Pending' ? order : refuse(409, 'The order is not waiting for a payment');
};

/** The payment of an order that the bank still asks about, with its token. */
const openPayment = (order: Order) =>
  [...pendingByResumeToken].find(([, payment]) => payment.order === order && isWaiting(payment));

const refuseSecondCard = () => refuse(409, 'The order is being paid');

/** As with some providers, what the bank has said is asked for with a token of its own. */
export const answerAsBank = (resumeToken: string, isApproved: boolean) => {
  const nextToken = randomUUID();
  pendingByResumeToken.set(nextToken, { ...paymentToVerify(resumeToken), isApproved });
  return { resumeToken: nextToken };
};

export const createPaymentToken = (person: Person, body: unknown) => {
  const fields = fieldsOf(body);
  const order = unpaid(person, textIn(fields, 'orderId'));
  if (openPayment(order)) refuseSecondCard();
  if (fields.amount !== order.totalAmount || fields.currencyCode !== order.currency)
    refuse(400, 'The amount is not that of the order');
  if (fields.customerId !== person.profile.email) refuse(403, 'Not your order');
  const clientToken = `client-${randomUUID()}`;
  ordersByClientToken.set(clientToken, order);
  return { clientToken };
};

const pay = ({ paymentId, order, card }: Pending) => {
  payOrder(order, card);
  return { paymentId, status: 'SUCCESS' };
};

export const startPayment = (person: Person, body: unknown) => {
  const fields = fieldsOf(body);
  const order = unpaid(person, textIn(fields, 'orderId'));
  if (fields.currency !== order.currency) refuse(400, 'The currency is not that of the order');
  textIn(fields, 'paymentMethod');
  const token = textIn(fields, 'paymentMethodToken');
  const card = cards.get(token);
  const [openToken, open] = openPayment(order) ?? [];
  // The network can send a card twice, and the app hears the second answer alone.
  if (open)
    return open.card === card
      ? { paymentId: open.paymentId, status: 'PENDING', resumeToken: openToken }
      : refuseSecondCard();
  const paymentId = randomUUID();
  if (!card) return { paymentId, status: 'DECLINED' };
  const payment = { paymentId, order, card, askedAt: now() };
  if (token !== 'verify') return pay(payment);
  const resumeToken = randomUUID();
  pendingByResumeToken.set(resumeToken, payment);
  return { paymentId, status: 'PENDING', resumeToken };
};

/** Ends a payment by what the bank has heard, unless that still waits for its answer. */
export const resumePayment = (person: Person, body: unknown) => {
  const fields = fieldsOf(body);
  const resumeToken = textIn(fields, 'resumeToken');
  const payment = paymentToVerify(resumeToken);
  const { paymentId, order, isApproved } = payment;
  if (paymentId !== fields.transactionId) refuse(403, 'The token is not valid');
  // The bank's check ends with the order, whatever has come of it.
  if (orderOf(person, order.id).status === 'Cancelled') return { paymentId, status: 'CANCELLED' };
  unpaid(person, order.id);
  if (isWaiting(payment)) return { paymentId, status: 'PENDING', resumeToken };
  for (const [token, each] of pendingByResumeToken)
    if (each.paymentId === paymentId) pendingByResumeToken.delete(token);
  if (isApproved) return pay(payment);
  return { paymentId, status: isApproved === false ? 'DECLINED' : 'CANCELLED' };
};
