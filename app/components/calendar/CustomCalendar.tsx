import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { dayNamesShort, dayNamesShorter } from '@/core/constants/weekdays';
import { dayOf } from '@/core/time/days';
import { monthTitle } from '@/localization/dates';
import dayjs from '@/localization/dayjs';
import { getLocalizedMonthNames, getLocalizedMonthNamesShort } from '@/localization/monthNames';
import { moderateScale } from '@/platform/screen/scaledSizes';

import type { CalendarDay, DayMark, DayRules } from './calendarDays';
import { MonthCalendar } from './MonthCalendar';

type Props = Pick<DayRules, 'minDate' | 'maxDate'> & {
  /** A day of the month to show first. */
  current?: string;
  /** Leave it out only in a guide: the calendar then marks invented days. Pass {} while loading. */
  markedDates?: DayRules['markedDates'];
  /** The month's title is "Mar 2024" in place of "March". */
  hasYear?: boolean;
  onDayPress?: (day: CalendarDay) => void;
  /** Of today, among the invented days. */
  selectedColor?: string;
  dayNameFormat?: 'short';
  arrowColor?: string;
  monthTextColor?: string;
  /** Of the row of day names. */
  dayTextColor?: string;
  /** Of the days' numbers. */
  dateTextColor?: string;
  calendarBackground?: string;
  calendarStyle?: StyleProp<ViewStyle>;
  customStyle?: StyleProp<ViewStyle>;
};

const exampleMarks = (selectedColor: string): Record<string, DayMark> =>
  Object.fromEntries(
    [0, 1, 2, 3, 4, 5].map((ago) => [
      dayOf(dayjs().subtract(ago, 'day')),
      ago === 0 ? { selected: true, selectedColor } : { marked: true },
    ]),
  );

/** One month with marked days, as the treatment's start and the habits show it. */
export const CustomCalendar = ({
  selectedColor = Colors.LIGHT_BLUE_50,
  markedDates = exampleMarks(selectedColor),
  hasYear = false,
  dayNameFormat,
  arrowColor = Colors.LIGHT_BLUE,
  monthTextColor = Colors.JAGUAR,
  dayTextColor = Colors.SEMI_TRANSPARENT_DARK_GRAY,
  dateTextColor = Colors.JAGUAR,
  calendarBackground = Colors.TRANSPARENT,
  calendarStyle,
  customStyle,
  ...days
}: Props) => (
  <View style={customStyle}>
    <MonthCalendar
      {...days}
      markedDates={markedDates}
      monthNames={hasYear ? getLocalizedMonthNamesShort() : getLocalizedMonthNames()}
      formatTitle={(name, year) => (hasYear ? monthTitle(name, year) : name)}
      dayNames={dayNameFormat === 'short' ? dayNamesShort : dayNamesShorter}
      style={calendarStyle}
      theme={{
        backgroundColor: calendarBackground,
        arrowColor,
        monthColor: monthTextColor,
        monthFontSize: moderateScale(17),
        weekdayColor: dayTextColor,
        weekdayFontSize: moderateScale(14),
        dayColor: dateTextColor,
        todayColor: dateTextColor,
        dayFontSize: 16,
      }}
    />
  </View>
);
