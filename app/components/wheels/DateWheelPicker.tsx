import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { getLocalizedMonthNamesShort } from '@/localization/monthNames';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import {
  dateChoices,
  datePartNames,
  partsInOrder,
  withDatePart,
  withinBounds,
} from './dateChoices';
import type { DateBounds, DatePart } from './dateChoices';
import { WheelPicker } from './WheelPicker';

type Props = DateBounds & {
  date: Date;
  /** Receives the day on the wheels, at the time of day of `date`. */
  onDateChange: (date: Date) => void;
  style?: StyleProp<ViewStyle>;
};

/** Three wheels for a day, of which only those within the bounds can be chosen. */
export const DateWheelPicker = ({ date, onDateChange, earliest, latest, style }: Props) => {
  const bounds = { earliest, latest };
  const shown = withinBounds(date, bounds);
  const choices = dateChoices(shown, bounds);
  const months = getLocalizedMonthNamesShort();
  const values = { day: shown.getDate(), month: shown.getMonth(), year: shown.getFullYear() };
  const textOf = (part: DatePart, value: number) =>
    part === 'month' ? (months[value] ?? '') : String(value);
  const names = datePartNames();

  return (
    <View style={[styles.row, style]}>
      {partsInOrder().map((part) => (
        <WheelPicker
          key={part}
          data={choices[part].map((value) => textOf(part, value))}
          selectedItem={choices[part].indexOf(values[part])}
          onItemSelected={(index) => {
            const value = choices[part][index];
            if (value !== undefined) onDateChange(withDatePart(shown, part, value, bounds));
          }}
          accessibilityLabel={names[part]}
          indicatorWidth={0.5}
          style={[styles.wheel, styles[part]]}
        />
      ))}
    </View>
  );
};

const styles = ScaledSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: '10@ms' },
  wheel: { height: '180@mvs' },
  day: { width: '44@ms' },
  // "Tháng 12" and "กุมภาพันธ์", also in large letters.
  month: { width: '140@ms' },
  year: { width: '80@ms' },
});
