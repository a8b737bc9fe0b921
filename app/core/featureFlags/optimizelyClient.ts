import type { Client, RequestHandler } from '@optimizely/optimizely-sdk/universal';

import { aesDecryption } from '@/core/config/aesDecryption';
import { buildSetting } from '@/core/config/buildSettings';
import { deviceStorage } from '@/platform/storage/deviceStorage';
import { provideRandomValues } from '@/platform/device/randomValues';
import { REQUEST_TIME_LIMIT, withinTime } from '@/platform/device/timeLimit';

const UPDATE_INTERVAL = 10 * 60 * 1000;

const requestHandler: RequestHandler = {
  makeRequest: (url, headers, method, body) => {
    const controller = new AbortController();
    const given = Object.entries(headers).flatMap(([name, value]) =>
      value === undefined ? [] : [[name, value] satisfies [string, string]],
    );
    const ask = async (late: AbortSignal) => {
      late.addEventListener('abort', () => controller.abort());
      const response = await fetch(url, {
        method,
        headers: Object.fromEntries(given),
        body,
        signal: controller.signal,
      });
      return {
        statusCode: response.status,
        body: await response.text(),
        headers: { 'last-modified': response.headers.get('last-modified') ?? undefined },
      };
    };
    return {
      abort: () => controller.abort(),
      responsePromise: withinTime(REQUEST_TIME_LIMIT, ask),
    };
  },
};

/** Keeps the last datafile: the next start, also one without a connection, decides by it at once. */
const cache = {
  operation: 'async',
  get: async (key: string) => (await deviceStorage.getItem(key)) ?? undefined,
  set: (key: string, value: string) => deviceStorage.setItem(key, value),
  remove: (key: string) => deviceStorage.removeItem(key),
  getKeys: async () => [],
} as const;

/** Loads the feature-flag service's SDK and connects it; nothing where the build has no key for it. */
export const startOptimizelyClient = async (): Promise<Client | undefined> => {
  const sdkKey = aesDecryption(buildSetting('OPTIMIZELY_SDK_KEY'));
  if (!sdkKey) return undefined;
  provideRandomValues();
  const sdk = await import('@optimizely/optimizely-sdk/universal');

  const address = buildSetting('OPTIMIZELY_URL');
  const dispatcher = sdk.createEventDispatcher(requestHandler);
  return sdk.createInstance({
    requestHandler,
    projectConfigManager: sdk.createPollingProjectConfigManager({
      requestHandler,
      sdkKey,
      autoUpdate: true,
      updateInterval: UPDATE_INTERVAL,
      cache,
      ...(address && { urlTemplate: `${address}/datafiles/%s.json` }),
    }),
    eventProcessor: sdk.createBatchEventProcessor({
      batchSize: 10,
      flushInterval: 1000,
      eventDispatcher: {
        dispatchEvent: (event) =>
          dispatcher.dispatchEvent(address ? { ...event, url: `${address}/events` } : event),
      },
    }),
  });
};
