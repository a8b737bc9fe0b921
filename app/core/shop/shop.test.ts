import { waitFor } from '@testing-library/react-native';

import { logEvent } from '@/core/analytics/analytics';
import { AppConfig } from '@/core/config/AppConfig';
import { fetchOrders, fetchShopProducts, getUserDetails } from '@/core/requests/CoreApi';
import { apiCall } from '@/core/requests/apiCall';
import type { ErrorRecord } from '@/core/requests/errorRecord';
import { askFailedAgain } from '@/core/requests/failedLoads';
import { beginSession } from '@/core/requests/session/session';
import * as types from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { REQUEST_TIME_LIMIT } from '@/platform/device/timeLimit';
import { showSystemAlert } from '@/platform/modals/systemAlert';

import { fetchOverHttp } from '../../../backend/testClient';
import { answerLoosely } from '../../../backend/looseAnswers';
import { answerAsBank } from '../../../backend/shop/payments';
import { startSession } from '../../../backend/sessions';
import { forgetEverything } from '../../../backend/service';
import { startBackend } from '../../../backend/server';
import type { Person } from '../../../backend/people';
import { personById } from '../../../backend/people';
import {
  addToCart,
  deleteCartItem,
  handleCartUpdation,
  logCouponFailEvent,
  updateCartItem,
} from './cartOperations';
import {
  addShippingAddress,
  createClientPaymentToken,
  createPayment,
  resumeSession,
  validateCoupon,
} from './checkoutRequests';
import type { ShopVariant } from './records';
import { fetchShopQueryParams } from './shopMarket';
import {
  fetchCatalogueFilterTags,
  fetchOrderDetails,
  fetchProductReviews,
  fetchUpsellProducts,
  getProductPageDetails,
} from './shopRequests';

jest.mock('@/core/logging/developerConsole');
jest.mock('@/platform/modals/systemAlert', () => ({ showSystemAlert: jest.fn() }));
jest.mock('@/core/analytics/analytics', () => ({ logEvent: jest.fn() }));

const shop = () => store.getState().shop;
const alerts = () => jest.mocked(showSystemAlert).mock.calls.map(([{ title }]) => title);
const fetched = jest.spyOn(globalThis, 'fetch');
const asked = () =>
  fetched.mock.calls.map(([address, request]) => {
    const { pathname } = new URL(String(address));
    return `${request?.method} ${pathname}`;
  });

let stop = async () => {};
beforeAll(async () => {
  const backend = await startBackend({ port: 0 });
  stop = backend.stop;
  fetched.mockImplementation(fetchOverHttp as typeof fetch);
  jest.replaceProperty(AppConfig.baseApiURL, 'DEFAULT', backend.address as never);
});
afterAll(() => stop());

beforeEach(async () => {
  forgetEverything();
  store.dispatch({ type: types.STORE_RESET });
  await beginSession(startSession(personById('wira') as Person));
  await getUserDetails();
  await fetchShopProducts();
  jest.clearAllMocks();
});

const productOf = (key: string, color?: string) =>
  [...(shop().productsCatalogue[key]?.variants.values() ?? [])].find(
    ({ colorLabel }) => !color || colorLabel === color,
  ) as ShopVariant;
const brush = () => productOf('DORVIK_SONIC', 'WHITE');
const floss = () => productOf('LUMFRESH_FLOSS');

