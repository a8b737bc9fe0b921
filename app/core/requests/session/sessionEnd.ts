import { Logger } from '@/core/logging/Logger';
import { showMessage } from '@/core/messages/showMessage';
import { RouteNames } from '@/core/navigation/RouteNames';
import { navigateTo } from '@/core/navigation/navigationService';
import { Storage } from '@/core/storage/Storage';
import { LOGOUT_SUCCESS, STORE_RESET } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { translations } from '@/localization/translations';
import { crm } from '@/platform/outside/crm';
import { followSecretRemoval } from '@/platform/storage/otherWindows';

import { resetData } from './resetData';
import { isSignedIn, leaveSession } from './session';
import type { ExtraPayload } from '../sendRequest';

const attempt = async (step: () => unknown) => {
  try {
    await step();
  } catch (error) {
    Logger.error(error, 'A step of the session end failed');
  }
};

const endSession = async (extraPayload: ExtraPayload | undefined, showAlert: boolean) => {
  await attempt(crm.logout);
  await attempt(() => store.dispatch({ type: LOGOUT_SUCCESS, extraPayload }));
  await attempt(() => store.dispatch({ type: STORE_RESET }));
  await resetData();
  if (showAlert)
    showMessage({
      title: translations.session_expired,
      description: translations.please_login_again,
    });
  navigateTo(RouteNames.AUTHLOADING, { shouldShowNotification: false });
};

let running: Promise<void> | undefined;

/** Requests that are refused together end the session once. */
export const handleSessionExpire = (
  extraPayload?: ExtraPayload,
  showAlert = true,
): Promise<void> => {
  running ??= endSession(extraPayload, showAlert).finally(() => {
    running = undefined;
  });
  return running;
};

const leaveWithOtherWindow = async () => {
  if (!isSignedIn()) return;
  leaveSession();
  if ((await Storage.readSecret('userToken')) === null)
    return handleSessionExpire(undefined, false);
  // A window that slept hears of it late. Whoever has signed in since keeps the session.
  window.location.reload();
};

/** A sign-out in one tab of the browser takes the person off all the others. */
export const followOtherWindows = () =>
  followSecretRemoval('userToken', () => void leaveWithOtherWindow());
