import { OptimizelyManager } from '@/core/featureFlags/OptimizelyManager';
import type { Route } from '@/core/navigation/routes';
import { isPatient } from '@/core/records/User';
import { isRevampOn } from '@/core/requests/appointmentRequests';
import { getMyTreatment } from '@/core/requests/CoreApi';
import { store } from '@/core/store/store';
import { prepareSkyTrail } from '@/core/website/prepareSkyTrail';

import { journeyTarget } from './journeyTarget';

/** A patient's may only be missing because it could not be loaded: `NoTreatment` finds that out. */
const loadMissingTreatment = async () => {
  const { user, treatment } = store.getState().auth;
  if (!treatment && isPatient(user)) await getMyTreatment();
};

/**
 * Finds out where the treatment journey leads at this moment, for the person's roles unless others are
 * given, and gives what goes there. `open` opens a screen.
 */
export const findJourney = async (open: (route: Route) => unknown, roles?: readonly string[]) => {
  await loadMissingTreatment();
  const { auth, featureFlag } = store.getState();
  const target = await journeyTarget(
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
  if (target === 'skyTrail') return prepareSkyTrail();
  return () => target && open(target);
};
