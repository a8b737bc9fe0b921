import { isRecord } from '../shared/records';
import { reportInstall } from './installs';
import { reportUnreadLink } from './links';
import type { Attribution } from './standIn';

const load = async () => (await import('react-native-appsflyer')).default;

let isFollowed = false;

/** The attribution service through its provider's SDK. */
export const provider: Attribution = {
  start: async ({ devKey, appId, isDebug, ...settings }) => {
    const sdk = await load();
    // Before the start, which reports at once what led here.
    if (!isFollowed) {
      sdk.onInstallConversionData(
        (report: unknown) => isRecord(report) && reportInstall(report.data),
      );
      sdk.onDeepLink(reportUnreadLink);
      isFollowed = true;
    }
    const result = await sdk.initSdk({
      devKey,
      appId,
      isDebug,
      onInstallConversionDataListener: settings.installConversion !== false,
      onDeepLinkListener: settings.deepLinks !== false,
      timeToWaitForATTUserAuthorization: settings.trackingConsentTimeout ?? 0,
    });
    // iPhones answer with a list.
    return String(result);
  },
  getDeviceId: async () => {
    const sdk = await load();
    return new Promise((resolve, reject) =>
      sdk.getAppsFlyerUID((error, id) => (error ? reject(error) : resolve(id))),
    );
  },
};
