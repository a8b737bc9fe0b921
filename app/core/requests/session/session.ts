import { Storage } from '@/core/storage/Storage';
import { LOGOUT_SUCCESS, USER_LOGIN_SUCCESS } from '@/core/store/ActionTypes';
import { claimSaved } from '@/core/store/persistence';
import { store } from '@/core/store/store';

// Who is signed in stands in the store, for screens and requests alike. The phone keeps the tokens for
// its next start, and the browser for the app's other windows.

export type Tokens = { idToken: string; refreshToken: string };

/** Without "Bearer "; null for a guest. */
export const currentToken = () => store.getState().auth.token;

export const isSignedIn = () => Boolean(currentToken());

/** Tells what one person asked for from what the next one does, however often a token is renewed. */
export const currentSession = () => store.getState().auth.session;

export const hasLeftSession = () => currentSession() > 0;

/** From here on nobody is signed in, and the answers to what was asked for are nobody's. */
export const leaveSession = () => {
  if (isSignedIn()) store.dispatch({ type: LOGOUT_SUCCESS });
};

/** Stands for the owner of a stored session until their profile has come. */
export const PERSON_TO_COME = 'to come';

/** Signs the person in. */
export const beginSession = async ({ idToken, refreshToken }: Tokens) => {
  store.dispatch({ type: USER_LOGIN_SUCCESS, res: { data: { idToken, refreshToken } } });
  claimSaved(true);
  await Storage.storeSessionOwner(PERSON_TO_COME);
  await Storage.storeRefreshToken(refreshToken);
  await Storage._storeUserTokenAsync(idToken);
};

/** Tells the next start, and the browser's other windows, whose the stored session is. */
export const noteOwner = async (person: string) => {
  if ((await Storage.readSecret('sessionOwner')) === person) return;
  if ((await Storage.readSecret('userToken')) === `Bearer ${currentToken()}`)
    await Storage.storeSessionOwner(person);
};
