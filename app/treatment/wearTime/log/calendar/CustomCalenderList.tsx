import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo } from 'react';
import { Text, View } from 'react-native';

import type { CalendarDay, DayMark } from '@/components/calendar/calendarDays';
import { MAX_FONT_GROWTH } from '@/components/calendar/calendarTheme';
import type { MonthTheme } from '@/components/calendar/calendarTheme';
import { MonthList } from '@/components/calendar/MonthList';
import { GradientSurface } from '@/components/layout/GradientSurface';
import { typography } from '@/components/text/typography';
import { userSwitched } from '@/core/constants/calendarLook';
import type { CalendarDot, CalendarMarks } from '@/core/constants/calendarLook';
import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { isoWeekShortNames } from '@/core/constants/weekdays';
import dayjs from '@/localization/dayjs';
import { getLocalizedMonthNamesShort } from '@/localization/monthNames';
import { translations } from '@/localization/translations';
import { bugReports } from '@/platform/outside/bugReports/bugReports';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';

const WEEKDAYS_HEIGHT = moderateScale(32);
const MONTH_TITLE_HEIGHT = 60;

type Props = {
  dotedDates: CalendarMarks;
  /** A day's mark here takes the place of its dots. */
  markedDates: Readonly<Record<string, DayMark>>;
  initialDate: string;
  minDate?: string;
  maxDate: string;
  /** The list reaches three months further back. */
  pastScrollRange?: number;
  onDayPress?: (day: CalendarDay) => void;
  onChangeMonth?: (months: CalendarDay[]) => void;
  /** The guide shows it as a picture. */
  showGuide?: boolean;
};

const theme: Partial<MonthTheme> = {
  backgroundColor: Colors.TRANSPARENT,
  dayFontSize: 16,
  dayColor: Colors.JAGUAR,
  disabledDayColor: Colors.JAGUAR,
  todayColor: Colors.JAGUAR,
  dot: { width: 6, height: 6, borderRadius: 3, borderWidth: 0 },
};

const meaningOf = ({ key }: CalendarDot) =>
  key === userSwitched.key ? translations.switched : `22 ${translations.hours}`;

/** The name stands above the month's first day, and in January the year above that. */
const renderTitle = ({ dateString, month, year }: CalendarDay, name: string) => {
  const before = dayjs(dateString).isoWeekday() - 1;
  return (
    <View
      accessible
      role="heading"
      aria-label={`${name} ${year}`}
      style={[styles.title, before > 4 ? styles.towardsEnd : styles.towardsStart]}
    >
      {[month === 1 && year, name].filter(Boolean).map((line) => (
        <Text
          key={String(line)}
          maxFontSizeMultiplier={MAX_FONT_GROWTH}
          style={[
            styles.month,
            // A name that is wider than a day grows away from the nearer edge.
            before > 4
              ? { marginRight: `${((6 - before) * 100) / 7}%` }
              : { marginLeft: `${(before * 100) / 7}%` },
          ]}
        >
          {line}
        </Text>
      ))}
    </View>
  );
};

/** The months of the treatment, with a dot for each day of 22 hours and for each switch. */
export const CustomCalenderList = ({
  dotedDates,
  markedDates,
  pastScrollRange = 3,
  onChangeMonth,
  showGuide = false,
  ...days
}: Props) => {
  useFocusEffect(useCallback(() => bugReports.setScreen('Wear Time Calendar'), []));
  const marks = useMemo(() => {
    const dotted = Object.entries(dotedDates).map(([date, { dots }]): [string, DayMark] => [
      date,
      { dots, label: dots.map(meaningOf).join(', ') },
    ]);
    return { ...Object.fromEntries(dotted), ...markedDates };
  }, [dotedDates, markedDates]);

  return (
    <View style={[styles.calendar, showGuide && styles.untouchable]}>
      <GradientSurface
        colors={[Colors.WHITE, showGuide ? Colors.WHITE : Colors.ASH_GRAY]}
        style={styles.weekdays}
      >
        {isoWeekShortNames.map((letter, place) => (
          <Text
            key={place}
            aria-hidden
            maxFontSizeMultiplier={MAX_FONT_GROWTH}
            style={styles.weekday}
          >
            {letter}
          </Text>
        ))}
      </GradientSurface>
      <MonthList
        {...days}
        markedDates={marks}
        pastMonths={pastScrollRange + 3}
        futureMonths={Math.max(24, dayjs(days.maxDate).diff(days.initialDate, 'month') + 1)}
        firstDay={1}
        monthNames={getLocalizedMonthNamesShort()}
        renderTitle={renderTitle}
        titleHeight={MONTH_TITLE_HEIGHT}
        theme={theme}
        onVisibleMonthsChange={onChangeMonth}
        style={styles.months}
      />
    </View>
  );
};

const styles = ScaledSheet.create({
  calendar: { flex: 1 },
  untouchable: { pointerEvents: 'none' },
  weekdays: {
    flexDirection: 'row',
    alignItems: 'center',
    height: WEEKDAYS_HEIGHT,
    paddingHorizontal: 8,
    borderBottomWidth: 1,
    borderBottomColor: Colors.GRAY_92,
  },
  weekday: {
    ...typography.captionStrong,
    flex: 1,
    textAlign: 'center',
    color: Colors.COMET,
  },
  months: { marginHorizontal: 8 },
  title: { paddingBottom: 4 },
  towardsStart: { alignItems: 'flex-start' },
  towardsEnd: { alignItems: 'flex-end' },
  month: {
    minWidth: `${100 / 7}%`,
    fontFamily: fonts.PRIMARY_FONT_BOLD,
    fontSize: 16,
    lineHeight: 21,
    textAlign: 'center',
    color: Colors.JAGUAR,
  },
});
