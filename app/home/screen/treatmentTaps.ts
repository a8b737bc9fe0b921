import { findJourney } from '@/accounts/profile/findJourney';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { ROLES } from '@/core/constants/kinds';
import { PENDING } from '@/core/constants/statuses';
import { navigateToProfileStack } from '@/core/navigation/navigateToProfileStack';
import { navigateTo } from '@/core/navigation/navigationService';
import type { Route } from '@/core/navigation/routes';
import { getUserDetails } from '@/core/requests/CoreApi';
import { PageTypes, openSkyTrail } from '@/core/skyTrail/openSkyTrail';
import type { PageType } from '@/core/skyTrail/openSkyTrail';
import { fetchSkyTrailToken } from '@/core/skyTrail/useAuthHook';
import { isSignedIn } from '@/core/requests/session/session';
import { store } from '@/core/store/store';

export const FROM_HOME = { comingFrom: 'NewHome' } as const;

const toSkyTrail = async (showWearTimeInfo = false, pageType: PageType = PageTypes.ALIGNER) => {
  const token = await fetchSkyTrailToken();
  const { countryId, language } = store.getState().auth.user;
  await openSkyTrail(countryId, language, token, showWearTimeInfo, pageType);
};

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
        ? navigateToProfileStack('AppointmentAttendance', FROM_HOME)
        : navigateTo('AppointmentAttendance', { comingFrom: 'SkyTrail', treatment });
    case 'StatusScreen': {
      const awaitsFitting = isPending && route.params.type !== 'TREATMENT_ONBOARDING';
      return navigateTo('StatusScreen', { ...route.params, ...(awaitsFitting && FROM_HOME) });
    }
    default:
      return navigateTo(route.name, route.params);
  }
};

const openJourney = async (roles?: readonly string[]) => {
  const target = await findJourney(roles);
  if (target === 'skyTrail') await toSkyTrail();
  else if (target) openFromHome(target);
};

/** For the next tap: this one goes by the profile that is held. */
export const refreshProfile = () => {
  if (isSignedIn()) void getUserDetails();
};

export const onPressJourneyTile = async () => {
  await refreshProfile();
  await openJourney();
};

export const onPressAlignerSlider = () => openJourney([ROLES.PATIENT]);

export const onPressTimerWidget = async () => {
  const { skyTrail, isSkyTrailWearTimeEnabled } = store.getState().featureFlag;
  if (skyTrail && isSkyTrailWearTimeEnabled) return toSkyTrail(true);
  navigateToProfileStack('TMHome', FROM_HOME);
  logEvent(events.timer_widget_selected.id);
};

export const handleOnRetainerJourney = async () => {
  if (store.getState().featureFlag.skyTrail) await toSkyTrail(false, PageTypes.RETAINER);
  else navigateToProfileStack('RetainerJourney', FROM_HOME);
};
