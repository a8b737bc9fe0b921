import { handleCartUpdation } from '@/core/shop/cartOperations';

import { entry, product } from '../testCatalogue';
import { addSelection } from './addSelection';
import { linesOf } from './choice';

jest.mock('@/core/analytics/analytics');
jest.mock('@/core/shop/cartOperations');

const lines = linesOf(
  { A: { productId: 'a', qty: 1 }, B: { productId: 'b', qty: 2 } },
  { A: entry('A', [product('a', 1)]), B: entry('B', [product('b', 1)]) },
);
const send = jest.mocked(handleCartUpdation);

test('a request that gives nothing has added nothing, and adds do not overlap', async () => {
  send.mockResolvedValueOnce(undefined).mockResolvedValueOnce({}).mockResolvedValue(undefined);

  const added = await Promise.all([addSelection(lines), addSelection(lines)]);

  expect(added).toEqual([lines.slice(1), undefined]);
  expect(send.mock.calls).toEqual([
    [{ productId: 'a', qty: 1 }, true, false],
    [{ productId: 'b', qty: 2 }, true, true],
    [{ productId: 'a', qty: 1 }, true, false],
    [{ productId: 'b', qty: 2 }, true, true],
  ]);
});
