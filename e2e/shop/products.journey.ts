import assert from 'node:assert/strict';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey } from '../app';
import { fail, hang, requestsTo, waitForEvents, waitForRequests } from '../requests';
import {
  addPieces,
  atToothbrush,
  brush,
  button,
  colour,
  hasQuantity,
  heads,
  holdPopups,
  isChosen,
  popup,
  shows,
  stored,
} from './productPage';

const asCustomer = { ...atToothbrush, signedInAs: 'wira' };
const cartChanges = 'POST /ims/v1/carts*';

journey(
  'a product opens by link; colour and quantity are chosen and added',
  async (page) => {
    await page.getByRole('heading', { name: 'Dorvik Sonic Toothbrush' }).waitFor();
    assert.ok(await button(page, 'Add to cart').isDisabled());
    await checkAccessibility(page);

    await page.getByTestId('banners').hover();
    await page.mouse.wheel(390, 0);
    await button(page, '2 / 5').and(page.locator('[aria-current=true]')).waitFor();
    await button(page, '5 / 5').click();
    await button(page, 'Play').click();
    await page.waitForFunction(`document.querySelector('video')?.paused === false`);
    await button(page, '4 / 5').click();
    await page.waitForFunction(`document.querySelector('video').paused`);

    await button(page, 'What is in the box?').click();
    await page.getByText('1 charger', { exact: true }).waitFor();

    assert.ok(await colour(brush(page), 'PINK').isDisabled());
    await addPieces(brush(page), 2);
    await colour(brush(page), 'WHITE').click();
    await brush(page).getByText('Limited stock').waitFor();
    await addPieces(heads(page), 3);
    assert.equal(await page.getByTestId('totals').textContent(), 'Total: S$272.70S$332.70');

    const { timeUp } = await holdPopups(page);
    await button(page, 'Add to cart').click();
    await button(popup(page), 'View cart (5)').waitFor();
    assert.match(
      (await popup(page).textContent()) ?? '',
      /WhiteQty 2S\$198.00.*BlackQty 3S\$74.70SubtotalS\$272.70/,
    );
    await checkAccessibility(page);
    await timeUp();
    await popup(page).waitFor({ state: 'detached' });
    await page.getByTestId('cart count').getByText('5').waitFor();
    await hasQuantity(brush(page), 0);
    await isChosen(colour(brush(page), 'BLACK'));

    await button(page, 'Back Icon').click();
    await shows(page, 'NewHome');
    const [added] = await waitForEvents('Product Added', 2);
    assert.deepEqual(
      [added?.cart_id, added?.sku, added?.colour, added?.price, added?.quantity],
      [undefined, 'DORVIK-SONIC-2-SG', 'WHITE', 99, 2],
    );
    assert.equal(
      (await waitForEvents('Product Info Opened'))[0]?.product,
      'Dorvik Sonic Toothbrush',
    );
    await waitForEvents('Dorvik Sonic Toothbrush Product List');
  },
  asCustomer,
);

journey(
  'Buy now makes the cart with the first product, adds the second, and blocks Add meanwhile',
  async (page) => {
    await addPieces(brush(page), 1);
    await fail(cartChanges, { times: 1 });
    await button(page, 'Buy now').click();
    await button(page, 'OK').click();
    await addPieces(heads(page), 2);

    const answer = await hang('POST /ims/v1/carts');
    await button(page, 'Buy now').click();
    await waitForRequests(cartChanges, 2);
    assert.ok(await button(page, 'Add to cart').isDisabled());
    await answer();
    await shows(page, 'Checkout');
    // Only both together come to this.
    await page.getByText('S$148.80').filter({ visible: true }).first().waitFor();
    assert.deepEqual(
      (await requestsTo(cartChanges)).slice(1).map(({ path }) => path),
      ['/ims/v1/carts', '/ims/v1/carts/items'],
    );
    await button(page, 'Back Icon').click();
    await button(page, 'Leave').click();
    await page.getByTestId('cart count').getByText('3').waitFor();
    await hasQuantity(brush(page), 0);
  },
  asCustomer,
);

