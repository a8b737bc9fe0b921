import { clearAfterOther } from '@/core/requests/session/resetData';
import { beginSession, isSignedIn } from '@/core/requests/session/session';
import type { Tokens } from '@/core/requests/session/session';
import { isOthersSession } from '@/core/requests/session/sharedSession';
import { Storage } from '@/core/storage/Storage';
import { OBT_CLEAR } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';

/**
 * Signs the person in on this device; what was kept of a guest's smile assessment goes. False where somebody
 * has signed in here before the answer came: they stay.
 */
export const keepSession = async (tokens: Tokens) => {
  if (isSignedIn()) return false;
  if (await isOthersSession()) await clearAfterOther();
  await beginSession(tokens);
  void Storage.clearOBTData();
  store.dispatch({ type: OBT_CLEAR });
  return true;
};
