import { ROLES } from '@/core/constants/kinds';
import { OptimizelyManager } from '@/core/featureFlags/OptimizelyManager';
import { isRevampOn } from '@/core/requests/appointmentRequests';
import { getMyTreatment } from '@/core/requests/CoreApi';
import { store } from '@/core/store/store';

import { journeyTarget } from './journeyTarget';

/** A patient's may only be missing because it could not be loaded at the sign-in. */
const loadMissingTreatment = async () => {
  const { user, treatment } = store.getState().auth;
  if (!treatment && user.roles?.includes(ROLES.PATIENT)) await getMyTreatment();
};

/** Where the treatment journey leads at this moment, for the person's roles unless others are given. */
export const findJourney = async (roles?: readonly string[]) => {
  await loadMissingTreatment();
  const { auth, featureFlag } = store.getState();
  return journeyTarget(
    {
      isSignedIn: Boolean(auth.token),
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
