import type { Treatment } from '@/core/records/Treatment';
import { currentSession } from '@/core/requests/session/session';
import { currentTreatment, evaluateNow } from '@/core/treatment/keeper';
import { alignerKeyOf, streamsOf } from '@/core/treatment/rules/aligners';
import { translations } from '@/localization/translations';

import { callSwitchAligner } from './callSwitchAligner';
import { showToast } from './toasts';

/** In stream 1 a switch waits for its three photos, which may arrive long after every screen was left. */
type WaitingSwitch = {
  /** "YYYY-MM-DD", for a switch that was made on an earlier day. */
  day?: string;
  /** They have arrived: should the switch fail, another try needs no new ones. */
  hasPhotos?: boolean;
};

let latest: { of: string; waiting: WaitingSwitch } | undefined;

const nameOf = (treatment: Treatment) => `${currentSession()} ${alignerKeyOf(treatment)}`;

export const waitingSwitchOf = (treatment: Treatment) =>
  latest?.of === nameOf(treatment) ? latest.waiting : undefined;

export const letSwitchWait = (treatment: Treatment, waiting: WaitingSwitch) => {
  latest = { of: nameOf(treatment), waiting };
};

export const forgetWaitingSwitch = () => {
  latest = undefined;
};

/** The photos have arrived, and the patient is not there to be led to the dashboard: what it would do, and say. */
export const followPhotosElsewhere = async () => {
  const treatment = currentTreatment();
  const { isSwitchCardVisible, overdueDays } = evaluateNow(treatment, '');
  if (!streamsOf(treatment).isLumSmartStream1 || !isSwitchCardVisible)
    return showToast('success', translations.nice_photos_submitted);

  const day = waitingSwitchOf(treatment)?.day;
  letSwitchWait(treatment, { day, hasPhotos: true });
  const { was } = await callSwitchAligner({
    treatment,
    switch_date: day,
    overdueDays,
    isInFront: () => false,
  });
  if (was === 'refused') forgetWaitingSwitch();
};
