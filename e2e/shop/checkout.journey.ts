import assert from 'node:assert/strict';

import { LONGEST_HOLD } from '../../app/core/requests/useIsHeld';
import { DOUBLE_TAP } from '../../app/platform/screen/onceSeen';
import { savedAddresses } from '../../backend/savedAddresses';
import { checkAccessibility } from '../accessibility';
import { askBackend, journey, leaveFor, passTime } from '../app';
import { fail, hang, waitForRequests } from '../requests';
import {
  arrivesAt,
  atRest,
  boxOf,
  browserBack,
  button,
  click,
  dismissAlert,
  eventually,
  hitAtOnce,
  holdTimers,
  press,
  pressEnter,
  sees,
  seesCount,
  seesDisabled,
  seesNo,
  seesValue,
  tapTwice,
} from '../steps';
import {
  applyCode,
  askShop,
  choose,
  countOf,
  field,
  fill,
  newOrders,
  ORDER,
  productId,
  saveAddress,
  shopper,
} from './buying';

const SAME_BILLING = { name: 'Billing address is the same as my shipping address' };
const SOLD_OUT = 'Item(s) removed from your cart';

journey(
  'in Vietnam the street is edited, another address is billed, and cash is paid',
  async (page) => {
    await press(page, 'Edit');
    await click(page.getByRole('radio', { name: /Phố Huế/ }));
    await checkAccessibility(page);
    await click(button(page, 'Edit').last());
    await fill(page, { 'Street name & number': 'Forgotten' });
    await press(page, 'Close');
    await click(button(page, 'Edit').last());
    await askBackend('DELETE', '/dev/fail');
    await press(page, 'Try again');
    await fill(page, { 'Street name & number': '9 Hàng Khay' });
    await checkAccessibility(page);
    await fail('PUT /ums/v1/users/*', { times: 1 });
    const bringBack = await fail('GET /ums/v1/users/profile');
    await press(page, 'Save address');
    await dismissAlert(page, 'Told to fail');
    await press(page, 'Save address');
    await page.getByRole('radio', { name: /9 Hàng Khay/, checked: true }).waitFor();
    await bringBack();
    await press(page, 'Continue');

    // An error in a form that is hidden again holds nothing up.
    const same = page.getByRole('checkbox', SAME_BILLING);
    await click(same);
    await fill(page, { 'First name': '#' });
    await click(same);
    await eventually(async () => assert.ok(await button(page, 'Proceed to payment').isEnabled()));
    await click(same);
    await fill(page, { 'First name': 'Minh', 'Last name': 'Tran' });
    await choose(page, { City: 'Hà Nội', District: 'Tây Hồ', Ward: 'Bưởi' });
    await choose(page, { City: 'Đà Nẵng' });
    await fill(page, {
      'Street name & number': '2 Bạch Đằng',
      'Phone number': '0987654321',
      Email: 'minh@example.com',
    });
    await seesDisabled(button(page, 'Proceed to payment'));
    await choose(page, { District: 'Hải Châu', Ward: 'Thạch Thang' });

    await click(page.getByRole('radio', { name: 'Cash on delivery' }));
    const answer = await hang(ORDER);
    await holdTimers(page, LONGEST_HOLD);
    await press(page, 'Place order');
    await waitForRequests(ORDER);
    for (const control of [
      page.getByRole('radio', { name: 'Digital payment' }),
      same,
      button(page, 'Edit'),
      button(page, 'Back Icon'),
    ])
      await seesDisabled(control);
    await browserBack(page);
    await answer();
    await sees(page, 'Thanks for your order!');
    await sees(page, 'Cash on delivery');

    const [{ orderAddress, paymentMethod }] = await newOrders('linh', 'VN');
    const { billingAddress } = orderAddress;
    assert.deepEqual(
      [
        paymentMethod,
        orderAddress.street1,
        orderAddress.city,
        billingAddress.street1,
        billingAddress.ward,
      ],
      ['COD', '9 Hàng Khay', 'Hà Nội', '2 Bạch Đằng', 'Thạch Thang'],
    );
    await press(page, 'Back to homepage');
    await arrivesAt(page, 'NewHome');
    await click(page.getByRole('link', { name: 'See all' }));
    await arrivesAt(page, 'MyOrders');
  },
  shopper('linh', 'VN', 'Checkout', { pen: 1 }, () => fail('GET /ims/v1/common/address-mapping')),
);

