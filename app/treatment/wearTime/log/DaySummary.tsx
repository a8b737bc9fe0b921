import { useState } from 'react';
import { View } from 'react-native';

import { LoadFailure } from '@/components/loading/LoadFailure';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Colors } from '@/core/constants/Colors';
import { GUIDE_STEPS } from '@/core/navigation/guideSteps';
import type { Id } from '@/core/records/Id';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { YourActivity } from '../activity/YourActivity';
import type { AlignerFigures } from '../cards/AlignerFigures';
import { TMCard } from '../cards/TMCard';
import { shownAlignerNumber } from './data/alignerDays';
import type { LogDay } from './data/wearDays';
import { PastDaySheet } from './PastDaySheet';
import { WeekdaysSummaryCard } from './week/WeekdaysSummaryCard';

type Props = {
  day: LogDay;
  noOfAligner: number;
  average: number | undefined;
  isLoading: boolean;
  /** The guide draws a sample in the wear card's place. */
  isCardExplained: boolean;
  /** Given where something of the page did not arrive. */
  onTryAgain?: () => void;
  onCorrect: (treatmentId: Id, pausedSeconds: number) => Promise<boolean>;
};

/** The rings and cards of one past day, and its correction. */
export const DaySummary = ({
  day: { balance, aligner },
  noOfAligner,
  average,
  isLoading,
  isCardExplained,
  onTryAgain,
  onCorrect,
}: Props) => {
  const name = useAppSelector(({ auth }) => auth.user.appFirstName || auth.user.firstName);
  const [isEditing, setIsEditing] = useState(false);
  const treatmentId = aligner?.treatment_id;
  const figures: AlignerFigures = {
    alignerStatus: {
      currentAligner: aligner && shownAlignerNumber(aligner),
      normalAligners: noOfAligner,
    },
    daysWore: aligner?.aligner_frequency,
    totalDaysToWear: aligner?.switch_frequency,
    isLumstage: aligner?.lum_stage,
  };

  return (
    <View style={styles.summary}>
      {onTryAgain && (
        <LoadFailure
          message={`${translations.something_went_wrong_title}\n${translations.something_went_wrong_description}`}
          onTryAgain={onTryAgain}
          style={styles.failure}
        />
      )}
      <View style={styles.rings}>
        <YourActivity {...figures} isSummary time={balance?.worn} isLoading={isLoading} />
      </View>
      <TMCard
        {...figures}
        isSummary
        showGuide={isCardExplained}
        currentGuide={GUIDE_STEPS.GUIDE_2}
        time={balance?.worn}
        isLoading={isLoading}
        hasEditIcon
        // Without the day's log there are no bounds, and without its treatment nowhere to send it.
        showEditIcon={Boolean(balance && treatmentId)}
        onPressEditIcon={() => {
          logEvent(events.edit_wear_time_clicked.id);
          setIsEditing(true);
        }}
      />
      <WeekdaysSummaryCard day7Average={average} name={name ?? undefined} isLoading={isLoading} />
      {treatmentId ? (
        <PastDaySheet
          isVisible={isEditing}
          balance={balance}
          onClose={() => setIsEditing(false)}
          onSave={(pausedSeconds) => onCorrect(treatmentId, pausedSeconds)}
        />
      ) : null}
    </View>
  );
};

const styles = ScaledSheet.create({
  summary: { flexGrow: 1, gap: 8, paddingHorizontal: 20 },
  rings: { flexGrow: 1, justifyContent: 'center' },
  failure: { marginTop: 8, borderRadius: '12@ms', backgroundColor: Colors.INSTRUCTION_RED },
});
