import assert from 'node:assert/strict';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, openRoute } from '../app';
import { untilTrue } from '../eventually';
import { fail, hang, requestsTo, waitForEvents, waitForRequests } from '../requests';
import {
  arrivesAt,
  button,
  click,
  dismissAlert,
  eventually,
  press,
  sees,
  seesDisabled,
} from '../steps';
import { askShop, productId } from './buying';
import {
  addPieces,
  atToothbrush,
  brush,
  colour,
  hasQuantity,
  heads,
  holdPopups,
  isChosen,
  popup,
  stored,
} from './productPage';

const asCustomer = { ...atToothbrush, signedInAs: 'wira' };
const cartChanges = 'POST /ims/v1/carts*';

journey(
  'a product opens by link; colour and quantity are chosen and added',
  async (page) => {
    await page.getByRole('heading', { name: 'Dorvik Sonic Toothbrush' }).waitFor();
    await seesDisabled(button(page, 'Add to cart'));
    await checkAccessibility(page);

    await page.getByTestId('banners').hover();
    await page.mouse.wheel(390, 0);
    await button(page, '2 / 5').and(page.locator('[aria-current=true]')).waitFor();
    await press(page, '5 / 5');
    await press(page, 'Play');
    await untilTrue(page, `document.querySelector('video')?.paused === false`);
    await press(page, '4 / 5');
    await untilTrue(page, `document.querySelector('video').paused`);

    await press(page, 'What is in the box?');
    await page.getByText('1 charger', { exact: true }).waitFor();

    await seesDisabled(colour(brush(page), 'PINK'));
    await addPieces(brush(page), 2);
    await click(colour(brush(page), 'WHITE'));
    await brush(page).getByText('Limited stock').waitFor();
    await addPieces(heads(page), 3);
    await eventually(async () =>
      assert.equal(await page.getByTestId('totals').textContent(), 'Total: S$272.70S$332.70'),
    );

    const { timeUp } = await holdPopups(page);
    await press(page, 'Add to cart');
    await button(popup(page), 'View cart (5)').waitFor();
    await eventually(async () =>
      assert.match(
        (await popup(page).textContent()) ?? '',
        /WhiteQty 2S\$198.00.*BlackQty 3S\$74.70SubtotalS\$272.70/,
      ),
    );
    await checkAccessibility(page);
    await timeUp();
    await popup(page).waitFor({ state: 'detached' });
    await page.getByTestId('cart count').getByText('5').waitFor();
    await hasQuantity(brush(page), 0);
    await isChosen(colour(brush(page), 'BLACK'));

    await press(page, 'Back Icon');
    await arrivesAt(page, 'NewHome');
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
    await press(page, 'Buy now');
    await press(page, 'OK');
    await addPieces(heads(page), 2);

    const answer = await hang('POST /ims/v1/carts');
    await press(page, 'Buy now');
    await waitForRequests(cartChanges, 2);
    await seesDisabled(button(page, 'Add to cart'));
    await answer();
    await arrivesAt(page, 'Checkout');
    // Only both together come to this.
    await page.getByText('S$148.80').filter({ visible: true }).first().waitFor();
    assert.deepEqual(
      (await requestsTo(cartChanges)).slice(1).map(({ path }) => path),
      ['/ims/v1/carts', '/ims/v1/carts/items'],
    );
    await press(page, 'Back Icon');
    await press(page, 'Leave');
    await page.getByTestId('cart count').getByText('3').waitFor();
    await hasQuantity(brush(page), 0);

    // Whoever looks into the cart meanwhile stays there.
    await addPieces(heads(page), 1);
    const lateAnswer = await hang(cartChanges);
    await press(page, 'Buy now');
    await waitForRequests(cartChanges, 4);
    await press(page, 'Cart Icon');
    await arrivesAt(page, 'Cart');
    await lateAnswer();
    await sees(page, 'Total: S$173.70');
    await arrivesAt(page, 'Cart');
  },
  asCustomer,
);

journey(
  'what is added is checked out, also where it had been left out of it',
  async (page) => {
    await addPieces(heads(page), 1);
    await holdPopups(page);
    await press(page, 'Add to cart');
    await press(popup(page), 'Checkout (3)');
    await arrivesAt(page, 'Checkout');
    await sees(page, '1 item');
    await sees(page, 'S$74.70');
  },
  {
    ...asCustomer,
    setUp: async () => {
      const heads = { itemId: productId('SG', 'heads'), quantity: 2 };
      const id = await askShop('wira', 'SG', 'POST /ims/v1/carts', heads);
      const leftOut = { ...heads, id, action: 'UPDATE_ITEM', status: 'InActive' };
      await askShop('wira', 'SG', 'POST /ims/v1/carts/items', leftOut);
    },
  },
);

const leftOutBrush = async () => {
  const item = { itemId: productId('SG', 'sonic'), quantity: 1 };
  const id = await askShop('wira', 'SG', 'POST /ims/v1/carts', item);
  const leftOut = { ...item, id, action: 'UPDATE_ITEM', status: 'InActive' };
  await askShop('wira', 'SG', 'POST /ims/v1/carts/items', leftOut);
  await fail('GET /ims/v1/carts');
};

