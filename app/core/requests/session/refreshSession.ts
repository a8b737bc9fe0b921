import { fieldOf } from '@/core/records/readRecord';
import { Storage } from '@/core/storage/Storage';
import {
  REFRESH_TOKEN_FAIL,
  REFRESH_TOKEN_INIT,
  REFRESH_TOKEN_SUCCESS,
} from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { oneWindowAtATime } from '@/platform/storage/otherWindows';

import { isRefusal } from '../errorRecord';
import { silent } from '../onFailure';
import { sendRequest } from '../sendRequest';
import type { Failure, Outcome } from '../sendRequest';
import { currentSession } from './session';
import { isOthersSession, yieldToOther } from './sharedSession';

type Refresh =
  | { kind: 'renewed' }
  /** By another window, and maybe long ago. */
  | { kind: 'renewed elsewhere' }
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

const isUnanswered = (outcome: Outcome) =>
  outcome.kind === 'failed' && outcome.failure.status === undefined;

const renew = (idToken: string) =>
  store.dispatch({ type: REFRESH_TOKEN_SUCCESS, res: { data: { idToken } }, extraPayload: silent });

/** Takes no token of another person's, and leaves theirs where it is. */
const giveWay = (): Refresh => {
  yieldToOther();
  return { kind: 'failed', failure: {} };
};

/** True where another window has stored a newer token of the same person: it holds here too from now on. */
export const takeNewerToken = async () => {
  const { token, session } = store.getState().auth;
  const stored = (await Storage.readSecret('userToken'))?.replace('Bearer ', '');
  const isNewer = stored && token && stored !== token && !(await isOthersSession());
  if (!isNewer || session !== currentSession()) return false;
  renew(stored);
  return true;
};

const refresh = async (): Promise<Refresh> => {
  const session = currentSession();
  const [stored, refreshToken] = await Promise.all([
    Storage.readSecret('userToken'),
    Storage.readSecret('refreshToken'),
  ]);
  // What cannot be read for a moment is not gone.
  if (stored === undefined || refreshToken === undefined) return { kind: 'failed', failure: {} };
  if (await isOthersSession()) return giveWay();
  if (await takeNewerToken()) return { kind: 'renewed elsewhere' };
  if (!refreshToken) return { kind: 'refused' };

  const first = await callRefresh(refreshToken);
  // Where only the answer was lost, the server says at the second try that the session is over.
  const outcome = isUnanswered(first) ? await callRefresh(refreshToken) : first;
  if (outcome.kind === 'failed')
    return isRefusal(outcome.failure.status)
      ? { kind: 'refused' }
      : { kind: 'failed', failure: outcome.failure };
  const data = outcome.kind === 'done' ? fieldOf(outcome.body, 'data') : undefined;
  const idToken = fieldOf(data, 'idToken');
  const nextRefreshToken = fieldOf(data, 'refreshToken');
  if (typeof idToken !== 'string' || session !== currentSession())
    return { kind: 'failed', failure: {} };
  // Somebody may have signed in while the server was at work.
  if (await isOthersSession()) return giveWay();
  renew(idToken);
  if (typeof nextRefreshToken === 'string') await Storage.storeRefreshToken(nextRefreshToken);
  await Storage._storeUserTokenAsync(idToken);
  return { kind: 'renewed' };
};

let running: Promise<Refresh> | undefined;

/** Each refresh token works once, so requests that expire together wait for one refresh. */
export const refreshSession = (): Promise<Refresh> => {
  running ??= oneWindowAtATime('refresh', refresh).finally(() => {
    running = undefined;
  });
  return running;
};
