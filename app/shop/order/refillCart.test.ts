import { showMessage } from '@/core/messages/showMessage';
import { fillRow } from '@/core/shop/cartOperations';
import { currentBuyer } from '@/core/shop/shopMarket';
import { Storage } from '@/core/storage/Storage';
import { SHOP_CART_FETCH_SUCCESS, SHOP_PRODUCTS_FETCH_SUCCESS } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';

import { loadCart } from '../cart/loadCart';
import { giveBack, refillCart } from './refillCart';
import { product, serverCatalogue } from '../testCatalogue';

jest.mock('@/core/analytics/analytics');
jest.mock('@/core/messages/showMessage');
jest.mock('@/core/requests/CoreApi');
jest.mock('@/core/requests/untilKnown');
jest.mock('@/core/shop/cartOperations');
jest.mock('@/core/shop/shopMarket');
jest.mock('../cart/loadCart', () => ({
  ...jest.requireActual('../cart/loadCart'),
  loadCart: jest.fn(),
}));

/** What the server's cart holds. */
const fetched = (...ids: string[]) => {
  const items = ids.map((id) => ({ item: product(id, 54), quantity: 1, status: 'Active' }));
  store.dispatch({
    type: SHOP_CART_FETCH_SUCCESS,
    res: { id: '1', country: 'SG', items },
  } as never);
  return store.getState().shop.cart;
};

const pen = { productId: 'pen', name: 'Pen', quantity: 1 };
const heads = { productId: 'heads', name: 'Heads', quantity: 2 };
const failed = (statusCode?: number) =>
  ({ was: 'failed', error: { error: true, statusCode } }) as const;

test.each([
  ['is refused', failed(409), [], 1],
  ['was asked for by a session that has ended', failed(401), [pen], 0],
  ['makes the server fail', failed(500), [pen], 0],
  ['finds no connection', failed(), [pen], 0],
  ['may still arrive', { was: 'held up' }, [pen], 0],
] as const)(
  'where a product %s, the others go on and only a refusal ends its way back',
  async (...row) => {
    const [, end, rows, alerts] = row;
    jest.clearAllMocks();
    await Storage.clearRefill('wira SG');
    jest.mocked(currentBuyer).mockReturnValue('wira SG');
    jest.mocked(loadCart).mockResolvedValue(store.getState().shop.cart);
    jest.mocked(fillRow).mockResolvedValueOnce(end).mockResolvedValue(failed(500));

    await giveBack({ rows: [pen, heads], couponCodes: [] });
    await refillCart();
    expect(fillRow).toHaveBeenCalledTimes(2);
    expect(await Storage.retrieveRefill('wira SG')).toMatchObject({ rows: [...rows, heads] });
    expect(showMessage).toHaveBeenCalledTimes(alerts);
  },
);

test('what was back before a start, and is bought while that is slow, does not come once more', async () => {
  jest.clearAllMocks();
  jest.mocked(currentBuyer).mockReturnValue('mei SG');
  await Storage.storeRefill('mei SG', { rows: [pen], couponCodes: [] });
  const res = [serverCatalogue('Pens', [product('pen', 54)])];
  store.dispatch({ type: SHOP_PRODUCTS_FETCH_SUCCESS, res } as never);
  jest.mocked(loadCart).mockImplementation(async () => {
    fetched('pen');
    return fetched();
  });
  await refillCart();
  expect(fillRow).not.toHaveBeenCalled();
  expect(await Storage.retrieveRefill('mei SG')).toBeNull();
});

test('what an older cart still shows, as after an order in another window, is brought back all the same', async () => {
  jest.mocked(currentBuyer).mockReturnValue('hana SG');
  await Storage.storeRefill('hana SG', { rows: [pen], couponCodes: [] });
  fetched('pen');
  jest.mocked(loadCart).mockImplementation(async () => fetched());
  await refillCart();
  expect(fillRow).toHaveBeenCalledWith(expect.objectContaining({ productId: 'pen' }));
});

test('what an older version kept by a text is known in a cart that has it by a number', async () => {
  jest.clearAllMocks();
  jest.mocked(currentBuyer).mockReturnValue('wira SG');
  const product = { id: 7, price: 54 };
  const catalogue = { id: 'pen', variants: [{ product }] };
  store.dispatch({ type: SHOP_PRODUCTS_FETCH_SUCCESS, res: [catalogue] });
  const kept = { rows: [{ ...pen, productId: '7' }], couponCodes: [], sentAt: Date.now() };
  await Storage.storeRefill('wira SG', kept);
  jest.mocked(loadCart).mockImplementation(async () => {
    store.dispatch({
      type: SHOP_CART_FETCH_SUCCESS,
      res: { id: 3, items: [{ item: product, quantity: 1 }] },
    });
    return store.getState().shop.cart;
  });

  await refillCart();
  expect(fillRow).not.toHaveBeenCalled();
  expect(await Storage.retrieveRefill('wira SG')).toBeNull();
});
