import { Platform, Pressable, Text, View } from 'react-native';

import { MAX_FONT_GROWTH } from '@/components/calendar/calendarTheme';
import { CustomSkeleton } from '@/components/loading/CustomSkeleton';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { Hr22InSec } from '@/core/constants/limits';
import { weekObject } from '@/core/constants/weekdays';
import { dayOf } from '@/core/time/days';
import { formatDate } from '@/localization/dates';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { ActivityRing } from '../../activity/ActivityRing';
import { wearText } from '../../timer/timeFormatters';
import { DayHeader } from '../calendar/DayHeader';
import type { LogDay } from '../data/wearDays';

type Props = {
  date: string;
  /** Monday first. */
  week: readonly LogDay[];
  treatmentStartDate: string;
  noOfAligner: number;
  setDate: (date: string) => void;
  onPressCalender: () => void;
  /** Every ring is full. */
  isGuide: boolean;
  isLoading: boolean;
};

const share = (value = 0, target = 0) => (target > 0 ? value / target : 0);

export const fillsOf = ({ balance, aligner }: LogDay, noOfAligner: number) => ({
  wearTime: balance && share(balance.worn, Hr22InSec),
  daysWorn: share(aligner?.aligner_frequency, aligner?.switch_frequency),
  alignerCount: share(aligner?.aligner_number, noOfAligner),
  isLumstage: aligner?.lum_stage,
});

const FULL = { wearTime: 1, daysWorn: 1, alignerCount: 1 };

/** The chosen day's caption, and its week with three small rings a day. */
export const WeekLogSummary = ({
  date,
  week,
  treatmentStartDate,
  noOfAligner,
  setDate,
  onPressCalender,
  isGuide,
  isLoading,
}: Props) => {
  if (isLoading)
    return (
      <View style={styles.loading}>
        <CustomSkeleton customStyle={styles.skeleton} />
      </View>
    );

  return (
    <View>
      <DayHeader date={date} showCalender onPressCalender={onPressCalender} />
      <View style={styles.week}>
        {week.map((day, place) => {
          const isChosen = day.date === date;
          const isOpen = day.isOver && day.date >= dayOf(treatmentStartDate);
          const name = formatDate(day.date, 'dddd, LL');
          return (
            <Pressable
              key={day.date}
              role="button"
              aria-label={isOpen ? `${name}, ${wearText(day.balance?.worn)}` : name}
              {...{ [Platform.OS === 'web' ? 'aria-pressed' : 'aria-selected']: isChosen }}
              disabled={!isOpen}
              onPress={() => setDate(day.date)}
              style={({ pressed }) => [styles.cell, (pressed || !day.isOver) && styles.faint]}
              testID={`week-day-${day.date}`}
            >
              <View style={[styles.disc, isChosen && styles.chosenDisc]}>
                <Text
                  maxFontSizeMultiplier={MAX_FONT_GROWTH}
                  style={[typography.captionStrong, isChosen && typography.onDark]}
                >
                  {weekObject[place]?.symbol}
                </Text>
              </View>
              <ActivityRing {...(isGuide ? FULL : fillsOf(day, noOfAligner))} progressSummary />
            </Pressable>
          );
        })}
      </View>
    </View>
  );
};

const styles = ScaledSheet.create({
  loading: { paddingHorizontal: 20, paddingBottom: 8 },
  skeleton: { height: '110@ms', borderRadius: '12@ms' },
  week: {
    flexDirection: 'row',
    paddingHorizontal: 8,
    paddingBottom: 4,
    borderBottomWidth: 1,
    borderBottomColor: Colors.GRAY_92,
  },
  cell: { flex: 1, alignItems: 'center', gap: 8, paddingVertical: 8 },
  faint: { opacity: 0.5 },
  disc: {
    width: '24@ms',
    height: '24@ms',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '12@ms',
    backgroundColor: Colors.TRANSPARENT,
  },
  chosenDisc: { backgroundColor: Colors.BLACK },
});
