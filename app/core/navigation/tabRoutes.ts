import { isRecord } from '@/core/records/readRecord';

import type { RouteName } from './params/Routes';
import { RouteNames } from './RouteNames';

type RouteParams = Readonly<Record<string, unknown>>;

/** A navigation on its way through the navigators, which know no types. */
export type RouteRequest = { name: string; params: RouteParams };

/** The screens inside each tab, which a navigator outside the tabs does not know by name. */
export const screensByTab = {
  NewHome: [
    'Surveys',
    'OBTStartAssessment',
    'AlignerOTPVerification',
    'AlignerRegisterScreen',
    'AlignerStatusScreen',
    'AppointmentDetailsScreen',
    'SlotSummaryHome',
    'ClinicCheckIn',
    'RescheduleAppointment',
    'ThankYouScreenHome',
  ],
  Shop: ['Shop'],
  Read: [],
  Camera: ['Camera'],
  Profile: [
    'MyProfile',
    'ContactUs',
    'AuthenticationScreen',
    'CreateAccount',
    'Disclaimer',
    'SignIn',
    'OTPVerification',
    'NoTreatment',
    'SelectLanguage',
    'About',
    'EditProfile',
    'DeleteAccount',
    'WearLogSummary',
    'TMHome',
    'TMAddImage',
    'TMMyProgress',
    'TMRefinementPlan',
    'YourJourney',
    'TMAppointments',
    'AppointmentAttendance',
    'TMAppointmentDetails',
    'TMRescheduleAppointment',
    'MyHabits',
    'MyOrders',
    'ReferAFriend',
    'HowReferralWork',
    'ReferralCampaign',
    'ReferralTermsAndConditions',
    'ReferralCampaignRules',
    'DeviceDetails',
    'MyWarranty',
    'WarrantyPolicy',
    'RetainerJourney',
    'AboutRetainers',
    'PurchaseHistory',
    'Notifications',
  ],
} as const satisfies Record<string, readonly RouteName[]>;

const tabOfScreen = new Map<string, string>(
  Object.entries(screensByTab).flatMap(([tab, screens]) =>
    screens.map((screen): [string, string] => [screen, tab]),
  ),
);

/** True for "NewHome" with one of the tabs as its inner screen. */
export const isPathThroughTabs = ({ name, params }: RouteRequest) =>
  name === RouteNames.NEWHOME && typeof params.screen === 'string' && params.screen in screensByTab;

/**
 * How a screen is opened from anywhere: the path through the tabs for one that lies in a tab, any
 * other as it is. "Shop" and "Camera" name a tab and its first screen: with `screen` in the params
 * the tab is meant.
 */
export const routeFromAnywhere = ({ name, params }: RouteRequest): RouteRequest => {
  const throughTabs = (path: RouteParams): RouteRequest => ({
    name: RouteNames.NEWHOME,
    params: path,
  });
  const isTab = name in screensByTab && name !== RouteNames.NEWHOME;
  const tab = tabOfScreen.get(name);
  if (isTab && ('screen' in params || !tab)) return throughTabs({ screen: name, params });
  return tab ? throughTabs({ screen: tab, params: { screen: name, params } }) : { name, params };
};

/** The next step of a path through the tabs. */
export const innerRoute = ({ name, params }: RouteRequest): RouteRequest | undefined =>
  name in screensByTab && typeof params.screen === 'string'
    ? { name: params.screen, params: isRecord(params.params) ? params.params : {} }
    : undefined;

/** The screen that shows in the end: the innermost of a path through the tabs. */
export const screenAtEnd = (route: RouteRequest): string => {
  const inner = innerRoute(route);
  return inner ? screenAtEnd(inner) : route.name;
};

/** In the tabs' stacks too, going to a route that is open already means going back to it. */
export const withReturn = (route: RouteRequest): RouteRequest => {
  const inner = innerRoute(route);
  if (!inner) return route;
  return {
    name: route.name,
    params: { ...route.params, params: withReturn(inner).params, pop: true },
  };
};