journey(
  'while the cart could not be loaded, Buy now counts from the one that there is, and none is called empty',
  async (page) => {
    await addPieces(brush(page), 1);
    await press(page, 'Buy now');
    await dismissAlert(page, 'Something went wrong');
    await askBackend('DELETE', '/dev/fail');
    await press(page, 'Buy now');
    await arrivesAt(page, 'Checkout');
    await sees(page, 'Total: S$198.00');
    await press(page, 'Back Icon');
    await press(page, 'Leave');

    await addPieces(heads(page), 1);
    await holdPopups(page);
    const answer = await hang(cartChanges, { times: 1 });
    await press(page, 'Add to cart');
    await waitForRequests(cartChanges, 4);
    await fail('GET /ims/v1/carts', { times: 1 });
    await answer();
    await button(popup(page), 'View cart').waitFor();
  },
  { ...asCustomer, setUp: leftOutBrush },
);

journey(
  'a link to a product waits for the catalogue that the start could not load, and the cart counts without it',
  async (page) => {
    await sees(page, 'Something went wrong');
    await askBackend('DELETE', '/dev/fail');
    await press(page, 'Try again');
    await brush(page).waitFor();

    await fail('GET /cms/v1/product-catalogue');
    await openRoute(page, { name: 'ProductListing', params: { categoryId: 'dorvik-sonic' } });
    await addPieces(heads(page), 2);
    await holdPopups(page);
    await press(page, 'Add to cart');
    await button(popup(page), 'View cart (2)').waitFor();
  },
  { ...asCustomer, setUp: () => fail('GET /cms/v1/product-catalogue') },
);

journey(
  'a guest signs in and comes back to the same colour and quantity',
  async (page) => {
    await click(colour(brush(page), 'BLUE'));
    await addPieces(brush(page), 2);
    await press(page, 'Buy now');
    await press(page, 'Cancel');
    await press(page, 'Add to cart');
    await checkAccessibility(page);
    await click(page.getByRole('button', { name: /sign up or log in/i }));

    await press(page, 'Sign in using email or phone number');
    await page.getByRole('textbox', { name: 'Email' }).fill('wira@example.com');
    await press(page, 'Send OTP to email address');
    await arrivesAt(page, 'OTPVerification');
    const [{ code }] = await askBackend('GET', '/dev/codes?to=wira%40example.com');
    await page.getByRole('textbox', { name: 'Enter your OTP' }).fill(code);
    assert.deepEqual(await requestsTo(cartChanges), []);
    await press(page, 'Submit');

    await hasQuantity(brush(page), 2);
    await isChosen(colour(brush(page), 'BLUE'));
    await holdPopups(page);
    await press(page, 'Add to cart');
    await popup(page).getByText('Blue').waitFor();
    await press(popup(page), 'Checkout (2)');
    await arrivesAt(page, 'Checkout');
  },
  atToothbrush,
);

journey(
  'more than the stock allows is refused and stays chosen; of a part added, only that is summed',
  async (page) => {
    await click(colour(brush(page), 'WHITE'));
    await addPieces(brush(page), 5);
    await press(page, 'Add to cart');
    await page.getByText('Item quantity reached!', { exact: true }).waitFor();
    await press(page, 'OK');
    await hasQuantity(brush(page), 5);
    await isChosen(colour(brush(page), 'WHITE'));

    await addPieces(heads(page), 1);
    await holdPopups(page);
    const answer = await hang(cartChanges);
    await press(page, 'Add to cart');
    await waitForRequests(cartChanges, 2);
    await seesDisabled(button(page, 'Buy now'));
    await answer();
    await press(page, 'OK');
    await button(popup(page), 'View cart (1)').waitFor();
    await eventually(async () =>
      assert.match(
        (await popup(page).textContent()) ?? '',
        /^Added to cart!Dorvik Sonic Brush Heads.*SubtotalS\$24.90/,
      ),
    );
  },
  asCustomer,
);

journey(
  'a page that fails says so, and can be left or tried again',
  async (page) => {
    await page.getByText('Something went wrong').waitFor();
    await seesDisabled(button(page, 'Buy now'));
    await checkAccessibility(page);
    await press(page, 'Back Icon');
    await arrivesAt(page, 'NewHome');

    await page.goto(`${process.env.APP_ADDRESS}${atToothbrush.path}`);
    await button(page, 'Try again').waitFor();
    // What a service may write as null, and a number as a text.
    const path = '/cms/v1/product-catalogue/dorvik-sonic/page';
    const reply = await askBackend('GET', `${path}?locale=sg-en&countrycode=SG`);
    const other = { question: 'What does it do?', answer: '<p>It cleans.</p>' };
    const faq = [{ question: 'What is in the box?', answer: null }, other, null];
    await fail(path, { status: 200, body: { ...reply, benefits: null, banners: [null], faq } });
    const stats = { average: '4.2', count: '27' };
    await fail('GET /ims/v1/reviews', { status: 200, body: { stats, reviews: null } });
    await press(page, 'Try again');
    await press(page, 'What is in the box?');
    await page.getByRole('button', { name: other.question, expanded: false }).waitFor();
    await page.getByRole('img', { name: '4.2 out of 5 stars' }).first().waitFor();
    await brush(page).waitFor();
  },
  { ...asCustomer, setUp: () => fail('/cms/v1/product-catalogue/*/page', { times: 2 }) },
);

journey(
  'a page without products leads home where the shop has no tab',
  async (page) => {
    await press(page, 'Back to Shop');
    await arrivesAt(page, 'NewHome');
    await press(page, 'Profile');
  },
  {
    stored,
    route: { name: 'ProductListing', params: { categoryId: 'past-campaign', isBanner: true } },
  },
);

journey(
  "the shop's tab opens the website, each time, and the app shows home",
  async (page) => {
    for (let time = 0; time < 2; time += 1) {
      const opened = page.context().waitForEvent('page');
      await press(page, 'Shop');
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
