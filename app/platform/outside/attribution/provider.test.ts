import type * as ReactNative from 'react-native';

import type * as Service from './attribution';
import { readDeepLink } from './links';
import type * as Links from './links';

jest.mock('../services', () => ({ hasService: () => true, usesSdk: () => true }));

const settings = { devKey: 'key', appId: 'id123', isDebug: false, trackingConsentTimeout: 10 };

/** A new process of the app with the SDK's own scripts, whose native half keeps what it is asked. */
const startApp = async (os: 'ios' | 'android', launchedBy: string | null = null) => {
  jest.resetModules();
  const phone = jest.requireActual<typeof ReactNative>('react-native');
  phone.Platform.OS = os;
  const asked: unknown[][] = [];
  const ofEvents = { addListener: () => {}, removeListeners: () => {} };
  const initSdk = jest.fn(async (_options: object): Promise<unknown> => ['Success']);
  phone.NativeModules.PCAppsFlyer = ofEvents;
  phone.NativeModules.RNAppsFlyer = {
    ...ofEvents,
    initSdkWithPromise: (options: object) => {
      asked.push(['initSdk', options]);
      return initSdk(options);
    },
    disableAdvertisingIdentifier: (is: boolean) => asked.push(['disableAdvertisingIdentifier', is]),
    setDisableNetworkData: (is: boolean) => asked.push(['setDisableNetworkData', is]),
    getAppsFlyerUID: (tell: (error: null, id: string) => void) => tell(null, 'installation'),
  };
  jest.spyOn(phone.Linking, 'getInitialURL').mockResolvedValue(launchedBy);
  const follow = jest.spyOn(phone.Linking, 'addEventListener');

  const { attribution } = jest.requireActual<typeof Service>('./attribution');
  const opened: unknown[] = [];
  attribution.onDeepLink(({ deepLinkStatus, data }) =>
    opened.push(data.deep_link_value ?? deepLinkStatus),
  );
  const tell = (event: string, report: object) =>
    phone.DeviceEventEmitter.emit(event, JSON.stringify(report));
  return {
    attribution,
    asked,
    initSdk,
    tell,
    open: (url: string) => follow.mock.calls[0]?.[1]({ url }),
    report: (data: unknown, more: object = {}) =>
      tell('onDeepLinking', { deepLinkStatus: 'FOUND', isDeferred: false, data, ...more }),
    taken: () => opened.splice(0),
  };
};

test('a link that starts the app opens once', async () => {
  const { attribution, report, taken } = await startApp('ios', 'dorvik://?deep_link_value=shop');
  await attribution.start(settings);
  report({ deep_link_value: 'shop' });
  expect(taken()).toEqual(['shop']);
});

test('a link that opens the next window opens too, though the scripts have run on', async () => {
  const { attribution, taken } = await startApp('android', 'dorvik://?deep_link_value=shop');
  await attribution.start(settings);
  // The overlays are drawn anew, as after an error.
  await attribution.start(settings);
  expect(taken()).toEqual(['shop']);

  jest.requireActual<typeof Links>('./links').beginWindow();
  await attribution.start(settings);
  expect(taken()).toEqual(['shop']);
});

test('each tap on a link opens it once, whoever tells of it first', async () => {
  const { attribution, open, report, taken } = await startApp('ios');
  await attribution.start(settings);
  const link = 'dorvik://open?deep_link_value=my-progress';
  const byPhone = () => open(link);
  const byService = () => report({ deep_link_value: 'my-progress', link });
  for (const tap of [
    [byService, byPhone],
    [byService, byPhone, byService],
    [byPhone, byService, byService],
    [byPhone],
    [byService, byPhone],
  ]) {
    tap.forEach((tell) => tell());
    expect(taken()).toEqual(['my-progress']);
  }

  // The service is slow, and people are not.
  open('dorvik://open?deep_link_value=shop');
  open('dorvik://open?deep_link_value=referral');
  report({ deep_link_value: 'shop' });
  report({ deep_link_value: 'referral' });
  expect(taken()).toEqual(['shop', 'referral']);
});

test('a link that names its page tells where it was found, as the service would', () => {
  const link = readDeepLink('dorvik://open?deep_link_value=shop&pid=mail&c=spring');
  expect(link?.data).toMatchObject({ media_source: 'mail', campaign: 'spring' });
  expect(readDeepLink('dorvik://?deep_link_value=shop')?.data).toEqual({ deep_link_value: 'shop' });
});

test('a link that the service alone can read opens with its report, as often as it is tapped', async () => {
  const { attribution, open, report, taken } = await startApp('android');
  await attribution.start(settings);
  for (const code of ['short', 'short']) {
    open(`https://dorvik.onelink.example/${code}`);
    report({ deep_link_value: 'shop' });
    expect(taken()).toEqual(['shop']);
  }
  open('dorvik://open?deep_link_value=shop');
  report({ deep_link_value: 'shop' });
  report({ deep_link_value: 'shop' }, { isDeferred: true });
  expect(taken()).toEqual(['shop', 'shop']);

  report('timeout', { deepLinkStatus: 'ERROR' });
  open('lineauth://result?code=secret');
  report({ scheme: 'lineauth', link: 'lineauth://result?code=secret' });
  expect(taken()).toEqual([]);
  report('timeout', { deepLinkStatus: 'ERROR' });
  expect(taken()).toEqual(['ERROR']);
});

test('the service starts once, however often it is asked to, and again after a refusal', async () => {
  const { attribution, asked, initSdk, tell } = await startApp('ios');
  const installed = jest.fn();
  attribution.onInstallConversion(installed);
  initSdk.mockRejectedValueOnce(new Error('No key'));
  await expect(attribution.start(settings)).rejects.toThrow('No key');
  expect(await attribution.start(settings)).toBe('Success');
  expect(await attribution.start(settings)).toBe('Success');
  expect(asked).toHaveLength(2);
  expect(asked[1]).toEqual([
    'initSdk',
    {
      ...{ devKey: 'key', appId: '123', isDebug: false, timeToWaitForATTUserAuthorization: 10 },
      ...{ onInstallConversionDataListener: true, onDeepLinkListener: true },
    },
  ]);
  expect(await attribution.getDeviceId()).toBe('installation');

  tell('onInstallConversionDataLoaded', { status: 'success', data: { is_first_launch: true } });
  tell('onInstallConversionDataLoaded', { status: 'failure', data: 'No network' });
  expect(installed.mock.calls).toEqual([[{ data: { is_first_launch: true } }]]);
});

test('on Android, where nobody is asked, neither the advertising id nor the carrier is recorded', async () => {
  const { attribution, asked } = await startApp('android');
  await attribution.start(settings);
  expect(asked).toEqual([
    ['disableAdvertisingIdentifier', true],
    ['setDisableNetworkData', true],
    ['initSdk', expect.anything()],
  ]);
});