journey(
  'an edited address whose answer is lost is where the parcel goes, as its card says',
  async (page) => {
    await press(page, 'Edit');
    await click(button(page, 'Edit').first());
    await fill(page, { 'Street name & number': '9 Hàng Khay' });
    await fail('PUT /ums/v1/users/*', { afterWork: true, status: 504 });
    await press(page, 'Save address');
    await dismissAlert(page, 'Told to fail');
    await press(page, 'Close');
    await page.getByRole('radio', { name: /9 Hàng Khay/, checked: true }).waitFor();
    await press(page, 'Continue');
    await click(page.getByRole('radio', { name: 'Cash on delivery' }));
    await press(page, 'Place order');
    await sees(page, 'Thanks for your order!');
    const [{ orderAddress }] = await newOrders('linh', 'VN');
    assert.equal(orderAddress.street1, '9 Hàng Khay');
  },
  shopper('linh', 'VN', 'Checkout', { pen: 1 }),
);

journey(
  'a parcel goes to the street that was saved on another device, however long the app has been open here',
  async (page) => {
    const [home] = savedAddresses.linh().shippingAddresses;
    const moveTo = (street1: string) =>
      askShop('linh', 'VN', 'PUT /ums/v1/users/linh/address/linh-home', { ...home, street1 });
    await moveTo('9 Hàng Khay');
    await press(page, 'Checkout (1)');
    await sees(page, '9 Hàng Khay');
    await moveTo('21 Tràng Thi');
    await leaveFor(page, { hours: 1 });
    await sees(page, '21 Tràng Thi');

    // The other device can lie beside this one.
    await moveTo('2 Hàng Gai');
    await click(page.getByRole('radio', { name: 'Cash on delivery' }));
    await press(page, 'Place order');
    await dismissAlert(page, 'Your order has changed');
    await sees(page, '2 Hàng Gai');
    await passTime(page, { seconds: 2 });
    await press(page, 'Place order');
    await sees(page, 'Thanks for your order!');
    const [{ orderAddress }] = await newOrders('linh', 'VN');
    assert.equal(orderAddress.street1, '2 Hàng Gai');
  },
  shopper('linh', 'VN', 'Cart', { pen: 1 }),
);

journey(
  'whoever comes back to type an address is not disturbed by one that another device has saved',
  async (page) => {
    const postcode = field(page, 'Postcode');
    await postcode.focus();
    await page.keyboard.type('238');
    await saveAddress('wira', 'SG')();
    await leaveFor(page, { hours: 1 });
    await atRest();
    await page.keyboard.type('801');
    await seesValue(postcode, '238801');
  },
  shopper('wira', 'SG', 'Checkout', { pen: 1 }),
);

journey(
  'from Hong Kong a parcel goes to Macau, which has no areas',
  async (page) => {
    await sees(page, /North Point\s+Eastern\s+Hong Kong\s+HongKong/);
    await seesCount(page.getByRole('radio'), 1);
    await press(page, 'Edit');
    await click(page.getByRole('radio', { name: 'Add new address' }));
    await fill(page, { 'First name': 'Winnie', 'Last name': 'Cheung', Address: '3 Rua do Cunha' });
    await fill(page, { 'Phone number': '51234567', Email: 'winnie@example.com' });
    await choose(page, { 'Country/Region': 'Hong Kong', District: 'Eastern', Area: 'Tai Koo' });
    await choose(page, { 'Country/Region': 'Macau', District: 'Taipa' });
    await seesCount(page.getByRole('combobox'), 2);
    await click(page.getByRole('checkbox', { name: 'Make this my preferred address' }));
    await press(page, 'Continue');
    await sees(page, /3 Rua Do Cunha\s+Taipa\s+Macau/);

    // Closing the edit window keeps the address that was just added.
    await press(page, 'Edit');
    await click(button(page, 'Edit').first());
    await press(page, 'Close');
    await page.getByRole('radio', { name: /Rua do Cunha/, checked: true }).waitFor();

    // One that moves there loses its old area.
    await click(page.getByRole('radio', { name: /Eastern/ }));
    await click(page.getByRole('button', { name: 'Edit', disabled: false }));
    await choose(page, { 'Country/Region': 'Macau', District: 'Coloane' });
    await press(page, 'Save address');
    await press(page, 'Continue');
    await sees(page, /Coloane\s+Macau/);
    await seesNo(page.getByText('North Point'));
  },
  shopper('winnie', 'HK', 'Checkout', { pen: 1 }),
);

