import { Text, View } from 'react-native';

import { GuideGap } from '@/components/guides/GuideGap';
import { AlignerIcon } from '@/components/icons/AlignerIcon';
import { CalendarIcon } from '@/components/icons/CalendarIcon';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { GUIDE_STEPS } from '@/core/navigation/guideSteps';
import type { GuideStep } from '@/core/navigation/guideSteps';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { InstructionView } from '../../hints/InstructionView';
import type { Wear } from '../timer/useWear';
import type { AlignerFigures } from './AlignerFigures';
import { Card, CARD_HEIGHT } from './Card';
import type { CardButtonProps } from './Card';
import { WearCard } from './WearCard';

type Props = AlignerFigures &
  CardButtonProps & {
    time: Wear;
    isLoading: boolean;
    showGuide?: boolean;
    currentGuide?: GuideStep;
    /** For a past day in the wear log. */
    isSummary?: boolean;
    /** The day can be corrected. */
    showEditIcon?: boolean;
  };

/** Before the first day, or without the record, there is nothing to count. */
const figure = (value: number | undefined) => (value ? String(value) : '');

/** The day's wear, the days on the aligner and the aligner's number. */
export const TMCard = ({
  time,
  alignerStatus: { currentAligner, normalAligners },
  daysWore,
  totalDaysToWear,
  isLumstage = false,
  isLoading,
  showGuide = false,
  currentGuide,
  isSummary = false,
  showEditIcon = false,
  hasEditIcon = false,
  ...button
}: Props) => (
  <View style={styles.cards}>
    {isSummary && (
      <Text role="heading" style={styles.heading}>
        {translations.Dashboard_WeeklyCalendar_your_summary}
      </Text>
    )}
    {isSummary && time === 0 && !isLoading && (
      <InstructionView
        isDisabled
        instructionType="warning"
        instruction={
          showEditIcon
            ? translations.Dashboard_WeeklyCalendar_no_timer_activity
            : translations.Dashboard_WeeklyCalendar_no_timer_activity_and_edit
        }
        containerStyle={styles.warning}
      />
    )}
    {showGuide && currentGuide === GUIDE_STEPS.GUIDE_2 ? (
      <GuideGap style={styles.gap} />
    ) : (
      <WearCard
        {...button}
        time={time}
        hasEditIcon={showEditIcon && hasEditIcon}
        isLoading={isLoading}
      />
    )}
    <View style={styles.row}>
      <Card
        heading={translations.days_worn}
        icon={CalendarIcon}
        // Of a plan, no day is a count too.
        numerator={daysWore === 0 && totalDaysToWear ? '0' : figure(daysWore)}
        denominator={figure(totalDaysToWear)}
        subHeading={translations.days}
        startColor={Colors.NAVY_BLUE_2}
        endColor={Colors.DODGER_BLUE_2}
        angle={180}
        cardStyle={styles.half}
        isLoading={isLoading}
      />
      <Card
        heading={isLumstage ? translations.lumstage : translations.aligner_sets}
        icon={AlignerIcon}
        numerator={figure(currentAligner)}
        denominator={isLumstage ? '' : figure(normalAligners)}
        subHeading={isLumstage && currentAligner === 1 ? translations.set : translations.sets}
        startColor={Colors.PUMPKIN}
        endColor={Colors.TURBO}
        angle={90}
        cardStyle={styles.half}
        isLoading={isLoading}
      />
    </View>
  </View>
);

const styles = ScaledSheet.create({
  cards: { gap: 8 },
  gap: { height: CARD_HEIGHT },
  heading: { ...typography.section, marginBottom: 4 },
  warning: { borderWidth: 0, backgroundColor: Colors.INSTRUCTION_RED },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  half: { width: '49%' },
});
