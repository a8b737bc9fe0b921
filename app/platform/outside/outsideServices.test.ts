import { waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { startBackend } from '../../../backend/server';
import { clientFor, fetchOverHttp } from '../../../backend/testClient';
import { attribution } from './attribution/attribution';
import { readDeepLink } from './attribution/links';
import { bugReports } from './bugReports/bugReports';
import { draft, openForm, page } from './bugReports/report';
import { createShakeDetector } from './bugReports/shakeDetector';
import { crm } from './crm/crm';
import { messenger } from './messenger/messenger';
import { conversation, sendAgain, sendMessage } from './messenger/conversation';

jest.mock('expo-crypto', () => ({ randomUUID: jest.requireActual('node:crypto').randomUUID }));
jest.mock('react-native-view-shot', () => ({ captureScreen: jest.fn(async () => 'data:picture') }));
jest.mock('../device/trackingConsent', () => ({ getTrackingConsent: async () => 'authorized' }));

// The services are asked for news as long as the app runs, which here is until the last test.
const { setTimeout: startTimer } = globalThis;
const timers: NodeJS.Timeout[] = [];
let isOver = false;
globalThis.setTimeout = ((...timer: Parameters<typeof startTimer>) => {
  const started = startTimer(...timer);
  if (isOver) clearTimeout(started);
  else timers.push(started);
  return started;
}) as typeof setTimeout;

let backend: Awaited<ReturnType<typeof startBackend>>;
let client: ReturnType<typeof clientFor>;
const asked = jest.fn(fetchOverHttp);

beforeAll(async () => {
  backend = await startBackend({ port: 0 });
  client = clientFor(backend.address);
  globalThis.fetch = asked as unknown as typeof fetch;
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(null);
});
afterAll(async () => {
  isOver = true;
  timers.forEach(clearTimeout);
  await backend.stop();
});

const settings = {
  devKey: 'development-attribution',
  appId: '6400000417',
  isDebug: true,
  trackingConsentTimeout: 0,
};

const sent = async (filters: string) => (await client.ask('GET', `/dev/sent?${filters}`)).body.sent;

test('a build without stand-ins sends nothing', async () => {
  process.env.EXPO_PUBLIC_STAND_INS_URL = '';
  crm.start('development-workspace');
  crm.trackEvent('Shop Clicked');
  crm.syncInteractionData();
  bugReports.start({ token: 'development-bug-reports', invokedBy: [] });
  bugReports.reportError(new Error('broken'));
  await attribution.start(settings);
  expect(asked).not.toHaveBeenCalled();
});

describe('with the development back-end', () => {
  beforeAll(() => {
    process.env.EXPO_PUBLIC_STAND_INS_URL = `${backend.address}/outside`;
  });

  test('what was sent while the app was closed arrives once it is open', async () => {
    await client.ask('POST', '/dev/deep-link', { deep_link_value: 'shop', isDeferred: 'true' });
    await client.ask('POST', '/dev/push-tap', {
      type: 'NPS',
      context: '{"survey":{"surveyId":3}}',
    });
    const [link, install, tap] = [jest.fn(), jest.fn(), jest.fn()];
    await attribution.start(settings);
    crm.start('development-workspace');
    attribution.onInstallConversion(install);
    attribution.onDeepLink(link);
    crm.onPushTap(tap);
    await waitFor(() => expect(link).toHaveBeenCalled());
    await waitFor(() => expect(tap).toHaveBeenCalled());
    expect(link).toHaveBeenCalledWith({
      deepLinkStatus: 'FOUND',
      isDeferred: true,
      data: { deep_link_value: 'shop' },
    });
    expect(install.mock.calls).toMatchObject([
      [{ data: { is_first_launch: true, deep_link_value: 'shop' } }],
    ]);
    const { payload, clickAction } = tap.mock.calls[0][0].data;
    expect(payload.context).toBe('{"survey":{"surveyId":3}}');
    expect(clickAction.payload.kvPair.context).toEqual({ survey: { surveyId: 3 } });

    await attribution.start(settings);
    expect(install.mock.calls[1]).toMatchObject([{ data: { is_first_launch: false } }]);
    await expect(attribution.start({ ...settings, devKey: 'wrong' })).rejects.toThrow('401');
  });

  test('events that meet a failing service are kept, under the person who made them', async () => {
    await client.ask('POST', '/dev/fail', { path: '/outside/crm/entries', times: 1 });
    asked.mockClear();
    crm.start('development-workspace');
    crm.setUniqueId('wira-hash');
    crm.trackEvent('Shop Clicked', { from: 'home' });
    crm.syncInteractionData();
    await waitFor(() => expect(asked).toHaveBeenCalled());

    crm.logout();
    crm.trackEvent('Login OTP Sent');
    await waitFor(async () => {
      crm.syncInteractionData();
      expect(await sent('kind=event')).toHaveLength(2);
    });
    expect(await sent('kind=event')).toMatchObject([
      { name: 'Login OTP Sent', content: { user: '' } },
      { name: 'Shop Clicked', content: { user: 'wira-hash', value: { from: 'home' } } },
    ]);
  });

  test('a chat: an unsent message is sent once, and an answer counts until it is read', async () => {
    const idToken = await client.signIn('wira');
    const { body } = await client.ask('POST', '/ums/v1/users/intercom/jwt', {}, idToken);
    const counted = jest.fn();
    messenger.onUnreadCount(counted);
    const signIn = () =>
      messenger.login({ email: 'wira@example.com', userId: 'wira' }, body.data.token);
    signIn();
    await waitFor(() => expect(conversation.get().state).toBe('ready'));
    // A link signs her in once more, and what she writes stays.
    signIn();
    expect(conversation.get().state).toBe('ready');

    await client.ask('POST', '/dev/fail', { path: '/outside/messenger/*/messages', times: 1 });
    await sendMessage('My aligner feels loose');
    const [unsent] = conversation.get().messages;
    expect(unsent).toMatchObject({ text: 'My aligner feels loose', state: 'failed' });
    if (unsent) await Promise.all([sendAgain(unsent), sendAgain(unsent)]);
    expect(conversation.get().messages).toMatchObject([{ state: 'sent' }]);

    await client.ask('POST', '/dev/chat-message', { to: 'wira', text: 'Hello' });
    messenger.refresh();
    await waitFor(() => expect(counted).toHaveBeenLastCalledWith({ count: 1 }));
    messenger.open({ userId: 'wira', isSigningIn: false });
    await waitFor(() => expect(counted).toHaveBeenLastCalledWith({ count: 0 }));
    messenger.logout();
    expect(conversation.get()).toMatchObject({ state: 'signedOut', messages: [] });
  });

  test('an error is reported with who met it and the screens before', async () => {
    bugReports.start({ token: 'development-bug-reports', invokedBy: [] });
    bugReports.setReproSteps(true);
    bugReports.identify('wira@example.com', 'Wira');
    bugReports.setScreen('Shop');
    bugReports.reportError(new Error('No price'));
    await waitFor(async () => expect(await sent('kind=error')).toHaveLength(1));
    expect((await sent('kind=error'))[0]).toMatchObject({
      name: 'No price',
      content: { screen: 'Shop', steps: [{ screen: 'Shop' }], user: { email: 'wira@example.com' } },
    });
  });
});

test.each([
  [
    'https://app.example/?deep_link_value=shop&app_destination_params=%7B%22a%22%3A1%7D#x',
    { a: 1 },
  ],
  ['https://app.example/?deep_link_value=shop&app_destination_params=a', 'a'],
])('the destination of %s', (url, params) => {
  expect(readDeepLink(url)?.data).toEqual({
    deep_link_value: 'shop',
    app_destination_params: params,
  });
});

test.each([null, 'https://app.example/?code=1', 'app://signed-in'])(
  '%s is no marketing link',
  (url) => expect(readDeepLink(url)).toBeUndefined(),
);

test('a report starts with a picture of the screen, unless pictures are switched off', async () => {
  const picturesWith = async (kinds: { screenshot: boolean }) => {
    bugReports.setAttachments(kinds);
    page.set('closed');
    await openForm();
    expect(page.get()).toBe('form');
    return draft.get().pictures;
  };
  expect(await picturesWith({ screenshot: true })).toEqual(['data:picture']);
  expect(await picturesWith({ screenshot: false })).toEqual([]);
});

test('a shake is several strong moves in a row, not one bump, and a long one counts once', () => {
  const onShake = jest.fn();
  const move = createShakeDetector(onShake);
  [0, 3000, 6000, 9000].forEach((time) => move({ x: 2.5, y: 0, z: 1 }, time));
  expect(onShake).not.toHaveBeenCalled();
  [10000, 10100, 10200, 10300].forEach((time) => move({ x: -2.5, y: 0, z: 1 }, time));
  Array.from({ length: 30 }, (_, step) => move({ x: 2.5, y: 0, z: 1 }, 10400 + step * 100));
  expect(onShake).toHaveBeenCalledTimes(1);
  [20000, 20100, 20200, 20300].forEach((time) => move({ x: 2.5, y: 0, z: 1 }, time));
  expect(onShake).toHaveBeenCalledTimes(2);
});
