/** @jest-environment node */
import { personById } from '../people';
import { backendForTests } from '../testBackend';
import { fetchOverHttp } from '../testClient';
import { orderOf } from './orders';

let token = '';

const backend = backendForTests();
const { ask } = backend;
// The reset goes first, so that the token belongs to the state in which the test runs.
beforeEach(async () => {
  await ask('POST', '/dev/reset');
  token = await backend.signIn('linh');
});

/**
 * Sets the market for each request to the shop: prices in VND, names in Vietnamese. The country
 * has to agree with that of `home`, or the order is refused with 400.
 */
const query = '?countrycode=VN&locale=vn-vi';
const cartOf = async () => (await ask('GET', `/ims/v1/carts${query}`, undefined, token)).body;

const home = {
  firstName: 'Linh',
  lastName: 'Nguyen',
  street1: '1 Lê Lợi',
  country: 'VN',
  email: 'linh@example.com',
  isdCode: '+84',
  phoneNumber: '912345678',
};

type Row = { item: { id: string; price: number; sku: string }; quantity: number };

/**
 * Copies rows, prices and total from the cart as it is now, so an order without changes agrees
 * with it. It has to be called after `fill`, and again after each change of the cart.
 */
const orderFor = async () => {
  const cart = await cartOf();
  return {
    customer: { email: 'linh@example.com' },
    cartId: cart.id,
    paymentMethod: 'COD',
    shippingAddress: home,
    billingAddress: home,
    items: cart.items.map(({ item, quantity }: Row) => ({
      productId: item.id,
      orderedQuantity: quantity,
      price: item.price,
      sku: item.sku,
    })),
    couponIds: [],
    totalAmount: cart.subTotal,
  };
};

/**
 * Puts two whitening pens in the cart. The cart wants the id of a variant's product, not
 * 'dorvik-white', the id of the line, so it is looked up in the catalogue first and returned for
 * later requests.
 */
const fill = async () => {
  const { body } = await ask('GET', `/cms/v1/product-catalogue${query}`);
  const pen = body.find(({ id }: { id: string }) => id === 'dorvik-white');
  expect(pen).toMatchObject({ currency: 'VND', name: 'Bút làm trắng răng DorvikBright™ Pro' });
  const itemId = pen.variants[0].product.id;
  await ask('POST', `/ims/v1/carts${query}`, { itemId, quantity: 2 }, token);
  return itemId;
};

/**
 * The changes are spread last and replace whole fields, so a test can falsify one thing and leave
 * the rest true.
 */
const order = async (changes: object) =>
  ask('POST', `/ims/v2/orders${query}`, { ...(await orderFor()), ...changes }, token);

test('an order takes the selected rows out of the cart', async () => {
  await fill();
  const { status, body } = await order({});
  expect(status).toBe(201);
  expect(body).toMatchObject({ status: 'Ordered', currency: 'VND', paymentMethod: 'COD' });
  expect((await cartOf()).items).toEqual([]);

  // Somebody else's order is answered with 404, as if it did not exist.
  const other = await backend.signIn('wira');
  expect((await ask('GET', `/ims/v1/orders/${body.id}`, undefined, other)).status).toBe(404);
});

// Each case spoils one field of an order that would otherwise pass, so the status can only come
// from that field. What no longer agrees with the cart is a 409.
test.each([
  ['another price', { totalAmount: 1 }, 409],
  ['other rows', { items: [] }, 409],
  ['an address abroad', { shippingAddress: { ...home, country: 'SG' } }, 400],
  ['another person', { customer: { email: 'wira@example.com' } }, 403],
  ['an unknown way to pay', { paymentMethod: 'barter' }, 400],
])('an order with %s is refused and the cart stays', async (_, changes, status) => {
  await fill();
  expect((await order(changes)).status).toBe(status);
  expect((await cartOf()).items).toHaveLength(1);
});