test('a product goes into the cart and comes back mapped, priced and with its stock state', async () => {
  const { productId } = brush();
  const cartId = await handleCartUpdation({ productId, qty: 1 });
  expect(cartId).toEqual(shop().cart.cartId);
  await handleCartUpdation({ productId, orderedQuantity: 1 });

  expect(asked()).toEqual([
    'POST /ims/v1/carts',
    'GET /ims/v1/carts',
    'POST /ims/v1/carts/items',
    'GET /ims/v1/carts',
  ]);
  expect(shop().cart.items.get(String(productId))).toMatchObject({
    name: 'Dorvik Sonic Toothbrush',
    description: '1 handle, 2 brush heads, 1 charger',
    productKey: 'DORVIK_SONIC',
    color: '#FFFFFF',
    currency: 'SGD',
    price: 99,
    strikeoutPrice: 129,
    quantity: 2,
    status: 'Active',
    isGift: false,
    isOutOfStock: false,
    isLowStock: true,
    lowStockMessage: 'Only a few left',
  });
  // Worth 198 dollars, the cart has earned a gift, which is no unit of it.
  expect(shop().cart).toMatchObject({
    count: 2,
    checkoutCount: 2,
    currency: 'SGD',
    subTotal: 198,
    shippingCharges: 0,
    totalAmount: 198,
  });
  expect([...shop().cart.items.values()].map(({ isGift }) => isGift)).toEqual([false, true]);
  expect(shop().isLoading).toBe(false);
});

test('a refused change says why, and the cart still shows what the server holds', async () => {
  await addToCart(undefined, floss().productId, 8);
  const { cartId } = shop().cart;
  expect(await handleCartUpdation({ productId: floss().productId, qty: 3 })).toMatchObject({
    error: true,
    details: { error: { code: 'CART_ITEM_QUANTITY_EXCEEDED' } },
  });
  const soldOut = productOf('DORVIK_SONIC', 'PINK');
  expect(soldOut.isOutOfStock).toBe(true);
  expect(await addToCart(cartId, soldOut.productId, 1)).toMatchObject({ statusCode: 409 });
  expect(alerts()).toEqual(['Item quantity reached!', 'This item is sold out']);
  expect(shop().cart.count).toBe(8);
  expect(shop().isLoading).toBe(false);
});

test('units whose reply was lost count as added; those that never arrived do not', async () => {
  const item = { productId: floss().productId, qty: 2 };
  const connectionLost = new TypeError('Network request failed');

  for (const shouldFetchCart of [true, false]) {
    fetched.mockImplementationOnce(async (...request) => {
      await (fetchOverHttp as typeof fetch)(...request);
      throw connectionLost;
    });
    expect(await handleCartUpdation(item, false, shouldFetchCart)).not.toHaveProperty('error');
  }
  expect(alerts()).toEqual([]);

  fetched.mockRejectedValueOnce(connectionLost);
  expect(await handleCartUpdation(item)).toEqual({ error: true });
  expect(alerts()).toEqual(['Something went wrong']);
  expect(shop().cart.count).toBe(4);
});

test('units that may still arrive are not sent again, and whoever tries again then has them once', async () => {
  const item = { productId: floss().productId, qty: 2 };
  const now = jest.spyOn(Date, 'now');
  fetched.mockImplementationOnce(async () => {
    now.mockReturnValue(Date.now() + REQUEST_TIME_LIMIT);
    throw new Error('No answer in time');
  });
  await handleCartUpdation(item);
  await handleCartUpdation(item);
  expect(alerts()).toEqual(['Not confirmed yet', 'Not sent']);
  expect(asked().filter((request) => request.startsWith('POST'))).toHaveLength(1);

  await addToCart(undefined, item.productId, 2);
  expect(await handleCartUpdation(item)).not.toHaveProperty('error');
  // Whoever still looks for the first try finds that it is known.
  askFailedAgain();
  expect(shop().cart.count).toBe(2);
  now.mockRestore();
});

test('a batch reloads once; buying now selects a row again', async () => {
  const { productId } = floss();
  await addToCart(undefined, productId, 1);
  const { cartId } = shop().cart;
  jest.clearAllMocks();

  const leftOut = { cartId, productId, quantity: 1, status: 'InActive' } as const;
  await updateCartItem({ ...leftOut, shouldFetchCart: false });
  await addToCart(cartId, brush().productId, 1);
  expect(asked().filter((request) => request.startsWith('GET'))).toHaveLength(1);
  expect(shop().cart).toMatchObject({ count: 2, checkoutCount: 1, subTotal: 99 });

  await handleCartUpdation({ productId, qty: 1 });
  expect(shop().cart.items.get(String(productId))).toMatchObject({
    quantity: 2,
    status: 'InActive',
  });
  await handleCartUpdation({ productId, qty: 1 }, true);
  expect(shop().cart.items.get(String(productId))).toMatchObject({ quantity: 3, status: 'Active' });
  await deleteCartItem(cartId, productId, 3);
  expect([...shop().cart.items.keys()]).toEqual([brush().productId]);
});

