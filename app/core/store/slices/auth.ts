import { flag, readList } from '@/core/records/recordReader';
import { callingCodes } from '@/core/constants/callingCodes';
import { DEFAULT_MARKET, markets } from '@/core/constants/markets';
import { readActivity } from '@/core/records/Activity';
import type { Activity } from '@/core/records/Activity';
import { readAppointment } from '@/core/records/Appointment';
import type { Appointment } from '@/core/records/Appointment';
import { isUploadedKey } from '@/core/records/PhotoRecords';
import type { KeptSwitchPhoto } from '@/core/records/PhotoRecords';
import { fieldOf, listOf, textOr } from '@/core/records/readRecord';
import { readReferralBanner, readReferralPage } from '@/core/records/Referral';
import type { ReferralBanner, ReferralPage } from '@/core/records/Referral';
import { readRetainerInfo } from '@/core/records/Retainer';
import type { RetainerInfo } from '@/core/records/Retainer';
import { readTreatment, readWearTime } from '@/core/records/Treatment';
import type { Treatment, WearTime } from '@/core/records/Treatment';
import { readUser } from '@/core/records/User';
import type { User } from '@/core/records/User';
import type { ShopWebViewRequest, WebViewRequest } from '@/core/records/WebViewRequest';
import { hasReviewArrived } from '@/core/treatment/keptPhotos';
import { capitalizeFirstLetter } from '@/localization/formatters';

import type {
  StoredTreatment,
  ObtUser,
  CountryDetails,
  ClinicReviewPhotos,
  TriedReview,
  SwitchPhotos,
} from '../storedRecords';
import {
  BRING_BACK_PHOTOS,
  DELETE_STATUS_SUCCESS,
  EDIT_PROFILE_SUCCESS,
  FETCH_APPOINTMENTS_SUCCESS,
  FETCH_RETAINER_INFO_SUCCESS,
  FETCH_WEAR_TIME_SUCCESS,
  GET_ALL_TREATMENTS_FAIL,
  GET_ALL_TREATMENTS_SUCCESS,
  GET_APPOINTMENT_STATUS_SUCCESS,
  GET_REFERRAL_DETAILS_SUCCESS,
  GET_REFERRAL_LINK_SUCCESS,
  GET_TREATMENT_SUCCESS,
  GET_USER_ACTIVITY_SUCCESS,
  GET_USER_DETAILS_SUCCESS,
  GET_USER_PENDING_ACTIVITIES_SUCCESS,
  LOGOUT_SUCCESS,
  OBT_CLEAR,
  REFRESH_TOKEN_SUCCESS,
  REMOVE_LUMSMART_SWITCH_PHOTOS,
  REMOVE_REVIEW_PHOTOS_LOCAL,
  SAVE_OBT_USER,
  SAVE_TREATMENT,
  SET_BLOG_WEBVIEW,
  SET_SHOP_WEBVIEW,
  SET_SKYTRAIL_WEBVIEW,
  SIGN_OUT_SUCCESS,
  STORE_COUNTRY,
  STORE_LUMSMART_SWITCH_PHOTOS,
  STORE_RESET,
  TRY_CLINIC_REVIEW,
  UPDATE_LANGUAGE_SUCCESS,
  UPDATE_SURVEY_SUCCESS,
  UPDATE_TREATMENT_DATA_SUCCESS,
  UPLOAD_CLINIC_REVIEW_PHOTO_SUCCESS,
  USER_LOGIN_SUCCESS,
} from '../ActionTypes';
import type { StoreAction } from '../actions';

export interface AuthState {
  readonly clinic_review_photos: ClinicReviewPhotos;
  readonly triedReview?: TriedReview;
  readonly lumsmart_switch_photos: SwitchPhotos;
  readonly user: User;
  readonly obt_user: ObtUser;
  readonly shop_webview: ShopWebViewRequest;
  readonly blog_webview: WebViewRequest;
  /** Without "Bearer "; somebody is signed in while it is there. */
  readonly token: string | null;
  /** Counts who has left: what one person asked for is not the next one's, however often a token is renewed. */
  readonly session: number;
  readonly countryDetails: CountryDetails;
  readonly deleteStatus: string;
  readonly user_activities: readonly Activity[] | null;
  readonly current_survey: Activity | null;
  /** The main treatment first, then its refinements. */
  readonly allTreatment: readonly Treatment[] | null;
  readonly treatment: StoredTreatment | null;
  readonly current_referral: ReferralBanner;
  readonly referral_page_details: ReferralPage;
  readonly appointments: readonly Appointment[];
  readonly retainerInfo: RetainerInfo;
  readonly referralLink: string;
  readonly skyTrail_webview: WebViewRequest;
  readonly wear_time?: WearTime;
  readonly appointment_revamp_enabled?: boolean;
}

