import { AppConfig } from '@/core/config/AppConfig';
import { store } from '@/core/store/store';

import { apiCall } from './apiCall';
import { silent } from './onFailure';
import { phasesOf } from './phasesOf';

/**
 * The back-end's settings for the person's country: banners, offers, customer care, and whether this
 * build is too old. `appLocale` is "en" or "zh_HK". The store keeps the answer.
 */
export const fetchSettings = (appLocale: string, userCountry?: string) => {
  const { countryCode } = store.getState().auth.countryDetails;
  return apiCall({
    API_CALL: {
      method: 'GET',
      params: {
        device_type: AppConfig.DEVICE_TYPE,
        build_number: AppConfig.BUILD_NUMBER,
        app_locale: appLocale,
        user_country: userCountry || undefined,
      },
    },
    TYPES: phasesOf('SETTINGS_FETCH'),
    url: `/setting/${encodeURIComponent(countryCode)}`,
    extraPayload: silent,
  });
};

/** Records that somebody tapped a notification. */
export const updateClickThroughRate = (notificationId: string) =>
  apiCall({
    API_CALL: { method: 'PUT' },
    TYPES: phasesOf('UPDATE_CTR'),
    url: `/notification/ctr/${encodeURIComponent(notificationId)}`,
    extraPayload: silent,
  });
