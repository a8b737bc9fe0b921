import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { getTreatmentTypeForTracking } from '@/core/analytics/getTreatmentTypeForTracking';
import type { Treatment } from '@/core/records/Treatment';
import { verdictOf } from '@/core/treatment/verdicts';
import dayjs, { englishDate } from '@/localization/dayjs';
import type { Dayjs } from '@/localization/dayjs';
import { getCurrentAligner, streamsOf } from '@/core/treatment/rules/aligners';
import type { Situation } from '@/core/treatment/rules/facts';
import {
  alignerTracking,
  daysBetweenForTracking,
  getAlignerCompletionRate,
  getAlignerNumberForTracking,
  getDaysToSwitchForTracking,
  getSwitchTypeForTracking,
} from '@/core/treatment/rules/tracking';
import type { SwipeRoad } from '@/core/treatment/rules/swipeRoad';

export const logSwipe = ({ treatment, progressType }: Situation, road: SwipeRoad) => {
  const { isLumSmartStream1, isLumSmartStream2 } = streamsOf(treatment);
  const tracking = alignerTracking(treatment);
  const day_11 = progressType === 'danger' ? 'after' : 'before';

  if (!isLumSmartStream1 && !isLumSmartStream2)
    logEvent(events.aligner_switch_now_clicked.id, {
      ...tracking,
      switch_type: getSwitchTypeForTracking(progressType),
    });
  if (road === 'stream1Photos')
    logEvent(events.aligner_switch_now_clicked.id, { ...tracking, topic: 'LumSmart S1' });
  if (road === 'stream2Switch' || road === 'askForDay')
    logEvent(events.lumSmart_s2_aligner_switch_now_slided.id, {
      ...tracking,
      day_11,
      lumsmart_flow: 'time to switch',
    });
  if (road === 'stream2Photos' || road === 'stream2LatePhotos')
    logEvent(events.lumSmart_s2_submit_photos_initiated.id, {
      ...tracking,
      day_11,
      date_diff_next_switch_date: getDaysToSwitchForTracking(treatment),
    });
};

/** A LumSmart patient has told on which day the switch was made. */
export const logLumSmartSwitchDay = (treatment: Treatment, day: Dayjs) => {
  const tracking = {
    date_selected: englishDate(day, 'ddd MMM DD YYYY HH:mm:ss [GMT]ZZ'),
    offline_update_delay: daysBetweenForTracking(day, dayjs()),
    offline_missed_days: daysBetweenForTracking(treatment.next_aligner_date, day),
    treatment_type: getTreatmentTypeForTracking(treatment),
    aligner_set_number: getAlignerNumberForTracking(treatment, true),
    aligner_completion_rate: getAlignerCompletionRate(
      treatment,
      getCurrentAligner(treatment, true),
    ),
  };
  const isAllowed = verdictOf(treatment) === 'MOVE_TO_NEXT_ALIGNER';
  if (streamsOf(treatment).isLumSmartStream1)
    logEvent(events.aligner_switched_offline_done.id, { ...tracking, topic: 'LumSmart S1' });
  else
    logEvent(events.lumSmart_s2_aligner_switched_offline_done.id, {
      ...tracking,
      day_11: 'after',
      ...(isAllowed && { lumsmart_flow: 'time to switch' }),
    });
};
