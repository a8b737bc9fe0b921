import type { SegmentClient } from '@segment/analytics-react-native';
import { Dimensions, NativeModules } from 'react-native';

import { AppConfig } from '@/core/config/AppConfig';
import { aesDecryption } from '@/core/config/aesDecryption';
import { buildSetting } from '@/core/config/buildSettings';
import { fieldOf, isRecord } from '@/core/records/readRecord';
import { deviceFacts } from '@/platform/device/deviceFacts';
import { provideRandomValues } from '@/platform/device/randomValues';
import { REQUEST_TIME_LIMIT, withinTime } from '@/platform/device/timeLimit';

/** The first formatter of a page keeps it busy for a tenth of a second; newer browsers need none. */
const timeZone = (): unknown => {
  const ask = fieldOf(fieldOf(Reflect.get(globalThis, 'Temporal'), 'Now'), 'timeZoneId');
  return typeof ask === 'function' ? ask() : Intl.DateTimeFormat().resolvedOptions().timeZone;
};

/** On phones the SDK has native parts of its own; in the browser it finds these in their place. */
const browserParts = {
  Sovran: {},
  AnalyticsReactNative: {
    getContextInfo: async () => {
      const { width, height } = Dimensions.get('window');
      return {
        // eslint-disable-next-line no-restricted-globals -- only the browser asks
        appName: document.title,
        appVersion: deviceFacts.appVersion,
        buildNumber: deviceFacts.buildNumber,
        bundleId: window.location.host,
        locale: deviceFacts.languageTag,
        networkType: '',
        osName: deviceFacts.systemName,
        osVersion: deviceFacts.systemVersion,
        screenWidth: width,
        screenHeight: height,
        timezone: timeZone(),
        manufacturer: deviceFacts.brand,
        model: deviceFacts.model,
        deviceName: deviceFacts.brand,
        deviceType: 'browser',
      };
    },
  },
};

const MOST_EVENTS = 1000;

/** Where its hosts are blocked, what waits to be sent would grow with every start. */
const withNewestEvents = (state: unknown) =>
  isRecord(state) && Array.isArray(state.events)
    ? { ...state, events: state.events.slice(-MOST_EVENTS) }
    : state;

/** Before that it keeps events for later but resets at once: a sign-out would overtake them. */
const isRunning = (client: SegmentClient) =>
  new Promise<void>((resolve) => {
    const check = () => {
      if (client.isReady.value && client.running.get()) resolve();
    };
    client.isReady.onChange(check);
    client.running.onChange(check);
    check();
  });

/** Loads the analytics service's SDK and connects it; nothing where the build has no key for it. */
export const startSegmentClient = async (): Promise<SegmentClient | undefined> => {
  const writeKey = aesDecryption(
    buildSetting(AppConfig.IS_ANDROID ? 'SEGMENT_KEY_ANDROID' : 'SEGMENT_KEY_IOS'),
  );
  if (!writeKey) return undefined;

  provideRandomValues();
  if (deviceFacts.os === 'web') Object.assign(NativeModules, browserParts);
  const { createClient, AmplitudeSessionPlugin, AsyncStoragePersistor } =
    await import('./segmentSdk');

  const address = buildSetting('SEGMENT_URL');
  const client = createClient({
    writeKey,
    trackAppLifecycleEvents: true,
    debug: AppConfig.DEBUG,
    storePersistor: {
      get: AsyncStoragePersistor.get,
      set: (key, state) => AsyncStoragePersistor.set(key, withNewestEvents(state)),
    },
    ...(address && { proxy: address, cdnProxy: address }),
    // The development back-end has no certificate, and who looks there does not want to wait.
    ...(AppConfig.IS_DEV && { allowInsecureProxy: true, flushInterval: 2 }),
  });
  client.add({ plugin: new AmplitudeSessionPlugin() });
  // The SDK waits for its settings without end, and a sign-out must get through all the same.
  await withinTime(REQUEST_TIME_LIMIT, () => isRunning(client)).catch(() => {});
  return client;
};
