import { View } from 'react-native';

import { GuideGap } from '@/components/guides/GuideGap';
import { CustomSkeleton } from '@/components/loading/CustomSkeleton';
import { Colors } from '@/core/constants/Colors';
import { GUIDE_STEPS } from '@/core/navigation/guideSteps';
import type { GuideStep } from '@/core/navigation/guideSteps';
import { useAppSelector } from '@/core/store/hooks';
import type { StatusName } from '@/core/treatment/rules/statusNames';
import { useIsChatRemoved } from '@/core/treatment/useIsChatRemoved';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { ClearJourneyStatus } from '../../hints/ClearJourneyStatus';
import type { AlignerFigures } from '../cards/AlignerFigures';
import { ButtonGroup } from '../editing/ButtonGroup';
import { useWear } from '../timer/useWear';
import type { Wear } from '../timer/useWear';
import type { WearTimer } from '../timer/useWearTimer';
import { ActivityRing } from './ActivityRing';
import { getCount, wearFill } from './ringFills';

type Props = AlignerFigures & {
  isLoading?: boolean;
  statusName?: StatusName | false;
  showGuide?: boolean;
  currentGuide?: GuideStep;
  showReferralCampaignGuide?: boolean;
  isLumSmartStream2?: boolean;
  /** Opens the LumStage instructions. */
  onPressInstruction?: () => void;
  onPressLumSmartInstruction?: () => void;
} & (
    | { isSummary?: false; timer: WearTimer; time?: undefined }
    /** A past day: the rings alone. */
    | { isSummary: true; timer?: undefined; time: number | undefined }
  );

const Rings = ({ time, figures }: { time: Wear; figures: AlignerFigures }) => (
  <ActivityRing
    wearTime={useWear(time, wearFill)}
    daysWorn={getCount(figures.daysWore, figures.totalDaysToWear)}
    alignerCount={getCount(
      figures.alignerStatus.currentAligner,
      figures.alignerStatus.normalAligners,
    )}
    isLumstage={figures.isLumstage}
  />
);

/** The status row, the three rings and the timer's buttons. */
export const YourActivity = ({
  timer,
  time,
  isSummary = false,
  isLoading = false,
  statusName = false,
  showGuide = false,
  currentGuide,
  showReferralCampaignGuide = false,
  isLumSmartStream2 = false,
  onPressInstruction,
  onPressLumSmartInstruction,
  ...figures
}: Props) => {
  const treatment = useAppSelector(({ auth }) => auth.treatment);
  const isChatRemoved = useIsChatRemoved();
  const isStatusHidden = isLoading || showGuide || showReferralCampaignGuide;
  const card = [styles.card, isSummary && styles.summary];

  return (
    <View style={styles.section}>
      {isLumSmartStream2 && currentGuide === GUIDE_STEPS.GUIDE_4 ? (
        <GuideGap style={styles.statusGap} />
      ) : (
        statusName &&
        !isStatusHidden && (
          <ClearJourneyStatus
            statusName={statusName}
            treatment={treatment}
            isChatRemoved={isChatRemoved}
            onPressLumstageInstruction={onPressInstruction}
            onPressLumSmartInstruction={onPressLumSmartInstruction}
          />
        )
      )}
      {isLoading ? (
        <CustomSkeleton customStyle={card} />
      ) : (
        <View style={[card, { backgroundColor: isSummary ? Colors.WHITE : Colors.SNOW }]}>
          <Rings time={timer ? timer.reading : time} figures={figures} />
          {timer && (
            <ButtonGroup
              timer={timer}
              isCopiedByGuide={showGuide && currentGuide === GUIDE_STEPS.GUIDE_1}
            />
          )}
        </View>
      )}
    </View>
  );
};

const styles = ScaledSheet.create({
  section: { gap: 12 },
  statusGap: { height: '85@mvs' },
  card: {
    height: '344@mvs',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    borderRadius: '12@ms',
  },
  summary: { height: '267@mvs' },
});