test('a payment goes by its order, whatever a phone says of the amount, the currency or the customer', async () => {
  await fill();
  const { body: placed } = await order({ paymentMethod: 'card' });
  // The order and the payment name the same things differently: `totalAmount` becomes `amount`,
  // and `currency` becomes `currencyCode`.
  const { id: orderId, totalAmount: amount, currency: currencyCode, customerId } = placed;
  const statusOf = async (changes: object, by = token) => {
    const about = { orderId, amount, currencyCode, customerId, ...changes };
    return (await ask('POST', '/checkout/v2/payments/client-token', about, by)).status;
  };
  // The statuses come back in the order of this list, whichever request ends first.
  const forged = [{ amount: 1 }, { currencyCode: 'IDR' }, { customerId: 'wira' }];
  expect(await Promise.all(forged.map((changes) => statusOf(changes)))).toEqual([400, 400, 403]);
  expect(await statusOf({}, await backend.signIn('wira'))).toBe(404);
  // The honest request comes last: it shows that the refusals were due to the changes, and that
  // they left the order payable.
  expect(await statusOf({})).toBe(201);
});

test('an order that was cancelled is not paid, though its bank has approved', async () => {
  await fill();
  const { body: placed } = await order({ paymentMethod: 'card' });
  const card = { paymentMethodToken: 'verify', paymentMethod: 'PAYMENT_CARD' };
  const about = { orderId: placed.id, currency: placed.currency, ...card };
  const { body: pending } = await ask('POST', '/checkout/v2/payments/initiate', about, token);
  // Plays the bank's page: the first resume token opens it, and the approval answers with another
  // token, which is the one that the app resumes with.
  const address = `${backend.address}/outside/payments/verify?token=${pending.resumeToken}`;
  const approved = await fetchOverHttp(address, { method: 'POST', body: 'answer=approve' });
  const { resumeToken } = JSON.parse(await approved.text());
  const linh = personById('linh');
  // Reaches into the back-end's own order, which works because it runs in the same process as the
  // test. It has to happen between the approval and the resume.
  if (linh) orderOf(linh, placed.id).status = 'Cancelled';

  const resume = { transactionId: pending.paymentId, resumeToken };
  const { body } = await ask('POST', '/checkout/v2/payments/resume', resume, token);
  expect(body).toEqual({ paymentId: pending.paymentId, status: 'CANCELLED' });
  const { body: after } = await ask('GET', `/ims/v1/orders/${placed.id}`, undefined, token);
  expect(after).toMatchObject({ status: 'Cancelled', paymentInfo: null });
});

// Checkout is stopped by the sold-out row while it is selected. Made inactive, the row no longer
// counts, and the subtotal falls to 0; it cannot be made active again while there is no stock.
test('what sells out in the cart can be left out of checkout, but not ordered', async () => {
  const productId = await fill();
  await ask('POST', '/dev/sell-out', { productId });
  expect((await order({})).body.error.code).toBe('ITEM_OUT_OF_STOCK');
  const { id } = await cartOf();
  const change = (status: string) =>
    ask(
      'POST',
      `/ims/v1/carts/items${query}`,
      { id, itemId: productId, quantity: 2, action: 'UPDATE_ITEM', status },
      token,
    );
  expect((await change('InActive')).body.subTotal).toBe(0);
  expect((await change('Active')).status).toBe(409);
});

test('every picture that the shop names is there', async () => {
  const pages = await Promise.all(
    [`product-catalogue${query}`, `product-catalogue/aligner-kit/page${query}`].map(
      async (path) => (await ask('GET', `/cms/v1/${path}`)).body,
    ),
  );
  const story = (await ask('GET', `/ims/v1/common/aligner-story${query}`)).body;
  // Searches the answers as one JSON text, so a picture is found however deep it is nested. An
  // address ends at the closing quote.
  const addresses = JSON.stringify([pages, story]).match(/http[^"]+\/pictures\/[^"]+/g) ?? [];
  const statuses = await Promise.all(
    [...new Set(addresses)].map(async (address) => {
      const { status, headers } = await fetchOverHttp(address);
      return `${status} ${headers.get('content-type')?.split('/')[0]}`;
    }),
  );
  // Guards the next check: if the search found next to nothing, the set of statuses would prove
  // little.
  expect(statuses.length).toBeGreaterThan(50);
  expect(new Set(statuses)).toEqual(new Set(['200 image']));
});
