import type { ThunkAction } from 'redux-thunk';

import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { AppConfig } from '@/core/config/AppConfig';
import { fieldOf, textOr } from '@/core/records/readRecord';
import type { ShopWebViewRequest, WebViewRequest } from '@/core/records/WebViewRequest';
import { sendHttp } from '@/core/requests/httpClient';
import type { StoreAction } from '@/core/store/actions';
import {
  SAVE_PATIENTS,
  SAVE_TREATMENT,
  SET_BLOG_WEBVIEW,
  SET_SHOP_WEBVIEW,
  SET_SKYTRAIL_WEBVIEW,
  STORE_COUNTRY,
  STORE_RESET,
} from '@/core/store/ActionTypes';
import type { RootState } from '@/core/store/rootReducer';
import type { StoredTreatment } from '@/core/store/slices/auth';
import { store } from '@/core/store/store';

type AsyncAction<Result = void> = ThunkAction<Promise<Result>, RootState, undefined, StoreAction>;

/** Where the connection comes from. */
export type CountryRecord = { status: string; countryCode: string; country: string };

const unknownCountry: CountryRecord = { status: 'fail', countryCode: 'SG', country: 'Singapore' };

export const storeCountryDetails = (country: CountryRecord) => {
  store.dispatch({ type: STORE_COUNTRY, country });
};

/** The service answers "fail" without a country for addresses that it cannot place. */
const readCountry = (body: unknown): CountryRecord => {
  const countryCode = textOr(fieldOf(body, 'countryCode'), '');
  if (!countryCode.trim()) return unknownCountry;
  return {
    status: textOr(fieldOf(body, 'status'), ''),
    countryCode,
    country: textOr(fieldOf(body, 'country'), ''),
  };
};

const detectCountry = async (): Promise<CountryRecord> => {
  try {
    const { status, body } = await sendHttp({
      method: 'GET',
      url: AppConfig.COUNTRY_IP_API_ENDPOINT,
      headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
    });
    if (status === 200) return readCountry(body);
    if (status > 200 && status < 300) return unknownCountry;
  } catch {
    // No answer counts as one that failed.
  }
  logEvent(events.country_details_fetch_fail.id);
  return unknownCountry;
};

/** Finds the person's country by their connection, keeps it and gives it back; Singapore where it cannot. */
export const fetchCountryApiByIP = (): AsyncAction<CountryRecord> => async () => {
  const country = await detectCountry();
  storeCountryDetails(country);
  return country;
};

/** The web-view overlay follows these three: what is left out of a record stays as it was. */
export const setShopWebView =
  (payload: Partial<ShopWebViewRequest>): AsyncAction =>
  async (dispatch) => {
    dispatch({ type: SET_SHOP_WEBVIEW, payload });
  };

export const setBlogWebView =
  (payload: Partial<WebViewRequest>): AsyncAction =>
  async (dispatch) => {
    dispatch({ type: SET_BLOG_WEBVIEW, payload });
  };

export const setSkyTrailWebView =
  (payload: Partial<WebViewRequest>): AsyncAction =>
  async (dispatch) => {
    dispatch({ type: SET_SKYTRAIL_WEBVIEW, payload });
  };

export const storeTreatment =
  (payload: StoredTreatment | null, callback?: () => void): AsyncAction =>
  async (dispatch) => {
    dispatch({ type: SAVE_TREATMENT, payload });
    callback?.();
  };

export const resetStore = (): AsyncAction => async (dispatch) => {
  dispatch({ type: STORE_RESET });
};

export const storePatients =
  (payload: readonly unknown[], callback?: () => void): AsyncAction =>
  async (dispatch) => {
    dispatch({ type: SAVE_PATIENTS, payload });
    callback?.();
  };
