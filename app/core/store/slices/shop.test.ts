import type { StoreAction } from '../actions';
import * as Types from '../ActionTypes';
import { ShopReducer } from './shop';
import type { ShopState } from './shop';

const start = ShopReducer(undefined, { type: 'start' });
const after = (...actions: StoreAction[]) => actions.reduce<ShopState>(ShopReducer, start);

const product = { id: '7', price: 10, tags: [] };
const catalogueOf = (id: string, sortOrder: number) => ({
  id,
  category: 'CARE',
  subCategory: id,
  variants: [{ product }],
  tags: [{ sortOrder, tag: { key: 'SALE', type: 'SALE_TAG' } }],
});

test.each([Types.SIGN_OUT_SUCCESS, Types.STORE_RESET])(
  '%s takes what is personal and leaves the shop',
  (type) => {
    const order = { id: '9', amount: 5, items: [], customerId: 'u1', currency: 'SGD' };
    const ofShop: StoreAction[] = [
      { type: Types.SHOP_PRODUCTS_FETCH_SUCCESS, res: [catalogueOf('KIT', 1)] },
      { type: Types.SHOP_CATALOGUE_FILTER_TAGS_FETCH_SUCCESS, res: [{ key: 'ALL' }] },
      { type: Types.SHOP_PRODUCT_REVIEW_FETCH_SUCCESS, res: { stats: { average: 4 } } },
      { type: Types.SHOP_GUEST_SESSION_UPDATE, payload: { pageParams: { categoryId: 'KIT' } } },
    ];
    const used = after(
      ...ofShop,
      {
        type: Types.SHOP_CART_FETCH_SUCCESS,
        res: { id: 'c', country: 'sg', items: [{ item: product, quantity: 1 }] },
      },
      { type: Types.SHOP_ORDERS_FETCH_SUCCESS_REPLACE, res: [order] },
      { type: Types.SHOP_ORDERS_FETCH_SUCCESS_FILTERED, res: [order] },
      { type: Types.SHOP_ORDER_DETAILS_FETCH_SUCCESS, res: order },
      { type: Types.SHOP_ORDER_CREATE_SUCCESS, res: order },
      { type: Types.PAYMENT_TOKEN_CREATE_SUCCESS, res: { clientToken: 'secret' } },
      { type: Types.SHOP_CART_UPDATE_INIT },
    );
    expect(used.cart).toMatchObject({ cartId: 'c', currency: 'SGD', count: 1 });
    expect(ShopReducer(used, { type })).toEqual(after(...ofShop));
  },
);

test('ids are kept as they came, and found however they are written; amounts and ratings may be texts', () => {
  const written = { ...product, id: 7, price: '10.50' };
  const { cart, productReviews, pastOrders } = after(
    {
      type: Types.SHOP_PRODUCTS_FETCH_SUCCESS,
      res: [{ ...catalogueOf('KIT', 1), variants: [{ product: written }] }],
    },
    {
      type: Types.SHOP_CART_FETCH_SUCCESS,
      res: {
        id: 3,
        items: [{ item: { ...written, id: '7' }, quantity: '2' }],
        totalAmount: '21.00',
      },
    },
    { type: Types.SHOP_PRODUCT_REVIEW_FETCH_SUCCESS, res: { stats: { average: '4.2' } } },
    {
      type: Types.SHOP_ORDERS_FETCH_SUCCESS_REPLACE,
      res: [{ id: 9, totalAmount: '21', items: [{ productId: 7, orderedQuantity: '2' }] }],
    },
  );
  expect(cart).toMatchObject({ cartId: 3, count: 2, totalAmount: 21 });
  expect(cart.items.get('7')).toMatchObject({ productId: '7', quantity: 2, price: 10.5 });
  expect(productReviews.averageRating).toBe(4.2);
  expect(pastOrders.get('9')).toMatchObject({
    totalAmount: 21,
    items: [{ productId: 7, orderedQuantity: 2 }],
  });
});

test('the list of a tag follows the places that the tag gives', () => {
  const { tagMappedCatalogues } = after({
    type: Types.SHOP_PRODUCTS_FETCH_SUCCESS,
    res: [catalogueOf('C', 3), catalogueOf('A', 1), catalogueOf('B', 1)],
  });
  expect(tagMappedCatalogues.SALE?.map(({ categoryId }) => categoryId)).toEqual(['A', 'B', 'C']);
});

test.each([
  [{ data: [{ threshold: 500 }, { threshold: 300 }] }, 300],
  [{ data: [] }, 0],
  [null, 0],
])('gift campaigns %j start at %i', (res, threshold) => {
  const type = Types.SHOP_GWP_BY_CART_VALUE_FETCH_SUCCESS;
  expect(after({ type, res }).giftThreshold).toBe(threshold);
});

test('leaving the checkout forgets the order, not its amount', () => {
  const res = { id: '9', customerId: 'u1', currency: 'SGD', totalAmount: 5 };
  const { order } = after(
    { type: Types.SHOP_ORDER_CREATE_SUCCESS, res },
    { type: Types.SHOP_ORDER_ID_CLEAR },
  );
  expect(order).toEqual({ customerId: 'u1', currencyCode: 'SGD', orderAmount: 5 });
});
