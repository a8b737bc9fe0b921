import type { ROLES } from '@/core/constants/kinds';
import {
  endsAtSignIn,
  navigatePrivacyPolicyScreen,
  navigateToAlignerAcquisitionScreen,
  navigateToAuthenticationScreenForER,
  navigateToAuthenticationScreenForIntercom,
  navigateToAuthenticationScreenForMP,
  navigateToAuthenticationScreenForRAF,
  navigateToAuthenticationScreenForRP,
  navigateToAuthenticationScreenForTM,
  navigateToAuthenticationScreenForYJ,
  navigateToCartCheckoutScreen,
  navigateToCartScreen,
  navigateToEDScreen,
  navigateToHomeScreen,
  navigateToNoTreatmentScreen,
  navigateToNotificationScreen,
  navigateToPhotoModuleScreen,
  navigateToProductListingScreen,
  navigateToReferAFriendScreen,
  navigateToRefillPurchase,
  navigateToRetainerJourneyScreen,
  navigateToShopScreen,
  navigateToTMAppointmentsScreen,
  navigateToTMDashboard,
  navigateToTMDashboardScreenForYJ,
  navigateToTMDashboardWithSurveyParam,
  navigateToTMMYProgressScreen,
  navigateToTMMYProgresWithSurveyParam,
  navigateToTMRating,
  navigateToWarrantyRedirection,
} from '@/core/navigation/landings';
import type { Id } from '@/core/records/Id';
import { isStaff } from '@/core/records/User';
import { mayChat } from '@/core/treatment/rights';
import { checkShouldShowSurvey } from '@/core/treatment/surveys';
import { isFinished, isInTreatment, isStillAhead, stageOf } from '@/core/treatment/stage';

import { nothingToOpen, open } from './decisions';
import type { Decision, Facts, Questions } from './decisions';
import { readScreenName } from './screenName';
import { pendingPatientNavigation } from './treatmentScreens';

export type Link = Facts & {
  /** As the link names it, mostly in small letters. */
  screen: string;
  surveyId?: Id;
  /** False while the saved profile stands in for one that could not be loaded. */
  isProfileFresh: boolean;
  hasAcceptedPrivacy: boolean;
  hasRefillOnboarding: boolean;
  hasItemsToBuy: boolean;
  /** The shop's pages by the names that links give them; absent where they could not be had. */
  categoryIds?: ReadonlyMap<string, Id>;
};

type Handler = (link: Link, ask: Questions) => Decision | Promise<Decision>;

const hasRole = ({ user }: Facts, role: keyof typeof ROLES) => Boolean(user.roles?.includes(role));

const treatmentOf = ({ treatment }: Facts) => treatment ?? {};

const isPatientWithTreatment = (link: Facts) => hasRole(link, 'PATIENT') && link.treatment !== null;

const handleRetainerJounreyScreen: Handler = (link) => {
  if (!link.isSignedIn) return open(navigateToHomeScreen());
  return isPatientWithTreatment(link) ? open(navigateToRetainerJourneyScreen()) : nothingToOpen;
};

const handleRefillPurchaseScreen: Handler = ({ hasRefillOnboarding, isSignedIn }) => {
  if (!hasRefillOnboarding) return open(navigateToRefillPurchase());
  return open(isSignedIn ? navigateToHomeScreen() : navigateToAuthenticationScreenForRP());
};

const handleIntercomScreen: Handler = (link) => {
  if (!link.isSignedIn) return open(navigateToAuthenticationScreenForIntercom());
  return mayChat.byLink(link) ? { kind: 'messenger' } : nothingToOpen;
};

const handleTMScreen: Handler = async (link, ask) => {
  const treatment = treatmentOf(link);
  if (!link.isSignedIn) return open(navigateToAuthenticationScreenForTM());
  if (hasRole(link, 'CUSTOMER')) return open(navigateToAlignerAcquisitionScreen());
  if (!isPatientWithTreatment(link)) {
    return open(isStaff(link.user) ? navigateToEDScreen() : navigateToNoTreatmentScreen(link.user));
  }
  if (isStillAhead(treatment)) return open(await pendingPatientNavigation(treatment, link, ask));
  if (link.skyTrailEnabled) return open(navigateToHomeScreen());
  return open(isFinished(treatment) ? navigateToTMMYProgressScreen() : navigateToTMDashboard());
};

const handleTMMYProgressScreen: Handler = (link) => {
  if (!link.isSignedIn) return open(navigateToAuthenticationScreenForMP());
  if (!isPatientWithTreatment(link)) return nothingToOpen;
  return open(
    link.skyTrailEnabled || isStillAhead(treatmentOf(link))
      ? navigateToHomeScreen()
      : navigateToTMMYProgressScreen(),
  );
};

const handleYourJourneyScreen: Handler = (link) => {
  if (!link.isSignedIn) return open(navigateToAuthenticationScreenForYJ());
  if (!isPatientWithTreatment(link)) return nothingToOpen;
  return open(
    isStillAhead(treatmentOf(link)) || isFinished(treatmentOf(link))
      ? navigateToHomeScreen()
      : navigateToTMDashboardScreenForYJ(),
  );
};

const handleBlogScreen: Handler = () => ({ kind: 'blog' });

