import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { getTreatmentTypeForTracking } from '@/core/analytics/getTreatmentTypeForTracking';
import { COMPLETED } from '@/core/constants/statuses';
import { NotificationFacade } from '@/core/notifications/NotificationFacade';
import type { Treatment } from '@/core/records/Treatment';
import { isBody } from '@/core/requests/answers';
import { isErrorRecord } from '@/core/requests/errorRecord';
import { Storage } from '@/core/storage/Storage';
import { getLatestRetainerDetails, switchAligner } from '@/core/treatment/treatmentRequests';
import dayjs from '@/localization/dayjs';

import { showFailure } from '../camera/showFailure';
import {
  alignerKeyOf,
  daysLeftToSwitch,
  getCurrentAligner,
  isInLumstages,
  streamsOf,
} from '../rules/aligners';
import {
  daysBetweenForTracking,
  getAlignerCompletionRate,
  getAlignerNumberForTracking,
} from '../rules/tracking';
import { displaySuccessToast } from './toasts';

type Switch = {
  /** As the patient sees it: the switch is meant to end this aligner, and no other. */
  treatment: Treatment;
  overdueDays: number;
  /** "YYYY-MM-DD", for a switch that was made on an earlier day. */
  switch_date?: string;
  /** The last load failed, so the server may be further than the app knows. */
  isStale: boolean;
  /** Gives the server's treatment, or nothing where it could not be had. */
  reload: () => Promise<Treatment | undefined>;
};

const logSwitch = async ({ treatment, overdueDays, switch_date }: Switch, switched: Treatment) => {
  const { isLumSmartStream1, isLumSmartStream2 } = streamsOf(treatment);
  const retainer = await getLatestRetainerDetails();
  const common = {
    treatment_type: getTreatmentTypeForTracking(treatment),
    aligner_completion_rate: getAlignerCompletionRate(switched),
    retainer_purchased: isBody(retainer) && retainer?.payment_status === COMPLETED,
  };
  logEvent(events.aligner_switched.id, {
    ...common,
    missed_days: overdueDays,
    current_aligner_set: getCurrentAligner(treatment) + 1,
    total_aligner_sets: treatment.no_of_aligner,
    topic: isLumSmartStream2 ? 'LumSmart S2' : null,
  });
  if (switch_date && !isLumSmartStream1 && !isLumSmartStream2)
    logEvent(events.aligner_switched_offline_done.id, {
      ...common,
      date_selected: switch_date,
      offline_update_delay: daysBetweenForTracking(switch_date, dayjs()),
      offline_missed_days: daysBetweenForTracking(treatment.next_aligner_date, switch_date),
      aligner_set_number: getAlignerNumberForTracking(switched),
    });
};

/** Gives the treatment after the switch, and nothing where none was made. */
const sendSwitch = async ({ treatment, switch_date, isStale, reload }: Switch) => {
  const hasMovedOn = (other: Treatment) => alignerKeyOf(other) !== alignerKeyOf(treatment);

  // The request names no aligner: sent once too often, it would skip one.
  const known = isStale ? await reload() : treatment;
  if (!known) showFailure();
  if (!known || hasMovedOn(known) || daysLeftToSwitch(known) > 0) return undefined;

  const reply = await switchAligner({ skip_switch: false, ...(switch_date && { switch_date }) });
  const reloaded = await reload();
  if (isBody(reply)) return reloaded ?? reply.data;

  // Where only the answer was lost, the treatment tells that the switch was made.
  const wasRefused = isErrorRecord(reply) && (reply.statusCode ?? 500) < 500;
  return !wasRefused && reloaded && hasMovedOn(reloaded) ? reloaded : undefined;
};

/** Moves the patient to the next aligner, and gives whether it did. */
export const callSwitchAligner = async (wanted: Switch): Promise<boolean> => {
  const switched = await sendSwitch(wanted);
  if (!switched) return false;
  NotificationFacade.cancelScheduledNotification('SWITCH-LATER-REMINDER');

  // The other switches are confirmed by the pop-ups of their photos.
  const { treatment } = wanted;
  const { isLumSmartStream1, isLumSmartStream2 } = streamsOf(treatment);
  const hasToast = isLumSmartStream2 || isInLumstages(switched);
  if (hasToast) displaySuccessToast(switched);

  const isOntoLast = getCurrentAligner(treatment) + 1 === treatment.no_of_aligner;
  if (isOntoLast && (hasToast || isLumSmartStream1))
    await Storage._storeDataItem('show_retainers_last_aligner_popup', 'to_show');

  void logSwitch(wanted, switched);
  return true;
};
