import { handleLogin } from '@/core/analytics/analytics';
import { registerPushForUser } from '@/core/analytics/moEngage';
import { ROLES } from '@/core/constants/kinds';
import { SentryService } from '@/core/logging/SentryService';
import { showToast } from '@/core/messages/showToast';
import { getUnreadNotificationCount } from '@/core/notifications/inboxRequests';
import { fieldOf, isRecord } from '@/core/records/readRecord';
import { isPatient, isStaff } from '@/core/records/User';
import type { User } from '@/core/records/User';
import { getUserDetails, userWhiteListCheck } from '@/core/requests/CoreApi';
import { isErrorRecord } from '@/core/requests/errorRecord';
import { onceHeld } from '@/core/requests/session/onceHeld';
import { createStartClock } from '@/core/requests/startClock';
import type { StartClock } from '@/core/requests/startClock';
import { untilLoaded } from '@/core/requests/untilLoaded';
import { submitOnboardingQuestionnaire } from '@/core/shop/shopRequests';
import { Storage } from '@/core/storage/Storage';
import { fetchAllIds } from '@/core/treatment/mediaRequests';
import { translations } from '@/localization/translations';
import { resumeKeptOrder } from '@/shop/order/resumeKeptOrder';

import { callMyTreatmentAPI } from './callMyTreatmentAPI';
import { navigateAfterProcess } from './navigateAfterProcess';
import type { SignInContext } from './navigateAfterProcess';
import { updateLanguageApi } from './updateLanguageApi';

const TOAST_STAYS = 1500;

/** What somebody answered about their refills before they had an account. */
const sendGuestAnswers = async ({ firstName }: User) => {
  const answers = await Storage._retrieveDataItem('rp_onboarding_data');
  if (!isRecord(answers)) return;
  const reply = await submitOnboardingQuestionnaire({ ...answers, firstName });
  if (!isErrorRecord(reply)) await Storage._clearDataItem('rp_onboarding_data');
};

const welcomeNewPerson = () =>
  showToast({ type: 'success', content: translations.your_account_is_created }, TOAST_STAYS);

type Way = {
  context: SignInContext;
  setOtp: (code: string) => void;
  clock: StartClock;
};

const leadPatient = async (user: User, { context, setOtp, clock }: Way) => {
  const loading = untilLoaded(fetchAllIds);
  const checking = untilLoaded(userWhiteListCheck);
  const treatments = await clock.need(loading);
  const latest = !treatments || isErrorRecord(treatments) ? undefined : treatments.at(-1);
  const isWhitelisted = fieldOf(await clock.need(checking), 'is_feature_enabled') === true;
  await callMyTreatmentAPI(user, setOtp, context, latest, isWhitelisted, clock);
};

const leadOn = async (user: User, way: Way) => {
  const { context } = way;
  if (isPatient(user)) {
    void getUnreadNotificationCount();
    return leadPatient(user, way);
  }
  if (isStaff(user)) {
    void getUnreadNotificationCount();
    return navigateAfterProcess(context, 'Patients', user);
  }
  const isCustomer = user.roles?.includes(ROLES.CUSTOMER);
  navigateAfterProcess(context, isCustomer ? 'MyProfile' : 'NoTreatment', user);
};

const makeKnown = async (user: User, isNew: boolean) => {
  void sendGuestAnswers(user);
  void resumeKeptOrder();
  if (isNew) welcomeNewPerson();
  const { email = '' } = user;
  SentryService.registerLoggedInUser(email);
  void handleLogin(email);
  void updateLanguageApi(user);
  await registerPushForUser(user);
};

/** The profile could not be had, or not in time. Whichever request brings it, all else follows but the way on. */
const catchUp = async (isNew: boolean) => {
  const user = await onceHeld(({ user: held }) => (held.id ? held : undefined));
  if (!user) return;
  await makeKnown(user, isNew);
  const nowhere = { context: { isWanted: () => false }, setOtp: () => {} };
  await leadOn(user, { ...nowhere, clock: createStartClock() });
};

/** Loads whose the new session is, and makes them known to the outside services. */
export const loadSignedInPerson = async (isNew: boolean, clock = createStartClock()) => {
  const answer = await clock.need(untilLoaded(getUserDetails));
  const user = isErrorRecord(answer) ? undefined : answer?.data;
  if (!user) {
    void catchUp(isNew);
    return undefined;
  }
  await clock.need(makeKnown(user, isNew));
  return user;
};

type Sign = Pick<Way, 'context' | 'setOtp'> & {
  isNew: boolean;
  /** The session holds, but nobody knows yet whose it is. */
  onProfileMissing: () => void;
};

/**
 * From a session to the screen that fits the person. It goes on when the screen that began it is gone, and
 * waits no longer than a start of the app does.
 */
export const finishSignIn = async ({ isNew, context, setOtp, onProfileMissing }: Sign) => {
  const clock = createStartClock();
  const user = await loadSignedInPerson(isNew, clock);
  if (user) return leadOn(user, { context, setOtp, clock });
  if (context.isWanted?.() !== false) onProfileMissing();
};
