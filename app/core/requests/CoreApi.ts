import { flag, readList } from '@/core/records/recordReader';
import type { Id } from '@/core/records/Id';
import { AppConfig } from '@/core/config/AppConfig';
import { readActivity } from '@/core/records/Activity';
import { readAppointment } from '@/core/records/Appointment';
import { readReferralBanner, readReferralPage } from '@/core/records/Referral';
import { readTreatment } from '@/core/records/Treatment';
import { fieldOf, isRecord, listOf, textOr } from '@/core/records/readRecord';
import { fetchShopQueryParams } from '@/core/shop/shopMarket';
import { Storage } from '@/core/storage/Storage';
import * as types from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';

import { readProfile } from './UserApi';
import { answerOf } from './answers';
import { apiCall } from './apiCall';
import type { ExtraPayload } from './apiCall';
import { isErrorRecord } from './errorRecord';
import { silent, unheard, withAlert } from './onFailure';
import { phasesOf } from './phasesOf';
import { bringBackPhotos } from './session/bringBackPhotos';
import { isSignedIn, noteOwner } from './session/session';

const readToken = (body: unknown) => ({
  data: { token: textOr(fieldOf(fieldOf(body, 'data'), 'token'), undefined) },
});

/** The path that the referral requests share. */
const referralPath = (countryId: string, language: string, userId: Id) =>
  [countryId, language, 'DorvikClear_Aligners', userId].map(encodeURIComponent).join('/');

const askForTreatment = () =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: phasesOf('GET_TREATMENT'),
      url:
        `/treatment/v2/my?device_type=${AppConfig.DEVICE_TYPE}` +
        `&build_number=${encodeURIComponent(AppConfig.BUILD_NUMBER)}`,
      extraPayload: silent,
    },
    readTreatment,
  );

let asked: ReturnType<typeof askForTreatment> | undefined;

/** Whoever asks in the same instant shares the answer: a return to the app is heard by the tabs and by their screens. */
export const getMyTreatment = () => {
  asked ??= askForTreatment();
  queueMicrotask(() => (asked = undefined));
  return asked;
};

export const linkWithIntercom = (userId: Id = '', employeeId: Id = '') =>
  apiCall({
    API_CALL: { method: 'POST', data: { employeeId } },
    TYPES: phasesOf('LINK_INTERCOM'),
    url: `/users/${encodeURIComponent(userId)}/linkWithIntercom`,
    service: 'UMS',
    extraPayload: silent,
  });

export const getIntercomJWT = () =>
  apiCall(
    {
      API_CALL: { method: 'POST' },
      TYPES: phasesOf('GET_INTERCOM_JWT'),
      url: '/users/intercom/jwt',
      service: 'UMS',
      extraPayload: silent,
    },
    readToken,
  );

export const getMedias = (treatmentId: Id) =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: phasesOf('GET_MEDIAS'),
      url: `/chat/media/list/${encodeURIComponent(treatmentId)}`,
      ifNone: {},
      extraPayload: withAlert,
    },
    (body) => ({ list: listOf(fieldOf(body, 'list'), isRecord) }),
  );

/** The server knows from the token whose language it is. */
export const updateLanguage = (_userId: Id | undefined, language: string) =>
  apiCall(
    {
      API_CALL: { method: 'PATCH', data: { language } },
      TYPES: phasesOf('UPDATE_LANGUAGE'),
      url: '/users/language',
      service: 'UMS',
      extraPayload: silent,
    },
    (body) => ({
      data: { language: textOr(fieldOf(fieldOf(body, 'data'), 'language'), undefined) },
    }),
  );

export const syncAcceptPrivacy = (userId: Id) =>
  apiCall({
    API_CALL: { method: 'PATCH' },
    url: `/users/${encodeURIComponent(userId)}/accept-privacy`,
    service: 'UMS',
    extraPayload: silent,
  });

/** The profile. A consent that was given on this phone before signing in is told to the server. */
export const getUserDetails = async (extraPayload: ExtraPayload = withAlert) => {
  const accepted = Storage._retrieveDataItem('privacy_policy_accepted');
  const answer = await apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: phasesOf('GET_USER_DETAILS'),
      url: '/users/profile',
      service: 'UMS',
      extraPayload,
    },
    readProfile,
  );
  const hasAccepted = await accepted;
  const user = isErrorRecord(answer) ? undefined : answer?.data;
  const person = user?.id;
  if (person) {
    void noteOwner(person);
    void answerOf(() => bringBackPhotos(person));
  }
  if (hasAccepted === true && user?.id && user.privacyAccepted !== true)
    void syncAcceptPrivacy(user.id);
  return answer;
};

export const registerDevice = () =>
  apiCall({
    API_CALL: {
      method: 'POST',
      data: {
        type: AppConfig.DEVICE_TYPE,
        device_info: AppConfig.DEVICE_INFO,
        app_version: AppConfig.APP_VERSION,
      },
    },
    TYPES: {
      successType: types.REGISTER_DEVICE_SUCCESS,
      failureType: types.REGISTER_DEVICE_FAIL,
    },
    url: '/device',
    extraPayload: silent,
  });

