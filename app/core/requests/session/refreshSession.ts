import { fieldOf } from '@/core/records/readRecord';
import { Storage } from '@/core/storage/Storage';
import {
  REFRESH_TOKEN_FAIL,
  REFRESH_TOKEN_INIT,
  REFRESH_TOKEN_SUCCESS,
} from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';

import { sendRequest } from '../sendRequest';
import type { Failure } from '../sendRequest';
import { silent } from '../onFailure';

type Refresh =
  /** The stored token is another one now, or gone with a sign-out. */
  | { kind: 'renewed' }
  /** The session is over. */
  | { kind: 'refused' }
  /** No usable answer: the session may well live on. */
  | { kind: 'failed'; failure: Failure };

/** Sent once as it is: an expired token cannot be refreshed for the sake of refreshing it. */
export const callRefresh = (refreshToken: string) =>
  sendRequest({
    API_CALL: { method: 'POST', data: { refreshToken } },
    TYPES: { requestType: REFRESH_TOKEN_INIT, failureType: REFRESH_TOKEN_FAIL },
    url: '/auth/refresh',
    service: 'UMS',
    extraPayload: silent,
  });

/** Too many requests and a server's own trouble say nothing about the token. */
const isRefusal = ({ status = 0 }: Failure) =>
  status >= 400 && status < 500 && status !== 408 && status !== 429;

const refresh = async (): Promise<Refresh> => {
  const refreshToken = await Storage.retrieveRefreshToken();
  if (!refreshToken) return { kind: 'refused' };
  const outcome = await callRefresh(refreshToken);
  // Signed out meanwhile, or renewed in another window: whatever the answer, it counts no more.
  if ((await Storage.retrieveRefreshToken()) !== refreshToken) return { kind: 'renewed' };
  if (outcome.kind === 'failed')
    return isRefusal(outcome.failure)
      ? { kind: 'refused' }
      : { kind: 'failed', failure: outcome.failure };
  if (outcome.kind !== 'done') return { kind: 'failed', failure: {} };
  const data = fieldOf(outcome.body, 'data');
  const idToken = fieldOf(data, 'idToken');
  const nextRefreshToken = fieldOf(data, 'refreshToken');
  if (typeof idToken !== 'string') return { kind: 'failed', failure: {} };
  await Storage._storeUserTokenAsync(idToken);
  if (typeof nextRefreshToken === 'string') await Storage.storeRefreshToken(nextRefreshToken);
  store.dispatch({ type: REFRESH_TOKEN_SUCCESS, res: outcome.body, extraPayload: silent });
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
