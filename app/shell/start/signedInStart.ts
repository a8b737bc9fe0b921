import { createUserInMoengage } from '@/core/analytics/customerRecord';
import { registerPushForUser } from '@/core/analytics/moEngage';
import { connectMessenger } from '@/core/chat/connectMessenger';
import { SURVEY_TYPES } from '@/core/constants/kinds';
import type { Appointment } from '@/core/records/Appointment';
import { fieldOf } from '@/core/records/readRecord';
import type { Treatment } from '@/core/records/Treatment';
import { isPatient } from '@/core/records/User';
import type { User } from '@/core/records/User';
import { treatmentIdsOf } from '@/core/requests/appointmentRequests';
import {
  getAppointments,
  getCart,
  getMyTreatment,
  getUserDetails,
  loadPendingActivities,
  registerDevice,
} from '@/core/requests/CoreApi';
import { isBody } from '@/core/requests/answers';
import { isErrorRecord } from '@/core/requests/errorRecord';
import { noteFailed } from '@/core/requests/failedLoads';
import { silent } from '@/core/requests/onFailure';
import { currentSession } from '@/core/requests/session/session';
import type { StartClock } from '@/core/requests/startClock';
import { untilLoaded } from '@/core/requests/untilLoaded';
import { getUserDeleteStatus } from '@/core/requests/UserApi';
import { CART_PRODUCT_STATUSES } from '@/core/shop/shopConstants';
import { afterFirstScreen } from '@/core/navigation/firstScreen';
import { store } from '@/core/store/store';
import { isInTreatment } from '@/core/treatment/stage';
import { fetchAllIds } from '@/core/treatment/mediaRequests';
import { hasCareTeam } from '@/core/treatment/rights';
import { prepareHome } from '@/home/screen/prepareHome';
import { withinTime } from '@/platform/device/timeLimit';
import { resumeKeptOrder } from '@/shop/order/resumeKeptOrder';

import { readScreenName } from './screenName';
import type { StartRouter } from './startRouter';
import { leadsHome } from './target';
import type { Target } from './target';

// What a start does for somebody who is signed in. Others do not load this. It begins with what the phone holds of
// them; a sign-in (`finishSignIn`) finds nothing there, and leads on by the answers alone.

export type Person = {
  /** False while the saved profile stands in for one that could not be loaded. */
  isProfileFresh: boolean;
  /** Null where a patient's could not be loaded; without fields for everybody else. */
  treatment: Treatment | null;
  /** Absent where none were loaded. */
  appointments?: readonly Appointment[];
};

/** The session can end before the first screen: its person is then made known to nobody. */
const isStillHereAfterFirstScreen = async () => {
  const session = currentSession();
  await afterFirstScreen();
  return session === currentSession();
};

/** For what no first screen needs. */
const afterwards = async (work: () => Promise<unknown>) => {
  if (await isStillHereAfterFirstScreen()) await work();
};

/** The home screen had better open with placeholders than later than this. */
const HOME_GRACE = 300;

type EarlyAppointments = { of: string; answer: ReturnType<typeof getAppointments> };

/** The visits of the treatment that is known from last time, which mostly still is the one. */
const askForAppointments = ({ treatment } = store.getState().auth): EarlyAppointments | undefined =>
  treatment?.clubbed_ids && {
    of: treatmentIdsOf(treatment).join(),
    answer: getAppointments(treatmentIdsOf(treatment), silent),
  };

const appointmentsOf = async (treatment: Treatment, early?: EarlyAppointments) => {
  if (!treatment.clubbed_ids) return undefined;
  const ids = treatmentIdsOf(treatment);
  const known = early?.of === ids.join() ? await early.answer : undefined;
  const answer = isBody(known) ? known : await getAppointments(ids);
  return isBody(answer) ? answer : undefined;
};

const callMyTreatmentAPI = async (
  user: User,
  request: ReturnType<typeof getMyTreatment>,
  onTreatment: () => Promise<void>,
  early?: EarlyAppointments,
) => {
  const treatment = await request;
  if (!treatment || isErrorRecord(treatment)) return { treatment: null };
  if (hasCareTeam(treatment)) void afterwards(() => connectMessenger(user, treatment));

  const [appointments] = await Promise.all([
    appointmentsOf(treatment, early),
    withinTime(HOME_GRACE, onTreatment).catch(() => {}),
  ]);
  return { treatment, appointments };
};

