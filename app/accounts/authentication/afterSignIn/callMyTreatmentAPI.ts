import { connectMessenger } from '@/core/chat/connectMessenger';
import { formatLanguageCode } from '@/core/language/languageCode';
import { isRevampOn, treatmentIdsOf } from '@/core/requests/appointmentRequests';
import { PENDING } from '@/core/constants/statuses';
import type { Appointment } from '@/core/records/Appointment';
import type { Treatment } from '@/core/records/Treatment';
import type { User } from '@/core/records/User';
import { fetchReferralDetails, getAppointments, getMyTreatment } from '@/core/requests/CoreApi';
import { isErrorRecord } from '@/core/requests/errorRecord';
import { untilLoaded } from '@/core/requests/untilLoaded';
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

/** Loads a patient's treatment after the sign-in and leads to the screen that fits it. */
export const callMyTreatmentAPI = async (
  user: User,
  setOtp: (code: string) => void,
  context: SignInContext,
  latestTreatment?: Treatment,
  isWhitelisted = false,
): Promise<void> => {
  const treatment = latestTreatment ?? (await loadTreatment());
  if (treatment && seesReferralOffer(treatment, user)) void loadReferral(user);

  const [appointments, hasRevamp] = treatment
    ? await Promise.all([
        loadAppointments(treatment),
        treatment.treatment_status === PENDING && isRevampOn(),
        treatment.employee?.id && connectMessenger(user, treatment),
      ])
    : [[], false];

  const target = treatmentTarget({
    treatment,
    appointments,
    isRevampOn: hasRevamp,
    isWhitelisted,
    now: new Date(),
  });
  // Their treatment is followed on the website's pages, which open over the home tab.
  // Only a serial number that waits for its activation goes first.
  if (target === 'whitelistedHome')
    return navigateAfterProcess(
      context.source === 'Activate Warranty' ? context : {},
      'NewHome',
      user,
    );
  navigateAfterProcess(context, target, user, treatment);
  if (!treatment) setOtp('');
};
