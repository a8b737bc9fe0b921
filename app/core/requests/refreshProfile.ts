import { getUserDetails } from './CoreApi';
import { lookFirst } from './lookFirst';
import { silent } from './onFailure';
import { isSignedIn } from './session/session';

/** For what is about to be sent by the profile. */
export const refreshProfile = async () => {
  if (isSignedIn()) await lookFirst(() => getUserDetails(silent));
};
