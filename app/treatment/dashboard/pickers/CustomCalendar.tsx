import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import type { CalendarDay, DayMark, DayRules } from '@/components/calendar/calendarDays';
import { MonthCalendar } from '@/components/calendar/MonthCalendar';
import { Colors } from '@/core/constants/Colors';
import { monthFormat } from '@/core/constants/dateFormats';
import type { monthShortYearFormat } from '@/core/constants/dateFormats';
import { dayNamesShort, dayNamesShorter } from '@/core/constants/weekdays';
import { dayOf } from '@/core/time/days';
import { monthTitle } from '@/localization/dateOrder';
import dayjs from '@/localization/dayjs';
import { getLocalizedMonthNames, getLocalizedMonthNamesShort } from '@/localization/monthNames';
import { moderateScale } from '@/platform/screen/scaledSizes';

type Props = Pick<DayRules, 'minDate' | 'maxDate'> & {
  /** A day of the month to show first. */
  current?: string;
  /** Leave it out only in a guide: the calendar then marks invented days. Pass {} while loading. */
  markedDates?: DayRules['markedDates'];
  /** The format of the month's title. */
  month?: typeof monthFormat | typeof monthShortYearFormat;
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
  month = monthFormat,
  dayNameFormat,
  arrowColor = Colors.LIGHT_BLUE,
  monthTextColor = Colors.JAGUAR,
  dayTextColor = Colors.SEMI_TRANSPARENT_DARK_GRAY,
  dateTextColor = Colors.JAGUAR,
  calendarBackground = Colors.TRANSPARENT,
  calendarStyle,
  customStyle,
  ...days
}: Props) => {
  const isNameOnly = month === monthFormat;
  return (
    <View style={customStyle}>
      <MonthCalendar
        {...days}
        markedDates={markedDates}
        monthNames={isNameOnly ? getLocalizedMonthNames() : getLocalizedMonthNamesShort()}
        formatTitle={(name, year) => (isNameOnly ? name : monthTitle(name, year))}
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
};
