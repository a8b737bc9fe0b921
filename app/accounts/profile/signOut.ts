import { moEngageLogout, registerPushForUser } from '@/core/analytics/moEngage';
import { deRegisterDevice, registerDevice } from '@/core/requests/CoreApi';
import { apiCall, isAboutSession, showHeldFailure } from '@/core/requests/apiCall';
import { errorMessageOf, isErrorRecord } from '@/core/requests/errorRecord';
import type { ErrorRecord } from '@/core/requests/errorRecord';
import { silent } from '@/core/requests/onFailure';
import { hasEnded } from '@/core/requests/sendOnce';
import { resetData } from '@/core/requests/session/resetData';
import { navigateTo } from '@/core/navigation/navigationService';
import { RouteNames } from '@/core/navigation/RouteNames';
import { isSignedIn } from '@/core/requests/session/session';
import { isOthersSession, yieldToOther } from '@/core/requests/session/sharedSession';
import { Storage } from '@/core/storage/Storage';
import { SIGN_OUT_FAIL, SIGN_OUT_SUCCESS } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { resetStore } from '@/core/store/storeActions';

/** Ends the session at the server. */
export const signOut = () =>
  apiCall({
    API_CALL: { method: 'POST' },
    TYPES: { successType: SIGN_OUT_SUCCESS, failureType: SIGN_OUT_FAIL },
    url: '/auth/logout',
    service: 'UMS',
    isSignOut: true,
    extraPayload: silent,
  });

const startAnew = () => navigateTo(RouteNames.AUTHLOADING, { shouldShowNotification: false });

/** Takes everything of the person off the phone. */
const logoutUser = async (leave: () => void) => {
  await resetData();
  // Answers that never got through would go into the account of whoever signs in next.
  await Storage._clearDataItem('rp_onboarding_data');
  await store.dispatch(resetStore());
  leave();
};

/** An account that the server has deleted has no session to end there, nor has one whose session is over. */
const isOver = (failure: ErrorRecord) =>
  isAboutSession(failure) || errorMessageOf(failure.details) === 'User does not exist.';

/** Where the server refuses, the person stays signed in and is told why. */
export const signOutUser = async (leave = startAnew): Promise<void> => {
  const here = store.getState().auth;
  const isDeregistered = !isErrorRecord(await deRegisterDevice());
  moEngageLogout();
  const first = await signOut();
  // Where only the answer was lost, the server says at the second try that the session is over.
  const answer = isErrorRecord(first) && !hasEnded(first) ? await signOut() : first;
  if (!isErrorRecord(answer) || isOver(answer))
    // Whoever has signed in in another window meanwhile is not signed out.
    return (await isOthersSession(here)) ? yieldToOther() : logoutUser(leave);
  // Push messages are to go on. A session that ended meanwhile has none.
  if (!isSignedIn()) return;
  showHeldFailure(answer);
  void registerPushForUser(store.getState().auth.user);
  if (isDeregistered) await registerDevice();
};
