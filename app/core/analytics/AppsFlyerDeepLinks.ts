import { AppConfig } from '@/core/config/AppConfig';
import { aesDecryption } from '@/core/config/aesDecryption';
import { buildSetting } from '@/core/config/buildSettings';
import { Logger } from '@/core/logging/Logger';
import { RouteNames } from '@/core/navigation/RouteNames';
import { navigateTo } from '@/core/navigation/navigationService';
import { Storage } from '@/core/storage/Storage';
import { ANALYTICS_DL_PRESS } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { attribution } from '@/platform/outside/attribution/attribution';
import type { InstallConversion } from '@/platform/outside/attribution/installs';
import type { DeepLink } from '@/platform/outside/attribution/links';

import { logEvent } from './analytics';
import { events } from './events';

/** A link's own parameters arrive as texts. */
const isTrue = (value: unknown) => value === true || value === 'true';

const followInstall = ({ data }: InstallConversion) => {
  if (isTrue(data.is_first_launch)) logEvent(events.install_via_deeplink_attributed.id, data);
};

const followLink = ({ deepLinkStatus, isDeferred, data }: DeepLink) => {
  if (deepLinkStatus === 'ERROR')
    Logger.error(new Error('A deep link could not be resolved'), 'error from appsflyer');
  if (deepLinkStatus !== 'FOUND') return;

  logEvent(events.application_opened_via_deeplink.id, {
    ...data,
    is_deferred: isTrue(data.is_deferred) || isDeferred,
  });
  store.dispatch({ type: ANALYTICS_DL_PRESS, attributes: data });
  if (data.deep_link_value)
    navigateTo(RouteNames.AUTHLOADING, {
      screen: data.deep_link_value,
      params: data.app_destination_params || {},
      surveyId: data.id,
      deepLinkData: data,
    });
};

/** The service's id of this installation never changes: it is asked for until it is stored. */
const storeDeviceId = async () => {
  try {
    await Storage._storeDataItem('appsflyer_device_id', await attribution.getDeviceId());
  } catch (error) {
    Logger.error(error, 'error on fetching appsflyer ID');
  }
};

/** The attribution service: the campaigns and links that bring people to the app. */
export const AppsFlyerDeepLinks = {
  handleDeferredDeepLinks: () => attribution.onInstallConversion(followInstall),
  handleUnifiedDeepLinks: () => attribution.onDeepLink(followLink),

  initAppsFlyer: async (): Promise<void> => {
    const deviceId = await Storage._retrieveDataItem('appsflyer_device_id');
    try {
      const result = await attribution.start({
        devKey: aesDecryption(buildSetting('APPSFLYER_DEV_KEY')),
        appId: aesDecryption(buildSetting('APPSFLYER_APP_ID')),
        isDebug: ['dev', 'stg'].includes(AppConfig.ENVIRONMENT_NAME),
        trackingConsentTimeout: 10,
      });
      if (!result) return;
      Logger.log(`APPSFLYER ${result}`);
    } catch (error) {
      Logger.error(error, 'error from appsflyer');
      return;
    }
    if (!deviceId) await storeDeviceId();
  },
};
