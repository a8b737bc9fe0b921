import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { font } from '@/components/text/font';
import { ValueWheel } from '@/components/wheels/ValueWheel';
import { WHEEL_MINUTE_LIST_DEBOUNCE_MS } from '@/components/wheels/wheelSelection';
import { AppConfig } from '@/core/config/AppConfig';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { useTimeout } from '@/platform/device/useTimeout';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { getMinutesListForHour, hoursWithin, resolveDurationForHour } from './durationRules';
import type { Duration } from './durationRules';

type WheelProps = {
  caption: string;
  list: readonly string[];
  value: string;
  onPick: (value: string) => void;
};

const Wheel = ({ caption, ...wheel }: WheelProps) => (
  <View style={styles.column}>
    <Text style={styles.caption}>{caption}</Text>
    <ValueWheel
      {...wheel}
      accessibilityLabel={caption}
      isCyclic={wheel.list.length > 2}
      itemTextSize={22}
      indicatorWidth={0.5}
      style={styles.wheel}
    />
  </View>
);

type Props = {
  /** The most seconds that can be picked. */
  bound: number;
  /** Just after an hour was picked its minute may lie beyond the bound: fit it before it is sent. */
  value: Duration;
  onChange: (value: Duration) => void;
};

/** Hours and minutes up to a bound. */
export const DurationWheels = ({ bound, value, onChange }: Props) => {
  // The minutes wait for the hours to rest, so that an hour passed on the way does not change them.
  const [listedHour, setListedHour] = useState(value.hr);
  const listMinutes = () => {
    setListedHour(value.hr);
    onChange(resolveDurationForHour(value, bound));
  };
  useTimeout(listMinutes, WHEEL_MINUTE_LIST_DEBOUNCE_MS, value.hr);

  return (
    <View style={styles.wheels}>
      <Wheel
        caption={translations.hr}
        list={hoursWithin(bound)}
        value={value.hr}
        onPick={(hr) => onChange({ ...value, hr })}
      />
      <View style={styles.separator} />
      <Wheel
        caption={translations.minutes}
        list={getMinutesListForHour(listedHour, bound)}
        value={value.min}
        onPick={(min) => onChange({ ...value, min })}
      />
    </View>
  );
};

const styles = ScaledSheet.create({
  wheels: { flexDirection: 'row', justifyContent: 'center', gap: '24@ms' },
  column: { alignItems: 'center', gap: 4 },
  caption: font.semiBold(14, Colors.COMET),
  wheel: { width: AppConfig.IS_IOS ? '86@ms' : '70@ms', height: '170@mvs' },
  separator: {
    width: StyleSheet.hairlineWidth,
    marginTop: '40@ms',
    marginBottom: '16@ms',
    backgroundColor: Colors.GRAY_80,
  },
});
