import { showMessage } from '@/core/messages/showMessage';
import { handleCartUpdation } from '@/core/shop/cartOperations';
import { store } from '@/core/store/store';

import { addItems } from './addItems';
import { loadCart } from './loadCart';

jest.mock('@/core/analytics/analytics');
jest.mock('@/core/messages/showMessage');
jest.mock('@/core/shop/cartOperations');
jest.mock('./loadCart', () => ({ ...jest.requireActual('./loadCart'), loadCart: jest.fn() }));

const pen = { productId: 'pen', qty: 1 };
const heads = { productId: 'heads', qty: 2 };
const send = jest.mocked(handleCartUpdation);

test('a request that gives nothing has added nothing, and adds neither overlap nor count from an old cart', async () => {
  const { cart } = store.getState().shop;
  jest.mocked(loadCart).mockResolvedValue(cart).mockResolvedValueOnce(undefined);
  send.mockResolvedValueOnce(undefined).mockResolvedValueOnce({}).mockResolvedValue(undefined);

  const items = [pen, heads];
  const added = await Promise.all([addItems(items), addItems(items, true), addItems(items)]);

  expect(added).toEqual([[], [heads], []]);
  expect(showMessage).toHaveBeenCalledTimes(1);
  expect(send.mock.calls).toEqual([
    [pen, true, false],
    [heads, true, true],
    [pen, false, false],
    [heads, false, true],
  ]);
});
