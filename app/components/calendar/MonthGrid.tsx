import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { KeyDownEvent } from 'react-native';

import { today } from '@/core/time/days';

import { calendarDay, dayAfterKey, isDayOpen, weeksOf } from './calendarDays';
import type { CalendarDay, DayRules } from './calendarDays';
import type { MonthTheme } from './calendarTheme';
import { DayCell } from './DayCell';

export type CalendarProps = DayRules & {
  /** Without it the days are only shown. */
  onDayPress?: (day: CalendarDay) => void;
  /** January first. The interface language's, where none are given. */
  monthNames?: readonly string[];
  theme?: Partial<MonthTheme>;
};

type Props = Omit<CalendarProps, 'theme' | 'monthNames'> & {
  month: string;
  theme: MonthTheme;
  /** The day that the keys have led to, while it holds the focus. It may lie in another month. */
  keyDay?: string;
  onKeyDay: (day: string | undefined) => void;
};

/** Drawn anew only when its props change: a list of months would draw them all at each step of a scroll. */
export const MonthGrid = memo(function MonthGrid(props: Props) {
  const { month, theme, keyDay, onKeyDay, onDayPress, ...rules } = props;
  const weeks = weeksOf(month, rules.firstDay);
  const now = today();
  const open = weeks.flat().filter((day) => day !== undefined && isDayOpen(day, rules));
  const selected = open.find((day) => day && rules.markedDates?.[day]?.selected);
  const tabStop = [keyDay, selected, now].find((day) => open.includes(day)) ?? open[0];

  const followKey = (day: string, event: KeyDownEvent) => {
    const next = dayAfterKey(day, event.nativeEvent.key, rules);
    if (!next) return;
    event.preventDefault();
    onKeyDay(next);
  };

  return weeks.map((week, row) => (
    <View key={row} style={styles.week}>
      {week.map((day, place) =>
        day ? (
          <DayCell
            key={day}
            day={day}
            mark={rules.markedDates?.[day]}
            theme={theme}
            isToday={day === now}
            isOpen={open.includes(day)}
            isTabStop={day === tabStop}
            takesFocus={day === keyDay}
            onPress={onDayPress && (() => onDayPress(calendarDay(day)))}
            onKeyDown={(event) => followKey(day, event)}
            onBlur={() => day === keyDay && onKeyDay(undefined)}
          />
        ) : (
          <View key={place} style={styles.empty} />
        ),
      )}
    </View>
  ));
});

const styles = StyleSheet.create({ week: { flexDirection: 'row' }, empty: { flex: 1 } });
