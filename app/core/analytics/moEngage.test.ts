import { AppConfig } from '@/core/config/AppConfig';
import { serverKeys } from '@/core/config/serverKeys';
import * as buildSettings from '@/core/config/buildSettings';
import { Logger } from '@/core/logging/Logger';
import { beginSession, leaveSession } from '@/core/requests/session/session';
import { moEngageOnboarding } from '@/core/requests/UserApi';
import { createHash } from '@/core/website/createHash';
import { crm } from '@/platform/outside/crm/crm';
import * as localNotifications from '@/platform/notifications/localNotifications';

import { createUserInMoengage } from './customerRecord';
import { fetchOverHttp } from '../../../backend/testClient';
import { sentThings } from '../../../backend/services/outside/sent';
import { startBackend } from '../../../backend/server';
import { moEngageLogout, moEngageTrackEvent, registerPushForUser } from './moEngage';

jest.mock('@/core/requests/UserApi', () => ({ moEngageOnboarding: jest.fn() }));
jest.mock('@/core/logging/developerConsole');

const user = { id: 'p1', email: 'wira@dorvik.example', fullName: 'Wira Tan' };

describe('the customer record', () => {
  let stop = async () => {};
  let isRefused = false;
  beforeAll(async () => {
    const backend = await startBackend({ port: 0 });
    stop = backend.stop;
    jest
      .spyOn(globalThis, 'fetch')
      .mockImplementation(((url: string, options: object) =>
        fetchOverHttp(
          url.replace(/^http:\/\/localhost:\d+/, backend.address),
          isRefused ? { ...options, headers: {} } : options,
        )) as typeof fetch);
  });
  afterAll(() => stop());

  it('is made with the server key, and marks the person only when it is accepted', async () => {
    isRefused = true;
    await createUserInMoengage(user);
    expect(moEngageOnboarding).not.toHaveBeenCalled();

    isRefused = false;
    await createUserInMoengage(user);
    const [customer] = sentThings(new URLSearchParams('service=crm&kind=customer'));
    expect(customer?.content).toEqual({
      type: 'patient',
      customer_id: createHash(user.email),
      attributes: { email: user.email },
    });
    expect(moEngageOnboarding).toHaveBeenCalledWith({ syncedToMoEngage: true });
  });

  it('marks nobody who has signed in since', async () => {
    await beginSession({ idToken: 'token', refreshToken: 'r' });
    jest.mocked(moEngageOnboarding).mockClear();
    const made = createUserInMoengage(user);
    leaveSession();
    expect((await made)?.status).toBe(200);
    expect(moEngageOnboarding).not.toHaveBeenCalled();
  });

  it('is left to the phones by a build without the key', async () => {
    const { serverKeys: webKeys } = jest.requireActual('@/core/config/serverKeys.web');
    expect(Object.keys(webKeys)).toEqual(Object.keys(serverKeys));
    const read = buildSettings.buildSetting;
    jest
      .spyOn(buildSettings, 'buildSetting')
      .mockImplementation((name) => (name in webKeys ? webKeys[name] : read(name)));
    jest.mocked(fetch).mockClear();
    jest.mocked(moEngageOnboarding).mockClear();
    expect(await createUserInMoengage(user)).toBeUndefined();
    expect(fetch).not.toHaveBeenCalled();
    expect(moEngageOnboarding).not.toHaveBeenCalled();
  });
});

describe('on Android', () => {
  const getPushToken = jest.spyOn(localNotifications, 'getPushToken');
  const setPushToken = jest.spyOn(crm, 'setPushToken');
  beforeEach(() => {
    jest.useFakeTimers();
    jest.replaceProperty(AppConfig, 'IS_ANDROID', true as never);
    setPushToken.mockClear();
  });
  afterEach(() => jest.useRealTimers());

  it('tries a push token that fails once more, then syncs', async () => {
    const log = jest.spyOn(Logger, 'log');
    const sync = jest.spyOn(crm, 'syncInteractionData');

    getPushToken.mockRejectedValue(new Error('no service'));
    await registerPushForUser(user);
    await jest.advanceTimersByTimeAsync(60_000);
    expect(getPushToken).toHaveBeenCalledTimes(2);
    expect(log.mock.calls.map(([text]) => text)).toEqual([
      'FCM token registration failed, will retry',
      'FCM token retry failed',
    ]);
    expect(sync).not.toHaveBeenCalled();

    getPushToken.mockRejectedValueOnce(new Error('no service')).mockResolvedValue('token-1');
    await registerPushForUser(user);
    await jest.advanceTimersByTimeAsync(5000);
    expect(setPushToken).toHaveBeenCalledWith('token-1');
    expect(sync).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(2000);
    expect(sync).toHaveBeenCalledTimes(1);
  });

  it('tells nothing late of somebody who has left', async () => {
    getPushToken.mockRejectedValueOnce(new Error('no service'));
    await registerPushForUser(user);
    moEngageLogout();
    await registerPushForUser({ ...user, email: 'ploy@dorvik.example' });
    await jest.advanceTimersByTimeAsync(60_000);
    expect(setPushToken).toHaveBeenCalledTimes(1);

    let give = (_token: string) => {};
    getPushToken.mockReturnValueOnce(new Promise((resolve) => (give = resolve)));
    const late = registerPushForUser(user);
    moEngageLogout();
    give('token-4');
    await late;
    expect(setPushToken).toHaveBeenCalledTimes(1);
  });
});

it('leaves properties without a value out of an event', () => {
  const trackEvent = jest.spyOn(crm, 'trackEvent');
  moEngageTrackEvent('Cart Viewed', { items: 0, coupon: null, note: undefined, open: false });
  expect(trackEvent).toHaveBeenCalledWith('Cart Viewed', { items: 0, open: false });
});