export const initialAuthState: AuthState = {
  clinic_review_photos: {
    photoFront: null,
    photoLower: null,
    photoUpper: null,
    photoRight: null,
    photoLeft: null,
  },
  lumsmart_switch_photos: { photo1: null, photo2: null, photo3: null },
  user: {
    firstName: '',
    lastName: '',
  },
  obt_user: { email: null, countryCode: null },
  shop_webview: { isInitialScreen: true, key: 0, url: null, visible: false },
  blog_webview: { visible: false, url: null },
  token: null,
  session: 0,
  countryDetails: {
    countryCode: DEFAULT_MARKET,
    country: markets[DEFAULT_MARKET].name,
    ISDCode: callingCodes[DEFAULT_MARKET],
  },
  deleteStatus: 'ACTIVE',
  user_activities: null,
  current_survey: null,
  allTreatment: null,
  treatment: null,
  current_referral: {},
  referral_page_details: {},
  appointments: [],
  retainerInfo: {},
  referralLink: '',
  skyTrail_webview: { visible: false, url: null, toWebsite: null, injectedJavaScript: null },
};

const tokenOf = (res: unknown, otherwise: string | null) =>
  textOr(fieldOf(fieldOf(res, 'data'), 'idToken'), otherwise);

const withUser = (state: AuthState, res: unknown): AuthState => {
  const user = readUser(fieldOf(res, 'data'));
  return user ? { ...state, user } : state;
};

const withTreatment = (state: AuthState, res: unknown): AuthState => {
  const treatment = readTreatment(res);
  return treatment ? { ...state, treatment } : state;
};

/** The referral banner is served as an activity too, but is no survey. */
const surveyOf = (state: AuthState, res: unknown) => {
  const activity = readActivity(res);
  return activity && activity.type !== 'REFERRAL_BANNER' ? activity : state.current_survey;
};

const withReviewPhoto = (state: AuthState, res: unknown): AuthState => {
  const upload = fieldOf(res, 'id');
  const [photo] = listOf(fieldOf(upload, 'uri'), isUploadedKey);
  const slot = `photo${capitalizeFirstLetter(textOr(fieldOf(upload, 'photo_view'), ''))}`;
  const photos = state.clinic_review_photos;
  return photo && slot in photos
    ? { ...state, clinic_review_photos: { ...photos, [slot]: photo } }
    : state;
};

const withoutPhotos = (
  { lumsmart_switch_photos: { photo1, photo2, photo3 } }: AuthState,
  sent?: readonly string[],
): SwitchPhotos => {
  const unlessSent = (photo: KeptSwitchPhoto | null) =>
    photo && sent && !sent.includes(photo.uri) ? photo : null;
  return { photo1: unlessSent(photo1), photo2: unlessSent(photo2), photo3: unlessSent(photo3) };
};

const isBegun = (series: ClinicReviewPhotos | SwitchPhotos) => Object.values(series).some(Boolean);

const withoutReview = (state: AuthState): AuthState => ({
  ...state,
  clinic_review_photos: initialAuthState.clinic_review_photos,
  triedReview: undefined,
});

const afterLeaving = ({ token, session }: AuthState): AuthState => ({
  ...initialAuthState,
  session: token ? session + 1 : session,
});

