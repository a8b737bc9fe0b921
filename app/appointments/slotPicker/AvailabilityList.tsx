import { Text, View } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { capitalizeFirstLetter } from '@/localization/formatters';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { look } from '../appointmentLook';
import { weekdayName } from '../slots/doctorWeek';
import type { DoctorWorkingDay, WorkingPeriod } from '../slots/doctorWeek';
import { convertTimeFormatToObj, renderTimeSlot } from '../slots/slotTimes';

type Props = {
  availability?: readonly DoctorWorkingDay[];
  /** "day" is the form for a single weekday. */
  type?: 'day' | '';
};

const periodText = ({ start_time, end_time }: WorkingPeriod) =>
  renderTimeSlot({
    start: convertTimeFormatToObj(start_time),
    end: convertTimeFormatToObj(end_time),
  });

/** A doctor's working hours, a period a line. */
export const AvailabilityList = ({ availability = [], type = '' }: Props) =>
  availability.map((entry, index) => (
    <View key={index} style={styles.row}>
      <Text style={[look.caption, styles.day, type === 'day' && styles.singleDay]}>
        {capitalizeFirstLetter(weekdayName(entry))}
        {type === 'day' && ':'}
      </Text>
      <Text style={[look.caption, styles.hours]}>
        {entry.is_working ? entry.available_hours.map(periodText).join('\n') : '-'}
      </Text>
    </View>
  ));

const styles = ScaledSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  day: { minWidth: '80@ms', color: Colors.JAGUAR },
  singleDay: { fontSize: '13@ms' },
  hours: { flexShrink: 1, color: Colors.JAGUAR },
});
