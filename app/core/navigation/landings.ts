import type { TreatmentPageName } from '@/core/navigation/params/progress';
import type { Routes } from '@/core/navigation/params/Routes';
import type { Id } from '@/core/records/Id';
import type { Treatment } from '@/core/records/Treatment';
import type { User } from '@/core/records/User';
import { awaitedPageOf } from '@/core/treatment/stage';

import { resetRoot } from './navigationService';
import { routeOf } from './routes';
import type { Landing, ParamsArgument, RootRouteName, Route, RouteNameIn, Tab } from './routes';

export const land = (landing: Landing) => resetRoot(landing);

export const inTab = <Name extends Tab>(
  tab: Name,
  ...routes: Route<RouteNameIn<Name>>[]
): Landing => [
  {
    name: 'NewHome',
    state: { routes: [{ name: tab, ...(routes.length > 0 && { state: { routes } }) }] },
  },
];

/** Going back leads to the profile menu. */
export const inProfile = <Name extends RouteNameIn<'Profile'>>(
  name: Name,
  ...params: ParamsArgument<Name, Routes[Name]>
) => inTab('Profile', { name: 'MyProfile' }, routeOf(name, ...params));

export const aboveHome = <Name extends RootRouteName>(
  name: Name,
  ...params: ParamsArgument<Name, Routes[Name]>
): Landing => {
  const route: Route<RootRouteName> = routeOf(name, ...params);
  return [{ name: 'NewHome' }, route];
};

/** After signing in, `source` decides where it goes on. */
const toSignIn = (source: string, params?: { goTo: 'Your Journey' }) =>
  inTab('Profile', { name: 'AuthenticationScreen', params: { ...params, source } });

export const endsAtSignIn = ([first]: Landing) =>
  first?.state?.routes[0]?.state?.routes[0]?.name === 'AuthenticationScreen';

/** The expected delivery, or the day of the order where there is none yet. */
export const deliveryOf = ({ estimated_delivery_date, aligner_ordered_date }: Treatment) => ({
  isEstimationAvailable: Boolean(estimated_delivery_date),
  deliveryDate: estimated_delivery_date || aligner_ordered_date,
});

const toStatus = (type: TreatmentPageName, delivery?: Treatment | null) =>
  aboveHome('StatusScreen', { type, ...(delivery && deliveryOf(delivery)) });

// Each gives where it leads as a value; `land` goes there.

export const navigateToHomeScreen = (): Landing => [{ name: 'NewHome' }];
export const navigateToOnBoardingScreen = (): Landing => [{ name: 'OnBoarding' }];
export const navigatePrivacyPolicyScreen = (params?: Routes['PrivacyPolicy']): Landing => [
  { name: 'PrivacyPolicy', params },
];
export const navigateToRefillPurchase = (): Landing => [{ name: 'RefillPurchase' }];

export const navigateToShopScreen = () => inTab('Shop');
export const navigateToPhotoModuleScreen = () => inTab('Camera');

export const navigateToTMDashboard = (params?: Routes['TMHome']) => inProfile('TMHome', params);
export const navigateToTMDashboardWithNotificationParam = (
  notificationType?: string,
  notificationSurveyId?: Id,
) => navigateToTMDashboard({ comingFrom: 'NewHome', notificationType, notificationSurveyId });
export const navigateToTMDashboardScreenForYJ = () =>
  navigateToTMDashboard({ goTo: 'Your Journey' });
export const navigateToTMDashboardWithSurveyParam = (
  notificationType: string,
  notificationSurveyId: Id,
) => navigateToTMDashboard({ notificationType, notificationSurveyId });
export const navigateToTMMYProgressScreen = (params?: Routes['TMMyProgress']) =>
  inProfile('TMMyProgress', params);
export const navigateToTMMYProgressScreenV2 = () =>
  navigateToTMMYProgressScreen({ notificationType: null });
export const navigateToTMMYProgresWithSurveyParam = (
  notificationType: string,
  notificationSurveyId: Id,
) => navigateToTMMYProgressScreen({ notificationType, notificationSurveyId });
export const navigateToTMAppointmentsScreenV2 = () =>
  inProfile('TMAppointments', { currentAppointmentTab: '2' });
