import {
  aboveHome,
  inProfile,
  inTab,
  navigateToStatusScreen,
  navigateToTMOnboarding,
} from '@/core/navigation/landings';
import type { Routes } from '@/core/navigation/params/Routes';
import type { Landing } from '@/core/navigation/routes';
import type { Treatment } from '@/core/records/Treatment';
import { isPatient } from '@/core/records/User';
import type { User } from '@/core/records/User';
import type { GuestSession } from '@/core/store/actions';
import { isStillAhead } from '@/core/treatment/stage';

export type SignInFacts = {
  /** The place from which the sign-in was started. */
  source?: string;
  /** The screen that opened the sign-in screens. */
  startingSource?: string;
  user: User;
  treatment?: Treatment;
  /** The shop page that a guest left to sign in. */
  pageParams?: GuestSession['pageParams'];
  /** For the home screen. */
  params?: Routes['NewHome'];
};

const home: Landing = [{ name: 'NewHome' }];
const profileMenu = inTab('Profile', { name: 'MyProfile' });

const treatmentOfPatient = ({ user, treatment }: SignInFacts) =>
  isPatient(user) ? treatment : undefined;

const myProgressNavigationHandler = (facts: SignInFacts) => {
  const treatment = treatmentOfPatient(facts);
  return !treatment || isStillAhead(treatment) ? home : inProfile('TMMyProgress');
};

const employeeRatingNavigationHandler = (facts: SignInFacts) =>
  treatmentOfPatient(facts) ? aboveHome('TMRating', { comingFrom: 'deeplink' }) : home;

/** Back to what the person wanted to do when they were asked to sign in. */
const bySource = new Map<string | undefined, (facts: SignInFacts) => Landing>([
  ['AuthenticationScreen', () => home],
  ['ReferAFriend', () => inProfile('ReferAFriend', { comingFrom: 'deeplink' })],
  ['employee-rating', employeeRatingNavigationHandler],
  ['My Progress', myProgressNavigationHandler],
  ['Activate Warranty', () => aboveHome('WarrantyRedirection', { fromSignInScreen: true })],
  [
    'RefillPurchase',
    ({ pageParams }) => (pageParams ? aboveHome('ProductListing', { ...pageParams }) : home),
  ],
  ['intercom', () => profileMenu],
]);

const toStatus = ({ treatment = {} }: SignInFacts) => navigateToStatusScreen(treatment);

/** The screen that fits the person, where nothing waits for them. */
const byTarget = {
  TMHome: () => inProfile('TMHome'),
  TreatmentStatusScreen: toStatus,
  NoTreatment: () => inProfile('NoTreatment'),
  NewHome: ({ params }) => inTab('NewHome', { name: 'NewHome', params }),
  TMWelcome: navigateToTMOnboarding,
  MyProfile: () => profileMenu,
  TMMyProgress: () => inProfile('TMMyProgress'),
  Appointments: () => inProfile('AppointmentAttendance'),
  Patients: () => aboveHome('Patients'),
} satisfies Record<string, (facts: SignInFacts) => Landing>;

export type SignInTarget = keyof typeof byTarget;

/** Where a sign-in ends: what it was started for comes first, then `target`. */
export const landingAfterSignIn = (target: SignInTarget, facts: SignInFacts): Landing =>
  (bySource.get(facts.source) ?? byTarget[target])(facts);
