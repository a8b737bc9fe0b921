import { useRef, useState } from 'react';
import { Platform, Pressable, StyleSheet, Text, View } from 'react-native';
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';

import { dayNamesShorter } from '@/core/constants/weekdays';
import { monthTitle } from '@/localization/dates';
import { getLocalizedMonthNames } from '@/localization/monthNames';
import { inFont } from '@/platform/screen/scaledSizes';

import { ArrowLeft } from '../icons/ArrowLeft';
import { ArrowRight } from '../icons/ArrowRight';
import { LiveText } from '../text/LiveText';
import { addMonths, calendarDay, monthOf } from './calendarDays';
import type { CalendarDay } from './calendarDays';
import { MAX_FONT_GROWTH, wholeTheme } from './calendarTheme';
import { MonthGrid } from './MonthGrid';
import type { CalendarProps } from './MonthGrid';

type Props = CalendarProps & {
  /** A day of the month to show, today at first. The calendar follows when it changes. */
  current?: string;
  /** With the first day of the month that the person has turned to. */
  onMonthChange?: (month: CalendarDay) => void;
  /** Sunday first, whichever day the weeks begin with. */
  dayNames?: readonly string[];
  formatTitle?: (monthName: string, year: number) => string;
  style?: StyleProp<ViewStyle>;
};

const SWIPE_BEGINS = 16;
const SWIPE_TURNS = 48;

/** One month, turned by its arrows, by a swipe or by the keys. */
export const MonthCalendar = ({
  current,
  onMonthChange,
  monthNames = getLocalizedMonthNames(),
  dayNames = dayNamesShorter,
  formatTitle = monthTitle,
  theme: ownTheme,
  style,
  ...days
}: Props) => {
  const theme = wholeTheme(ownTheme);
  const [month, setMonth] = useState(() => monthOf(current));
  const [followed, setFollowed] = useState(current);
  const [keyDay, setKeyDay] = useState<string>();
  if (current !== followed) {
    setFollowed(current);
    setMonth(monthOf(current));
  }

  const turnTo = (next: string) => {
    if (next === month) return;
    setMonth(next);
    onMonthChange?.(calendarDay(next));
  };

  const followKeys = (day: string | undefined) => {
    setKeyDay(day);
    if (day) turnTo(monthOf(day));
  };

  const start = useRef({ x: 0, y: 0 });
  const noteStart = ({ nativeEvent }: GestureResponderEvent) => {
    start.current = { x: nativeEvent.pageX, y: nativeEvent.pageY };
    return false;
  };
  const isSwipe = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) =>
    Math.abs(pageX - start.current.x) > Math.max(SWIPE_BEGINS, Math.abs(pageY - start.current.y));
  const endSwipe = ({ nativeEvent }: GestureResponderEvent) => {
    const way = nativeEvent.pageX - start.current.x;
    if (Math.abs(way) >= SWIPE_TURNS) turnTo(addMonths(month, -Math.sign(way)));
  };

  const titleOf = (first: string, format: typeof monthTitle) => {
    const { month: number, year } = calendarDay(first);
    return format(monthNames[number - 1] ?? '', year);
  };

  const arrow = (step: number, Arrow: typeof ArrowLeft) => (
    <Pressable
      role="button"
      aria-label={titleOf(addMonths(month, step), monthTitle)}
      onPress={() => turnTo(addMonths(month, step))}
      style={({ pressed }) => [styles.arrow, pressed && styles.pressed]}
      testID={step < 0 ? 'previous-month' : 'next-month'}
    >
      <Arrow width={16} color={theme.arrowColor} />
    </Pressable>
  );

  const { monthColor, monthFontFamily, monthFontSize } = theme;
  const { weekdayColor, weekdayFontFamily, weekdayFontSize } = theme;
  const firstDay = days.firstDay ?? 0;

  return (
    <View
      onStartShouldSetResponderCapture={noteStart}
      onMoveShouldSetResponderCapture={isSwipe}
      // True keeps Android's scroll view from taking the swipe over.
      onResponderGrant={() => true}
      onResponderTerminationRequest={() => false}
      onResponderRelease={endSwipe}
      style={[{ backgroundColor: theme.backgroundColor }, swipeable, style]}
    >
      <View style={styles.row}>
        {arrow(-1, ArrowLeft)}
        <LiveText
          role="heading"
          style={[
            styles.centred,
            { ...inFont(monthFontFamily), color: monthColor, fontSize: monthFontSize },
          ]}
        >
          {titleOf(month, formatTitle)}
        </LiveText>
        {arrow(1, ArrowRight)}
      </View>
      {/* Each day says its weekday itself. */}
      <View aria-hidden style={[styles.row, styles.weekdays]}>
        {[...dayNames.slice(firstDay), ...dayNames.slice(0, firstDay)].map((name, place) => (
          <Text
            key={place}
            numberOfLines={1}
            maxFontSizeMultiplier={MAX_FONT_GROWTH}
            style={[
              styles.centred,
              { ...inFont(weekdayFontFamily), color: weekdayColor, fontSize: weekdayFontSize },
            ]}
          >
            {name}
          </Text>
        ))}
      </View>
      <MonthGrid {...days} month={month} theme={theme} keyDay={keyDay} onKeyDay={followKeys} />
    </View>
  );
};

const swipeable: object = Platform.OS === 'web' ? { touchAction: 'pan-y', userSelect: 'none' } : {};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  weekdays: { paddingVertical: 8 },
  centred: { flex: 1, textAlign: 'center' },
  arrow: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
});
