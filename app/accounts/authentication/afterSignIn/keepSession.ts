import { Storage } from '@/core/storage/Storage';
import { OBT_CLEAR } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';

import type { Tokens } from '../authenticationRequests';

/**
 * Signs the person in on this device. The tokens are stored before anything else begins, so that every
 * later request carries them; what was kept of a guest's smile assessment goes.
 */
export const keepSession = async ({ idToken, refreshToken }: Tokens) => {
  await Storage.storeRefreshToken(refreshToken);
  await Storage._storeUserTokenAsync(idToken);
  void Storage.clearOBTData();
  store.dispatch({ type: OBT_CLEAR });
};
