import { showMessage } from '@/core/messages/showMessage';
import { afterFirstScreen } from '@/core/navigation/firstScreen';
import { readStoredEmail } from '@/core/storage/assessmentDetails';
import { Storage } from '@/core/storage/Storage';
import { claimSaved } from '@/core/store/persistence';
import { setPhotosAside } from '@/core/store/photosSetAside';
import type { AuthState } from '@/core/store/slices/auth';
import { store } from '@/core/store/store';
import { formatString, translations } from '@/localization/translations';
import {
  canHaveOthers,
  followSecrets,
  restartWindow,
  wasRestarted,
} from '@/platform/storage/otherWindows';

import { isSignedIn, leaveSession, PERSON_TO_COME } from './session';

// The windows of a browser share what is stored, and with it one session: the last that was begun.

type Here = Pick<AuthState, 'token' | 'user'>;

const readShared = async ({ token, user }: Here) => {
  const [stored, owner] = await Promise.all([
    Storage.readSecret('userToken'),
    Storage.readSecret('sessionOwner'),
  ]);
  // Another token may be a newer one of the same person. A full browser may have noted no owner.
  const isOther = Boolean(stored) && stored !== `Bearer ${token}`;
  const isSamePerson = token !== null && (owner === null || owner === user.id);
  return { stored, owner, isOthers: isOther && !isSamePerson };
};

/** Whether the stored session is that of somebody who has signed in in another window since. */
export const isOthersSession = async (here: Here = store.getState().auth) =>
  canHaveOthers && (await readShared(here)).isOthers;

/** What was begun here ends, and the window goes on with whoever's session is stored. */
export const yieldToOther = (isTold = true) => {
  claimSaved(false);
  // A browser has written it before the window is gone.
  if (isTold) void setPhotosAside(store.getState());
  leaveSession();
  restartWindow(isTold);
};

/** An assessment that somebody has done before they signed in leaves the device with them. */
const hasLeftAssessment = async () =>
  Boolean(store.getState().auth.obt_user.email) && !(await readStoredEmail());

const look = async (isBack: boolean) => {
  const { stored, owner, isOthers } = await readShared(store.getState().auth);
  claimSaved(!isOthers);
  if (!isSignedIn()) {
    if (isBack && (await hasLeftAssessment())) restartWindow(false);
  } else if (!stored) yieldToOther(false);
  // Until it is known who has signed in, it may be the same person. Where their page was left, nobody tells any more.
  else if (isOthers && (isBack || owner !== PERSON_TO_COME)) yieldToOther();
};

const tellWhoIsHere = () => {
  const { token, user } = store.getState().auth;
  const account = token && (user.email || user.phoneNumber);
  showMessage({
    title: translations.session_expired,
    description: account
      ? formatString(translations.OBT_user_logout_popup_header, account)
      : translations.please_login_again,
  });
};

/** A sign-out in one window of the browser takes the person off all the others, and so does another's sign-in. */
export const followOtherWindows = () => {
  if (wasRestarted()) void afterFirstScreen().then(tellWhoIsHere);
  return followSecrets((isBack) => void look(isBack));
};
