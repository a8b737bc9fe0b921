import { OptimizelyManager } from '@/core/featureFlags/OptimizelyManager';
import { isRevampOn } from '@/core/requests/appointmentRequests';
import { Storage } from '@/core/storage/Storage';
import { store } from '@/core/store/store';

import { journeyTarget } from './journeyTarget';

/** Where the treatment journey leads at this moment, for the person's roles unless others are given. */
export const findJourney = async (roles?: readonly string[]) => {
  const { auth, featureFlag } = store.getState();
  return journeyTarget(
    {
      // The screen may not have looked for the session yet.
      isSignedIn: Boolean(await Storage._retrieveUserToken()),
      roles: roles ?? auth.user.roles ?? [],
      treatment: auth.treatment,
      appointments: auth.appointments,
      skyTrail: featureFlag.skyTrail,
      hasSkyTrailOnboarding: OptimizelyManager.isFeatureEnabled(
        'skytrail_onboarding',
        auth.user.id,
      ),
      now: new Date(),
    },
    isRevampOn,
  );
};