/** `prepare` asks for what the first screen shows of a treatment. */
const callGetUserDetailsAPI = async (
  prepare: (isEarly: boolean) => Promise<void>,
): Promise<Person> => {
  // Who was a patient last time mostly still is one: the treatment, and what follows from it, come beside the profile.
  const isKnownPatient = isPatient(store.getState().auth.user);
  const early = isKnownPatient ? getMyTreatment() : undefined;
  const earlyAppointments = isKnownPatient ? askForAppointments() : undefined;
  if (isKnownPatient) void prepare(true).catch(() => {});
  const profile = await getUserDetails();
  const user = isErrorRecord(profile) ? undefined : profile?.data;
  if (!user || !isPatient(user)) return { isProfileFresh: Boolean(user), treatment: {} };
  const request = early ?? getMyTreatment();
  const onTreatment = () => prepare(false);
  return {
    isProfileFresh: true,
    ...(await callMyTreatmentAPI(user, request, onTreatment, earlyAppointments)),
  };
};

/** A start without a signal ends without them: they are asked for again, with what follows from them. */
const catchUp = ({ isProfileFresh, treatment }: Person) => {
  if (isProfileFresh && treatment) return;
  const session = currentSession();
  const found = noteFailed(async () => {
    found();
    if (session !== currentSession()) return;
    const person = await callGetUserDetailsAPI(async () => {});
    if (session !== currentSession()) return;
    catchUp(person);
    const { user } = store.getState().auth;
    if (!isProfileFresh && person.isProfileFresh) {
      void registerForMessages(user);
      if (isPatient(user)) void untilLoaded(fetchAllIds);
    }
    getUserActivityStatus({}, person.treatment);
  });
};

/** Who is signed in, as the server knows them now, and their treatment. */
export const retrieveUserToken = async (
  router: StartRouter,
  features: Promise<unknown>,
  clock: StartClock,
): Promise<Person> => {
  void afterwards(registerDevice);
  const person = callGetUserDetailsAPI(async (isEarly) => {
    if (!isEarly) await features;
    if (router.isOpen && leadsHome(router.target)) await prepareHome();
  });
  void person.then(catchUp);
  return (await clock.need(person)) ?? { isProfileFresh: false, treatment: null };
};

/** Push messages find the person from here on. */
export const registerForMessages = async (user: User): Promise<void> => {
  if (!user.id || !(await isStillHereAfterFirstScreen())) return;
  if (!user.syncedToMoEngage) void createUserInMoengage(user);
  await registerPushForUser(user);
};

const hasItemsToBuy = (cart: Awaited<ReturnType<typeof getCart>>) =>
  !isErrorRecord(cart) &&
  Boolean(cart?.items.some((item) => fieldOf(item, 'status') === CART_PRODUCT_STATUSES.Active));

/** Gives whether there is something to check out, which only a link to the checkout waits for. */
export const loadPurchases = async (
  target: Target,
  pastPurchases: Promise<unknown>,
  clock: StartClock,
): Promise<boolean> => {
  const load = async () => {
    // The home screen does without these; one that a link or a push opens may need them at once.
    if (leadsHome(target) && !(await isStillHereAfterFirstScreen())) return undefined;
    void getUserDeleteStatus();
    if (isPatient(store.getState().auth.user)) void untilLoaded(fetchAllIds);
    void resumeKeptOrder();
    return getCart();
  };
  const cart = load();
  if (leadsHome(target)) return false;
  await clock.comfort(pastPurchases);
  const isCheckout = readScreenName(target.screen).screen === 'checkout';
  return isCheckout && hasItemsToBuy(await clock.need(cart));
};

/** The home tab and the dashboard offer the surveys that wait; one that is opened already needs no offer. */
export const getUserActivityStatus = (
  { screen = '', type }: Target,
  treatment: Treatment | null,
) => {
  const isSurvey = SURVEY_TYPES.includes(screen.toUpperCase().replaceAll('-', '_'));
  if (!type && treatment && isInTreatment(treatment) && !isSurvey)
    void afterwards(() => untilLoaded(loadPendingActivities));
};
