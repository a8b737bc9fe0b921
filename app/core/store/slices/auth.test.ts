import type { StoreAction } from '../actions';
import * as Types from '../ActionTypes';
import { AuthReducer, initialAuthState } from './auth';

const file = { uri: 'file:///a.jpg', name: 'a.jpg', type: 'image/jpg' };
const uploaded = { s3Key: 'k', signedUrl: 'https://photos/k' };
const signedIn = {
  ...initialAuthState,
  token: 'old',
  user: { id: 'u1', roles: ['PATIENT'], language: 'en' },
  obt_user: { email: 'a@b.c', countryCode: 'SG' },
  current_survey: { id: 1, type: 'NPS_SURVEY' },
  user_activities: [{ id: 1 }],
  treatment: { id: 1 },
  shop_webview: { key: 4, isInitialScreen: true, url: 'https://shop', visible: true },
};

const country = (countryCode: string): StoreAction => ({
  type: Types.STORE_COUNTRY,
  country: { status: 'success', countryCode, country: 'Somewhere' },
});

const cases: [string, StoreAction, object][] = [
  [
    'a sign-in forgets the visitor of the assessment',
    { type: Types.USER_LOGIN_SUCCESS, res: { data: { idToken: 'new' } } },
    { token: 'new', obt_user: { email: null, countryCode: null } },
  ],
  [
    'a renewed token without a token keeps the old one',
    { type: Types.REFRESH_TOKEN_SUCCESS, res: {} },
    { token: 'old' },
  ],
  [
    'a new language keeps the rest of the profile',
    { type: Types.UPDATE_LANGUAGE_SUCCESS, res: { data: { language: 'ja' } } },
    { user: { id: 'u1', roles: ['PATIENT'], language: 'ja' } },
  ],
  [
    'the last treatment of the list is the current one',
    { type: Types.GET_ALL_TREATMENTS_SUCCESS, res: [{ id: 5 }, { id: 6 }] },
    { allTreatment: [{ id: 5 }, { id: 6 }], treatment: { id: 6 } },
  ],
  [
    'a failed list leaves the current treatment',
    { type: Types.GET_ALL_TREATMENTS_FAIL },
    { allTreatment: null, treatment: { id: 1 } },
  ],
  [
    'a country code loses its spaces',
    country('S G'),
    {
      countryDetails: {
        status: 'success',
        countryCode: 'SG',
        country: 'Somewhere',
        ISDCode: '+65',
      },
    },
  ],
  [
    'a country without a calling code has none',
    country('AQ'),
    { countryDetails: { status: 'success', countryCode: 'AQ', country: 'Somewhere' } },
  ],
  [
    'a review photo goes to the slot of its view',
    {
      type: Types.UPLOAD_CLINIC_REVIEW_PHOTO_SUCCESS,
      res: { id: { uri: [uploaded], photo_view: 'LEFT' } },
    },
    {
      clinic_review_photos: { ...initialAuthState.clinic_review_photos, photoLeft: uploaded },
    },
  ],
  [
    'the third switch photo has index 2',
    { type: Types.STORE_LUMSMART_SWITCH_PHOTOS, payload: { photo: file, index: 2 } },
    { lumsmart_switch_photos: { photo1: null, photo2: null, photo3: file } },
  ],
  [
    'the referral banner is no survey',
    { type: Types.GET_USER_ACTIVITY_SUCCESS, res: { id: 9, type: 'REFERRAL_BANNER' } },
    { current_survey: { id: 1, type: 'NPS_SURVEY' } },
  ],
  [
    'an answered survey clears the list of activities',
    { type: Types.UPDATE_SURVEY_SUCCESS, res: { id: 9, type: 'CC_CSAT_SURVEY' } },
    { current_survey: { id: 9, type: 'CC_CSAT_SURVEY' }, user_activities: null },
  ],
  [
    'a web view is changed field by field',
    { type: Types.SET_SHOP_WEBVIEW, payload: { isInitialScreen: false } },
    { shop_webview: { key: 4, isInitialScreen: false, url: 'https://shop', visible: true } },
  ],
];

test.each(cases)('%s', (_, action, change) => {
  expect(AuthReducer(signedIn, action)).toEqual({ ...signedIn, ...change });
});
