import { showFailure } from '@/core/messages/showFailure';
import { isBody } from '@/core/requests/answers';
import { currentSession } from '@/core/requests/session/session';
import { handleCartUpdation } from '@/core/shop/cartOperations';

import { inCartTurn, loadCart } from './loadCart';

type Item = Parameters<typeof handleCartUpdation>[0];

/**
 * One after the other, for the first may have to make the cart. They count from what the server holds:
 * the store's cart may be old, or never have come. Gives those that went in.
 */
export const addItems = <Some extends Item>(items: readonly Some[], reactivate = false) =>
  inCartTurn(async () => {
    const added: Some[] = [];
    const session = currentSession();
    const cart = await loadCart();
    if (session !== currentSession()) return added;
    if (!cart) showFailure();
    else
      for (const item of items)
        if (isBody(await handleCartUpdation(item, reactivate, item === items.at(-1))))
          added.push(item);
    return added;
  });
