import { findJourney } from '@/accounts/profile/findJourney';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { ROLES } from '@/core/constants/kinds';
import { PENDING } from '@/core/constants/statuses';
import { navigateToProfileStack } from '@/core/navigation/navigateToProfileStack';
import { navigateTo } from '@/core/navigation/navigationService';
import type { Route } from '@/core/navigation/routes';
import { getUserDetails } from '@/core/requests/CoreApi';
import { isSignedIn } from '@/core/requests/session/session';
import { store } from '@/core/store/store';
import { PageTypes } from '@/core/website/openSkyTrail';
import { prepareSkyTrail } from '@/core/website/prepareSkyTrail';

export const FROM_HOME = { comingFrom: 'NewHome' } as const;

// Each tap gives what opens its page, once it is known: whoever has gone on by then stays where they are.

/** The journey leads where the profile's row does; some screens are told where people came from. */
const openFromHome = (route: Route) => {
  const treatment = store.getState().auth.treatment ?? undefined;
  const isPending = treatment?.treatment_status === PENDING;
  switch (route.name) {
    case 'SignIn':
      return navigateTo('AuthenticationScreen');
    case 'TMHome':
      return navigateToProfileStack('TMHome', FROM_HOME);
    case 'TMMyProgress':
      return navigateToProfileStack('TMMyProgress', route.params);
    case 'NoTreatment':
      return navigateToProfileStack('NoTreatment');
    case 'AppointmentAttendance':
      return isPending
        ? navigateToProfileStack('AppointmentAttendance')
        : navigateTo('AppointmentAttendance', { treatment });
    case 'StatusScreen': {
      const awaitsFitting = isPending && route.params.type !== 'TREATMENT_ONBOARDING';
      return navigateTo('StatusScreen', { ...route.params, ...(awaitsFitting && FROM_HOME) });
    }
    default:
      return navigateTo(route.name, route.params);
  }
};

/** For the next tap: this one goes by the profile that is held. */
export const refreshProfile = () => {
  if (isSignedIn()) void getUserDetails();
};

export const onPressJourneyTile = () => {
  refreshProfile();
  return findJourney(openFromHome);
};

export const onPressAlignerSlider = () => findJourney(openFromHome, [ROLES.PATIENT]);

export const onPressTimerWidget = async () => {
  const { skyTrail, isSkyTrailWearTimeEnabled } = store.getState().featureFlag;
  if (skyTrail && isSkyTrailWearTimeEnabled) return prepareSkyTrail(true);
  return () => {
    navigateToProfileStack('TMHome', FROM_HOME);
    logEvent(events.timer_widget_selected.id);
  };
};

export const handleOnRetainerJourney = async () =>
  store.getState().featureFlag.skyTrail
    ? prepareSkyTrail(false, PageTypes.RETAINER)
    : () => navigateToProfileStack('RetainerJourney');