export const navigateToTreatmentAptScreen = (route: 'TMHome' | 'TMAppointments') =>
  inProfile(route);
export const navigateToTMAppointmentsScreen = (surveyType: string, surveyId: Id | undefined) =>
  inTab(
    'Profile',
    { name: 'MyProfile' },
    { name: 'TMHome' },
    {
      name: 'TMAppointments',
      params: { surveyId, surveyType, currentAppointmentTab: '2', submitSuccess: false },
    },
  );
export const navigateToAppointmentsScreen = inProfile;
export const navigateToAppointmentAttendanceScreen = () => inProfile('AppointmentAttendance');
export const navigateToNotificationScreen = () => inProfile('Notifications');
export const navigateToNoTreatmentScreen = ({ email }: User) => inProfile('NoTreatment', { email });
export const navigateToReferAFriendScreen = () => inProfile('ReferAFriend');
export const navigateToRetainerJourneyScreen = () => inProfile('RetainerJourney');
export const navigateToTMRefinementPlanScreen = (treatment: Treatment) => {
  const { treatment_plan, cc_reviewed_case_limitation } = treatment.upcoming_treatment ?? {};
  return inProfile('TMRefinementPlan', {
    treatmentPlan: { ...treatment_plan, cc_reviewed_case_limitation },
  });
};

export const navigateToAuthenticationScreenForTM = () => toSignIn('Treatment Monitoring');
export const navigateToAuthenticationScreenForMP = () => toSignIn('My Progress');
export const navigateToAuthenticationScreenForYJ = () =>
  toSignIn('Your Journey', { goTo: 'Your Journey' });
export const navigateToAuthenticationScreenForIntercom = () => toSignIn('intercom');
export const navigateToAuthenticationScreenForER = () => toSignIn('employee-rating');
export const navigateToAuthenticationScreenForRAF = () => toSignIn('ReferAFriend');
export const navigateToAuthenticationScreenForRP = () => toSignIn('RefillPurchase');

export const navigateToStatusScreen = (treatment: Treatment) =>
  toStatus(awaitedPageOf(treatment), treatment);
export const navigateToAlignersOrderedScreen = (treatment: Treatment) =>
  toStatus('ALIGNERS_ORDERED', treatment);
export const navigateToRefinementAOCStatusScreen = ({ upcoming_treatment }: Treatment) =>
  toStatus('REFINEMENT_AND_ADDITIONAL_OC_BEING_MADE', upcoming_treatment);
export const navigateToMultipleAftersalesStatusScreen = ({ upcoming_treatment }: Treatment) =>
  toStatus('MULTIPLE_AFTERSALES_ALIGNERS_ORDERED', upcoming_treatment);
export const navigateToTMOnboarding = () => toStatus('TREATMENT_ONBOARDING');
export const navigateToRefinementOnboardingStatusScreen = () =>
  toStatus('REFINEMENT_TREATMENT_ONBOARDING');
export const navigateToRefinementStatusScreen = () => toStatus('REFINEMENTS_NEEDED');

export const navigateToAlignerAcquisitionScreen = (params?: Routes['AlignerAcquisition']) =>
  aboveHome('AlignerAcquisition', params);
export const navigateToAlignerAcquisitionScreenOnNotification = () =>
  navigateToAlignerAcquisitionScreen({ source: 'notification' });
export const navigateToEDScreen = () => aboveHome('Patients');
export const navigateToProductListingScreen = (page: Routes['ProductListing']) =>
  aboveHome('ProductListing', page);
export const navigateToCartScreen = () => aboveHome('Cart');
export const navigateToCartCheckoutScreen = (route: 'Cart' | 'Checkout') => aboveHome(route);
export const navigateToDentistReviewScreen = () => aboveHome('DentistReview');
export const navigateToTMRating = () => aboveHome('TMRating', { comingFrom: 'deeplink' });
export const navigateToWarrantyRedirection = () => aboveHome('WarrantyRedirection');