const reduce = (state: AuthState, action: StoreAction): AuthState => {
  switch (action.type) {
    case USER_LOGIN_SUCCESS:
      return {
        ...state,
        token: tokenOf(action.res, state.token),
        obt_user: initialAuthState.obt_user,
      };
    case REFRESH_TOKEN_SUCCESS:
      return { ...state, token: tokenOf(action.res, state.token) };

    case GET_USER_DETAILS_SUCCESS:
    case EDIT_PROFILE_SUCCESS:
      return withUser(state, action.res);
    case UPDATE_LANGUAGE_SUCCESS: {
      const language = textOr(
        fieldOf(fieldOf(action.res, 'data'), 'language'),
        state.user.language,
      );
      return { ...state, user: { ...state.user, language } };
    }
    case DELETE_STATUS_SUCCESS:
      return {
        ...state,
        deleteStatus: textOr(fieldOf(action.res, 'state'), initialAuthState.deleteStatus),
      };
    case SAVE_OBT_USER:
      return { ...state, obt_user: { ...state.obt_user, ...action.payload } };
    case STORE_COUNTRY: {
      if (!action.country) return state;
      const { status, country } = action.country;
      const countryCode = action.country.countryCode.replaceAll(' ', '');
      return {
        ...state,
        countryDetails: { status, countryCode, country, ISDCode: callingCodes[countryCode] },
      };
    }

    case SAVE_TREATMENT:
      return { ...state, treatment: action.payload ?? null };
    case GET_TREATMENT_SUCCESS:
      return withTreatment(state, action.res);
    case UPDATE_TREATMENT_DATA_SUCCESS:
      return withTreatment(state, fieldOf(action.res, 'data'));
    case GET_ALL_TREATMENTS_SUCCESS: {
      if (!Array.isArray(action.res)) return state;
      const allTreatment = readList(action.res, readTreatment);
      return { ...state, allTreatment, treatment: allTreatment.at(-1) ?? null };
    }
    case GET_ALL_TREATMENTS_FAIL:
      return { ...state, allTreatment: null };
    case FETCH_WEAR_TIME_SUCCESS:
      return { ...state, wear_time: readWearTime(action.res) ?? state.wear_time };
    case FETCH_RETAINER_INFO_SUCCESS: {
      const retainerInfo = fieldOf(action.res, 'data');
      return {
        ...state,
        retainerInfo: readRetainerInfo(retainerInfo) ?? initialAuthState.retainerInfo,
      };
    }

    case FETCH_APPOINTMENTS_SUCCESS:
      return { ...state, appointments: readList(action.res, readAppointment) };
    case GET_APPOINTMENT_STATUS_SUCCESS:
      return {
        ...state,
        appointment_revamp_enabled:
          flag(fieldOf(action.res, 'is_appointment_revamp_enabled')) === true,
      };

    case GET_USER_PENDING_ACTIVITIES_SUCCESS:
      return { ...state, user_activities: readList(action.res, readActivity) };
    case GET_USER_ACTIVITY_SUCCESS:
      return { ...state, current_survey: surveyOf(state, action.res) };
    case UPDATE_SURVEY_SUCCESS:
      return { ...state, user_activities: null, current_survey: surveyOf(state, action.res) };

    case GET_REFERRAL_DETAILS_SUCCESS: {
      const banner = fieldOf(action.res, 'REFERRAL_BANNER');
      const page = fieldOf(action.res, 'REFERRAL_PAGE');
      return {
        ...state,
        current_referral: readReferralBanner(banner) ?? {},
        referral_page_details: readReferralPage(page) ?? {},
      };
    }
    case GET_REFERRAL_LINK_SUCCESS:
      return { ...state, referralLink: textOr(fieldOf(action.res, 'id'), '') };

    case UPLOAD_CLINIC_REVIEW_PHOTO_SUCCESS:
      return withReviewPhoto(state, action.res);
    case REMOVE_REVIEW_PHOTOS_LOCAL:
    case OBT_CLEAR:
      return withoutReview(state);
    case TRY_CLINIC_REVIEW:
      return { ...state, triedReview: action.payload };
    case STORE_LUMSMART_SWITCH_PHOTOS: {
      if (!action.payload) return state;
      const { photo, index } = action.payload;
      return {
        ...state,
        lumsmart_switch_photos: { ...state.lumsmart_switch_photos, [`photo${index + 1}`]: photo },
      };
    }
    case REMOVE_LUMSMART_SWITCH_PHOTOS:
      return { ...state, lumsmart_switch_photos: withoutPhotos(state, action.payload) };

    case BRING_BACK_PHOTOS: {
      if (!action.payload) return state;
      const { clinic_review_photos, triedReview, lumsmart_switch_photos } = action.payload;
      // What was begun since is newer.
      return {
        ...state,
        ...(!isBegun(state.clinic_review_photos) && { clinic_review_photos, triedReview }),
        ...(!isBegun(state.lumsmart_switch_photos) && { lumsmart_switch_photos }),
      };
    }

    case SET_SHOP_WEBVIEW:
      return { ...state, shop_webview: { ...state.shop_webview, ...action.payload } };
    case SET_BLOG_WEBVIEW:
      return { ...state, blog_webview: { ...state.blog_webview, ...action.payload } };
    case SET_SKYTRAIL_WEBVIEW:
      return { ...state, skyTrail_webview: { ...state.skyTrail_webview, ...action.payload } };

    case SIGN_OUT_SUCCESS:
    case LOGOUT_SUCCESS:
      return afterLeaving(state);
    case STORE_RESET:
      // What was asked for while the rest was cleared up is nobody's either.
      return {
        ...initialAuthState,
        session: state.session + 1,
        countryDetails: state.countryDetails,
      };
    default:
      return state;
  }
};

export const AuthReducer = (
  state: AuthState = initialAuthState,
  action: StoreAction,
): AuthState => {
  const next = reduce(state, action);
  // Its photos are not to wait for the next review.
  return next.treatment !== state.treatment && hasReviewArrived(next.triedReview, next.treatment)
    ? withoutReview(next)
    : next;
};
