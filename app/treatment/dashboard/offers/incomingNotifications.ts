import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import type { Treatment } from '@/core/records/Treatment';
import {
  LUMSMART_REVIEW_STATUSES,
  PHOTO_UPLOAD_INSTRUCTION_TYPES,
  TM_BOTTOM_SHEET_TYPES,
  TM_MODAL_TYPES,
} from '@/core/treatment/dashboardConstants';

import { countSwitchPhotos } from '@/core/treatment/keeper';
import { maySwitch } from '@/core/treatment/rights';
import { photoSpecificationOf, streamsOf } from '@/core/treatment/rules/aligners';
import type { Evaluation } from '@/core/treatment/rules/evaluateTreatment';
import {
  getDaysToSwitchForTracking,
  getServerAlignerNumberForTracking,
} from '@/core/treatment/rules/tracking';
import type { DashboardStage } from './useStage';

type Openers = Pick<DashboardStage, 'openPopUp' | 'openSheet'>;
type Flows = Readonly<Record<string, string | undefined>>;

const outcomes = PHOTO_UPLOAD_INSTRUCTION_TYPES;

const viewedFlows: Flows = {
  [outcomes.MoveToNextAligner]: 'time to switch',
  [outcomes.LumSmartMoveToNextAligner]: 'time to switch',
  [outcomes.ContinueInCurrentAligner]: 'no aligner switch',
  [outcomes.LumSmartConinueInCurrent]: 'no aligner switch',
  [outcomes.BookAppointment]: 'cc book appt',
  [outcomes.LumSmartBookAppointment]: 'cc book appt',
  [outcomes.Others]: 'others',
  [outcomes.LumSmartOthers]: 'others',
};

const clickedFlows: Flows = {
  [outcomes.MoveToNextAligner]: 'time to switch',
  [outcomes.RequestResubmission]: 'resubmit photo',
  [outcomes.ContinueInCurrentAligner]: 'no aligner switch',
  [outcomes.Others]: 'others',
};

const instructionOf = (treatment: Treatment) =>
  photoSpecificationOf(treatment)?.last_instruction ?? '';

/** What shows is the treatment's outcome; the one given, which may be older, is only logged. */
const renderInstructionsBottomSheet = (outcome: string, treatment: Treatment, stage: Openers) => {
  const lumsmart_flow = viewedFlows[outcome];
  if (lumsmart_flow)
    logEvent(events.lumSmart_s2_instructions_viewed.id, {
      screen_name: 'LumSmart S2 Instructions Viewed',
      date_diff_next_switch_date: getDaysToSwitchForTracking(treatment),
      aligner_set_number: getServerAlignerNumberForTracking(treatment),
      lumsmart_flow,
    });
  if (instructionOf(treatment) === outcomes.RequestResubmission)
    stage.openPopUp(TM_MODAL_TYPES.LumsmartReuploadPhotos);
  else stage.openSheet(TM_BOTTOM_SHEET_TYPES.LumsmartReviewInstrcution);
};

export const onPressLumSmartReview = (treatment: Treatment, stage: Openers) => {
  const outcome = instructionOf(treatment);
  const lumsmart_flow = clickedFlows[outcome];
  if (lumsmart_flow)
    logEvent(events.lumSmart_s2_detailed_instructions_clicked.id, {
      aligner_set_number: getServerAlignerNumberForTracking(treatment),
      lumsmart_flow,
    });
  renderInstructionsBottomSheet(outcome, treatment, stage);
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
  else if (LUMSMART_REVIEW_STATUSES.includes(type))
    renderInstructionsBottomSheet(type, treatment, dashboard);
};
