import type { StoreAction } from './actions';
import * as Types from './ActionTypes';
import { rootReducer } from './rootReducer';
import type { RootState } from './rootReducer';

jest.useFakeTimers({ now: new Date('2024-03-05T06:07:09Z') });

const start = rootReducer(undefined, { type: 'start' });
const after = (actions: readonly StoreAction[], state = start) =>
  actions.reduce<RootState>(rootReducer, state);

/** Somebody is signed in and has used every part of the app. */
const used = after([
  {
    type: Types.STORE_COUNTRY,
    country: { status: 'success', countryCode: 'J P', country: 'Japan' },
  },
  { type: Types.USER_LOGIN_SUCCESS, res: { data: { idToken: 'token' } } },
  { type: Types.GET_USER_DETAILS_SUCCESS, res: { data: { id: 'u1', firstName: 'Mei' } } },
  { type: Types.GET_ALL_TREATMENTS_SUCCESS, res: [{ id: 1 }, { id: 2 }] },
  { type: Types.LEADS_FETCH_SUCCESS, res: { data: { name: 'Mei' } } },
  { type: Types.OBT_SOURCE_UPDATE, data: { leadSource: 'Device', opportunitySource: 'Device' } },
  { type: Types.ANALYTICS_DL_PRESS, attributes: { utm_campaign: 'spring' } },
  { type: Types.SET_BOTTOM_TAB_THEME, theme: 'dark' },
  { type: Types.FETCH_SKYTRAIL_FLAG_SUCCESS, res: { is_feature_enabled: true } },
  { type: Types.HABITS_FETCH_SUCCESS, res: { data: [{ _id: 'h1' }] } },
  { type: Types.FETCH_MEDIA_SUCCESS, res: [{ id: 7 }] },
  { type: Types.SAVE_PHOTOS_LOCAL, payload: [{ image: 'file:///a.jpg' }] },
  { type: Types.SETTINGS_FETCH_SUCCESS, res: { force_update: true, currency: 'JPY' } },
  { type: Types.WARRANTY_GET_USER_DEVICES_SUCCESS, res: { data: [{ id: 'd1' }] } },
  {
    type: Types.WARRANTY_ACTIVATE_INPUT_SET,
    payload: { serialNo: 'S1', purchaseSource: 'Store' },
  },
]);
used.chat = { media: [{ id: 7 }] };

const left = { ...start.auth, session: 1 };
const lead = start.alignerAcquisition;
const device = { leadSource: 'Device', opportunitySource: 'Device' };
const { countryDetails } = used.auth;
const { forceUpdate } = used.utility;
const warranty = { ...start.warranty, serialNo: 'S1', purchaseSource: 'Store' };

/** What each slice is after the action; a slice that is not named is the very same as before. */
const resets: Record<string, Partial<RootState>> = {
  [Types.STORE_RESET]: {
    alignerAcquisition: lead,
    app: start.app,
    auth: { ...left, countryDetails },
    chat: start.chat,
    media: start.media,
    habit: start.habit,
    photos: start.photos,
    utility: start.utility,
    featureFlag: start.featureFlag,
    warranty,
  },
  [Types.SIGN_OUT_SUCCESS]: {
    alignerAcquisition: { ...lead, ...device },
    auth: left,
    chat: start.chat,
    media: start.media,
    habit: start.habit,
    photos: start.photos,
    utility: { ...start.utility, forceUpdate },
    warranty,
  },
  [Types.LOGOUT_SUCCESS]: {
    alignerAcquisition: { ...lead, ...device },
    auth: left,
  },
};

describe('resets', () => {
  const slices = Object.keys(start).filter((slice) => slice !== 'shop') as (keyof RootState)[];

  test('the used state differs from the first one in every slice', () => {
    slices.forEach((slice) => expect([slice, used[slice]]).not.toEqual([slice, start[slice]]));
  });

  test.each(Object.keys(resets))('%s', (type) => {
    const reset = rootReducer(used, { type });
    slices.forEach((slice) => {
      const expected = resets[type]?.[slice];
      if (expected) expect(reset[slice]).toEqual(expected);
      else expect(reset[slice]).toBe(used[slice]);
    });
  });
});

test('an action that nobody handles leaves the very same state', () => {
  expect(rootReducer(used, { type: Types.GET_PATIENTS_INIT })).toBe(used);
});

test('no two action types share a value', () => {
  const values = Object.values(Types);
  expect(new Set(values).size).toBe(values.length);
  expect(Types.UPDATE_LANGUAGE_SUCCESS).toBe('UPDATE:LANGYAGE:SUCCESS');
});