const chosenRows = () =>
  [...shop().cart.items.values()]
    .filter(({ status }) => status === 'Active')
    .map(({ productId, name, price, quantity, sku }) => ({
      productId,
      productName: name,
      price,
      orderedQuantity: quantity,
      sku,
    }));

const applyCodes = (couponCodes: string[]) => {
  const { cartId, shippingCharges, subTotal } = shop().cart;
  return validateCoupon({
    items: chosenRows(),
    shippingCharges,
    totalAmount: subTotal,
    couponCodes,
    cartId,
  });
};

test('a code that fits lowers the total; a wrong one changes nothing and reloads nothing', async () => {
  await addToCart(undefined, brush().productId, 1);
  expect(await applyCodes(['SMILE10'])).toEqual({ discountAmount: 9.9 });
  expect(shop().cart).toMatchObject({ discountAmount: 9.9, totalAmount: 89.1 });
  expect(shop().cart.coupons).toMatchObject([{ couponCode: 'SMILE10', couponDiscount: 9.9 }]);

  jest.clearAllMocks();
  const refused = await applyCodes(['SMILE10', 'NOPE']);
  expect(refused).toMatchObject({ details: { error: { code: 'CPN_ERR' } } });
  logCouponFailEvent('c', 'NOPE', refused as ErrorRecord);
  expect(logEvent).toHaveBeenCalledWith('coupon_code_failed', {
    cart_id: 'c',
    coupon: 'NOPE',
    failed_reason: "Coupon doesn't exist",
  });
  expect(asked()).toEqual(['POST /coupon-mgmt/v2/coupon/validate']);
  expect(alerts()).toEqual([]);
});

const home = {
  firstName: 'Wira',
  lastName: 'Tan',
  street1: '12 Tiong Bahru Road',
  zip: '168731',
  country: 'SG',
  email: 'wira@example.com',
  isdCode: '+65',
  phoneNumber: '81234567',
};

const placeOrder = async () => {
  const { cart } = shop();
  return apiCall({
    API_CALL: {
      method: 'POST',
      data: {
        customer: { email: home.email },
        cartId: cart.cartId,
        paymentMethod: 'card',
        shippingAddress: home,
        billingAddress: home,
        items: chosenRows(),
        couponIds: cart.coupons.map(({ id }) => id),
        totalAmount: cart.subTotal,
      },
    },
    TYPES: { successType: types.SHOP_ORDER_CREATE_SUCCESS },
    url: `/orders?${await fetchShopQueryParams()}`,
    service: 'IMS_V2',
  });
};

