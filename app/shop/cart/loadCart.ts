import { readList } from '@/core/records/recordReader';
import { isBody } from '@/core/requests/answers';
import { fetchShopProducts, getCart } from '@/core/requests/CoreApi';
import { isSignedIn } from '@/core/requests/session/session';
import { takingTurns } from '@/core/requests/takingTurns';
import { updateCartItem } from '@/core/shop/cartOperations';
import { readServerCartRow } from '@/core/shop/records';
import { CART_PRODUCT_STATUSES } from '@/core/shop/shopConstants';
import { checkIsGiftProduct } from '@/core/shop/shopMappers';
import type { ShopCart } from '@/core/store/slices/shop';
import { store } from '@/core/store/store';

export const currentCart = () => store.getState().shop.cart;

/** For a page that has stayed open: the cart may have been changed on another device. */
export const refreshCart = () => getCart({ keepsKnown: true });

/** Each of the person's changes counts from the cart that the one before has left. */
export const inCartTurn = takingTurns();

/**
 * The cart as the server holds it now, or nothing where that cannot be had. A guest's is empty.
 * Rows are drawn from the catalogue, and none that it lacks may be paid for unseen.
 */
export const loadCart = async (): Promise<ShopCart | undefined> => {
  if (!isSignedIn()) return currentCart();
  const reply = await getCart();
  if (!isBody(reply)) return undefined;
  if (reply.items.length <= currentCart().items.size) return currentCart();
  if (!isBody(await fetchShopProducts())) return undefined;

  const { products, cart } = store.getState().shop;
  const { Active, InActive } = CART_PRODUCT_STATUSES;
  const withdrawn = readList(reply.items, readServerCartRow).filter(
    ({ item, status }) =>
      status === Active && !products.has(String(item.id)) && !checkIsGiftProduct(item),
  );
  for (const { item, quantity } of withdrawn) {
    const change = {
      cartId: cart.cartId,
      productId: item.id,
      quantity: quantity || 1,
      status: InActive,
      shouldFetchCart: false,
    };
    if (isBody(await updateCartItem(change))) continue;
    // Only a fetch ends the store's wait for a change.
    await getCart();
    return undefined;
  }
  return isBody(await getCart()) ? currentCart() : undefined;
};