journey(
  'a new address that is long in being saved is saved once, and holds up no order',
  async (page) => {
    await fill(page, { 'First name': 'Wira', 'Last name': 'Tan', Address: '7 Orchard Turn' });
    await fill(page, { Postcode: '238801', 'Phone number': '81234567', Email: 'wira@example.com' });
    const request = 'POST /ums/v1/users/wira/address';
    const arrive = await hang(request);
    await press(page, 'Continue');
    await waitForRequests(request);
    await passTime(page, { seconds: 31 });
    await dismissAlert(page, 'Not confirmed yet');
    await press(page, 'Edit');
    await press(page, 'Continue');
    await button(page, 'Proceed to payment').click({ trial: true });

    await arrive();
    await passTime(page, { seconds: 20 });
    await press(page, 'Edit');
    await seesCount(page.getByRole('radio', { name: /7 Orchard Turn/ }), 1);
    assert.equal(await countOf(request), 1);
  },
  shopper('wira', 'SG', 'Checkout', { pen: 1 }),
);

journey(
  'the addresses to choose from come into sight, also under an unfolded cart',
  async (page) => {
    await press(page, 'My cart');
    await press(page, 'Edit');
    const { y, height } = await boxOf(page.getByRole('radio', { name: 'Add new address' }));
    const footer = await boxOf(button(page, 'Continue'));
    assert.ok(y + height < footer.y, `${y} is below the footer at ${footer.y}`);
  },
  shopper(
    'wira',
    'SG',
    'Checkout',
    { pen: 1, heads: 1, floss: 1, sonic: 1 },
    saveAddress('wira', 'SG'),
  ),
);

journey(
  'in a low window, Tab leads to no field under the footer',
  async (page) => {
    await page.setViewportSize({ width: 390, height: 500 });
    const footer = await boxOf(button(page, 'Continue'));
    await field(page, 'First name').focus();
    for (const name of ['Last name', 'Address', 'Postcode']) {
      await page.keyboard.press('Tab');
      await page.locator(`[aria-label="${name}"]:focus`).waitFor();
      const { y, height } = await boxOf(field(page, name));
      assert.ok(y + height < footer.y, `${name} is below the footer at ${footer.y}`);
    }
  },
  shopper('wira', 'SG', 'Checkout', { pen: 1 }),
);

journey(
  'in Taiwan the cash total is a whole number, and that is what is ordered',
  async (page) => {
    await applyCode(page, 'SMILE10');
    await sees(page, 'Total: NT$1,178.40');
    await click(page.getByRole('radio', { name: 'Cash on delivery' }));
    await sees(page, 'Total: NT$1,179');
    await press(page, 'Place order');
    await sees(page, 'Thanks for your order!');
    await sees(page, 'NT$1,179');
  },
  shopper('jiahao', 'TW', 'Checkout', { pen: 1 }, saveAddress('jiahao', 'TW')),
);

journey(
  'nothing is ordered by the second tap on what leads to the order, and cash by a press of its own',
  async (page) => {
    const order = button(page, 'Place order');
    /** However slow the machine is, `second` comes before anybody has seen where the first press leads. */
    const hurry = async (name: string, second: () => Promise<void>, first = click) => {
      await button(page, name).click({ trial: true });
      const { letGo, timeUp } = await holdTimers(page, DOUBLE_TAP);
      await first(button(page, name));
      await second();
      await letGo();
      await timeUp();
      assert.equal(await countOf(ORDER), 0);
    };
    await hurry('Checkout (1)', () => hitAtOnce(page, button(page, 'Proceed to payment')));

    await click(page.getByRole('radio', { name: 'Cash on delivery' }));
    await press(page, 'Edit');
    await hurry('Continue', () => hitAtOnce(page, order));

    // The keys stay at the button, and neither the second press nor a key that is still held orders anything.
    await press(page, 'Edit');
    const holdEnter = async () => {
      await order.waitFor();
      await page.keyboard.down('Enter');
    };
    await hurry('Continue', holdEnter, pressEnter);
    await order.click({ trial: true });
    await page.keyboard.down('Enter');
    await page.keyboard.up('Enter');
    assert.equal(await countOf(ORDER), 0);

    // Nor does the second press on the answer to an alert.
    await fail(ORDER, { times: 1 });
    const ok = button(page.getByRole('alertdialog'), 'OK');
    await page.keyboard.press('Enter');
    await pressEnter(ok);
    await page.keyboard.press('Enter');
    await order.click({ trial: true });
    assert.equal(await countOf(ORDER), 1);
    // Within two seconds of the press before, none orders anything.
    await passTime(page, { seconds: 2 });
    await pressEnter(order);
    await sees(page, 'Thanks for your order!');
  },
  shopper('jiahao', 'TW', 'Cart', { pen: 1 }, saveAddress('jiahao', 'TW')),
);

