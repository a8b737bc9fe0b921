import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { TM_BOTTOM_SHEET_TYPES } from '@/core/treatment/dashboardConstants';
import { YourActivity } from '@/treatment/wearTime/activity/YourActivity';
import { TMCard } from '@/treatment/wearTime/cards/TMCard';
import { getCurrentAligner, isInLumstages, streamsOf } from '@/core/treatment/rules/aligners';

import { onPressLumSmartReview } from '../offers/incomingNotifications';
import { Links } from './Links';
import { ReferralSlot } from './ReferralSlot';
import { SwitchCards } from './SwitchCards';
import type { SwitchCardsProps } from './SwitchCards';

/** The dashboard's main section for as long as aligners are worn. */
export const InTreatment = ({ dashboard, setDisableScroll }: SwitchCardsProps) => {
  const { navigation, state, front, timer, treatmentStartDate } = dashboard;
  const { treatment } = state;
  const figures = {
    alignerStatus: {
      currentAligner: getCurrentAligner(treatment),
      normalAligners: treatment.no_of_aligner,
    },
    daysWore: state.daysWore,
    totalDaysToWear: state.totalDaysToWear,
    isLumstage: isInLumstages(treatment),
    isLoading: state.isLoading,
    showGuide: dashboard.showGuide,
    currentGuide: dashboard.currentGuide,
  };

  const onPressWearLogIcon = () => {
    if (!treatmentStartDate) return;
    logEvent(events.past_wear_time_clicked.id);
    navigation.navigate('WearLogSummary', { treatmentStartDate });
  };

  return (
    <>
      <YourActivity
        {...figures}
        timer={timer}
        statusName={state.clearJourneyStatus}
        showReferralCampaignGuide={dashboard.showReferralCampaignGuide}
        isLumSmartStream2={streamsOf(treatment).isLumSmartStream2}
        onPressInstruction={() => front.openSheet(TM_BOTTOM_SHEET_TYPES.Instructions)}
        onPressLumSmartInstruction={() => onPressLumSmartReview(treatment, front)}
      />
      <SwitchCards dashboard={dashboard} setDisableScroll={setDisableScroll} />
      <TMCard
        {...figures}
        time={timer.reading}
        hasWearIcon
        showWearLogIcon={
          Boolean(treatmentStartDate) && !state.now.isSame(treatmentStartDate, 'day')
        }
        onPressWearLogIcon={onPressWearLogIcon}
      />
      <ReferralSlot dashboard={dashboard} position="MIDDLE" />
      <Links dashboard={dashboard} />
    </>
  );
};
