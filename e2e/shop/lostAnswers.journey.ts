import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { askBackend, journey, leaveFor, openRoute, passTime } from '../app';
import { fail, hang, loseReply, waitForRequests } from '../requests';
import {
  arrivesAt,
  button,
  click,
  dismissAlert,
  eventually,
  press,
  pressEnter,
  reload,
  sees,
  seesNo,
  signInByEmail,
} from '../steps';
import {
  applyCode,
  askShop,
  countOf,
  hideNewOrders,
  hideOrders,
  newOrders,
  ORDER,
  PAYMENT,
  payWith,
  pressAgain,
  productId,
  pressAtProvider,
  provider,
  saveAddress,
  shopper,
} from './buying';
import { addPieces, brush } from './productPage';

/** All that is left of the white toothbrush. They earn a gift too. */
const lastPieces = { itemId: '1102', quantity: 4 };

type Market = 'SG' | 'VN';
type Row = { item: { id: string }; quantity: number; status: string };

const TOKEN = 'POST /checkout/v2/payments/client-token';
const RESUME = 'POST /checkout/v2/payments/resume';
const THANKS = 'Thanks for your order!';

/** What the bag holds, and what it costs with its codes. */
const bagOf = async (person: string, market: Market) => {
  const { items, totalAmount }: { items: Row[]; totalAmount: number } = await askShop(
    person,
    market,
    'GET /ims/v1/carts',
  );
  const rows = items.map(({ item, quantity, status }) => [item.id, quantity, status].join());
  return { rows: rows.sort(), totalAmount };
};

type Bag = Awaited<ReturnType<typeof bagOf>>;

const paidOrders = async (person: string, market: Market) => {
  const orders: { status: string; totalAmount: number }[] = await newOrders(person, market);
  return orders.filter(({ status }) => status !== 'Pending').map(({ totalAmount }) => totalAmount);
};

/** Nobody has paid twice, and nothing is lost: it was either bought, or is in the bag as before. */
const settles = (person: string, market: Market, before: Bag, isBought: boolean) =>
  eventually(async () => {
    const bag = await bagOf(person, market);
    assert.deepEqual(
      [await paidOrders(person, market), bag],
      isBought ? [[before.totalAmount], { rows: [], totalAmount: 0 }] : [[], before],
    );
  });

const pressLeave = async (page: Page) => {
  await passTime(page, { seconds: 6 });
  await press(page, 'Back Icon');
  await press(page, 'Leave');
};

const leave = async (page: Page) => {
  await pressLeave(page);
  await arrivesAt(page, 'Cart');
};

const withCode = shopper('wira', 'SG', 'Cart', { pen: 1, heads: 2 }, saveAddress('wira', 'SG'));

