import { isBody } from '@/core/requests/answers';
import { fetchShopProducts, getCart } from '@/core/requests/CoreApi';
import { Storage } from '@/core/storage/Storage';
import type { ShopCart } from '@/core/store/slices/shop';
import { store } from '@/core/store/store';

export const currentCart = () => store.getState().shop.cart;

/** The cart as the server holds it now, or nothing where that cannot be had. A guest's is empty. */
export const loadCart = async (): Promise<ShopCart | undefined> => {
  if (!(await Storage._retrieveUserToken())) return currentCart();
  const reply = await getCart();
  if (!isBody(reply)) return undefined;
  // Rows are drawn from the catalogue: without it they would be paid for unseen.
  if (reply.items.length <= currentCart().items.size) return currentCart();
  return isBody(await fetchShopProducts()) && isBody(await getCart()) ? currentCart() : undefined;
};
