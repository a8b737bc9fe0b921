import { useEffect, useRef } from 'react';
import { Platform, Pressable, StyleSheet, Text, View } from 'react-native';
import type { KeyDownEvent, ViewInstance } from 'react-native';

import { formatDate } from '@/localization/dates';
import { todayLabel } from '@/localization/monthNames';
import { inFont } from '@/platform/screen/scaledSizes';

import type { DayMark } from './calendarDays';
import { MAX_FONT_GROWTH, WEEK_HEIGHT } from './calendarTheme';
import type { MonthTheme } from './calendarTheme';

type Props = {
  day: string;
  mark?: DayMark;
  theme: MonthTheme;
  isToday: boolean;
  isOpen: boolean;
  /** The one day of its month that the Tab key stops at. */
  isTabStop: boolean;
  /** The keys have led to this day. */
  takesFocus: boolean;
  onPress?: () => void;
  onKeyDown: (event: KeyDownEvent) => void;
  onBlur: () => void;
};

const isWeb = Platform.OS === 'web';

export const DayCell = (props: Props) => {
  const { day, mark = {}, theme, isToday, isOpen, isTabStop, takesFocus } = props;
  const { onPress, onKeyDown, onBlur } = props;
  const cell = useRef<ViewInstance>(null);
  useEffect(() => {
    if (takesFocus) cell.current?.focus();
  }, [takesFocus]);

  const { selected = false, borderColor = 'transparent' } = mark;
  const dots =
    mark.dots ?? (mark.marked ? [{ key: 'dot', color: mark.dotColor ?? theme.dotColor }] : []);
  const openColor = isOpen ? theme.dayColor : theme.disabledDayColor;
  const plainColor = isToday ? theme.todayColor : openColor;
  const color = mark.textColor ?? (selected ? theme.selectedDayColor : plainColor);
  const plainGround = isToday ? theme.todayBackgroundColor : 'transparent';
  const backgroundColor = selected
    ? (mark.selectedColor ?? theme.selectedBackgroundColor)
    : plainGround;
  const label = [isToday && todayLabel(), formatDate(day, 'dddd, LL'), mark.label]
    .filter(Boolean)
    .join(', ');

  const face = (
    <View style={[styles.disc, { backgroundColor, borderColor }]}>
      <Text
        maxFontSizeMultiplier={MAX_FONT_GROWTH}
        style={{ ...inFont(theme.dayFontFamily), color, fontSize: theme.dayFontSize }}
      >
        {Number(day.slice(8))}
      </Text>
      <View style={styles.dots}>
        {dots.map(({ key, color: dotColor }) => (
          <View key={key} style={[theme.dot, styles.dot, { backgroundColor: dotColor }]} />
        ))}
      </View>
    </View>
  );
  const named = { accessible: true, 'aria-label': label, testID: `day-${day}` };

  // A browser reads the label of no element without a role.
  if (!onPress)
    return (
      <View {...named} role={isWeb ? 'img' : undefined} style={styles.cell}>
        {face}
      </View>
    );

  return (
    <Pressable
      ref={cell}
      {...named}
      role="button"
      disabled={!isOpen}
      onPress={onPress}
      {...(isWeb
        ? { 'aria-pressed': selected, tabIndex: isTabStop ? 0 : -1, onKeyDown, onBlur }
        : { 'aria-selected': selected })}
      style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
    >
      {face}
    </Pressable>
  );
};

const DISC = 38;

const styles = StyleSheet.create({
  cell: { flex: 1, height: WEEK_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  disc: {
    width: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DISC / 2,
    borderWidth: 1,
  },
  dots: { position: 'absolute', bottom: 2, flexDirection: 'row', gap: 2 },
  dot: { borderWidth: 0 },
});
