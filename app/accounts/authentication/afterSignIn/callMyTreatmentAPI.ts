import { connectMessenger } from '@/core/chat/connectMessenger';
import { formatLanguageCode } from '@/core/language/languageCode';
import { isRevampOn, treatmentIdsOf } from '@/core/requests/appointmentRequests';
import { PENDING } from '@/core/constants/statuses';
import type { Appointment } from '@/core/records/Appointment';
import type { Treatment } from '@/core/records/Treatment';
import type { User } from '@/core/records/User';
import { fetchReferralDetails, getAppointments, getMyTreatment } from '@/core/requests/CoreApi';
import { isErrorRecord } from '@/core/requests/errorRecord';
import { onceHeld } from '@/core/requests/session/onceHeld';
import { createStartClock } from '@/core/requests/startClock';
import { untilLoaded } from '@/core/requests/untilLoaded';
import { store } from '@/core/store/store';
import { remindOfSwitchAgain } from '@/core/treatment/phoneReminders';
import { seesReferralOffer } from '@/core/treatment/rights';

import { navigateAfterProcess } from './navigateAfterProcess';
import type { SignInContext } from './navigateAfterProcess';
import { treatmentTarget } from './treatmentTarget';

const loadTreatment = async () => {
  const answer = await untilLoaded(getMyTreatment);
  return isErrorRecord(answer) ? undefined : answer;
};

const loadAppointments = async (treatment: Treatment): Promise<readonly Appointment[]> => {
  const ids = treatmentIdsOf(treatment);
  const answer = ids.length > 0 ? await getAppointments(ids) : [];
  return !answer || isErrorRecord(answer) ? [] : answer;
};

const loadReferral = async ({ id = '', countryId = '' }: User) =>
  fetchReferralDetails(countryId, await formatLanguageCode(), id);

const loadWhatFollows = async (user: User, treatment: Treatment) => {
  // Where the website's treatment pages take the place of the app's, the phone never reminds.
  if (!store.getState().featureFlag.skyTrail) void remindOfSwitchAgain(treatment);
  if (seesReferralOffer(treatment, user)) void loadReferral(user);
  const [appointments, hasRevamp] = await Promise.all([
    loadAppointments(treatment),
    treatment.treatment_status === PENDING && isRevampOn(),
    treatment.employee?.id && connectMessenger(user, treatment),
  ]);
  return { appointments, isRevampOn: hasRevamp };
};

const catchUp = async (user: User) => {
  const treatment = await onceHeld(({ treatment: held }) => held ?? undefined);
  if (treatment) await loadWhatFollows(user, treatment);
};

/** Loads a patient's treatment after the sign-in and leads to the screen that fits it. */
export const callMyTreatmentAPI = async (
  user: User,
  setOtp: (code: string) => void,
  context: SignInContext,
  latestTreatment?: Treatment,
  isWhitelisted = false,
  clock = createStartClock(),
): Promise<void> => {
  const treatment = latestTreatment ?? (await clock.need(loadTreatment()));
  if (!treatment) void catchUp(user);
  const visits = treatment && (await clock.need(loadWhatFollows(user, treatment)));

  const target = treatmentTarget({
    treatment,
    appointments: [],
    isRevampOn: false,
    ...visits,
    isWhitelisted,
    now: new Date(),
  });
  // Their treatment is followed on the website's pages, which open over the home tab.
  // Only a serial number that waits for its activation goes first.
  if (target === 'whitelistedHome') {
    const source = context.source === 'Activate Warranty' ? context.source : undefined;
    return navigateAfterProcess({ ...context, source }, 'NewHome', user);
  }
  navigateAfterProcess(context, target, user, treatment);
  if (!treatment) setOtp('');
};
