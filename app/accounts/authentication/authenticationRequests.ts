import { countryList, languageList } from '@/core/constants/countries';
import { DEFAULT_MARKET } from '@/core/constants/markets';
import { fieldOf, textOr } from '@/core/records/readRecord';
import { apiCall } from '@/core/requests/apiCall';
import { silent } from '@/core/requests/onFailure';
import { phasesOf } from '@/core/requests/phasesOf';
import type { Tokens } from '@/core/requests/session/session';
import { Storage } from '@/core/storage/Storage';
import * as types from '@/core/store/ActionTypes';

type Body = Readonly<Record<string, unknown>>;

/** Nobody is signed in with only one of the two. */
const readTokens = (body: unknown): { data?: Tokens } => {
  const data = fieldOf(body, 'data');
  const idToken = textOr(fieldOf(data, 'idToken'), '');
  const refreshToken = textOr(fieldOf(data, 'refreshToken'), '');
  return idToken && refreshToken ? { data: { idToken, refreshToken } } : {};
};

/** `data` is there when a code is on its way. */
const readSent = (body: unknown) => ({ data: fieldOf(body, 'data') });

/** The first market whose people speak the app's language; Singapore for its English. */
export const marketOfLanguage = (language: string | null) =>
  countryList.find(({ id }) => languageList[id] === language)?.id ?? DEFAULT_MARKET;

export const generateOtpRegister = async (data: Body) =>
  apiCall(
    {
      API_CALL: { method: 'POST', data },
      TYPES: phasesOf('GENERATE_OTP_REGISTER'),
      url: `/auth/generate-otp/register?countrycode=${marketOfLanguage(await Storage._retrieveLanguage())}`,
      service: 'UMS_V2',
      extraPayload: silent,
    },
    readSent,
  );

export const generateOtpSignin = (data: Body) =>
  apiCall(
    {
      API_CALL: { method: 'POST', data },
      TYPES: phasesOf('GENERATE_OTP_SIGNIN'),
      url: '/auth/generate-otp/signin',
      service: 'UMS_V2',
      extraPayload: silent,
    },
    readSent,
  );

export const verifyOTP = (kind: 'signin' | 'register', data: Body) =>
  apiCall(
    {
      API_CALL: { method: 'POST', data },
      TYPES: { requestType: types.USER_LOGIN_INIT, failureType: types.USER_LOGIN_FAIL },
      url: `/auth/validate-otp/${kind}`,
      service: 'UMS',
      extraPayload: silent,
    },
    readTokens,
  );

/** Exchanges the access token of a LINE login for a session. */
export const verifyAccesstoken = (data: { accessToken: string }) =>
  apiCall(
    {
      API_CALL: { method: 'POST', data },
      url: '/auth/login/line',
      service: 'UMS',
      extraPayload: silent,
    },
    readTokens,
  );

/** Lets somebody who is signed in use their LINE account the next time. */
export const enableLineSignin = (userId: string, data: { accessToken: string }) =>
  apiCall({
    API_CALL: { method: 'PATCH', data },
    url: `/users/${encodeURIComponent(userId)}/line`,
    service: 'UMS',
    extraPayload: silent,
  });
