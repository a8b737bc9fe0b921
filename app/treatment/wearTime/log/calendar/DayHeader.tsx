import { Text, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { CalendarIcon } from '@/components/icons/CalendarIcon';
import { typography } from '@/components/text/typography';
import { dateFormatWithMonthName } from '@/core/constants/dateFormats';
import { today } from '@/core/time/days';
import { formatDate } from '@/localization/dates';
import { translations } from '@/localization/translations';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';

import { yesterday } from '../data/days';

export const normalizeCaption = (prefix = '') => prefix.replace(/\S$/, '$& ');

/** "Yesterday, 02 Mar 2023". */
const captionOf = (date: string) => {
  const prefix = { [today()]: translations.today, [yesterday()]: translations.yesterday }[date];
  return normalizeCaption(prefix) + formatDate(date, dateFormatWithMonthName);
};

type Props = { date: string; showCalender?: boolean; onPressCalender?: () => void };

export const DayHeader = ({ date, showCalender = false, onPressCalender }: Props) => (
  <View style={styles.row}>
    <Text role="heading" style={styles.caption}>
      {captionOf(date)}
    </Text>
    {showCalender && (
      <IconButton
        accessible
        accessibilityLabel={translations.Dashboard_WeeklyCalendar_calendar}
        icon={<CalendarIcon width={moderateScale(24)} />}
        onClick={onPressCalender}
      />
    )}
  </View>
);

const styles = ScaledSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    paddingHorizontal: 20,
  },
  caption: {
    flex: 1,
    ...typography.section,
  },
});