/** To the payment page, with a promo code that the bag is to keep. */
const orderByCard = async (page: Page) => {
  await applyCode(page, 'SMILE10');
  await press(page, /^Checkout \(/);
  const before = await bagOf('wira', 'SG');
  await press(page, 'Proceed to payment');
  return before;
};

for (const [name, spoil, request] of [
  ['the order is lost', loseReply, ORDER],
  ['the order fails at the server', fail, ORDER],
  ['the token fails', fail, TOKEN],
] as const)
  journey(
    `by card, ${name}, and the checkout is left: the bag is as it was`,
    async (page) => {
      const mend = await spoil(request, { times: undefined });
      const mendOrders = await hideNewOrders();
      const before = await orderByCard(page);
      await waitForRequests(request);
      if (request === TOKEN) await press(page, 'OK');
      await leave(page);
      await mend();
      await mendOrders();
      await passTime(page, { minutes: 6 });
      await settles('wira', 'SG', before, false);
      await button(page, 'Checkout (2)').click({ trial: true });
    },
    withCode,
  );

for (const [name, how, isBought] of [
  ['went through unheard', { afterWork: true, status: 504 }, true],
  ['was refused', { status: 422 }, false],
  ['got lost on its way', { noAnswer: true }, false],
] as const)
  journey(
    `a charge that ${name}, without a way to look, is told as what it was`,
    async (page) => {
      const mendPayment = await fail(PAYMENT, how);
      const mendLook = await hideOrders();
      const before = await orderByCard(page);
      await payWith(page, 'Visa', 'S$88.92');
      await sees(page, 'We are finding out whether your payment has gone through.');
      await seesNo(page.getByText('Something went wrong'));

      // Whoever looks again is asked for no second card.
      await passTime(page, { seconds: 3 });
      await press(page, 'Check again');
      await seesNo(provider(page).getByText('Card number'));
      await leave(page);
      await sees(page, 'We are finding out whether your payment has gone through.');
      await seesNo(page.getByText('Your shopping bag is empty.'));

      await mendPayment();
      await mendLook();
      await passTime(page, { minutes: 6 });
      await settles('wira', 'SG', before, isBought);
      if (isBought) await sees(page, THANKS);
      assert.equal(await countOf(TOKEN), 1);
    },
    withCode,
  );

journey(
  'whoever has a card refused tries another one at once',
  async (page) => {
    const before = await orderByCard(page);
    await fail(PAYMENT, { status: 422, times: 1 });
    await payWith(page, 'Visa', 'S$88.92');
    await dismissAlert(page, 'Payment declined');
    await pressAgain(page, 'Retry Payment');
    await payWith(page, 'Mastercard', 'S$88.92');
    await sees(page, THANKS);
    await settles('wira', 'SG', before, true);
  },
  withCode,
);

journey(
  'whoever closes the app at the payment page finds the bag as it was, also where its first way back fails',
  async (page) => {
    const before = await orderByCard(page);
    await provider(page).getByText('Card number').waitFor();
    const mend = await fail('POST /ims/v1/carts/items');
    await reload(page);
    await waitForRequests('POST /ims/v1/carts/items');
    await mend();
    await passTime(page, { seconds: 20 });
    await settles('wira', 'SG', before, false);
  },
  shopper('wira', 'SG', 'Cart', { pen: 1 }, async () => {
    await saveAddress('wira', 'SG')();
    await askShop('wira', 'SG', 'POST /ims/v1/carts', lastPieces);
  }),
);

journey(
  'whoever comes back from the bank after the app was closed has paid once',
  async (page) => {
    const before = await orderByCard(page);
    await payWith(page, 'The bank asks first', 'S$88.92');
    await provider(page).getByRole('button', { name: 'Approve' }).waitFor();
    // The bank has its answer, and the app is gone before it hears of it.
    const mend = await fail(RESUME);
    await pressAtProvider(page, 'Approve');
    await waitForRequests(RESUME);
    await reload(page);
    await mend();
    await passTime(page, { seconds: 20 });
    await settles('wira', 'SG', before, true);
    await sees(page, THANKS);
  },
  withCode,
);

journey(
  'whoever leaves while the bank asks, or loses the page, is led back to the bank and pays once',
  async (page) => {
    const before = await orderByCard(page);
    await payWith(page, 'The bank asks first', 'S$88.92');
    const approve = provider(page).getByRole('button', { name: 'Approve' });
    await approve.waitFor();
    await press(page, 'Close');
    await leave(page);
    await press(page, 'Check again');
    await approve.waitFor();

    await reload(page);
    await openRoute(page, { name: 'Cart' });
    await press(page, 'Check again');
    await approve.waitFor();
    await press(page, 'Close');
    await press(page, 'Check again');
    await pressAtProvider(page, 'Approve');
    await dismissAlert(page, THANKS);
    await settles('wira', 'SG', before, true);
    assert.equal(await countOf(PAYMENT), 1);
  },
  withCode,
);

journey(
  'whoever has left the bank and buys something else reads what is waited for before the bank asks again',
  async (page) => {
    await press(page, 'Proceed to payment');
    await payWith(page, 'The bank asks first', 'S$54.00');
    const approve = provider(page).getByRole('button', { name: 'Approve' });
    await approve.waitFor();
    await press(page, 'Close');
    await pressLeave(page);
    await click(page.getByText('Dorvik Sonic Toothbrush'));
    await addPieces(brush(page), 1);
    await press(page, 'Buy now');
    await sees(page, 'We are finding out whether your payment has gone through.');
    await seesNo(approve);
    await press(page, 'Cart Icon');
    await press(page, 'Check again');
    await pressAtProvider(page, 'Approve');
    await dismissAlert(page, THANKS);
    await button(page, 'Proceed to payment').waitFor();
  },
  shopper('wira', 'SG', 'Checkout', { pen: 1 }, saveAddress('wira', 'SG')),
);

journey(
  'a look into the bag does not keep anybody from the bank, and whoever is led back there reads of its refusal',
  async (page) => {
    await orderByCard(page);
    await payWith(page, 'The bank asks first', 'S$88.92');
    await provider(page).getByRole('button', { name: 'Reject' }).waitFor();
    const answer = await hang(RESUME);
    const before = await countOf(RESUME);
    await openRoute(page, { name: 'Checkout' });
    await waitForRequests(RESUME, before + 1);
    await press(page, 'Cart Icon');
    await answer();
    await press(page, 'Check again');
    await pressAtProvider(page, 'Reject');
    await dismissAlert(page, 'Payment declined');
  },
  withCode,
);

journey(
  'a bank that waits no longer gives the bag back, and its person reads of it',
  async (page) => {
    await click(page.getByRole('checkbox', { name: /Heads/ }));
    const before = await orderByCard(page);
    await payWith(page, 'The bank asks first', 'S$49.10');
    await provider(page).getByRole('button', { name: 'Approve' }).waitFor();
    await reload(page);
    await passTime(page, { minutes: 5 });
    await openRoute(page, { name: 'Cart' });
    await button(page, 'Check again').click({ trial: true });
    await passTime(page, { minutes: 6 });
    await dismissAlert(page, 'Payment declined');
    await settles('wira', 'SG', before, false);
  },
  withCode,
);

journey(
  'another tab that opens while the bank asks leaves the order to the first one',
  async (page) => {
    const before = await orderByCard(page);
    await payWith(page, 'The bank asks first', 'S$88.92');
    await provider(page).getByRole('button', { name: 'Approve' }).waitFor();
    const other = await page.context().newPage();
    await other.goto(`${new URL(page.url()).origin}/development/routes/Cart`);
    await arrivesAt(other, 'Cart');
    await passTime(page, { seconds: 40 });
    assert.equal(await countOf(RESUME), 0);

    await pressAtProvider(page, 'Approve');
    await sees(page, THANKS);
    await settles('wira', 'SG', before, true);
  },
  withCode,
);

journey(
  'another tab sends no second order, and goes on with the first once its tab is closed',
  async (page) => {
    const before = await orderByCard(page);
    await provider(page).getByText('Card number').waitFor();
    await askShop('wira', 'SG', 'POST /ims/v1/carts', {
      itemId: productId('SG', 'floss'),
      quantity: 1,
    });
    const other = await page.context().newPage();
    await other.goto(`${new URL(page.url()).origin}/development/routes/Checkout`);
    await press(other, 'Proceed to payment');
    await dismissAlert(other, 'You have an order under way in another window.');
    assert.equal(await countOf(ORDER), 1);

    await page.goto('about:blank');
    await pressAgain(other, 'Proceed to payment');
    await eventually(async () => {
      const { rows } = await bagOf('wira', 'SG');
      assert.deepEqual(rows, [...before.rows, `${productId('SG', 'floss')},1,Active`].sort());
    });
    assert.equal(await countOf(ORDER), 1);
  },
  withCode,
);

journey(
  'a bag that was left open tells of a payment in doubt whose tab was closed',
  async (page) => {
    const other = await page.context().newPage();
    await other.goto(`${new URL(page.url()).origin}/development/routes/Cart`);
    await arrivesAt(other, 'Cart');
    await fail(PAYMENT, { afterWork: true, status: 504 });
    await hideOrders();
    await orderByCard(page);
    await payWith(page, 'Visa', 'S$88.92');
    await sees(page, 'We are finding out whether your payment has gone through.');
    await page.goto('about:blank');
    await leaveFor(other, { minutes: 5 });
    await sees(other, 'We are finding out whether your payment has gone through.');
  },
  withCode,
);

journey(
  'after the bag was paid for in another tab, nobody reads that nothing has been charged',
  async (page) => {
    const other = await page.context().newPage();
    await other.goto(`${new URL(page.url()).origin}/development/routes/Checkout`);
    await button(other, 'Proceed to payment').click({ trial: true });
    await orderByCard(page);
    await payWith(page, 'Visa', 'S$88.92');
    await sees(page, THANKS);
    await press(other, 'Proceed to payment');
    await dismissAlert(other, 'Please look at your orders before you order them again.');
    assert.equal(await countOf(ORDER), 1);
  },
  withCode,
);

journey(
  'after an order that failed at the server the bag can be changed, and ordered at once',
  async (page) => {
    await fail(ORDER, { times: 1 });
    await orderByCard(page);
    await dismissAlert(page, 'Told to fail');
    await press(page, 'Back Icon');
    await press(page, 'Leave');
    await pressEnter(button(page, /^Delete.*Heads/));
    await press(page, 'Checkout (1)');
    await press(page, 'Proceed to payment');
    await payWith(page, 'Visa', 'S$49.10');
    await sees(page, THANKS);
  },
  withCode,
);

journey(
  'whoever takes out all that an order by card was for, whose answer was lost, can order something else at once',
  async (page) => {
    const itemId = productId('SG', 'floss');
    await fail(ORDER, { times: 1, status: 504 });
    await press(page, 'Checkout (1)');
    await press(page, 'Proceed to payment');
    await leave(page);
    await askShop('wira', 'SG', 'POST /ims/v1/carts', { itemId, quantity: 1 });
    await pressEnter(button(page, /^Delete.*Pen/));
    await press(page, 'Checkout (1)');
    await press(page, 'Proceed to payment');
    await payWith(page, 'Visa', 'S$11.90');
    await sees(page, THANKS);
  },
  shopper('wira', 'SG', 'Cart', { pen: 1 }, saveAddress('wira', 'SG')),
);

journey(
  'an order whose session expires gives its products back once the same person is here again',
  async (page) => {
    const before = await orderByCard(page);
    await provider(page).getByText('Card number').waitFor();
    await askBackend('POST', '/dev/expire-sessions');
    await askBackend('POST', '/dev/forget-refresh-tokens');
    await press(page, 'Close');
    // What the cart asks for ends the session, maybe before anybody sees it.
    await pressLeave(page);
    await dismissAlert(page, 'Session Expired');

    await press(page, 'Profile');
    await signInByEmail(page, 'wira@example.com');
    await arrivesAt(page, 'NewHome');
    await settles('wira', 'SG', before, false);
  },
  withCode,
);

const cashBuyer = shopper('linh', 'VN', 'Cart', { pen: 1 });

for (const [name, spoil, isBought] of [
  ['is lost after the order was made', () => fail(ORDER, { afterWork: true, status: 504 }), true],
  ['is lost before the order was made', () => fail(ORDER, { status: 504 }), false],
  ['comes after the checkout was left', () => hang(ORDER), true],
] as const)
  journey(
    `in cash, an answer that ${name}: one order or none, and the person is told`,
    async (page) => {
      await press(page, 'Checkout (1)');
      const before = await bagOf('linh', 'VN');
      await click(page.getByRole('radio', { name: 'Cash on delivery' }));
      const mendOrder = await spoil();
      const mendOrders = await hideNewOrders();
      await press(page, 'Place order');
      await waitForRequests(ORDER);
      await leave(page);
      await mendOrder();
      await mendOrders();
      await passTime(page, { minutes: 6 });
      await settles('linh', 'VN', before, isBought);
      await sees(page, isBought ? THANKS : 'Its items are still in your shopping bag.');
    },
    cashBuyer,
  );

journey(
  'an unpaid order gives back what is still to be had, and says what is not',
  async (page) => {
    await orderByCard(page);
    await provider(page).getByText('Card number').waitFor();
    await fail('POST /ims/v1/carts/items', { status: 400, times: 1 });
    await reload(page);
    const alert = page.getByRole('alertdialog').filter({ hasText: 'unavailable' });
    await sees(alert, 'DorvikBright™ Pro Whitening Pen');
    await press(alert, 'OK');
    assert.equal((await bagOf('wira', 'SG')).rows.length, 1);
  },
  withCode,
);