export const deRegisterDevice = () =>
  apiCall({
    API_CALL: { method: 'DELETE', data: {} },
    TYPES: {
      successType: types.DEREGISTER_DEVICE_SUCCESS,
      failureType: types.DEREGISTER_DEVICE_FAIL,
    },
    url: '/device',
    isSignOut: true,
    extraPayload: silent,
  });

export const fetchUserPendingActivities = (userId: Id) =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: phasesOf('GET_USER_PENDING_ACTIVITIES'),
      url: `/users/activity/pending?user_id=${encodeURIComponent(userId)}`,
      extraPayload: silent,
    },
    (body) => readList(body, readActivity),
  );

/** Of whoever is signed in. */
export const loadPendingActivities = () =>
  fetchUserPendingActivities(store.getState().auth.user.id ?? '');

export const fetchReferralDetails = (countryId: string, language: string, userId: Id) =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: { successType: types.GET_REFERRAL_DETAILS_SUCCESS },
      url: `/users/banners-ads/${referralPath(countryId, language, userId)}`,
      extraPayload: silent,
    },
    (body) => {
      const banner = fieldOf(body, 'REFERRAL_BANNER');
      const page = fieldOf(body, 'REFERRAL_PAGE');
      return {
        REFERRAL_BANNER: readReferralBanner(banner),
        REFERRAL_PAGE: readReferralPage(page),
      };
    },
  );

export const getAppointments = (
  treatmentIds: readonly Id[],
  extraPayload: ExtraPayload = withAlert,
) =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: phasesOf('FETCH_APPOINTMENTS'),
      url: `/treatment/appointments?treatmentIds=${treatmentIds.map(encodeURIComponent).join(',')}`,
      extraPayload,
    },
    (body) => readList(body, readAppointment),
  );

export const fetchShopProducts = async () =>
  apiCall({
    API_CALL: { method: 'GET' },
    TYPES: { successType: types.SHOP_PRODUCTS_FETCH_SUCCESS },
    url: `/product-catalogue?${await fetchShopQueryParams()}`,
    service: 'CMS',
    extraPayload: silent,
  });

const ordersSuccess = (isPastPurchase: boolean, offset: number | undefined) => {
  if (isPastPurchase) return types.SHOP_ORDERS_FETCH_SUCCESS_FILTERED;
  return offset === 0
    ? types.SHOP_ORDERS_FETCH_SUCCESS_REPLACE
    : types.SHOP_ORDERS_FETCH_SUCCESS_APPEND;
};

export const fetchOrders = async ({
  isPastPurchase = false,
  offset,
}: {
  isPastPurchase?: boolean;
  offset?: number;
}) =>
  apiCall({
    API_CALL: { method: 'GET' },
    TYPES: {
      requestType: types.SHOP_ORDERS_FETCH_INIT,
      successType: ordersSuccess(isPastPurchase, offset),
      failureType: types.SHOP_ORDERS_FETCH_FAIL,
    },
    url: `/orders?${await fetchShopQueryParams({ isPastPurchase, offset })}`,
    service: 'IMS_V1',
    ifNone: [],
    extraPayload: silent,
  });

/** What the home screen offers again, and its way to all orders. */
export const fetchPastPurchases = () => fetchOrders({ isPastPurchase: true });

/** Guests have no cart at the server. A failure empties the store's, unless that is known to be this person's. */
export const getCart = async ({ keepsKnown = false } = {}) => {
  if (!isSignedIn()) return undefined;
  return apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: keepsKnown
        ? { successType: types.SHOP_CART_FETCH_SUCCESS }
        : phasesOf('SHOP_CART_FETCH'),
      url: `/carts?${await fetchShopQueryParams()}`,
      service: 'IMS_V1',
      ifNone: {},
      extraPayload: unheard,
    },
    (body) => ({ items: listOf(fieldOf(body, 'items'), isRecord) }),
  );
};

export const fetchReferralLink = (
  countryId: string,
  language: string,
  userId: Id,
  campaign?: string,
) =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: { successType: types.GET_REFERRAL_LINK_SUCCESS },
      url:
        `/users/referral-link/${referralPath(countryId, language, userId)}` +
        (campaign ? `?campaign=${encodeURIComponent(campaign)}` : ''),
      extraPayload: silent,
    },
    (body) => ({ id: textOr(fieldOf(body, 'id'), undefined) }),
  );

export const userWhiteListCheck = () =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: {
        successType: types.FETCH_SKYTRAIL_FLAG_SUCCESS,
        failureType: types.FETCH_SKYTRAIL_FLAG_FAIL,
      },
      url: '/v1/feature-status',
      service: 'SKYTRAIL',
      extraPayload: silent,
    },
    (body) => ({ is_feature_enabled: flag(fieldOf(body, 'is_feature_enabled')) }),
  );

export const getAuthTokenForSkyTrail = () =>
  apiCall(
    {
      API_CALL: { method: 'POST', data: {} },
      url: '/users/temp-auth-token',
      service: 'UMS',
      extraPayload: withAlert,
    },
    readToken,
  );

export const reportErrorForSkyTrail = (report: Readonly<Record<string, unknown>>) =>
  apiCall({ API_CALL: { method: 'PUT', data: { error: report } }, url: '/users/error' });

export const getMultiproductPurchaseHistory = () =>
  apiCall(
    { API_CALL: { method: 'GET' }, url: '/order/my/history', ifNone: [], extraPayload: silent },
    (body) => listOf(body, isRecord),
  );
