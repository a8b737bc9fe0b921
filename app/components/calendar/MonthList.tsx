import { useCallback, useEffect, useEffectEvent, useMemo, useState } from 'react';
import type { ReactNode } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { monthTitle } from '@/localization/dates';
import { getLocalizedMonthNames } from '@/localization/monthNames';
import { inFont } from '@/platform/screen/scaledSizes';

import { addMonths, calendarDay, monthOf, weeksOf } from './calendarDays';
import type { CalendarDay } from './calendarDays';
import { MAX_FONT_GROWTH, WEEK_HEIGHT, wholeTheme } from './calendarTheme';
import { MonthGrid } from './MonthGrid';
import type { CalendarProps } from './MonthGrid';

type Props = CalendarProps & {
  /** A day of the month that the list opens at, today's where it is empty. */
  initialDate?: string;
  /** How many months the list reaches before and after that one. */
  pastMonths: number;
  futureMonths: number;
  /** With their first days; also once when the list opens. */
  onVisibleMonthsChange?: (months: CalendarDay[]) => void;
  /** Stands above a month, in a box of `titleHeight`. */
  renderTitle?: (month: CalendarDay, monthName: string) => ReactNode;
  titleHeight?: number;
  style?: StyleProp<ViewStyle>;
};

type Row = { month: string; index: number; offset: number; length: number };

const rowsOf = (first: string, count: number, titleHeight: number, firstDay?: number) => {
  const rows: Row[] = [];
  for (let index = 0, offset = 0; index < count; index += 1) {
    const month = addMonths(first, index);
    const length = titleHeight + weeksOf(month, firstDay).length * WEEK_HEIGHT;
    rows.push({ month, index, offset, length });
    offset += length;
  }
  return rows;
};

/** Months under one another, without a row of day names. It fills a parent of bounded height. */
export const MonthList = (props: Props) => (
  <Months key={`${monthOf(props.initialDate)} ${props.pastMonths}`} {...props} />
);

const Months = ({
  initialDate,
  pastMonths,
  futureMonths,
  onVisibleMonthsChange,
  monthNames = getLocalizedMonthNames(),
  renderTitle,
  titleHeight = 48,
  theme: ownTheme,
  style,
  ...days
}: Props) => {
  const theme = useMemo(() => wholeTheme(ownTheme), [ownTheme]);
  const opening = monthOf(initialDate);
  const past = Math.max(0, pastMonths);
  const rows = useMemo(
    () => rowsOf(addMonths(opening, -past), past + 1 + futureMonths, titleHeight, days.firstDay),
    [opening, past, futureMonths, titleHeight, days.firstDay],
  );

  const [keyDay, setKeyDay] = useState<string>();
  const followKeys = useCallback(
    (day: string | undefined) => {
      if (!day || rows.some(({ month }) => month === monthOf(day))) setKeyDay(day);
    },
    [rows],
  );

  // The list refuses a listener that changes, so the host's is called from an effect.
  const [visible, setVisible] = useState<string[]>([]);
  const noteVisible = useCallback(({ viewableItems }: { viewableItems: { item: Row }[] }) => {
    if (viewableItems.length > 0) setVisible(viewableItems.map(({ item }) => item.month));
  }, []);
  const hasOpened = visible.length > 0;
  const report = useEffectEvent((months: string[]) =>
    onVisibleMonthsChange?.(months.map(calendarDay)),
  );
  useEffect(() => {
    if (visible.length > 0) report(visible);
  }, [visible]);

  const titleOf = (first: CalendarDay) => {
    const name = monthNames[first.month - 1] ?? '';
    if (renderTitle) return renderTitle(first, name);
    const { monthColor: color, monthFontFamily, monthFontSize: fontSize } = theme;
    return (
      <Text
        role="heading"
        maxFontSizeMultiplier={MAX_FONT_GROWTH}
        style={[styles.name, { ...inFont(monthFontFamily), color, fontSize }]}
      >
        {monthTitle(name, first.year)}
      </Text>
    );
  };

  return (
    <FlatList
      data={rows}
      keyExtractor={({ month }) => month}
      getItemLayout={(_, index) => rows[index] ?? { index, offset: 0, length: 0 }}
      // While it has a place to open at, the browser's list draws nothing at its very top.
      initialScrollIndex={hasOpened ? undefined : past}
      initialNumToRender={3}
      maxToRenderPerBatch={2}
      windowSize={5}
      showsVerticalScrollIndicator={false}
      onViewableItemsChanged={noteVisible}
      renderItem={({ item: { month } }) => (
        <View>
          <View style={[styles.title, { height: titleHeight }]}>{titleOf(calendarDay(month))}</View>
          <MonthGrid {...days} month={month} theme={theme} keyDay={keyDay} onKeyDay={followKeys} />
        </View>
      )}
      style={[{ backgroundColor: theme.backgroundColor }, style]}
      testID="month-list"
    />
  );
};

const styles = StyleSheet.create({
  title: { justifyContent: 'flex-end' },
  name: { paddingHorizontal: 16, paddingBottom: 8 },
});