journey(
  'a code that was applied in another window meanwhile counts here too, and is not called invalid',
  async (page) => {
    const other = await page.context().newPage();
    await other.goto(`${new URL(page.url()).origin}/development/routes/Checkout`);
    await button(other, 'Proceed to payment').click({ trial: true });
    await applyCode(page, 'SMILE10');
    await button(page, 'Remove SMILE10').waitFor();
    await applyCode(other, 'smile10');
    await sees(other, 'Voucher code applied successfully');
  },
  shopper('wira', 'SG', 'Checkout', { pen: 1 }, saveAddress('wira', 'SG')),
);

journey(
  'a code that was typed and not applied is looked at before the way goes on, but holds nobody up twice',
  async (page) => {
    await field(page, 'Promo code').fill('NOPE');
    await press(page, 'Checkout (1)');
    await sees(page, 'Invalid promo code');
    await press(page, 'Checkout (1)');

    await click(page.getByRole('radio', { name: 'Cash on delivery' }));
    await field(page, 'Promo code').fill('SMILE10');
    await tapTwice(page, button(page, 'Place order'));
    await sees(page, 'Total: NT$1,179');
    assert.equal(await countOf(ORDER), 0);

    await fail('POST /coupon-mgmt/*', { noAnswer: true });
    await field(page, 'Promo code').fill('WELCOME5');
    await press(page, 'Place order');
    await sees(page, 'Something went wrong.');
    await press(page, 'Place order');
    await sees(page, 'Thanks for your order!');
    await sees(page, 'NT$1,179');
  },
  shopper('jiahao', 'TW', 'Cart', { pen: 1 }, saveAddress('jiahao', 'TW')),
);

journey(
  'in Malaysia nothing above the limit is ordered, also once a code is removed',
  async (page) => {
    await press(page, /^Checkout \(/);
    await sees(page, 'Your order is above RM1,000.00');
    await press(page, 'Back');
    await applyCode(page, 'SMILE10');
    await sees(page, 'Total: RM908.82');
    await press(page, /^Checkout \(/);
    await sees(page, 'How would you like to pay?');
    await press(page, 'Remove SMILE10');
    await sees(page, 'Total: RM1,009.80');
    await press(page, 'Proceed to payment');
    await sees(page, 'Your order is above RM1,000.00');
    assert.equal(await countOf(ORDER), 0);
  },
  shopper('aisyah', 'MY', 'Cart', { sonic: 3 }, saveAddress('aisyah', 'MY')),
);

journey(
  'rows that sell out are taken away before the order, and leaving is asked about',
  async (page) => {
    const sellOut = (line: 'heads' | 'floss') =>
      askBackend('POST', '/dev/sell-out', { productId: productId('SG', line) });
    await button(page, 'Checkout (3)').click({ trial: true });
    await sellOut('heads');
    await press(page, 'Checkout (3)');
    await sees(page, SOLD_OUT);
    await checkAccessibility(page);
    await fail('POST /ims/v1/carts/items', { times: 1 });
    await press(page, 'Continue');
    await dismissAlert(page, 'Told to fail');
    await press(page, 'Continue');
    await sees(page, 'Total: S$60.90');

    await sellOut('floss');
    await press(page, 'Proceed to payment');
    await press(page, 'Continue');
    await sees(page, 'Total: S$54.00');
    assert.equal(await countOf(ORDER), 0);

    await browserBack(page);
    await sees(page, 'Leaving so soon?');
    await press(page, 'Resume');
    await press(page, 'Back Icon');
    await press(page, 'Leave');
    await press(page, 'Checkout (1)');
    await sees(page, 'How would you like to pay?');
    await press(page, 'Cart Icon');
    await press(page, 'Leave');
    await button(page, 'Checkout (1)').click({ trial: true });
    await press(page, 'Back Icon');
    await arrivesAt(page, 'NewHome');
  },
  shopper('wira', 'SG', 'Cart', { heads: 1, pen: 1, floss: 1 }, saveAddress('wira', 'SG')),
);

journey(
  'where the shop drops the cart with its last row, the checkout has nothing left',
  async (page) => {
    await sees(page, 'How would you like to pay?');
    await askBackend('POST', '/dev/sell-out', { productId: productId('SG', 'pen') });
    await press(page, 'Proceed to payment');
    await sees(page, SOLD_OUT);
    await fail('GET /ims/v1/carts', { status: 404 });
    await press(page, 'Continue');
    await sees(page, 'Your shopping bag is empty.');
  },
  shopper('wira', 'SG', 'Checkout', { pen: 1 }, saveAddress('wira', 'SG')),
);
