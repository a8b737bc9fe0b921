import type { ServerAddress } from '@/core/records/User';
import { getUserDetails } from '@/core/requests/CoreApi';
import { silent } from '@/core/requests/onFailure';
import { isSignedIn } from '@/core/requests/session/session';
import { LONGEST_HOLD } from '@/core/requests/useIsHeld';
import { getAddressesInCurrentCountry } from '@/core/shop/addresses';
import { store } from '@/core/store/store';
import { withinTime } from '@/platform/device/timeLimit';

/** They may have been changed on another device. A slow answer holds nobody up for long. */
export const loadAddresses = async () => {
  if (isSignedIn()) await withinTime(LONGEST_HOLD, () => getUserDetails(silent)).catch(() => {});
};

export const isStillSaved = (shown: ServerAddress, countryCode: string) =>
  getAddressesInCurrentCountry(store.getState().auth.user, countryCode).shippingAddresses.some(
    (address) => JSON.stringify(address) === JSON.stringify(shown),
  );
