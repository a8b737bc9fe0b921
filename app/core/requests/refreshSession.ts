import { fieldOf } from '@/core/records/readRecord';
import { Storage } from '@/core/storage/Storage';
import {
  REFRESH_TOKEN_FAIL,
  REFRESH_TOKEN_INIT,
  REFRESH_TOKEN_SUCCESS,
} from '@/core/store/ActionTypes';

import { sendRequest } from './sendRequest';
import type { Failure } from './sendRequest';

type Refresh =
  | { kind: 'renewed' }
  /** The session is over. */
  | { kind: 'refused' }
  /** No usable answer: the session may well live on. */
  | { kind: 'failed'; failure: Failure };

/** Sent once as it is: an expired token cannot be refreshed for the sake of refreshing it. */
export const callRefresh = (refreshToken: string) =>
  sendRequest({
    API_CALL: { method: 'POST', data: { refreshToken } },
    TYPES: {
      requestType: REFRESH_TOKEN_INIT,
      successType: REFRESH_TOKEN_SUCCESS,
      failureType: REFRESH_TOKEN_FAIL,
    },
    url: '/auth/refresh',
    service: 'UMS',
    extraPayload: { messages: {}, isShowNotification: false, dispatchError: true },
  });

/** Too many requests and a server's own trouble say nothing about the token. */
const isRefusal = ({ status = 0 }: Failure) =>
  status >= 400 && status < 500 && status !== 408 && status !== 429;

const refresh = async (): Promise<Refresh> => {
  const refreshToken = await Storage.retrieveRefreshToken();
  if (!refreshToken) return { kind: 'refused' };
  const outcome = await callRefresh(refreshToken);
  if (outcome.kind === 'failed')
    return isRefusal(outcome.failure)
      ? { kind: 'refused' }
      : { kind: 'failed', failure: outcome.failure };
  const data = outcome.kind === 'done' ? fieldOf(outcome.body, 'data') : undefined;
  const idToken = fieldOf(data, 'idToken');
  const nextRefreshToken = fieldOf(data, 'refreshToken');
  if (typeof idToken !== 'string') return { kind: 'failed', failure: {} };
  // Signed out meanwhile: the new tokens must not outlive the session.
  if ((await Storage.retrieveRefreshToken()) !== refreshToken)
    return { kind: 'failed', failure: {} };
  await Storage._storeUserTokenAsync(idToken);
  if (typeof nextRefreshToken === 'string') await Storage.storeRefreshToken(nextRefreshToken);
  return { kind: 'renewed' };
};

let running: Promise<Refresh> | undefined;

/** Each refresh token works once, so requests that expire together wait for one refresh. */
export const refreshSession = (): Promise<Refresh> => {
  running ??= refresh().finally(() => {
    running = undefined;
  });
  return running;
};
