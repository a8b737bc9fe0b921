import assert from 'node:assert/strict';

import { checkAccessibility } from '../accessibility';
import { backendAddress, journey, passTime } from '../app';
import {
  answerLoosely,
  fail,
  hang,
  loseReply,
  requestsTo,
  waitForEvents,
  waitForRequests,
} from '../requests';
import {
  arrivesAt,
  browserBack,
  button,
  dismissAlert,
  eventually,
  press,
  sees,
  seesDisabled,
  seesNo,
} from '../steps';
import {
  applyCode,
  askShop,
  countOf,
  field,
  fill,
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

const THANKS = 'Thanks for your order!';
const PAYMENT_UNCLEAR = 'We are finding out whether your payment has gone through.';
const atPayment = shopper('wira', 'SG', 'Checkout', { pen: 1 }, saveAddress('wira', 'SG'));

const assertOnePaidOrder = async (total: number) => {
  const orders: { status: string; totalAmount: number | string }[] = await newOrders('wira', 'SG');
  assert.deepEqual(
    orders.map(({ status, totalAmount }) => [status, Number(totalAmount)]),
    [['Ordered', total]],
  );
};

journey(
  'in Singapore a new address is given, a card pays, and the same total is confirmed',
  async (page) => {
    await press(page, 'Checkout (1)');
    await fill(page, { 'First name': 'Wira#', 'Last name': 'Tan', Address: '  ', Email: 'wira@' });
    await sees(page, 'Invalid first name. Try again');
    await sees(page, 'Invalid address. Try again');
    await seesNo(page.getByText('Invalid email'));
    await fill(page, { Postcode: '168731', 'Phone number': '81234567' });
    await sees(page, 'Invalid email. Try again');
    await seesDisabled(button(page, 'Continue'));
    await checkAccessibility(page);
    await fill(page, {
      'First name': 'Wira',
      Address: ' 7 Orchard Turn ',
      Email: 'wira@example.com',
    });

    // An address that was not saved can be gone back to, and saved then.
    await fail('POST /ums/v1/users/*', { times: 1 });
    await press(page, 'Continue');
    await dismissAlert(page, 'Told to fail');
    await press(page, 'Edit');
    // One that was saved unheard is not told as failed, nor saved again.
    await fail('POST /ums/v1/users/*', { times: 1, afterWork: true, status: 504 });
    await press(page, 'Continue');
    await press(page, 'Edit');
    await press(page, 'Continue');

    await applyCode(page, 'SMILE10');
    await sees(page, 'Voucher code applied successfully');
    await sees(page, 'Total: S$67.23');
    await press(page, 'My cart');
    await sees(page, '-S$7.47');
    await checkAccessibility(page);

    await button(page, 'Proceed to payment').dblclick();
    await provider(page).getByRole('button', { name: 'Pay S$67.23' }).waitFor();
    await checkAccessibility(page);
    await payWith(page, 'Visa', 'S$67.23');
    await sees(page, THANKS);
    await sees(page, 'S$67.23');
    await sees(page, /7 Orchard Turn\s+Singapore 168731/);
    await sees(page, 'Exp: 09/2029');
    await checkAccessibility(page);

    await assertOnePaidOrder(67.23);
    assert.deepEqual([await countOf(ORDER), await countOf(PAYMENT)], [1, 1]);
    assert.equal(await countOf('POST /ums/v1/users/wira/address'), 2);
    assert.doesNotMatch(JSON.stringify(await requestsTo('/checkout/*')), /4242 ?4242/);
    const completed = await waitForEvents('Order Completed');
    assert.deepEqual(
      completed.map(({ total, revenue, discount, coupon }) => [total, revenue, discount, coupon]),
      [[67.23, 74.7, 7.47, 'SMILE10']],
    );
    const started = await waitForEvents('Checkout Started');
    assert.deepEqual(
      started.map(({ total, no_products_in_cart }) => [total, no_products_in_cart]),
      [[74.7, 3]],
    );
    await browserBack(page);
    await arrivesAt(page, 'NewHome');
  },
  shopper('wira', 'SG', 'Cart', { heads: 3 }),
);

journey(
  'whoever pays while the host gets a new release of the app reads that it is paid',
  async (page) => {
    await page.route(/\/_expo\/.*\.js$/, (script) => script.abort());
    await press(page, 'Proceed to payment');
    await payWith(page, 'Visa', 'S$54.00');
    await sees(page, THANKS);
  },
  atPayment,
);

journey(
  'the token fails, the page is closed, a card is declined, the bank asks: one order, paid once',
  async (page) => {
    await fail('POST /checkout/v2/payments/client-token', { times: 1 });
    await press(page, 'Proceed to payment');
    await dismissAlert(page, 'Told to fail');
    await sees(page, 'Total: S$54.00');
    await seesDisabled(button(page, 'Edit'));
    await eventually(async () => assert.equal(await field(page, 'Promo code').isEditable(), false));

    await fail('GET /outside/payments', { times: 1 });
    await pressAgain(page, 'Retry Payment');
    await press(page, 'Try again');
    await provider(page).getByText('Card number').waitFor();
    await press(page, 'Close');

    await pressAgain(page, 'Retry Payment');
    await payWith(page, 'Declined', 'S$54.00');
    await dismissAlert(page, 'Payment declined');

    await pressAgain(page, 'Retry Payment');
    await payWith(page, 'The bank asks first', 'S$54.00');
    await pressAtProvider(page, 'Reject');
    await dismissAlert(page, 'Payment declined');

    await pressAgain(page, 'Retry Payment');
    await payWith(page, 'The bank asks first', 'S$54.00');
    await pressAtProvider(page, 'Approve');
    await sees(page, THANKS);
    await assertOnePaidOrder(54);
    assert.equal(await countOf(ORDER), 1);
  },
  atPayment,
);

journey(
  "the browser's Back leaves the payment page, and leads from the bank to no card's form",
  async (page) => {
    await press(page, 'Proceed to payment');
    await provider(page).getByText('Card number').waitFor();
    await browserBack(page);

    await pressAgain(page, 'Retry Payment');
    await payWith(page, 'The bank asks first', 'S$54.00');
    await provider(page).getByRole('button', { name: 'Approve' }).waitFor();
    await browserBack(page);

    await pressAgain(page, 'Check again');
    await pressAtProvider(page, 'Approve');
    await sees(page, THANKS);
    await browserBack(page);
    await arrivesAt(page, 'NewHome');
    await assertOnePaidOrder(54);
  },
  atPayment,
);

journey(
  'whoever leaves after a declined card finds the cart as it was, but not after an unheard payment',
  async (page) => {
    await press(page, 'Checkout (2)');
    await press(page, 'Proceed to payment');
    await payWith(page, 'Declined', 'S$98.80');
    await dismissAlert(page, 'Payment declined');
    await press(page, 'Back Icon');
    await press(page, 'Leave');
    await press(page, 'Checkout (2)');

    // So does whoever does not wait for an order that hangs.
    const answer = await hang(ORDER, { times: 1 });
    await press(page, 'Proceed to payment');
    await waitForRequests(ORDER, 2);
    await passTime(page, { seconds: 5 });
    await press(page, 'Back Icon');
    await sees(page, 'your order may still go through');
    await press(page, 'Leave');
    await arrivesAt(page, 'Cart');
    await answer();
    await waitForRequests('POST /ims/v1/carts/items', 4);
    await press(page, 'Checkout (2)');

    await hideOrders();
    await fail(PAYMENT, { afterWork: true, status: 504 });
    await press(page, 'Proceed to payment');
    await payWith(page, 'Visa', 'S$98.80');
    await sees(page, PAYMENT_UNCLEAR);
    await press(page, 'Back Icon');
    await press(page, 'Leave');
    await button(page, 'Check again').click({ trial: true });
    await sees(page, PAYMENT_UNCLEAR);
    assert.equal(await countOf('POST /ims/v1/carts/items'), 4);
  },
  shopper('wira', 'SG', 'Cart', { pen: 1, heads: 2 }, saveAddress('wira', 'SG')),
);

journey(
  'lost replies neither order nor pay twice',
  async (page) => {
    // The browser repeats by itself a request whose connection closed.
    const stopLosingOrders = await loseReply(ORDER, { times: undefined });
    const mendOrders = await hideNewOrders();
    await press(page, 'Proceed to payment');
    await sees(page, 'We are finding out whether your order has gone through.');
    await checkAccessibility(page);
    await stopLosingOrders();
    const ordersSent = await countOf(ORDER);
    await seesDisabled(button(page, 'Edit'));

    await pressAgain(page, 'Check again');
    await dismissAlert(page, 'Something went wrong');
    await mendOrders();

    const mendLook = await hideOrders();
    await fail(PAYMENT, { times: 1, afterWork: true, status: 504 });
    await pressAgain(page, 'Check again');
    await payWith(page, 'Visa', 'S$54.00');
    await sees(page, PAYMENT_UNCLEAR);
    await mendLook();
    await pressAgain(page, 'Check again');
    await sees(page, THANKS);
    await assertOnePaidOrder(54);
    assert.deepEqual([await countOf(ORDER), await countOf(PAYMENT)], [ordersSent, 1]);
  },
  {
    ...atPayment,
    setUp: async () => {
      await atPayment.setUp();
      await answerLoosely();
    },
  },
);

for (const [card, second, how] of [
  ['Visa', 'refused', undefined],
  // As by a server that lets the provider tell that the card's token was used.
  ['Visa', 'declined', { status: 200, body: { paymentId: 'p', status: 'DECLINED' } }],
  ['The bank asks first', 'led to the bank', undefined],
] as const)
  journey(
    `a card that the browser sends twice, as when a connection closes, is charged once, and the second is ${second}`,
    async (page) => {
      await page.route('**/payments/initiate', async (route) => {
        const { pathname } = new URL(route.request().url());
        await route.fetch({ url: `${backendAddress()}${pathname}` });
        if (how) await fail(PAYMENT, { times: 1, ...how });
        await route.continue();
      });
      await press(page, 'Proceed to payment');
      await payWith(page, card, 'S$54.00');
      if (card !== 'Visa') await pressAtProvider(page, 'Approve');
      await sees(page, THANKS);
      await seesNo(page.getByRole('alertdialog'));
      await assertOnePaidOrder(54);
      assert.equal(await countOf(PAYMENT), 2);
    },
    atPayment,
  );

journey(
  'an order that the shop cancels meanwhile gives its products back, and they can be ordered anew',
  async (page) => {
    await press(page, 'Proceed to payment');
    await provider(page).getByText('Card number').waitFor();
    const [order] = await newOrders('wira', 'SG');
    const mends = [
      await fail(`GET /ims/v1/orders/${order.id}`, {
        status: 200,
        body: { ...order, status: 'Cancelled' },
      }),
      await fail(PAYMENT, { status: 409 }),
    ];
    await payWith(page, 'Visa', 'S$54.00');
    await dismissAlert(page, 'Your order was not paid.');
    for (const mend of mends) await mend();

    await pressAgain(page, 'Proceed to payment');
    await payWith(page, 'Visa', 'S$54.00');
    await sees(page, THANKS);
  },
  atPayment,
);

journey(
  'an order and a payment that went through unheard are not told as failed',
  async (page) => {
    for (const request of [ORDER, PAYMENT] as const)
      await fail(request, { times: 1, afterWork: true, status: 504 });
    await press(page, 'Proceed to payment');
    await payWith(page, 'Visa', 'S$54.00');
    await sees(page, THANKS);
    await seesNo(page.getByRole('alertdialog'));
    await assertOnePaidOrder(54);
    assert.deepEqual([await countOf(ORDER), await countOf(PAYMENT)], [1, 1]);
  },
  atPayment,
);

journey(
  'a payment that the bank has approved is taken up again, and no second card is asked for',
  async (page) => {
    const mend = await fail('POST /checkout/v2/payments/resume');
    await press(page, 'Proceed to payment');
    await payWith(page, 'The bank asks first', 'S$54.00');
    await pressAtProvider(page, 'Approve');
    await sees(page, PAYMENT_UNCLEAR);
    await mend();
    await pressAgain(page, 'Check again');
    await sees(page, THANKS);
    await assertOnePaidOrder(54);
    assert.equal(await countOf(PAYMENT), 1);
  },
  atPayment,
);

journey(
  'an order at another total asks for no card unseen, and the next checkout knows nothing of it',
  async (page) => {
    const body = { id: '9', customerId: 'wira', currency: 'SGD', totalAmount: 61 };
    await fail(ORDER, { times: 1, status: 201, body });
    await press(page, 'Checkout (1)');
    await press(page, 'Proceed to payment');
    await dismissAlert(page, 'Your order has changed');
    await sees(page, 'Total: S$61.00');
    assert.equal(await countOf('POST /checkout/*'), 0);

    await press(page, 'Back Icon');
    await press(page, 'Leave');
    await press(page, 'Checkout (1)');
    await press(page, 'Proceed to payment');
    await payWith(page, 'Visa', 'S$54.00');
    await sees(page, THANKS);
    await assertOnePaidOrder(54);
  },
  { ...atPayment, route: { name: 'Cart' } },
);

journey(
  'a cart that has changed is shown before it is ordered, and a reply without an order is told',
  async (page) => {
    await sees(page, 'Total: S$54.00');
    await askShop('wira', 'SG', 'POST /ims/v1/carts', {
      itemId: productId('SG', 'pen'),
      quantity: 1,
    });
    await press(page, 'Proceed to payment');
    await dismissAlert(page, 'Your order has changed');
    await sees(page, 'Total: S$98.00');
    assert.equal(await countOf(ORDER), 0);

    const answer = await hang('POST /coupon-mgmt/*');
    await applyCode(page, 'WELCOME5');
    await waitForRequests('POST /coupon-mgmt/*');
    await seesDisabled(button(page, 'Proceed to payment'));
    await answer();

    await fail(ORDER, { times: 1, status: 201, body: {} });
    await pressAgain(page, 'Proceed to payment');
    await sees(page, 'We are finding out whether your order has gone through.');

    await fail('GET /ims/v1/orders/*', { times: 1 });
    await pressAgain(page, 'Check again');
    await payWith(page, 'Mastercard', 'S$93.10');
    await dismissAlert(page, 'Told to fail');
    await sees(page, 'Your order: 100501');
    await press(page, 'Try again');
    await sees(page, 'S$93.10');
    await assertOnePaidOrder(93.1);
  },
  atPayment,
);
