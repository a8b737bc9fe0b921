import { AppConfig } from '@/core/config/AppConfig';
import {
  SETTINGS_FETCH_FAIL,
  SETTINGS_FETCH_INIT,
  SETTINGS_FETCH_SUCCESS,
  UPDATE_CTR_FAIL,
  UPDATE_CTR_INIT,
  UPDATE_CTR_SUCCESS,
} from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';

import { apiCall } from './apiCall';
import { silent } from './onFailure';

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
    TYPES: {
      requestType: SETTINGS_FETCH_INIT,
      successType: SETTINGS_FETCH_SUCCESS,
      failureType: SETTINGS_FETCH_FAIL,
    },
    url: `/setting/${encodeURIComponent(countryCode)}`,
    extraPayload: silent,
  });
};

/** Records that somebody tapped a notification. */
export const updateClickThroughRate = (notificationId: string) =>
  apiCall({
    API_CALL: { method: 'PUT' },
    TYPES: {
      requestType: UPDATE_CTR_INIT,
      successType: UPDATE_CTR_SUCCESS,
      failureType: UPDATE_CTR_FAIL,
    },
    url: `/notification/ctr/${encodeURIComponent(notificationId)}`,
    extraPayload: silent,
  });