const handleEmployeeRatingScreen: Handler = (link) =>
  open(
    link.isSignedIn && isPatientWithTreatment(link)
      ? navigateToTMRating()
      : navigateToAuthenticationScreenForER(),
  );

const handleReferalScreen: Handler = ({ isSignedIn }) =>
  open(isSignedIn ? navigateToReferAFriendScreen() : navigateToAuthenticationScreenForRAF());

const handleCheckoutScreen: Handler = ({ hasItemsToBuy }) =>
  open(navigateToCartCheckoutScreen(hasItemsToBuy ? 'Checkout' : 'Cart'));

const getUserActivityStatusOnDynamicLink = async (
  link: Link,
  type: string,
  notificationSurveyId: Id = '',
  ask: Questions,
): Promise<Decision> => {
  const stage = stageOf(treatmentOf(link));
  const survey = await ask.activity(notificationSurveyId, type);
  if (!survey?.created_date || survey.complete || !checkShouldShowSurvey(survey.created_date))
    return nothingToOpen;
  if (stage !== 'underWay' && stage !== 'finished') return nothingToOpen;
  if (link.skyTrailEnabled) return open(navigateToNotificationScreen());
  return open(
    stage === 'underWay'
      ? navigateToTMDashboardWithSurveyParam(type, notificationSurveyId)
      : navigateToTMMYProgresWithSurveyParam(type, notificationSurveyId),
  );
};

/** "nps-survey" is about the activity "NPS_SURVEY". */
const surveyTypeOf = (screen: string) => screen.toUpperCase().replaceAll('-', '_');

const forPatientsInTreatment =
  (next: Handler): Handler =>
  (link, ask) => {
    if (!link.isSignedIn) return open(navigateToAuthenticationScreenForTM());
    return hasRole(link, 'PATIENT') && isInTreatment(treatmentOf(link))
      ? next(link, ask)
      : nothingToOpen;
  };

const handleSurveyScreen = forPatientsInTreatment(async (link, ask) => {
  const type = surveyTypeOf(link.screen);
  const pending = await ask.pendingActivities(link.user.id ?? '');
  const survey = pending.find((activity) => activity.type === type);
  return getUserActivityStatusOnDynamicLink(link, type, survey?.id ?? link.surveyId, ask);
});

const openClinicSurvey = forPatientsInTreatment(({ screen, surveyId }) =>
  open(navigateToTMAppointmentsScreen(surveyTypeOf(screen), surveyId)),
);

const handleClinicSurveyScreen: Handler = (link, ask) =>
  link.skyTrailEnabled ? nothingToOpen : openClinicSurvey(link, ask);

/** What links can name. */
export const screenRouteHandlers = new Map<string, Handler>(
  Object.entries({
    'nps-survey': handleSurveyScreen,
    'overall-csat-survey': handleSurveyScreen,
    'cc-csat-survey': handleSurveyScreen,
    'clinic-staff-csat-survey': handleClinicSurveyScreen,
    'dentist-csat-survey': handleClinicSurveyScreen,
    'retainer-journey': handleRetainerJounreyScreen,
    'refill-purchase': handleRefillPurchaseScreen,
    'activate-warranty': () => open(navigateToWarrantyRedirection()),
    intercom: handleIntercomScreen,
    'treatment-monitoring': handleTMScreen,
    'my-progress': handleTMMYProgressScreen,
    'your-journey': handleYourJourneyScreen,
    shop: () => open(navigateToShopScreen()),
    obt: () => open(navigateToAlignerAcquisitionScreen()),
    blog: handleBlogScreen,
    'employee-rating': handleEmployeeRatingScreen,
    referral: handleReferalScreen,
    cart: () => open(navigateToCartScreen()),
    checkout: handleCheckoutScreen,
    photo_module: () => open(navigateToPhotoModuleScreen()),
  } satisfies Record<string, Handler>),
);

const routeScreen: Handler = (link, ask) => {
  const handler = screenRouteHandlers.get(link.screen);
  if (handler) return handler(link, ask);
  // The page finds out by itself what it is called, as soon as there is a catalogue.
  if (!link.categoryIds) return open(navigateToProductListingScreen({ pageCode: link.screen }));
  const categoryId = link.categoryIds.get(link.screen);
  return categoryId === undefined
    ? nothingToOpen
    : open(navigateToProductListingScreen({ categoryId }));
};

/** Where a link leads. */
export const routeLink: Handler = async (incoming, ask) => {
  const { screen, owner } = readScreenName(incoming.screen);
  const link = { ...incoming, screen };
  const { user, surveyId, isSignedIn, isProfileFresh } = link;

  // The consent brings the whole link back here.
  if (!link.hasAcceptedPrivacy && screen !== 'refill-purchase')
    return open(navigatePrivacyPolicyScreen({ screen: incoming.screen, surveyId }));
  if (!owner || owner === user.id) return routeScreen(link, ask);

  if (!isSignedIn) {
    const decision = await routeScreen(link, ask);
    return decision.kind === 'open' && endsAtSignIn(decision.landing)
      ? decision
      : open(navigateToAuthenticationScreenForTM());
  }
  // Without the profile nobody can say whose link it is, and nothing is taken from the phone.
  return isProfileFresh ? { kind: 'otherAccount' } : nothingToOpen;
};
