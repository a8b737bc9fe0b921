import { StyleSheet } from 'react-native';

import { GuideGap } from '@/components/guides/GuideGap';
import { streamsOf } from '@/core/treatment/rules/aligners';
import { canLumstagesStart } from '@/core/treatment/rules/facts';

import { plainTour, reviewedTour } from '../guide/guideTour';
import { SWITCH_CARD_HEIGHT, SwitchAlignerCard } from '../switchCard/SwitchAlignerCard';
import type { Dashboard } from '../useDashboard';

export type SwitchCardsProps = {
  dashboard: Dashboard;
  setDisableScroll: (isDisabled: boolean) => void;
};

/** The cards that are swiped: to switch, to start the LumStages, to start a refinement. */
export const SwitchCards = ({ dashboard, setDisableScroll }: SwitchCardsProps) => {
  const { state, switching, reminders, showGuide, currentGuide } = dashboard;
  const { treatment, isLoading } = state;
  const streams = streamsOf(treatment);

  if (showGuide) {
    const tour = streams.isLumSmartStream2 ? reviewedTour : plainTour;
    const { copy } = tour.find((_, index) => currentGuide === `GUIDE_${index + 1}`) ?? tour[0];
    if (copy === 'wearCard') return null;
    if (copy !== 'timerButtons' && copy !== 'statusRow') return <GuideGap style={styles.gap} />;
  }

  const { swiped, setSwiped } = switching;
  const showsStarts = !isLoading && !showGuide && !dashboard.showReferralCampaignGuide;
  return (
    <>
      {showsStarts && canLumstagesStart(state) && (
        <SwitchAlignerCard
          theme="lumstage"
          disableReminder
          swipeAction={switching.onTapLumstageStart}
          setDisableScroll={setDisableScroll}
        />
      )}
      {showsStarts && state.clearJourneyStatus === 'refinement_refinement_pending' && (
        <SwitchAlignerCard
          theme="refinements"
          disableReminder
          swipeAction={switching.refinementSwipeHandler}
          setDisableScroll={setDisableScroll}
        />
      )}
      {(showGuide || state.isSwitchCardVisible) && (
        <SwitchAlignerCard
          {...streams}
          theme={state.progressType}
          treatment={treatment}
          isLoading={isLoading}
          disabled={showGuide}
          swiped={swiped}
          setSwiped={setSwiped}
          swipeAction={switching.handleSwipeButton}
          onPressReminder={reminders.onPressBell}
          setDisableScroll={setDisableScroll}
        />
      )}
    </>
  );
};

const styles = StyleSheet.create({ gap: { height: SWITCH_CARD_HEIGHT } });