test.each([
  ['texts', false],
  ['numbers', true],
])('from a full cart to a paid order, where ids are %s', async (_, areNumbers) => {
  answerLoosely(areNumbers);
  await fetchShopProducts();
  const added = await addShippingAddress('wira', home);
  expect(added).toMatchObject({ data: { shippingAddresses: [home] } });
  expect(store.getState().auth.user.defaultShippingAddress).toMatchObject(home);

  await addToCart(undefined, brush().productId, 2);
  await applyCodes(['SMILE10']);
  await placeOrder();
  const { orderId = '', orderAmount, currencyCode, customerId } = shop().order;
  expect(shop().order).toMatchObject({ orderAmount: 178.2, currencyCode: 'SGD' });

  await createClientPaymentToken({ amount: orderAmount, currencyCode, customerId, orderId });
  expect(shop().payment).toEqual({ token: expect.any(String), isLoading: false });
  const pay = (paymentMethodToken: string) =>
    createPayment({ currency: currencyCode, orderId, paymentMethodToken, paymentMethod: 'card' });
  expect(await pay('stolen')).toMatchObject({ status: 'DECLINED' });
  const started = (await pay('verify')) as { resumeToken: string; paymentId: string };
  expect(started).toMatchObject({ status: 'PENDING' });
  const approved = { ...started, ...answerAsBank(started.resumeToken, true) };
  expect(await resumeSession(approved)).toMatchObject({ status: 'SUCCESS' });

  await fetchOrderDetails(orderId);
  expect(shop().orderDetails).toMatchObject({
    id: orderId,
    amount: 198,
    totalAmount: 178.2,
    coupons: [{ couponCode: 'SMILE10', couponDiscount: 19.8 }],
    paymentInfo: { last4Digits: '3220' },
    items: [{ name: 'Dorvik Sonic Toothbrush', orderedQuantity: 2 }, { price: 0 }],
  });
  await fetchShopProducts();
  expect(brush()).toMatchObject({ isLowStock: true });
  expect(await addToCart(undefined, brush().productId, 3)).toMatchObject({ error: true });
});

test('orders come page by page and stay in the order of the server', async () => {
  await fetchOrders({ offset: 0 });
  expect(shop()).toMatchObject({ orderOffset: 10, endOfOrders: false });
  await fetchOrders({ offset: shop().orderOffset });
  expect(shop()).toMatchObject({ orderOffset: 20, endOfOrders: true });
  // The latest has the highest number: a plain object would turn the list round.
  const ids = [...shop().pastOrders.keys()].map(Number);
  expect(ids).toHaveLength(13);
  expect(ids).toEqual([...ids].sort((one, other) => other - one));

  await fetchOrders({ isPastPurchase: true });
  expect([...shop().filteredOrders.values()].map(({ status }) => status)).not.toContain('Pending');
});

test('a product page with its bundles and reviews', async () => {
  await getProductPageDetails('dorvik-sonic');
  const { pageDetails } = shop();
  expect(pageDetails).toMatchObject({ pageCategoryId: 'dorvik-sonic', isBundle: false });
  expect(Object.keys(pageDetails.catalogues ?? {})).toEqual(['DORVIK_SONIC', 'DORVIK_HEADS']);
  const bundle = pageDetails.saveWithBundleCatalogues?.BUNDLE_GRIN_ROUTINE;
  expect(bundle).toMatchObject({ isExpandableBundle: true, categoryId: 'grin-routine' });

  const read = (pageNo: number, selectedRating?: number) =>
    fetchProductReviews('dorvik-sonic', { pageNo, rowsPerPage: 6, selectedRating });
  await read(2);
  await read(1);
  expect(shop().productReviews).toMatchObject({ page: 1, lastPage: 5, totalRatings: 27 });
  expect(Object.keys(shop().productReviews.comments)).toEqual(['1', '2']);
  expect(shop().productReviews.saveWithBundleRating['grin-routine']?.average).toBeGreaterThan(0);
  await read(1, 4);
  expect(shop().productReviews.comments[1]?.map(({ rating }) => rating)).toEqual(Array(6).fill(4));

  await getProductPageDetails('oral-care', true);
  expect(shop().pageDetails).toMatchObject({ pageCategoryId: 'oral-care', name: 'Oral care' });
  await getProductPageDetails('nothing');
  expect(shop().pageDetails.pageCategoryId).toBe('oral-care');
  expect(shop().isLoading).toBe(false);
});

test('what is offered beside the cart, and the chips over the shop', async () => {
  await fetchUpsellProducts();
  await fetchCatalogueFilterTags();
  await waitFor(() =>
    expect(shop().catalogueFilterTags[0]).toMatchObject({ key: 'ALL', value: 'All' }),
  );
  await waitFor(() =>
    expect(shop().upsellProducts.map(({ sku }) => sku)).toContain('LUMFRESH-FLOSS-1-SG'),
  );
  expect(shop().upsellProducts.map(({ sku }) => sku)).not.toContain(brush().sku);
});
