import { Platform } from 'react-native';
import type { Persistor } from 'redux-persist';

import { resetData } from '@/core/requests/session/resetData';
import { Storage } from '@/core/storage/Storage';
import * as appState from '@/platform/device/appState';
import { deviceStorage } from '@/platform/storage/deviceStorage';
import * as otherWindows from '@/platform/storage/otherWindows';
import { secureStorage } from '@/platform/storage/secureStorage';

import * as Types from './ActionTypes';
import { claimSaved, createPersistor, writeOverOthers } from './persistence';
import { photosSetAsideFor } from './photosSetAside';
import { initialAuthState } from './slices/auth';
import { createStore } from './store';

jest.mock('@/core/analytics/analytics', () => ({ handleLogout: jest.fn() }));
jest.mock('@/platform/storage/secureStorage', () => {
  const entries = new Map<string, string>();
  return {
    secureStorage: {
      getItem: async (key: string) => entries.get(key) ?? null,
      setItem: async (key: string, value: string) => void entries.set(key, value),
      removeItem: async (key: string) => void entries.delete(key),
    },
  };
});

jest.useFakeTimers();

beforeEach(() => deviceStorage.setItem('isOnboardingDisplayed', 'true'));
afterEach(() => jest.restoreAllMocks());

const restored = (persistor: Persistor) =>
  new Promise<void>((resolve) => {
    const check = () => persistor.getState().bootstrapped && resolve();
    persistor.subscribe(check);
    check();
  });

const startApp = async () => {
  const store = createStore();
  const persistor = createPersistor(store);
  await restored(persistor);
  return { store, persistor };
};

const bankDetails = { bankAccountNumber: '123-456' };

test('a restart brings back what is kept, and nothing else', async () => {
  await secureStorage.setItem('userToken', 'Bearer secret-token');
  const { store, persistor } = await startApp();
  const first = store.getState();
  store.dispatch({ type: Types.USER_LOGIN_SUCCESS, res: { data: { idToken: 'secret-token' } } });
  store.dispatch({
    type: Types.GET_USER_DETAILS_SUCCESS,
    res: { data: { id: 'u1', bankDetails } },
  });
  store.dispatch({
    type: Types.SET_SKYTRAIL_WEBVIEW,
    payload: { url: 'https://web/?token=secret-link', visible: true },
  });
  store.dispatch({ type: Types.SAVE_PHOTOS_LOCAL, payload: [{ image: 'file:///a.jpg' }] });
  store.dispatch({ type: Types.SETTINGS_FETCH_SUCCESS, res: { currency: 'SGD' } });
  store.dispatch({ type: Types.FETCH_SKYTRAIL_FLAG_SUCCESS, res: { is_feature_enabled: true } });
  await persistor.flush();

  const saved = await deviceStorage.getItem('root');
  expect(Object.keys(JSON.parse(saved ?? '')).sort()).toEqual([
    '_persist',
    'auth',
    'chat',
    'photos',
  ]);
  expect(saved).not.toMatch(/secret|123-456/);

  const state = (await startApp()).store.getState();
  expect(state.auth).toEqual({ ...first.auth, token: 'secret-token', user: { id: 'u1' } });
  expect(state.photos).toEqual({ photos: [{ image: 'file:///a.jpg' }] });
  expect(state.utility).toEqual(first.utility);
  expect(state.featureFlag).toEqual(first.featureFlag);
});

test('what changes behind another app is saved without a timer', async () => {
  const { store } = await startApp();
  jest.spyOn(appState, 'isAppInFront').mockReturnValue(false);
  store.dispatch({ type: Types.KEEP_UNSENT_PHOTOS, payload: [{ photo: 'file:///sent.jpg' }] });
  expect(await deviceStorage.getItem('root')).toContain('sent.jpg');
});

test('what a browser keeps and lets go of again while it saves is gone', async () => {
  jest.replaceProperty(otherWindows, 'canHaveOthers', true);
  const { store, persistor } = await startApp();
  const keep = (...payload: { photo: string }[]) => {
    store.dispatch({ type: Types.KEEP_UNSENT_PHOTOS, payload });
    return persistor.flush();
  };
  for (const steps of [0, 1, 2, 3]) {
    void keep({ photo: 'file:///sent.jpg' });
    for (let done = 0; done < steps; done += 1) await null;
    await keep();
    expect(await deviceStorage.getItem('root')).not.toContain('sent.jpg');
  }
});

