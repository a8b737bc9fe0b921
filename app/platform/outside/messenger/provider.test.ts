import type * as ReactNative from 'react-native';

import { showSystemAlert } from '../../modals/systemAlert';
import type * as State from './messengerState';
import type * as Service from './provider';

jest.mock('../../modals/systemAlert', () => ({ showSystemAlert: jest.fn() }));

const keys = { workspace: 'care', phoneKey: `android_sdk-${'0'.repeat(40)}`, region: '' };
const wira = { userId: 'wira', email: 'wira@example.com' };
const ploy = { userId: 'ploy', email: 'ploy@example.com' };

/** A new process of the app. The SDK's native half keeps its user between them, and takes no second one. */
const startApp = (remembered?: string) => {
  jest.resetModules();
  const phone = jest.requireActual<typeof ReactNative>('react-native');
  phone.Platform.OS = 'android';
  const asked: string[] = [];
  let user = remembered;
  const note = (name: string, answer?: () => unknown) =>
    jest.fn(async () => {
      asked.push(name);
      return answer?.() ?? true;
    });
  const sdk = {
    initialize: note('start'),
    fetchLoggedInUserAttributes: jest.fn(async () => (user ? { userId: user } : {})),
    setUserJwt: note('token'),
    loginUserWithUserAttributes: jest.fn(async ({ userId }: typeof wira) => {
      asked.push(`login ${userId}`);
      if (user && user !== userId) throw new Error('Somebody else is signed in');
      user = userId;
    }),
    updateUser: note('attributes'),
    getUnreadConversationCount: jest.fn(async () => 2),
    presentIntercom: note('open'),
    logout: note('logout', () => (user = undefined)),
  };
  phone.NativeModules.IntercomModule = sdk;
  phone.NativeModules.IntercomEventEmitter = {
    UNREAD_COUNT_CHANGE_NOTIFICATION: 'unread',
    startEventListener: () => {},
    addListener: () => {},
    removeListeners: () => {},
  };
  const { provider } = jest.requireActual<typeof Service>('./provider');
  const state = jest.requireActual<typeof State>('./messengerState');
  return { provider, state, sdk, asked, user: () => user, phone };
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(showSystemAlert).mockClear();
});
const settle = (time = 100) => jest.advanceTimersByTimeAsync(time);

test('a sign-out reaches the SDK also before its start, and the next person has a chat', async () => {
  const { provider, asked, user } = startApp('wira');
  provider.logout();
  await settle();
  provider.start(keys);
  await settle();
  expect(user()).toBeUndefined();

  provider.login(ploy, 'jwt');
  provider.open({ userId: 'ploy', isSigningIn: true });
  await settle();
  expect(asked.slice(-3)).toEqual(['token', 'login ploy', 'open']);
});

test.each([100, 60_000])(
  'whoever leaves while the SDK starts, or signs them in for %i ms, is not signed in',
  async (answeredAfter) => {
    const { provider, sdk, asked, user, state } = startApp();
    let begin = (_isThere: boolean) => {};
    sdk.initialize.mockReturnValueOnce(new Promise((resolve) => (begin = resolve)));
    provider.start(keys);
    provider.login(wira, 'jwt');
    provider.updateUser({ name: 'Wira' });
    await settle();
    provider.logout();
    begin(true);
    await settle();
    expect(asked).toEqual(['logout']);

    const signIn = sdk.loginUserWithUserAttributes.getMockImplementation();
    let answer = () => {};
    sdk.loginUserWithUserAttributes.mockImplementationOnce(async (person) => {
      await new Promise<void>((resolve) => (answer = resolve));
      return signIn?.(person);
    });
    provider.login(wira, 'jwt');
    await settle();
    provider.logout();
    await settle(answeredAfter);
    answer();
    await settle();
    expect(user()).toBeUndefined();
    expect(state.unreadCount.get()).toBe(0);
  },
);

test('nobody is greeted as the person before, whose sign-out the SDK never heard of', async () => {
  const { provider, sdk, asked, user } = startApp('wira');
  sdk.initialize.mockRejectedValueOnce(new Error('Refused'));
  provider.logout();
  provider.start(keys);
  provider.open({ userId: 'ploy', isSigningIn: true });
  await settle();
  expect(asked).not.toContain('open');
  provider.login(ploy, 'jwt');
  await settle();
  expect(asked.slice(1)).toEqual(['logout', 'token', 'login ploy', 'open']);
  expect(user()).toBe('ploy');
});

test('whom the SDK has refused is signed in as they open the chat; a second refusal asks for a new token', async () => {
  const { provider, sdk, asked } = startApp();
  const refuse = () => {
    sdk.loginUserWithUserAttributes.mockRejectedValueOnce(new Error('No connection'));
  };
  const open = async () => {
    provider.open({ userId: 'wira', isSigningIn: true });
    await settle();
    return asked.at(-1);
  };
  provider.start(keys);
  refuse();
  provider.login(wira, 'jwt');
  expect(await open()).toBe('open');

  provider.logout();
  refuse();
  refuse();
  provider.login(wira, 'old jwt');
  expect(await open()).toBe('token');
  expect(provider.isSignedIn()).toBe(false);
});

test('who does not sign in anew at a start has the chat that the SDK remembers, and nobody else has it', async () => {
  const { provider, state, asked } = startApp('wira');
  provider.start(keys);
  provider.updateUser({ email: ploy.email });
  provider.open({ userId: 'ploy', isSigningIn: false });
  await settle();
  expect(asked).toEqual(['start']);
  expect(state.isOpen.get()).toBe(false);
  expect(jest.requireMock('../../modals/systemAlert').showSystemAlert.mock.calls).toMatchObject([
    [{ title: 'The chat is not open for you yet' }],
  ]);
  provider.open({ userId: 'wira', isSigningIn: false });
  await settle();
  expect(asked).toEqual(['start', 'open']);
});

test('it is open until the app is back in front; what does not come is told, and never comes late', async () => {
  const { provider, state, phone, asked, sdk } = startApp('wira');
  const listen = jest.spyOn(phone.AppState, 'addEventListener');
  let answer = (_isIn: true) => {};
  sdk.setUserJwt.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  provider.start(keys);
  provider.login(wira, 'jwt');
  provider.open({ userId: 'wira', isSigningIn: true });
  await settle();
  state.isOpen.set(false);
  await settle();
  provider.open({ userId: 'wira', isSigningIn: true });
  await settle(11_000);
  expect(state.isOpen.get()).toBe(false);
  expect(jest.requireMock('../../modals/systemAlert').showSystemAlert).toHaveBeenCalledTimes(1);
  answer(true);
  await settle();
  expect(asked).not.toContain('open');

  provider.open({ userId: 'wira', isSigningIn: true });
  await settle();
  expect(asked).toContain('open');
  expect(state.isOpen.get()).toBe(true);
  listen.mock.calls.forEach(([, tell]) => tell('active'));
  expect(state.isOpen.get()).toBe(false);

  phone.DeviceEventEmitter.emit('unread', { count: 3 });
  expect(state.unreadCount.get()).toBe(3);
  provider.logout();
  expect(state.unreadCount.get()).toBe(0);
});
