import { checkAccessibility } from '../accessibility';
import { askBackend, journey } from '../app';
import { fail, hang, waitForRequests } from '../requests';
import {
  arrivesAt,
  button,
  click,
  dismissAlert,
  press,
  sees,
  seesCount,
  seesDisabled,
  seesNo,
} from '../steps';
import { shopper } from './buying';

journey(
  'orders are paged through, with another try where a page fails',
  async (page) => {
    await sees(page, 'Something went wrong');
    await askBackend('DELETE', '/dev/fail');
    await press(page, 'Try again');
    await sees(page, 'Order #100400');
    await checkAccessibility(page);

    await fail('GET /ims/v1/orders', { times: 1 });
    await button(page, /#100337/).scrollIntoViewIfNeeded();
    await press(page, 'Try again');
    await button(page, /#100330/).scrollIntoViewIfNeeded();
    await button(page, /#100316/).scrollIntoViewIfNeeded();

    // From Malaysia.
    await press(page, /#100351/);
    await seesDisabled(button(page, 'Buy again'));
    await press(page, 'Back Icon');
    // A product and its gift.
    await press(page, /#100386/);
    await sees(page, 'Free');
    await seesCount(button(page, /Buy again|Reorder all/), 1);
    await press(page, 'Back Icon');
    await press(page, /Pending.*#100379/);
    await sees(page, 'Your order: 100379');
    await seesNo(page.getByText('Exp:'));
  },
  shopper('wira', 'SG', 'MyOrders', {}, () => fail('GET /ims/v1/orders')),
);

journey(
  'an order is bought again, one press at a time, without what is no longer made',
  async (page) => {
    await press(page, /#100393/);
    await sees(page, 'Exp: 09/2029');
    await checkAccessibility(page);
    await fail('POST /ims/v1/carts', { times: 1 });
    await click(button(page, 'Buy again').first());
    await dismissAlert(page, 'Told to fail');

    const answer = await hang('POST /ims/v1/carts');
    await click(button(page, 'Buy again').first());
    await waitForRequests('POST /ims/v1/carts', 2);
    await seesDisabled(button(page, 'Reorder all'));
    await answer();
    await sees(page, 'Total: S$30.80');

    await press(page, 'Back Icon');
    await press(page, 'Reorder all');
    await sees(page, 'An item in your cart is unavailable');
    await sees(page.getByRole('dialog'), 'LumFresh Expanding Floss');
    await press(page, 'OK');
    await sees(page, 'Total: S$56.60');
    await sees(page, 'Checkout (1)');
  },
  shopper('wira', 'SG', 'MyOrders', {}),
);

journey(
  'somebody without orders is led to the products',
  async (page) => {
    await sees(page, 'You have no order history.');
    await press(page, 'Start shopping');
    await arrivesAt(page, 'NewHome');
  },
  shopper('aisyah', 'MY', 'MyOrders', {}),
);