const save = (auth: object, photos: object) =>
  deviceStorage.setItem(
    'root',
    JSON.stringify({ auth: JSON.stringify(auth), photos: JSON.stringify(photos) }),
  );

const countryDetails = { countryCode: 'JP', country: 'Japan', ISDCode: '+81' };
const ofWira = {
  user: { id: 'wira', firstName: 'Wira' },
  treatment: { id: 't1' },
  token: 'left by an older version',
  countryDetails,
};
const wirasPhotos = { photos: [{ image: 'file:///wira.jpg' }] };
const unsent = [{ photo: 'file:///wira.jpg' }];

describe('what was saved for one person', () => {
  beforeEach(() => save(ofWira, wirasPhotos));
  const nobodys = { ...initialAuthState, countryDetails };

  test('is not shown to a guest', async () => {
    await secureStorage.removeItem('userToken');
    const state = (await startApp()).store.getState();
    expect(state.auth).toEqual(nobodys);
    expect(state.photos).toEqual({});
  });

  test.each([
    ['hana', nobodys, {}],
    ['wira', { ...initialAuthState, ...ofWira }, wirasPhotos],
    // A full browser may have noted nobody.
    [null, { ...initialAuthState, ...ofWira }, wirasPhotos],
  ])('comes back in the session of %s as it should', async (owner, auth, photos) => {
    await secureStorage.setItem('userToken', 'Bearer stored');
    if (owner) await secureStorage.setItem('sessionOwner', owner);
    else await secureStorage.removeItem('sessionOwner');
    const state = (await startApp()).store.getState();
    expect(state.auth).toEqual({ ...auth, token: 'stored' });
    expect(state.photos).toEqual(photos);
  });

  test('waits for the next start where the keychain cannot be read, unless somebody signs in', async () => {
    await save(ofWira, { unsent });
    await secureStorage.setItem('userToken', 'Bearer stored');
    const read = jest.spyOn(secureStorage, 'getItem').mockRejectedValue(new Error('Locked.'));
    const start = startApp();
    await jest.advanceTimersByTimeAsync(5000);
    const { store, persistor } = await start;
    read.mockRestore();
    expect(store.getState().auth).toEqual(nobodys);
    store.dispatch({ type: Types.SAVE_OBT_USER, payload: { email: 'a@example.com' } });
    await persistor.flush();
    expect(await deviceStorage.getItem('root')).toContain('wira.jpg');

    claimSaved(true);
    store.dispatch({ type: Types.USER_LOGIN_SUCCESS, res: { data: { idToken: 'new' } } });
    await persistor.flush();
    expect(await deviceStorage.getItem('root')).not.toContain('wira');
    expect((await photosSetAsideFor('wira'))?.unsent).toEqual(unsent);
  });
});

test('a sign-out before the profile has come leaves nothing of whoever was here in another window', async () => {
  jest.replaceProperty(otherWindows, 'canHaveOthers', true);
  await secureStorage.removeItem('userToken');
  const { store, persistor } = await startApp();
  await persistor.flush();
  await save(ofWira, { unsent });
  store.dispatch({ type: Types.USER_LOGIN_SUCCESS, res: { data: { idToken: 'new' } } });
  await persistor.flush();
  expect(await deviceStorage.getItem('root')).toContain('wira.jpg');

  writeOverOthers();
  store.dispatch({ type: Types.LOGOUT_SUCCESS });
  await persistor.flush();
  expect(await deviceStorage.getItem('root')).not.toContain('wira');
});

test.each([
  { user: null },
  { user: { id: 'u1', roles: 'PATIENT' } },
  { countryDetails: null, shop_webview: 3 },
  { appointments: null, allTreatment: {}, user_activities: [null], treatment: 'none' },
])('a start goes without what is broken, and keeps the rest: %j', async (broken) => {
  await secureStorage.setItem('userToken', 'Bearer stored');
  await secureStorage.removeItem('sessionOwner');
  await save({ ...broken, referralLink: 'kept' }, wirasPhotos);
  const state = (await startApp()).store.getState();
  expect(state.auth).toEqual({ ...initialAuthState, token: 'stored', referralLink: 'kept' });
  expect(state.photos).toEqual(wirasPhotos);
});

