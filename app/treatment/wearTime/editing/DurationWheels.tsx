import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DurationWheel } from '@/components/wheels/DurationWheel';
import { WHEEL_MINUTE_LIST_DEBOUNCE_MS } from '@/components/wheels/wheelSelection';
import { AppConfig } from '@/core/config/AppConfig';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { useTimeout } from '@/platform/device/useTimeout';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { getMinutesListForHour, hoursWithin, resolveDurationForHour } from './durationRules';
import type { Duration } from './durationRules';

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
      <DurationWheel
        caption={translations.hr}
        list={hoursWithin(bound)}
        value={value.hr}
        onPick={(hr) => onChange({ ...value, hr })}
        style={styles.wheel}
      />
      <View style={styles.separator} />
      <DurationWheel
        caption={translations.minutes}
        list={getMinutesListForHour(listedHour, bound)}
        value={value.min}
        onPick={(min) => onChange({ ...value, min })}
        style={styles.wheel}
      />
    </View>
  );
};

const styles = ScaledSheet.create({
  wheels: { flexDirection: 'row', justifyContent: 'center', gap: '24@ms' },
  wheel: { width: AppConfig.IS_IOS ? '86@ms' : '70@ms', height: '170@mvs' },
  separator: {
    width: StyleSheet.hairlineWidth,
    marginTop: '40@ms',
    marginBottom: '16@ms',
    backgroundColor: Colors.GRAY_80,
  },
});
