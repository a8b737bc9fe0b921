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

export const toHomeScreen = (): Landing => [{ name: 'NewHome' }];
export const toOnBoardingScreen = (): Landing => [{ name: 'OnBoarding' }];
export const toPrivacyPolicyScreen = (params?: Routes['PrivacyPolicy']): Landing => [
  { name: 'PrivacyPolicy', params },
];
export const toRefillPurchase = (): Landing => [{ name: 'RefillPurchase' }];

export const toShopScreen = () => inTab('Shop');
export const toPhotoModuleScreen = () => inTab('Camera');

export const toTMDashboard = (params?: Routes['TMHome']) => inProfile('TMHome', params);
export const toTMDashboardWithNotificationParam = (
  notificationType?: string,
  notificationSurveyId?: Id,
) => toTMDashboard({ comingFrom: 'NewHome', notificationType, notificationSurveyId });
export const toTMDashboardScreenForYJ = () => toTMDashboard({ goTo: 'Your Journey' });
export const toTMDashboardWithSurveyParam = (notificationType: string, notificationSurveyId: Id) =>
  toTMDashboard({ notificationType, notificationSurveyId });
export const toTMMYProgressScreen = (params?: Routes['TMMyProgress']) =>
  inProfile('TMMyProgress', params);
export const toTMMYProgressScreenV2 = () => toTMMYProgressScreen({ notificationType: null });
export const toTMMYProgresWithSurveyParam = (notificationType: string, notificationSurveyId: Id) =>
  toTMMYProgressScreen({ notificationType, notificationSurveyId });
export const toTMAppointmentsScreenV2 = () =>
  inProfile('TMAppointments', { currentAppointmentTab: '2' });
export const toTreatmentAptScreen = (route: 'TMHome' | 'TMAppointments') => inProfile(route);
export const toTMAppointmentsScreen = (surveyType: string, surveyId: Id | undefined) =>
  inTab(
    'Profile',
    { name: 'MyProfile' },
    { name: 'TMHome' },
    {
      name: 'TMAppointments',
      params: { surveyId, surveyType, currentAppointmentTab: '2', submitSuccess: false },
    },
  );
export const toAppointmentsScreen = inProfile;
export const toAppointmentAttendanceScreen = () => inProfile('AppointmentAttendance');
export const toNotificationScreen = () => inProfile('Notifications');
export const toNoTreatmentScreen = ({ email }: User) => inProfile('NoTreatment', { email });
export const toReferAFriendScreen = () => inProfile('ReferAFriend');
export const toRetainerJourneyScreen = () => inProfile('RetainerJourney');
export const toTMRefinementPlanScreen = (treatment: Treatment) => {
  const { treatment_plan, cc_reviewed_case_limitation } = treatment.upcoming_treatment ?? {};
  return inProfile('TMRefinementPlan', {
    treatmentPlan: { ...treatment_plan, cc_reviewed_case_limitation },
  });
};

export const toAuthenticationScreenForTM = () => toSignIn('Treatment Monitoring');
export const toAuthenticationScreenForMP = () => toSignIn('My Progress');
export const toAuthenticationScreenForYJ = () => toSignIn('Your Journey', { goTo: 'Your Journey' });
export const toAuthenticationScreenForIntercom = () => toSignIn('intercom');
export const toAuthenticationScreenForER = () => toSignIn('employee-rating');
export const toAuthenticationScreenForRAF = () => toSignIn('ReferAFriend');
export const toAuthenticationScreenForRP = () => toSignIn('RefillPurchase');

export const toStatusScreen = (treatment: Treatment) =>
  toStatus(awaitedPageOf(treatment), treatment);
export const toAlignersOrderedScreen = (treatment: Treatment) =>
  toStatus('ALIGNERS_ORDERED', treatment);
export const toRefinementAOCStatusScreen = ({ upcoming_treatment }: Treatment) =>
  toStatus('REFINEMENT_AND_ADDITIONAL_OC_BEING_MADE', upcoming_treatment);
export const toMultipleAftersalesStatusScreen = ({ upcoming_treatment }: Treatment) =>
  toStatus('MULTIPLE_AFTERSALES_ALIGNERS_ORDERED', upcoming_treatment);
export const toTMOnboarding = () => toStatus('TREATMENT_ONBOARDING');
export const toRefinementOnboardingStatusScreen = () => toStatus('REFINEMENT_TREATMENT_ONBOARDING');
export const toRefinementStatusScreen = () => toStatus('REFINEMENTS_NEEDED');

export const toAlignerAcquisitionScreen = (params?: Routes['AlignerAcquisition']) =>
  aboveHome('AlignerAcquisition', params);
export const toAlignerAcquisitionScreenOnNotification = () =>
  toAlignerAcquisitionScreen({ source: 'notification' });
export const toEDScreen = () => aboveHome('Patients');
export const toProductListingScreen = (page: Routes['ProductListing']) =>
  aboveHome('ProductListing', page);
export const toCartScreen = () => aboveHome('Cart');
export const toCartCheckoutScreen = (route: 'Cart' | 'Checkout') => aboveHome(route);
export const toDentistReviewScreen = () => aboveHome('DentistReview');
export const toTMRating = () => aboveHome('TMRating', { comingFrom: 'deeplink' });
export const toWarrantyRedirection = () => aboveHome('WarrantyRedirection');
