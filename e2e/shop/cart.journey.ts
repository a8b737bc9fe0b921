import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, leaveFor } from '../app';
import { answerLoosely, fail, waitForEvents } from '../requests';
import {
  arrivesAt,
  atRest,
  boxOf,
  button,
  click,
  dismissAlert,
  eventually,
  press,
  pressEnter,
  sees,
  seesChecked,
  seesCount,
  seesDisabled,
  seesNo,
} from '../steps';
import { applyCode, askShop, countOf, productId, shopper } from './buying';

const CHANGE = 'POST /ims/v1/carts/items';
const more = (page: Page) => button(page, /^Increase/);
const less = (page: Page) => button(page, /^Decrease/);

journey(
  'a cart is selected from, changed, added to until it earns the gift, and given a code',
  async (page) => {
    await sees(page, 'Total: S$80.80');
    await sees(page, 'You’re only S$69.20 away');
    await checkAccessibility(page);

    const all = page.getByRole('checkbox', { name: 'ALL' });
    await click(page.getByRole('checkbox', { name: /Floss/ }));
    await sees(page, 'Total: S$73.90');
    await seesChecked(all, false);
    await click(all);
    await sees(page, 'Checkout (3)');
    await click(all);
    await sees(page, 'Total: S$0');
    await seesDisabled(button(page, 'Checkout'));
    await click(all);
    await sees(page, 'Total: S$80.80');

    // Two rows within one rest of the steppers.
    await more(page).evaluateAll(([first, second]: HTMLElement[]) => {
      first?.click();
      second?.click();
    });
    await sees(page, 'Total: S$154.70');
    await sees(page, 'You’ve unlocked your free gift');
    await sees(page, 'Checkout (4)');
    await seesCount(button(page, /^Delete/), 3);

    const sent = await countOf(CHANGE);
    const steps = await Promise.all(
      [less(page).last(), button(page, /^Delete.*Floss/)].map((each) => each.elementHandle()),
    );
    await page.evaluate(
      (buttons) => buttons.forEach((each) => (each as HTMLElement).click()),
      steps,
    );
    await sees(page, 'Total: S$147.80');
    assert.equal(await countOf(CHANGE), sent + 1);

    await press(page, /^Add to cart.*Day/i);
    await sees(page, 'Total: S$160.70');

    await applyCode(page, 'NOPE');
    await sees(page, 'Invalid promo code');
    // A code that nobody has judged is not called invalid, and need not be typed again.
    const reconnect = await fail('POST /coupon-mgmt/*', { noAnswer: true });
    await applyCode(page, 'smile10');
    await sees(page, 'Something went wrong.');
    await reconnect();
    // Where only the answers are lost, the cart says what has become of its codes.
    await fail('POST /coupon-mgmt/*', { afterWork: true, status: 504 });
    await press(page, 'Apply');
    await sees(page, '-S$16.07');
    await sees(page, 'Total: S$144.63');
    await seesNo(page.getByText('Something went wrong.'));
    await press(page, 'Remove SMILE10');
    await sees(page, 'Total: S$160.70');

    const [added] = await waitForEvents('Product Added');
    assert.deepEqual([added?.location, added?.price], ['upsell', 12.9]);
    assert.equal((await waitForEvents('Product Removed'))[0]?.product_id, productId('SG', 'floss'));
  },
  shopper('wira', 'SG', 'Cart', { heads: 1, pen: 1, floss: 1 }, answerLoosely),
);

journey(
  'a quantity reaches the server before the checkout opens, and a refused one stops it',
  async (page) => {
    const moreThenCheckout = async () => {
      await atRest();
      await button(page, 'Checkout (1)').click({ trial: true });
      await more(page)
        .or(button(page, 'Checkout (1)'))
        .evaluateAll((buttons: HTMLElement[]) => buttons.forEach((each) => each.click()));
    };
    await fail(CHANGE, { times: 1 });
    await moreThenCheckout();
    await dismissAlert(page, 'Told to fail');
    await sees(page, 'Total: S$54.00');

    await moreThenCheckout();
    await sees(page, '1. Shipping');
    await sees(page, 'Total: S$98.00');
  },
  shopper('wira', 'SG', 'Cart', { pen: 1 }),
);

