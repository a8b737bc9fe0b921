import { moEngageLogout } from '@/core/analytics/moEngage';
import { Logger } from '@/core/logging/Logger';
import { showMessage } from '@/core/messages/showMessage';
import { RouteNames } from '@/core/navigation/RouteNames';
import { navigateTo } from '@/core/navigation/navigationService';
import { LOGOUT_SUCCESS, STORE_RESET } from '@/core/store/ActionTypes';
import { setPhotosAside } from '@/core/store/photosSetAside';
import type { RootState } from '@/core/store/rootReducer';
import { store } from '@/core/store/store';
import { translations } from '@/localization/translations';

import type { ExtraPayload } from '../sendRequest';
import { resetData } from './resetData';
import { isOthersSession, yieldToOther } from './sharedSession';

const attempt = async (step: () => unknown) => {
  try {
    await step();
  } catch (error) {
    Logger.error(error, 'A step of the session end failed');
  }
};

const clearUp = async (held: RootState, showAlert: boolean) => {
  await attempt(() => setPhotosAside(held));
  await attempt(() => store.dispatch({ type: STORE_RESET }));
  await resetData();
  if (showAlert)
    showMessage({
      title: translations.session_expired,
      description: translations.please_login_again,
    });
  navigateTo(RouteNames.AUTHLOADING, { shouldShowNotification: false });
};

let clearing = Promise.resolve();

/** Resolves once nothing is left of a session that has ended. */
export const sessionIsCleared = () => clearing;

const endSession = async (extraPayload: ExtraPayload | undefined, showAlert: boolean) => {
  if (await isOthersSession()) return yieldToOther();
  // Requests wait for what follows: nothing outside the app may hold it up.
  void attempt(moEngageLogout);
  const held = store.getState();
  await attempt(() => store.dispatch({ type: LOGOUT_SUCCESS, extraPayload }));
  clearing = clearUp(held, showAlert);
};

let running: Promise<void> | undefined;

/**
 * Resolves once the person is signed out; the rest is cleared up after that. Requests that are refused together
 * end the session once.
 */
export const handleSessionExpire = (
  extraPayload?: ExtraPayload,
  showAlert = true,
): Promise<void> => {
  running ??= endSession(extraPayload, showAlert).finally(() => {
    running = undefined;
  });
  return running;
};
