import { readList } from '@/core/records/recordReader';
import type { Alert, Toast } from '@/core/records/Overlays';
import { amountOr, fieldOf, textOr } from '@/core/records/readRecord';
import {
  readHomeReferralBanner,
  readOffer,
  readSettingsProduct,
  readTrendingBanner,
} from '@/core/records/Settings';
import type {
  HomeReferralBanner,
  Offer,
  SettingsProduct,
  TrendingBanner,
} from '@/core/records/Settings';

import {
  DISPLAY_ALERT,
  DISPLAY_TOAST,
  FETCH_NOTIFICATIONS_COUNT_SUCCESS,
  NEW_TAG_VIEWED,
  REMOVE_ALERT,
  REMOVE_TOAST,
  SETTINGS_FETCH_SUCCESS,
  SIGN_OUT_SUCCESS,
  STORE_RESET,
  USER_LOGIN_SUCCESS,
} from '../ActionTypes';
import type { StoreAction } from '../actions';

interface UtilityState {
  /** Unread entries of the inbox, and the surveys among them. */
  readonly notificationCount: number;
  readonly surveyUnreadCount: number;
  readonly customToast: Toast;
  readonly customAlert: Alert;
  readonly isReferralNewTagViewed: boolean;
  readonly banners: readonly TrendingBanner[];
  readonly products: readonly SettingsProduct[];
  readonly coupons: readonly Offer[];
  readonly currency: string;
  /** Customer care. */
  readonly contact?: { readonly email?: string; readonly number?: string };
  /** Absent until the settings have come. */
  readonly forceUpdate?: {
    readonly force_update: string | boolean;
    readonly force_update_message: string;
  };
  readonly referralText: string;
  readonly referral_banner: HomeReferralBanner;
}

const noToast: Toast = { visible: false, type: 'default', content: '', toastStyle: {} };

const initialState: UtilityState = {
  notificationCount: 0,
  surveyUnreadCount: 0,
  customToast: { ...noToast, position: 'bottom' },
  customAlert: { isAlertVisible: false, dismissOnPrimaryClick: false },
  isReferralNewTagViewed: false,
  banners: [],
  products: [],
  coupons: [],
  currency: '',
  referralText: '',
  referral_banner: {},
};

const settingsOf = (res: unknown) => {
  const forceUpdate = fieldOf(res, 'force_update');
  const banner = fieldOf(res, 'referral_banner');
  return {
    banners: readList(fieldOf(res, 'banners_v2'), readTrendingBanner),
    products: readList(fieldOf(res, 'products'), readSettingsProduct),
    coupons: readList(fieldOf(res, 'coupons'), readOffer),
    contact: {
      email: textOr(fieldOf(res, 'contact_email'), undefined),
      number: textOr(fieldOf(res, 'contact_number'), undefined),
    },
    currency: textOr(fieldOf(res, 'currency'), ''),
    forceUpdate: {
      force_update: textOr(forceUpdate, Boolean(forceUpdate) || ''),
      force_update_message: textOr(fieldOf(res, 'force_update_message'), ''),
    },
    referralText: textOr(fieldOf(res, 'referral_text'), ''),
    referral_banner: readHomeReferralBanner(banner) ?? {},
  };
};

export const utilityReducer = (
  state: UtilityState = initialState,
  action: StoreAction,
): UtilityState => {
  switch (action.type) {
    case SETTINGS_FETCH_SUCCESS:
      return { ...state, ...settingsOf(action.res) };
    case FETCH_NOTIFICATIONS_COUNT_SUCCESS:
      return {
        ...state,
        notificationCount: amountOr(fieldOf(action.res, 'count'), 0),
        surveyUnreadCount: amountOr(fieldOf(fieldOf(action.res, 'type'), 'SURVEY'), 0),
      };

    // The new toast replaces the old one whole: what it leaves out is the toast's default.
    case DISPLAY_TOAST:
      return { ...state, customToast: { visible: true, ...action.payload } };
    case REMOVE_TOAST:
      return { ...state, customToast: noToast };
    case DISPLAY_ALERT:
      return { ...state, customAlert: { isAlertVisible: true, ...action.payload } };
    case REMOVE_ALERT:
      return { ...state, customAlert: initialState.customAlert };
    case NEW_TAG_VIEWED:
      return { ...state, isReferralNewTagViewed: true };

    // Prices and offers depend on the person, so they wait for the next settings.
    case USER_LOGIN_SUCCESS: {
      const { banners, products, contact, forceUpdate } = state;
      return { ...initialState, banners, products, contact, forceUpdate };
    }
    case SIGN_OUT_SUCCESS:
      return { ...initialState, forceUpdate: state.forceUpdate };
    case STORE_RESET:
      return initialState;
    default:
      return state;
  }
};