journey(
  'a cart that was left open takes a code, whatever another device has put into it since',
  async (page) => {
    const addThere = () =>
      askShop('wira', 'SG', 'POST /ims/v1/carts', {
        itemId: productId('SG', 'floss'),
        quantity: 1,
      });
    await addThere();
    const reconnect = await fail('GET /ims/v1/carts', { noAnswer: true });
    await leaveFor(page, { hours: 1 });
    await sees(page, 'Total: S$54.00');
    await reconnect();
    await leaveFor(page, { hours: 1 });
    await sees(page, 'Checkout (2)');
    await addThere();
    await applyCode(page, 'SMILE10');
    await sees(page, 'Total: S$56.52');
  },
  shopper('wira', 'SG', 'Cart', { pen: 1 }),
);

journey(
  'a sold-out row is left out, rows go by mouse and by keys, and the empty cart leads home',
  async (page) => {
    await sees(page, 'Checkout (1)');
    await seesChecked(page.getByRole('checkbox', { name: 'ALL' }));
    const soldOut = page.getByRole('checkbox').first();
    await eventually(async () =>
      assert.deepEqual([await soldOut.isChecked(), await soldOut.isDisabled()], [false, true]),
    );

    const { y } = await boxOf(soldOut);
    await page.mouse.move(340, y + 10);
    await page.mouse.down();
    await page.mouse.move(200, y + 10, { steps: 8 });
    await page.mouse.up();
    await click(button(page, /^Delete/).first());
    await sees(page, '1 item');
    await page.getByRole('progressbar', { name: 'Loading' }).first().waitFor({ state: 'detached' });
    // With its last row, the shop may drop the cart.
    await fail('GET /ims/v1/carts', { status: 404, body: 'Not Found' });
    await pressEnter(button(page, /^Delete/));
    await sees(page, 'Your shopping bag is empty.');
    await checkAccessibility(page);
    await press(page, 'Shop now');
    await arrivesAt(page, 'NewHome');
  },
  shopper('wira', 'SG', 'Cart', { heads: 2, pen: 1 }, () =>
    askBackend('POST', '/dev/sell-out', { productId: productId('SG', 'heads') }),
  ),
);

journey(
  'a cart that cannot be loaded, or drawn without the catalogue, is not shown as empty',
  async (page) => {
    await sees(page, 'Something went wrong');
    await askBackend('DELETE', '/dev/fail');
    await press(page, 'Try again');
    await sees(page, 'Total: S$54.00');
    await sees(page, 'You’re only');
    await button(page, /^Add to cart/)
      .first()
      .waitFor();

    await fail('GET /ims/v1/carts', { times: 1 });
    await click(more(page));
    await press(page, 'Try again');
    await sees(page, 'Total: S$98.00');
  },
  shopper('wira', 'SG', 'Cart', { pen: 1 }, async () => {
    await fail('GET /cms/v1/product-catalogue');
    await fail('GET /cms/v1/catalogue-products');
    await fail('GET /ims/v1/gwpcampaigns');
  }),
);

journey(
  'a product that has left the catalogue is not paid for unseen',
  async (page) => {
    await sees(page, 'Total: S$54.00');
  },
  shopper('wira', 'SG', 'Checkout', { heads: 1, pen: 1 }, async () => {
    const catalogue: { id: string }[] = await askShop(
      'wira',
      'SG',
      'GET /cms/v1/product-catalogue',
    );
    const body = catalogue.filter(({ id }) => id !== 'sonic-heads');
    await fail('GET /cms/v1/product-catalogue', { status: 200, body });
  }),
);
