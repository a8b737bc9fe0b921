import { addToCart } from '@/core/shop/cartOperations';
import { store } from '@/core/store/store';

import { currentCart, loadCart } from '../cart/loadCart';
import { keptOrder } from './keptOrder';
import { refillCart } from './refillCart';

jest.mock('@/core/analytics/analytics');
jest.mock('@/core/shop/cartOperations');
jest.mock('../cart/loadCart');
jest.mock('./keptOrder');

const row = { productId: 'pen', name: 'Pen', quantity: 1 };
const rowsMissingAfter = async (minutes: number, statusCode?: number) => {
  const purchase = {
    rows: [row],
    couponCodes: [],
    paymentMode: 'card',
    isCharged: true,
    knownOrders: [],
  };
  jest.mocked(addToCart).mockResolvedValue({ error: true, statusCode });
  await refillCart(purchase);
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes * 60_000);
  const refill = await refillCart(purchase);
  now.mockRestore();
  return refill?.missing;
};

test.each([
  ['that is sold out', 1, 400, [row]],
  ['asked for by a session that has ended', 1, 401, undefined],
  ['without a connection', 60, undefined, undefined],
  ['that the server has just failed on', 1, 500, undefined],
  ['that the server always fails on', 11, 500, [row]],
])('a row %s: after %i minutes with status %s it lacks %j', async (_, minutes, status, missing) => {
  const { cart } = store.getState().shop;
  jest.mocked(currentCart).mockReturnValue(cart);
  jest.mocked(loadCart).mockResolvedValue(cart);
  jest.mocked(keptOrder).mockReturnValue({} as never);
  expect(await rowsMissingAfter(minutes, status)).toEqual(missing);
});
