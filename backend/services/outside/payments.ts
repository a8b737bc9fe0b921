import { formatCurrency } from '../../../app/localization/formatters';
import { appAddress } from '../../appBridge';
import { now } from '../../clock';
import { refuse } from '../../service';
import type { Service } from '../../service';
import type { Order } from '../../shop/orders';
import { answerAsBank, orderToPay, paymentToVerify } from '../../shop/payments';
import { escapeHtml, formTexts, htmlPage } from './html';

/** Every other number is declined. */
const testCards = [
  { number: '4242 4242 4242 4242', token: 'visa', about: 'Visa' },
  { number: '5555 5555 5555 4444', token: 'mastercard', about: 'Mastercard' },
  { number: '3782 822463 10005', token: 'amex', about: 'Amex' },
  { number: '4000 0000 0000 3220', token: 'verify', about: 'The bank asks first' },
  { number: '4000 0000 0000 0002', token: 'declined', about: 'Declined' },
];

const digitsOf = (text: string) => text.replace(/\D/g, '');

const tokenize = ({ number = '', expiry = '', code = '' }: Record<string, string>) => {
  const [, month, year] = /^(0[1-9]|1[0-2])\s*\/?\s*(\d\d)$/.exec(expiry.trim()) ?? [];
  if (!/^\d{15,16}$/.test(digitsOf(number))) refuse(400, 'Check the card number.');
  if (!(Date.UTC(2000 + Number(year), Number(month)) > now()))
    refuse(400, 'Check the expiry date.');
  if (!/^\d{3,4}$/.test(code)) refuse(400, 'Check the security code.');
  const card = testCards.find((each) => digitsOf(each.number) === digitsOf(number));
  return { paymentMethodToken: card?.token ?? 'declined', paymentMethod: 'PAYMENT_CARD' };
};

// The page keeps to what docs/payments.md says. It sends by script: a form that loads the next page would add
// to the app's history in the browser.
const script = `
const tell = (message) => {
  const text = JSON.stringify(message);
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else window.parent.postMessage(text, ${JSON.stringify(appAddress)});
};
const show = async () => {
  const [[question, token]] = new URLSearchParams(location.hash.slice(1));
  const address = location.pathname + '/' + question + '?token=' + encodeURIComponent(token);
  task.innerHTML = await (await fetch(address)).text();
  const form = document.forms[0];
  form.onsubmit = async (event) => {
    event.preventDefault();
    const body = new URLSearchParams(new FormData(form, event.submitter));
    form.inert = true;
    try {
      const response = await fetch(address, { method: 'POST', body });
      const answer = await response.json();
      if (response.ok) return tell({ ...answer, type: 'done' });
      problem.textContent = answer.message;
    } catch {
      problem.textContent = 'No connection. Try again.';
    }
    form.inert = false;
  };
  tell({ type: 'ready' });
};
const fill = (number, expiry) => Object.entries({ number, expiry, code: '123' })
  .forEach(([name, value]) => { document.forms[0][name].value = value; });
window.addEventListener('hashchange', show);
show();`;

const amountOf = ({ totalAmount, currency }: Order) =>
  escapeHtml(formatCurrency(totalAmount, currency));

const style = `button { width: 100% } button + button { margin-top: 8px } #problem { color: #D91E36 }
#problem:empty { margin: 4px } .pair { display: flex; gap: 12px } input { font-size: 16px }`;

const formOf = (title: string, fields: string, buttons: string, after = '') => ({
  headers: { 'content-type': 'text/html; charset=utf-8' },
  body: `<h2>${escapeHtml(title)}</h2>
<form>${fields}<p id="problem" role="alert"></p>${buttons}</form>${after}`,
});

const field = (name: string, label: string, placeholder: string) =>
  `<label>${label}<input name="${name}" inputmode="numeric" autocomplete="off" placeholder="${placeholder}" required></label>`;

const cardChoice = ({ number, about }: (typeof testCards)[number]) => {
  const expiry = `12/${(new Date(now()).getUTCFullYear() + 2) % 100}`;
  return `<button class="plain" onclick="fill('${number}', '${expiry}')">${about} <small>${number.slice(-4)}</small></button>`;
};

export const paymentRoutes: Service['routes'] = {
  'GET /outside/payments': () =>
    htmlPage('Payment', `<style>${style}</style><div id="task"></div><script>${script}</script>`),
  'GET /outside/payments/card': ({ query }) => {
    const order = orderToPay(query.get('token') ?? '');
    return formOf(
      `Order #${order.id}`,
      `${field('number', 'Card number', '1234 5678 9012 3456')}
<div class="pair">${field('expiry', 'Expiry date', 'MM/YY')}${field('code', 'Security code', '123')}</div>`,
      `<button>Pay ${amountOf(order)}</button>`,
      `<p><small>This page stands in for the payment provider. Use no real card: choose one of these.</small></p>
${testCards.map(cardChoice).join('')}`,
    );
  },
  'POST /outside/payments/card': ({ query, body }) => {
    orderToPay(query.get('token') ?? '');
    return { body: tokenize(formTexts(body)) };
  },
  'GET /outside/payments/verify': ({ query }) => {
    const { order, card } = paymentToVerify(query.get('token') ?? '');
    return formOf(
      'Confirm with your bank',
      `<p>Pay ${amountOf(order)} to Dorvik with the card ending in ${card.last4Digits}?</p>`,
      `<button name="answer" value="approve">Approve</button>
<button class="plain" name="answer" value="reject">Reject</button>`,
    );
  },
  'POST /outside/payments/verify': ({ query, body }) => ({
    body: answerAsBank(query.get('token') ?? '', formTexts(body).answer === 'approve'),
  }),
};
