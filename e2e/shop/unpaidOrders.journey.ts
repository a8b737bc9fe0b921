import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { journey, openRoute, passTime } from '../app';
import { fail, hang, waitForRequests } from '../requests';
import { button, click, dismissAlert, eventually, press, reload, sees, seesNo } from '../steps';
import { applyCode, askShop, payWith, productId, provider, saveAddress, shopper } from './buying';
import { addPieces, brush, heads as headsCard } from './productPage';

const CHANGE = 'POST /ims/v1/carts/items';
const COUPON = 'POST /coupon-mgmt/*';
const PEN = 'DorvikBright™ Pro Whitening Pen';
const ON_ITS_WAY = 'Its items are on their way back to your shopping bag.';
const [pen, heads] = [productId('SG', 'pen'), productId('SG', 'heads')];

type Bag = {
  items: { item: { id: string }; quantity: number }[];
  coupons: { couponCode: string }[];
};

/** Units and codes, as the server has them. */
const holds = (...expected: (string | number)[]) =>
  eventually(async () => {
    const { items, coupons }: Bag = await askShop('wira', 'SG', 'GET /ims/v1/carts');
    const units = items.flatMap(({ item, quantity }) => [item.id, quantity]);
    assert.deepEqual([...units, ...coupons.map(({ couponCode }) => couponCode)], expected);
  });

/** Looks at the payment page, and closes the app. */
const leaveUnpaid = async (page: Page) => {
  await press(page, 'Proceed to payment');
  await provider(page).getByText('Card number').waitFor();
  await reload(page);
};

const buyer = shopper('wira', 'SG', 'Checkout', { pen: 1, heads: 2 }, saveAddress('wira', 'SG'));

journey(
  'an unpaid product that is long on its way back comes once, and the rest is bought meanwhile',
  async (page) => {
    const arrive = await hang(CHANGE, { times: 1 });
    await leaveUnpaid(page);
    await waitForRequests(CHANGE);
    await passTime(page, { seconds: 31 });
    await holds(heads, 2);
    for (let look = 0; look < 3; look += 1) await passTime(page, { seconds: 20 });

    await openRoute(page, { name: 'Cart' });
    await sees(page, ON_ITS_WAY);
    await sees(page, PEN);
    await press(page, 'Checkout (1)');
    await press(page, 'Proceed to payment');
    await payWith(page, 'Visa', 'S$54.80');
    await sees(page, 'Thanks for your order!');

    await arrive();
    for (let look = 0; look < 20; look += 1) await passTime(page, { seconds: 20 });
    await holds(pen, 1);
  },
  buyer,
);

journey(
  'what is put into the bag by hand meanwhile counts beside what comes back, and does not come twice',
  async (page) => {
    const arrive = await hang(CHANGE, { times: 1, afterWork: true });
    await leaveUnpaid(page);
    await waitForRequests(CHANGE);
    await click(page.getByText('Dorvik Sonic Toothbrush'));
    await addPieces(brush(page), 1);
    await addPieces(headsCard(page), 2);
    await press(page, 'Buy now');
    await press(page, 'Proceed to payment');
    await payWith(page, 'Visa', 'S$247.80');
    await sees(page, 'Thanks for your order!');
    await arrive();
    await passTime(page, { seconds: 20 });
    await holds();
  },
  shopper('wira', 'SG', 'Checkout', { sonic: 1, heads: 2 }, saveAddress('wira', 'SG')),
);

journey(
  'nothing is given up that the shop has not refused, and what it always fails on holds up no other',
  async (page) => {
    const mend = await fail(CHANGE, { status: 503 });
    await leaveUnpaid(page);
    await waitForRequests(CHANGE);
    for (let look = 0; look < 3; look += 1) await passTime(page, { minutes: 4 });
    await seesNo(page.getByRole('alertdialog'));

    await page.route('**/carts/items?*', (route) =>
      route.request().postData()?.includes(pen)
        ? route.fulfill({ status: 500, json: {} })
        : route.continue(),
    );
    await mend();
    await openRoute(page, { name: 'Cart' });
    await holds(heads, 2);
    const answer = await hang('GET /ims/v1/carts');
    await passTime(page, { seconds: 15 });
    await press(page, 'Increase quantity');
    await answer();
    await holds(heads, 3);
    await press(page, 'Checkout (1)');
    await sees(page, 'Total: S$74.70');
    await page.unrouteAll();
    await passTime(page, { seconds: 20 });
    await holds(heads, 3, pen, 1);
  },
  buyer,
);

journey(
  'an unpaid order comes back to the bag also where the browser has no room to note what is missing',
  async (page) => {
    await page.addInitScript(() => {
      const { setItem } = Storage.prototype;
      Storage.prototype.setItem = function (key, value) {
        if (key.startsWith('kept_refill')) throw new DOMException('Full', 'QuotaExceededError');
        setItem.call(this, key, value);
      };
    });
    await leaveUnpaid(page);
    await holds(pen, 1, heads, 2);
  },
  buyer,
);

journey(
  'a code that is slower than its products stays with them, and does not go onto the next bag',
  async (page) => {
    await applyCode(page, 'SMILE10');
    await button(page, 'Remove SMILE10').waitFor();
    const orderAgain = async () => {
      const mend = await fail(COUPON, { status: 503 });
      await leaveUnpaid(page);
      await holds(pen, 1);
      await openRoute(page, { name: 'Checkout' });
      await press(page, 'Proceed to payment');
      await provider(page).getByText('Card number').waitFor();
      await mend();
      await passTime(page, { seconds: 20 });
    };
    await orderAgain();
    await reload(page);
    await holds(pen, 1, 'SMILE10');

    await openRoute(page, { name: 'Checkout' });
    await orderAgain();
    await payWith(page, 'Visa', 'S$54.00');
    await sees(page, 'Thanks for your order!');
    await askShop('wira', 'SG', 'POST /ims/v1/carts', { itemId: heads, quantity: 1 });
    await openRoute(page, { name: 'Cart' });
    await passTime(page, { seconds: 20 });
    await holds(heads, 1);
  },
  shopper('wira', 'SG', 'Checkout', { pen: 1 }, saveAddress('wira', 'SG')),
);

journey(
  'of two codes the one that still fits comes back with the bag',
  async (page) => {
    for (const code of ['BIGSMILE', 'SMILE10']) {
      await applyCode(page, code);
      await button(page, `Remove ${code}`).waitFor();
    }
    await fail(CHANGE, { status: 400, times: 1 });
    await leaveUnpaid(page);
    await dismissAlert(page, PEN);
    await holds(heads, 1, 'SMILE10');
  },
  shopper('wira', 'SG', 'Checkout', { pen: 4, heads: 1 }, saveAddress('wira', 'SG')),
);
