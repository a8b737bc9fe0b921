import type * as Notifications from 'expo-notifications';
import type * as ReactNative from 'react-native';

import type * as Config from '@/core/config/AppConfig';
import type * as Phone from '@/platform/notifications/localNotifications';
import type * as Crm from '@/platform/outside/crm/crm';

import type * as Target from '../start/target';
import type * as Routing from './routePushTap';

const mockNavigate = jest.fn();
jest.mock('@/core/navigation/navigationService', () => ({ navigateTo: mockNavigate }));
const mockShowMessage = jest.fn();
jest.mock('@/core/notifications/NotificationFacade', () => ({
  NotificationFacade: { onNotificationTapHandler: mockShowMessage },
}));

/** It stays while processes come and go. */
const mockStored = new Map<string, string>();
jest.mock('@/platform/storage/deviceStorage', () => ({
  deviceStorage: {
    getItem: async (key: string) => mockStored.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockStored.set(key, value),
  },
}));

type Fields = Record<string, unknown>;
const texts = { title: 'Hello', body: 'How is it going?' };
const asText = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));

/** A push message as the native side of each phone hands it over. */
const requests = {
  ios: (fields: Fields) => ({
    content: { ...texts, data: null },
    trigger: { type: 'push', payload: { aps: { alert: texts }, ...fields } },
  }),
  android: (fields: Fields) => ({
    content: {
      ...texts,
      data: Object.fromEntries(Object.entries(fields).map(([name, is]) => [name, asText(is)])),
    },
    trigger: { type: 'push', channelId: null },
  }),
};

/** The native half of the campaigns' SDK. */
const campaigns = { initialize: () => {}, addListener: () => {}, removeListeners: () => {} };

/** A new process of the app, up to where the start router has asked what launched it. */
const start = async (os: keyof typeof requests, launchedBy?: Fields) => {
  jest.resetModules();
  const { DeviceEventEmitter, NativeModules, Platform } =
    jest.requireActual<typeof ReactNative>('react-native');
  Platform.OS = os;
  NativeModules.MoEReactBridge = campaigns;
  const api = jest.mocked(jest.requireMock<typeof Notifications>('expo-notifications'));
  const { AppConfig } = jest.requireActual<typeof Config>('@/core/config/AppConfig');
  Object.assign(AppConfig, { IS_IOS: os === 'ios', IS_ANDROID: os === 'android' });
  const phone = jest.requireActual<typeof Phone>('@/platform/notifications/localNotifications');
  const { crm } = jest.requireActual<typeof Crm>('@/platform/outside/crm/crm');
  const { targetOfLaunch } = jest.requireActual<typeof Target>('../start/target');
  const { routePushTap } = jest.requireActual<typeof Routing>('./routePushTap');

  const response = (fields: Fields) =>
    ({
      notification: { date: 1, request: { identifier: asText(fields), ...requests[os](fields) } },
    }) as unknown as Notifications.NotificationResponse;
  api.getLastNotificationResponse.mockReturnValue(launchedBy ? response(launchedBy) : null);

  return {
    target: targetOfLaunch(await phone.takeLaunchNotification()),
    tap: (fields: Fields) =>
      api.addNotificationResponseReceivedListener.mock.calls.forEach(([tell]) =>
        tell(response(fields)),
      ),
    tapCampaign: (data: Fields) => {
      const payload = JSON.stringify({
        accountMeta: { appId: 'w' },
        data: { platform: os, ...data },
      });
      DeviceEventEmitter.emit('MoEPushClicked', { payload });
    },
    listen: async () => {
      const shown = { imageAlert: null, openLink: jest.fn(), showAutoAlert: jest.fn() };
      crm.start('w');
      crm.onPushTap((tap) => routePushTap(tap, { ...shown, isStarting: false }));
      await jest.advanceTimersByTimeAsync(1000);
    },
  };
};

const survey = { type: 'NPS_SURVEY', context: { survey: { surveyId: 7 } } };

beforeEach(() => {
  process.env.EXPO_PUBLIC_STAND_INS_URL = '';
  process.env.EXPO_PUBLIC_SDKS =
    '{"ios":{"crm":"MoEReactBridge"},"android":{"crm":"MoEReactBridge"}}';
  jest.useFakeTimers();
  jest.clearAllMocks();
  mockStored.clear();
});

describe.each(['ios', 'android'] as const)('on %s', (os) => {
  test('a tapped push reaches the start router, even before the app listens', async () => {
    const app = await start(os);
    app.tap(survey);
    await app.listen();
    app.tap({ screen: 'cart' });
    await jest.advanceTimersByTimeAsync(1000);
    expect(mockNavigate.mock.calls).toMatchObject([
      ['AuthLoading', { type: 'NPS_SURVEY', surveyId: 7 }],
      ['AuthLoading', { screen: 'cart' }],
    ]);
  });

  test('one that starts the app is the target of that start, and of no second one', async () => {
    const app = await start(os, survey);
    expect(app.target).toMatchObject({ type: 'NPS_SURVEY' });
    app.tap(survey);
    await app.listen();
    expect(mockNavigate).not.toHaveBeenCalled();

    // Out of the list of recent apps the phone starts it as it did then.
    expect((await start(os, survey)).target).toEqual({});
    expect((await start(os, { screen: 'cart' })).target).toMatchObject({ screen: 'cart' });
  });

  test('a message that starts the app is shown once over the usual first screen', async () => {
    const app = await start(os, { type: 'NOTIFICATION', notification_id: 'n1' });
    expect(app.target).toEqual({});
    await app.listen();
    await (await start(os, { type: 'NOTIFICATION', notification_id: 'n1' })).listen();
    expect(mockShowMessage.mock.calls.map(([message]) => message)).toMatchObject([
      { notification_id: 'n1', title: 'Hello', message: 'How is it going?' },
    ]);
  });
});

describe('a campaign, of whose tap its SDK tells,', () => {
  const toCart = [['AuthLoading', { screen: 'cart' }]];

  test('opens once on an iPhone, which tells of the tap as well', async () => {
    const pushed = { moengage: { cid: 'c1' }, app_extra: { screenData: { screen: 'cart' } } };
    const tapped = { payload: pushed, clickedAction: { payload: { kvPair: { screen: 'cart' } } } };
    for (const launchedBy of [undefined, pushed]) {
      mockNavigate.mockClear();
      const app = await start('ios', launchedBy);
      expect(app.target).toEqual({});
      await app.listen();
      app.tap(pushed);
      app.tapCampaign(tapped);
      await jest.advanceTimersByTimeAsync(1000);
      expect(mockNavigate.mock.calls).toMatchObject(toCart);
    }
  });

  test('opens once on Android, which leaves it to the SDK', async () => {
    const app = await start('android');
    await app.listen();
    app.tapCampaign({ payload: { push_from: 'moengage', screen: 'cart' } });
    await jest.advanceTimersByTimeAsync(1000);
    expect(mockNavigate.mock.calls).toMatchObject(toCart);
  });
});