journey(
  'a guest signs in and comes back to the same colour and quantity',
  async (page) => {
    await colour(brush(page), 'BLUE').click();
    await addPieces(brush(page), 2);
    await button(page, 'Buy now').click();
    await button(page, 'Cancel').click();
    await button(page, 'Add to cart').click();
    await checkAccessibility(page);
    await page.getByRole('button', { name: /sign up or log in/i }).click();

    await button(page, 'Sign in using email or phone number').click();
    await page.getByRole('textbox', { name: 'Email' }).fill('wira@example.com');
    await button(page, 'Send OTP to email address').click();
    await shows(page, 'OTPVerification');
    const [{ code }] = await askBackend('GET', '/dev/codes?to=wira%40example.com');
    await page.getByRole('textbox', { name: 'Enter your OTP' }).fill(code);
    assert.deepEqual(await requestsTo(cartChanges), []);
    await button(page, 'Submit').click();

    await hasQuantity(brush(page), 2);
    await isChosen(colour(brush(page), 'BLUE'));
    await holdPopups(page);
    await button(page, 'Add to cart').click();
    await popup(page).getByText('Blue').waitFor();
    await button(popup(page), 'Checkout (2)').click();
    await shows(page, 'Checkout');
  },
  atToothbrush,
);

journey(
  'more than the stock allows is refused and stays chosen; of a part added, only that is summed',
  async (page) => {
    await colour(brush(page), 'WHITE').click();
    await addPieces(brush(page), 5);
    await button(page, 'Add to cart').click();
    await page.getByText('Item quantity reached!', { exact: true }).waitFor();
    await button(page, 'OK').click();
    await hasQuantity(brush(page), 5);
    await isChosen(colour(brush(page), 'WHITE'));

    await addPieces(heads(page), 1);
    await holdPopups(page);
    const answer = await hang(cartChanges);
    await button(page, 'Add to cart').click();
    await waitForRequests(cartChanges, 2);
    assert.ok(await button(page, 'Buy now').isDisabled());
    await answer();
    await button(page, 'OK').click();
    await button(popup(page), 'View cart (1)').waitFor();
    assert.match(
      (await popup(page).textContent()) ?? '',
      /^Added to cart!Dorvik Sonic Brush Heads.*SubtotalS\$24.90/,
    );
  },
  asCustomer,
);

journey(
  'a page that fails says so, and can be left or tried again',
  async (page) => {
    await page.getByText('Something went wrong.').waitFor();
    assert.ok(await button(page, 'Buy now').isDisabled());
    await checkAccessibility(page);
    await button(page, 'Back Icon').click();
    await shows(page, 'NewHome');

    await page.goto(`${process.env.APP_ADDRESS}${atToothbrush.path}`);
    await button(page, 'Try again').click();
    await brush(page).waitFor();
  },
  { ...asCustomer, setUp: () => fail('/cms/v1/product-catalogue/*/page', { times: 2 }) },
);

journey(
  'a page without products leads home where the shop has no tab',
  async (page) => {
    await button(page, 'Back to Shop').click();
    await shows(page, 'NewHome');
    await button(page, 'Profile').click();
  },
  {
    stored,
    route: { name: 'ProductListing', params: { categoryId: 'past-campaign', isBanner: true } },
  },
);

journey(
  "the shop's tab opens the website, each time, and the app shows home",
  async (page) => {
    for (let press = 0; press < 2; press += 1) {
      const opened = page.context().waitForEvent('page');
      await button(page, 'Shop').click();
      const website = await opened;
      await website.waitForURL('**/shopall');
      await website.close();
      await button(page, 'Home').and(page.locator('[aria-current=true]')).waitFor();
    }
  },
  {
    stored,
    signedInAs: 'wira',
    setUp: () =>
      askBackend('POST', '/dev/feature-flag', {
        name: 'shopify_integration_enabled',
        isOn: 'true',
      }),
  },
);
