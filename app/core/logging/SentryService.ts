import type * as SentrySdk from '@sentry/react-native';

import { aesDecryption } from '@/core/config/aesDecryption';
import { buildSetting } from '@/core/config/buildSettings';
import { loggableAddress } from '@/core/requests/httpClient';

import { writeError } from './developerConsole';
import { loadSentry } from './loadSentry';

type Report = (sentry: typeof SentrySdk) => void;

/** As many as Sentry itself keeps. */
const MOST_WAITING = 100;

const knownCrashes = ["undefined is not an object (evaluating 's.routes.length')", 'Segfault'];

// Read here and not from AppConfig, which asks the phone for much: nothing may fail before crashes are reported.
const environment = buildSetting('ENVIRONMENT');

let sentry: typeof SentrySdk | undefined;
let isStarting = false;
let isOff = environment === 'dev';
const waiting: Report[] = [];

/** In a browser the SDK arrives after the first screen: what is reported before that waits for it. */
const report = (task: Report) => {
  if (sentry) return task(sentry);
  if (isOff) return;
  waiting.push(task);
  if (waiting.length > MOST_WAITING) waiting.shift();
};

/** Drops the reports of two crashes that are known and not ours to mend. */
export const handleSentryBugs = (event: SentrySdk.ErrorEvent): SentrySdk.ErrorEvent | null =>
  knownCrashes.includes(event.exception?.values?.[0]?.value ?? '') ? null : event;

/** An address's query can hold a signature or a token. */
const withoutQuery = (breadcrumb: SentrySdk.Breadcrumb): SentrySdk.Breadcrumb => {
  const url: unknown = breadcrumb.data?.url;
  if (typeof url !== 'string') return breadcrumb;
  return { ...breadcrumb, data: { ...breadcrumb.data, url: loggableAddress(url) } };
};

export const SentryService = {
  /** On a phone it has started when this returns. Never throws: the app goes on without crash reports. */
  async initSetUp(): Promise<void> {
    if (isOff || isStarting) return;
    const dsn = aesDecryption(buildSetting('SENTRY_DSN'));
    isOff = !dsn;
    if (isOff) return void waiting.splice(0);
    isStarting = true;
    try {
      await loadSentry((sdk) => {
        sdk.init({
          dsn,
          enableNativeCrashHandling: true,
          // An iPhone's own would keep the addresses' queries, which the scripts' leave out.
          enableNetworkBreadcrumbs: false,
          environment,
          beforeSend: handleSentryBugs,
          beforeBreadcrumb: withoutQuery,
        });
        sentry = sdk;
        waiting.splice(0).forEach((task) => task(sdk));
      });
    } catch (error) {
      isStarting = false;
      writeError('Crash reporting did not start:', error);
    }
  },

  registerLoggedInUser: (email: string) => report((sdk) => sdk.setUser({ email })),

  unRegisterLoggedInUser: () =>
    report((sdk) => {
      // The phone's own part of the SDK keeps a copy, which only these calls reach.
      sdk.setUser(null);
      sdk.getIsolationScope().clearBreadcrumbs();
      sdk.getIsolationScope().clear();
      sdk.getCurrentScope().clear();
    }),

  addBreadcrumb: (category: string, message: string) => {
    const timestamp = Date.now() / 1000;
    report((sdk) => sdk.addBreadcrumb({ category, message, level: 'info', timestamp }));
  },

  captureExceptionInSentry: (error: unknown) => report((sdk) => sdk.captureException(error)),
};
