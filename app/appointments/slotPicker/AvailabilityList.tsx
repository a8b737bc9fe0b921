/*
 * Lists working days with the hours of each beside the date.
 */
import { Text, View } from 'react-native';

import { useAppWindow } from '@/components/layout/useAppWindow';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { dayFormat } from '@/core/constants/dateFormats';
import { formatDate } from '@/localization/dates';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import type { DayHours } from '../slots/doctorWeek';
import { renderTimeSlot } from '../slots/slotTimes';

/**
 * The dates serve as React keys, so a date may appear once in `days`.
 */
type Props = {
  days: readonly DayHours[];
  /** "day" is the form for a single weekday. */
  type?: 'day' | '';
};

/** A doctor's working hours, a period a line. */
export const AvailabilityList = ({ days, type = '' }: Props) => {
  // With large text the row style is dropped, and the hours go below the day instead of being
  // squeezed beside it.
  const { hasLargeText } = useAppWindow();
  // Two periods make two lines in one text. A day without periods joins to an empty string and
  // shows "-" instead.
  return days.map(({ date, hours }) => (
    <View key={date} style={!hasLargeText && styles.row}>
      <Text style={[typography.caption, styles.day]}>
        {formatDate(date, dayFormat)}
        {type === 'day' && ':'}
      </Text>
      <Text style={[typography.caption, styles.hours]}>
        {hours.map((period) => renderTimeSlot(period)).join('\n') || '-'}
      </Text>
    </View>
  ));
};

/**
 * The minimum width lines up the hours of short day names; the hours may shrink and wrap in what
 * is left.
 */
const styles = ScaledSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  day: { minWidth: '80@ms', color: Colors.JAGUAR },
  hours: { flexShrink: 1, color: Colors.JAGUAR },
});