test('a stored token counts where nothing else is left of the session', async () => {
  await secureStorage.setItem('userToken', 'Bearer kept');
  await deviceStorage.removeItem('root');
  const { auth } = (await startApp()).store.getState();
  expect(auth).toMatchObject({ token: 'kept', countryDetails: { countryCode: 'SG' } });
});

describe('a token that an iPhone has kept from an app that was removed', () => {
  const session = () =>
    Promise.all(['userToken', 'refreshToken'].map((key) => secureStorage.getItem(key)));
  beforeEach(async () => {
    await secureStorage.setItem('userToken', 'Bearer kept');
    await secureStorage.setItem('refreshToken', 'kept too');
    for (const key of await deviceStorage.getAllKeys()) await deviceStorage.removeItem(key);
  });

  test('signs nobody in at the first start of another', async () => {
    expect((await startApp()).store.getState().auth.token).toBeNull();
    expect(await session()).toEqual([null, null]);
  });

  test('is no such token on Android, whose storage may have been begun anew', async () => {
    jest.replaceProperty(Platform, 'OS', 'android');
    expect((await startApp()).store.getState().auth.token).toBe('kept');
    expect(await session()).toEqual(['Bearer kept', 'kept too']);
  });

  test("stays while the phone's storage can't be read", async () => {
    jest.spyOn(deviceStorage, 'getAllKeys').mockRejectedValueOnce(new Error('Locked.'));
    expect((await startApp()).store.getState().auth.token).toBe('kept');
    expect(await session()).toEqual(['Bearer kept', 'kept too']);
  });
});

describe('what was saved for one whose token is there', () => {
  beforeEach(async () => {
    // Earlier starts have not saved all of theirs.
    jest.clearAllTimers();
    await secureStorage.setItem('userToken', 'Bearer kept');
    await secureStorage.setItem('sessionOwner', 'wira');
    await save(ofWira, { unsent });
    await Storage.clearWaitingPhotos('wira');
  });

  test('comes back though reading it fails at first', async () => {
    jest.spyOn(deviceStorage, 'getItem').mockRejectedValueOnce(new Error('Busy.'));
    const start = startApp();
    await jest.advanceTimersByTimeAsync(1000);
    expect((await start).store.getState().auth).toMatchObject({ ...ofWira, token: 'kept' });
  });

  test('is not written over where it takes longer than 10 seconds, and its photos wait for her', async () => {
    const text = await deviceStorage.getItem('root');
    let answer = (_text: string | null) => {};
    jest
      .spyOn(deviceStorage, 'getItem')
      .mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
    // An iPhone answers one question after the other.
    jest.spyOn(deviceStorage, 'getAllKeys').mockReturnValue(new Promise(() => {}));
    const store = createStore();
    const persistor = createPersistor(store);
    await jest.advanceTimersByTimeAsync(9_999);
    expect(persistor.getState().bootstrapped).toBe(false);
    await jest.advanceTimersByTimeAsync(1);
    expect(persistor.getState().bootstrapped).toBe(true);
    expect(store.getState().auth).toEqual({ ...initialAuthState, token: 'kept' });
    store.dispatch({ type: Types.SAVE_OBT_USER, payload: { email: 'a@example.com' } });
    await persistor.flush();
    expect(await deviceStorage.getItem('root')).toBe(text);

    answer(text);
    await jest.advanceTimersByTimeAsync(0);
    store.dispatch({ type: Types.SAVE_OBT_USER, payload: { email: 'b@example.com' } });
    await persistor.flush();
    expect(await deviceStorage.getItem('root')).toContain('b@example.com');
    expect((await photosSetAsideFor('wira'))?.unsent).toEqual(unsent);
  });

  test('leaves her the photos also where her session ends while it is still being read', async () => {
    // A phone's storage does one thing after the other.
    let goOn = () => {};
    const turn = new Promise<void>((resolve) => (goOn = resolve));
    const { getItem, setItem } = deviceStorage;
    jest.spyOn(deviceStorage, 'getItem').mockImplementation((key) => turn.then(() => getItem(key)));
    jest
      .spyOn(deviceStorage, 'setItem')
      .mockImplementation((key, value) => turn.then(() => setItem(key, value)));
    createPersistor(createStore());
    await jest.advanceTimersByTimeAsync(10_000);

    const cleared = resetData();
    await jest.advanceTimersByTimeAsync(0);
    goOn();
    await cleared;
    expect((await photosSetAsideFor('wira'))?.unsent).toEqual(unsent);
  });
});
