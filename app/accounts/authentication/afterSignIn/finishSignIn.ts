import { handleLogin } from '@/core/analytics/analytics';
import { registerPushForUser } from '@/core/analytics/moEngage';
import { ROLES } from '@/core/constants/kinds';
import { SentryService } from '@/core/logging/SentryService';
import { getUnreadNotificationCount } from '@/core/notifications/inboxRequests';
import { fieldOf, isRecord } from '@/core/records/readRecord';
import { isPatient, isStaff } from '@/core/records/User';
import type { User } from '@/core/records/User';
import { getUserDetails, userWhiteListCheck } from '@/core/requests/CoreApi';
import { isErrorRecord } from '@/core/requests/errorRecord';
import { untilLoaded } from '@/core/requests/untilLoaded';
import { submitOnboardingQuestionnaire } from '@/core/shop/shopRequests';
import { Storage } from '@/core/storage/Storage';
import { DISPLAY_TOAST, REMOVE_TOAST } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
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

const welcomeNewPerson = () => {
  const toast = { type: 'success', content: translations.your_account_is_created } as const;
  store.dispatch({ type: DISPLAY_TOAST, payload: toast });
  setTimeout(() => store.dispatch({ type: REMOVE_TOAST }), TOAST_STAYS);
};

const leadPatient = async (user: User, context: SignInContext, setOtp: (code: string) => void) => {
  const [treatments, feature] = await Promise.all([
    untilLoaded(fetchAllIds),
    untilLoaded(userWhiteListCheck),
  ]);
  const latest = !treatments || isErrorRecord(treatments) ? undefined : treatments.at(-1);
  const isWhitelisted = fieldOf(feature, 'is_feature_enabled') === true;
  await callMyTreatmentAPI(user, setOtp, context, latest, isWhitelisted);
};

type Sign = {
  isNew: boolean;
  context: SignInContext;
  setOtp: (code: string) => void;
  /** The session holds, but nobody knows yet whose it is. */
  onProfileMissing: () => void;
};

/** Loads whose the new session is, and makes them known to the outside services. */
export const loadSignedInPerson = async (isNew: boolean) => {
  const answer = await untilLoaded(getUserDetails);
  const user = isErrorRecord(answer) ? undefined : answer?.data;
  if (!user) return undefined;

  void sendGuestAnswers(user);
  void resumeKeptOrder();
  if (isNew) welcomeNewPerson();
  const { email = '' } = user;
  SentryService.registerLoggedInUser(email);
  void handleLogin(email);
  void updateLanguageApi(user);
  await registerPushForUser(user);
  return user;
};

/** From a session to the screen that fits the person. It goes on when the screen that began it is gone. */
export const finishSignIn = async ({ isNew, context, setOtp, onProfileMissing }: Sign) => {
  const user = await loadSignedInPerson(isNew);
  if (!user) return context.isWanted?.() === false ? undefined : onProfileMissing();

  if (isPatient(user)) {
    void getUnreadNotificationCount();
    return leadPatient(user, context, setOtp);
  }
  if (isStaff(user)) {
    void getUnreadNotificationCount();
    return navigateAfterProcess(context, 'Patients', user);
  }
  const isCustomer = user.roles?.includes(ROLES.CUSTOMER);
  navigateAfterProcess(context, isCustomer ? 'MyProfile' : 'NoTreatment', user);
};
