import { AppConfig } from '@/core/config/AppConfig';
import { Storage } from '@/core/storage/Storage';
import { unknownCart } from '@/core/store/slices/shop';
import { store } from '@/core/store/store';

import {
  fetchOrders,
  fetchReferralLink,
  getAppointments,
  getCart,
  getUserDetails,
} from './CoreApi';
import { beginSession } from './session/session';
import { fetchSettings } from './settingsRequests';

jest.mock('@/core/logging/developerConsole');
jest.mock('@/core/shop/shopMarket', () => ({
  ...jest.requireActual('@/core/shop/shopMarket'),
  fetchShopQueryParams: async () => 'countrycode=SG',
}));

const fetched = jest.spyOn(globalThis, 'fetch');
const asked = () => fetched.mock.calls.map(([address]) => String(address).split('/v1')[1]);
const answerWith = (body: unknown) =>
  fetched.mockImplementation(
    async () => ({ status: 200, text: async () => JSON.stringify(body) }) as Response,
  );

beforeEach(() => {
  fetched.mockClear();
  answerWith({});
});

test('a consent given on the phone is told to the server that does not know of it', async () => {
  answerWith({ data: { id: 'a/b', privacyAccepted: false } });
  await getUserDetails();
  expect(asked()).toEqual(['/users/profile']);

  await Storage._storeDataItem('privacy_policy_accepted', true);
  expect(await getUserDetails()).toEqual({ data: { id: 'a/b', privacyAccepted: false } });
  await new Promise(setImmediate);
  expect(asked().slice(1)).toEqual(['/users/profile', '/users/a%2Fb/accept-privacy']);

  answerWith({ data: { id: 'a', privacyAccepted: true } });
  await getUserDetails();
  await new Promise(setImmediate);
  expect(asked().slice(3)).toEqual(['/users/profile']);
});

test.each([
  [{ offset: 0 }, 'SHOP_ORDERS_FETCH_SUCCESS_REPLACE'],
  [{ offset: 10 }, 'SHOP_ORDERS_FETCH_SUCCESS_APPEND'],
  [{ isPastPurchase: true, offset: 0 }, 'SHOP_ORDERS_FETCH_SUCCESS_FILTERED'],
])('orders asked for with %j arrive as %s', async (options, type) => {
  const dispatch = jest.spyOn(store, 'dispatch');
  await fetchOrders(options);
  expect(dispatch).toHaveBeenLastCalledWith(expect.objectContaining({ type }));
});

test('a guest has no cart to ask for', async () => {
  expect(await getCart()).toBeUndefined();
  expect(asked()).toEqual([]);
});

test.each<[string, number, string, object | undefined]>([
  ['has no cart', 404, '{"message":"No such cart"}', { items: [] }],
  ['says so in plain words', 404, 'Not Found', { items: [] }],
  ['says nothing', 204, '', { items: [] }],
  ['answers null', 200, 'null', { items: [] }],
  ['is not there', 404, '<h1>Not found</h1>', undefined],
  ['is being restarted', 404, 'default backend - 404', undefined],
  ['has a fault', 500, '{}', undefined],
])('a shop that %s: %i %s', async (_, status, text, cart) => {
  await beginSession({ idToken: 'abc', refreshToken: 'r' });
  fetched.mockImplementation(async () => ({ status, text: async () => text }) as Response);
  expect(await getCart()).toEqual(cart);
  const { isLoading, cart: held } = store.getState().shop;
  expect([isLoading, held === unknownCart]).toEqual([false, !cart]);
});

test('what is put into an address cannot change it', async () => {
  await getAppointments([12, 15]);
  await fetchReferralLink('SG', 'en', '../me?x', 'a&b=c');
  expect(asked()).toEqual([
    '/treatment/appointments?treatmentIds=12,15',
    '/users/referral-link/SG/en/DorvikClear_Aligners/..%2Fme%3Fx?campaign=a%26b%3Dc',
  ]);
});

test('whether a build is too old is asked by its number', async () => {
  jest.replaceProperty(AppConfig, 'BUILD_NUMBER', '42');
  await fetchSettings('en');
  expect(asked()).toEqual([expect.stringMatching(/^\/setting\/.*[?&]build_number=42(&|$)/)]);
});
