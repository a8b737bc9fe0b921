import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import type { Treatment } from '@/core/records/Treatment';
import { TM_BOTTOM_SHEET_TYPES } from '@/core/treatment/dashboardConstants';
import { countSwitchPhotos } from '@/core/treatment/keeper';
import { TM_MODAL_TYPES } from '@/core/treatment/offers';
import { maySwitch } from '@/core/treatment/rights';
import { streamsOf } from '@/core/treatment/rules/aligners';
import type { Evaluation } from '@/core/treatment/rules/evaluateTreatment';
import {
  getDaysToSwitchForTracking,
  getServerAlignerNumberForTracking,
} from '@/core/treatment/rules/tracking';
import { lastVerdictOf, verdictOfPush, verdicts } from '@/core/treatment/verdicts';
import type { Consequences } from '@/core/treatment/verdicts';

import type { DashboardFront } from './useFront';

type Openers = Pick<DashboardFront, 'openPopUp' | 'openSheet'>;

/** What shows is the treatment's verdict; the one given, which may be older, is only logged. */
const renderInstructionsBottomSheet = (
  given: Consequences | undefined,
  treatment: Treatment,
  front: Openers,
) => {
  if (given && given.uncounted !== 'viewed')
    logEvent(events.lumSmart_s2_instructions_viewed.id, {
      screen_name: 'LumSmart S2 Instructions Viewed',
      date_diff_next_switch_date: getDaysToSwitchForTracking(treatment),
      aligner_set_number: getServerAlignerNumberForTracking(treatment),
      lumsmart_flow: given.flow,
    });
  if (lastVerdictOf(treatment) === 'REQUEST_RESUBMISSION')
    front.openPopUp(TM_MODAL_TYPES.LumsmartReuploadPhotos);
  else front.openSheet(TM_BOTTOM_SHEET_TYPES.LumsmartReviewInstrcution);
};

export const onPressLumSmartReview = (treatment: Treatment, front: Openers) => {
  const verdict = lastVerdictOf(treatment);
  const given = verdict && verdicts[verdict];
  if (given && given.uncounted !== 'clicked')
    logEvent(events.lumSmart_s2_detailed_instructions_clicked.id, {
      aligner_set_number: getServerAlignerNumberForTracking(treatment),
      lumsmart_flow: given.flow,
    });
  renderInstructionsBottomSheet(given, treatment, front);
};

type Dashboard = Openers &
  Evaluation & {
    askForSwitchPhoto: () => void;
  };

/** Opens what a tapped notification is about, where that still holds. */
export const handleIncomingNotifications = async (type: string, dashboard: Dashboard) => {
  const { treatment } = dashboard;
  const { isLumSmartStream1, isLumSmartStream2 } = streamsOf(treatment);

  if (type === 'SWITCH-LATER-REMINDER') {
    const isPlain = !isLumSmartStream1 && !isLumSmartStream2;
    if (isPlain && treatment.is_skip_aligner && maySwitch(dashboard))
      dashboard.openPopUp(TM_MODAL_TYPES.TimeForAlignerSwitch);
  } else if (type === 'PHOTO-LATER-REMINDER') {
    if (!isLumSmartStream1 && (await countSwitchPhotos(treatment)) === 0)
      dashboard.askForSwitchPhoto();
  } else if (type === 'LUMSTAGE_ALIGNER_SWITCH_LAST_DAY_PATIENT')
    dashboard.openSheet(TM_BOTTOM_SHEET_TYPES.Instructions);
  else {
    const brought = verdictOfPush(type);
    if (brought) renderInstructionsBottomSheet(brought, treatment, dashboard);
  }
};
