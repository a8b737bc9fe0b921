import { Platform } from 'react-native';

import { isRecord } from '../../shared/records';
import { reportInstall } from './installs';
import { reportOpenedLink } from './links';
import type { Attribution, AttributionSettings } from './standIn';

const load = async () => (await import('react-native-appsflyer')).default;

let isFollowed = false;

const begin = async (settings: AttributionSettings) => {
  const sdk = await load();
  // Before the start, which reports at once what led here.
  if (!isFollowed) {
    sdk.onInstallConversionData(
      (report: unknown) => isRecord(report) && reportInstall(report.data),
    );
    sdk.onDeepLink(reportOpenedLink);
    isFollowed = true;
  }
  // An iPhone asks people before an app may follow them. Android does not, and nobody needs these there.
  if (Platform.OS === 'android') {
    sdk.disableAdvertisingIdentifier(true);
    sdk.setDisableNetworkData(true);
  }
  const result = await sdk.initSdk({
    devKey: settings.devKey,
    // The App Store writes "id" before the number.
    appId: settings.appId.replace(/^id/, ''),
    isDebug: settings.isDebug,
    onInstallConversionDataListener: true,
    onDeepLinkListener: true,
    timeToWaitForATTUserAuthorization: settings.trackingConsentTimeout,
  });
  // iPhones answer with a list.
  return String(result);
};

let starting: Promise<string> | undefined;

/** The attribution service through its provider's SDK, which would report the install anew at each start. */
export const provider: Attribution = {
  start: async (settings) => {
    starting ??= begin(settings);
    try {
      return await starting;
    } catch (error) {
      starting = undefined;
      throw error;
    }
  },
  getDeviceId: async () => {
    const sdk = await load();
    return new Promise((resolve, reject) =>
      sdk.getAppsFlyerUID((error, id) => (error ? reject(error) : resolve(id))),
    );
  },
};
