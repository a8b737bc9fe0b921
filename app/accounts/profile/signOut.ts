import { registerPushForUser } from '@/core/analytics/moEngage';
import { fieldOf } from '@/core/records/readRecord';
import { deRegisterDevice, registerDevice } from '@/core/requests/CoreApi';
import { apiCall, isErrorRecord } from '@/core/requests/apiCall';
import { withAlert } from '@/core/requests/onFailure';
import { resetData } from '@/core/requests/session/resetData';
import { navigateTo } from '@/core/navigation/navigationService';
import { RouteNames } from '@/core/navigation/RouteNames';
import { isSignedIn } from '@/core/requests/session/session';
import { Storage } from '@/core/storage/Storage';
import { SIGN_OUT_FAIL, SIGN_OUT_SUCCESS } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { resetStore } from '@/core/store/storeActions';
import { crm } from '@/platform/outside/crm';

/** Ends the session at the server. */
export const signOut = () =>
  apiCall({
    API_CALL: { method: 'POST' },
    TYPES: { successType: SIGN_OUT_SUCCESS, failureType: SIGN_OUT_FAIL },
    url: '/auth/logout',
    service: 'UMS',
    extraPayload: withAlert,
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

/** Where the server refuses, the person stays signed in and has been told why. */
export const signOutUser = async (leave = startAnew): Promise<void> => {
  const isDeregistered = !isErrorRecord(await deRegisterDevice());
  crm.logout();
  const answer = await signOut();
  // An account that the server has deleted has no session to end there.
  const isGone = fieldOf(fieldOf(answer, 'details'), 'message') === 'User does not exist.';
  if (!isErrorRecord(answer) || isGone) return logoutUser(leave);
  // Push messages are to go on. A session that ended meanwhile has none.
  if (!isSignedIn()) return;
  void registerPushForUser(store.getState().auth.user);
  if (isDeregistered) await registerDevice();
};
