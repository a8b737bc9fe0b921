import type * as Notifications from 'expo-notifications';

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

/** A new process of the app, up to where the start router has asked what launched it. */
const start = async (os: keyof typeof requests, launchedBy?: Fields) => {
  jest.resetModules();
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
    listen: async () => {
      const surroundings = { imageAlert: null, openLink: jest.fn(), showAutoAlert: jest.fn() };
      crm.onPushTap((tap) => routePushTap(tap, surroundings));
      await jest.advanceTimersByTimeAsync(1000);
    },
  };
};

const survey = { type: 'NPS_SURVEY', context: { survey: { surveyId: 7 } } };

beforeEach(() => {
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
