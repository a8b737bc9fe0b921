import { logScreen } from './analytics';

type RouteParams = Readonly<Record<string, unknown>>;

/** Kept by the root navigator: the screen whose time runs. `entryTime` is there while it does. */
export type ScreenTiming = {
  readonly name?: string;
  readonly currentParams?: RouteParams;
  readonly entryTime?: Date;
};

type Held<Value> = { current: Value };
type ByName = Readonly<Record<string, string>>;

/** The timed routes, under the names by which the reports know them. */
export const trackedScreenNames: ByName = {
  About: 'About',
  AlignerStatusScreen: 'ZUZ Status Screen',
  AppointmentDetailsScreen: 'ZUZ Appointment Details',
  AppointmentWelcomeScreen: 'Appointment: Welcome',
  ConsentForm: 'Consent Form',
  InvisibleBraces: 'Aligner Story',
  MyOrders: 'My Orders',
  NewHome: 'Home',
  Notifications: 'Notifications',
  OrderDetails: 'My Order Details',
  RefillPurchase: 'CP Onboarding',
  RescheduleAppointment: 'ZUZ Select Reschedule',
  Shop: 'Shop All Products',
  SlotSummaryHome: 'Slot Summary',
  TMAddImage: 'Photo Journal Add Aligner Set',
};

export const appointmentWelcomeScreenNames: ByName = {
  prepare_for_your_dental_visit: 'ZUZ Prepare Dental Visit',
  what_to_expect_on_your_first_dental_visit: 'ZUZ Expect Dental Visit',
  whats_next: 'ZUZ Whats Next',
};

export const statusScreenNames: ByName = {
  ZUZAppointmentBooking: '[PW] Pending Appointment Confirmed Slot',
  book_appointment: '[PW] Match Success',
  booking_done: 'Appointment Reschedule Holding',
  wow_booking_done_lumCal_with_slots: '[PW] Call with Dorvik - View Preferred Slots CTA',
  contact_us: 'ZUZ Council Accepted',
  wow_booking_done_lumCal_without_slots:
    '[PW] Call with Dorvik - Book clinic appointment myself CTA',
};

/** Routes that show several pages, each with a name of its own. */
const namesByParam: Readonly<Record<string, { param: string; names: ByName }>> = {
  AppointmentWelcomeScreen: { param: 'title', names: appointmentWelcomeScreenNames },
  AlignerStatusScreen: { param: 'type', names: statusScreenNames },
  SlotSummaryHome: { param: 'type', names: statusScreenNames },
};

const screenNameOf = (route: string, params?: RouteParams) => {
  const pages = namesByParam[route];
  return pages && params ? pages.names[String(params[pages.param])] : trackedScreenNames[route];
};

/** "01 hours, 05 seconds": parts that are zero are left out, except for the seconds. */
const durationText = (milliseconds: number) => {
  const seconds = Math.max(0, Math.floor(milliseconds / 1000));
  const part = (value: number, unit: string) => `${String(value).padStart(2, '0')} ${unit}`;
  const hours = Math.floor(seconds / 3600);
  const minutes = Math.floor(seconds / 60) % 60;
  return [
    ...(hours ? [part(hours, 'hours')] : []),
    ...(minutes ? [part(minutes, 'minutes')] : []),
    part(seconds % 60, 'seconds'),
  ].join(', ');
};

/** Records that a screen was shown since `entryTime`; screens that time themselves call it too. */
export const logScreenViewedEvent = (
  entryTime: { valueOf(): number } | null | undefined,
  screenName: string,
  attributes: RouteParams = {},
) => {
  const now = Date.now();
  const spent = now - (entryTime?.valueOf() ?? now);
  logScreen(screenName, { time_spent: durationText(spent), ...attributes });
};

/** Ends the time of the route left, if it ran, and starts that of the new one, if it is timed. */
export const trackScreensForAnalytics = (
  timing: Held<ScreenTiming>,
  leftRoute: string,
  newRoute: string,
  newParams?: RouteParams,
) => {
  const { name, currentParams, entryTime } = timing.current;
  if (entryTime && name === leftRoute) {
    const screenName = screenNameOf(name, currentParams);
    if (screenName) logScreenViewedEvent(entryTime, screenName);
    timing.current = { name, currentParams };
  }
  if (newRoute in trackedScreenNames)
    timing.current = { name: newRoute, currentParams: newParams, entryTime: new Date() };
};

/** Nobody looks at a screen while the app is in the background. iOS passes "inactive" on the way. */
export const trackScreensForAnalyticsWithAppState = (
  nextState: string,
  appState: Held<string>,
  timing: Held<ScreenTiming>,
  routeName: Held<string | undefined>,
) => {
  if (nextState === 'background' || nextState === 'inactive') {
    appState.current = 'background';
    trackScreensForAnalytics(timing, routeName.current ?? '', '');
  } else if (nextState === 'active' && appState.current === 'background') {
    appState.current = '';
    trackScreensForAnalytics(timing, '', timing.current.name ?? '', timing.current.currentParams);
  }
};
