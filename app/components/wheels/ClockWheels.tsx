import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { AmPm, Hours12, Min } from '@/core/constants/timeLists';
import { translations } from '@/localization/translations';

import { ValueWheel } from './ValueWheel';
import type { WheelTime } from './wheelTime';

type Props = {
  time: WheelTime;
  /** Receives the whole time after each pick. */
  setTime: (time: WheelTime) => void;
  /** What each wheel offers. */
  hours?: readonly string[];
  minutes?: readonly string[];
  ampm?: readonly WheelTime['ampm'][];
  look: Pick<ComponentProps<typeof ValueWheel>, 'itemTextSize' | 'selectedItemTextSize' | 'style'>;
  style?: StyleProp<ViewStyle>;
};

export const ClockWheels = ({
  time,
  setTime,
  hours = Hours12,
  minutes = Min,
  ampm = AmPm,
  look,
  style,
}: Props) => {
  const wheel = { ...look, indicatorWidth: 0.5 };
  return (
    <View style={[styles.row, style]}>
      <ValueWheel
        {...wheel}
        accessibilityLabel={translations.hr}
        isCyclic
        list={hours}
        value={time.hr}
        onPick={(hr) => setTime({ ...time, hr })}
      />
      <ValueWheel
        {...wheel}
        accessibilityLabel={translations.minutes}
        isCyclic
        list={minutes}
        value={time.min}
        onPick={(min) => setTime({ ...time, min })}
      />
      <ValueWheel
        {...wheel}
        accessibilityLabel={AmPm.join('/')}
        list={ampm}
        value={time.ampm}
        onPick={(half) => setTime({ ...time, ampm: half })}
      />
    </View>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'center' } });
