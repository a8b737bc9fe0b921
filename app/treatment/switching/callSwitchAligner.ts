import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { getTreatmentTypeForTracking } from '@/core/analytics/getTreatmentTypeForTracking';
import { COMPLETED } from '@/core/constants/statuses';
import type { Treatment } from '@/core/records/Treatment';
import { isBody } from '@/core/requests/answers';
import { getCurrentAligner, isInLumstages, streamsOf } from '@/core/treatment/rules/aligners';
import {
  daysBetweenForTracking,
  getAlignerCompletionRate,
  getAlignerNumberForTracking,
} from '@/core/treatment/rules/tracking';
import { getLatestRetainerDetails } from '@/core/treatment/treatmentRequests';
import dayjs from '@/localization/dayjs';

import { requestSwitch } from './requestSwitch';
import type { SwitchOutcome, WantedSwitch } from './requestSwitch';

type Switch = Omit<WantedSwitch, 'isTold'> & {
  overdueDays: number;
  /** Whether the patient still sees the dashboard, where a pop-up for the photo follows. */
  isInFront: () => boolean;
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
      offline_update_delay: dayjs().diff(switch_date, 'day'),
      offline_missed_days: daysBetweenForTracking(treatment.next_aligner_date, switch_date),
      aligner_set_number: getAlignerNumberForTracking(switched),
    });
};

/** Moves the patient to the next aligner from the dashboard. */
export const callSwitchAligner = async (wanted: Switch): Promise<SwitchOutcome> => {
  const outcome = await requestSwitch({
    ...wanted,
    // Only these are confirmed by the pop-ups of their photos.
    isTold: (switched) =>
      wanted.isInFront() && !streamsOf(switched).isLumSmartStream2 && !isInLumstages(switched),
  });
  if (outcome.was === 'made') void logSwitch(wanted, outcome.treatment);
  return outcome;
};
