import { Platform, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { ValueWheel } from '@/components/wheels/ValueWheel';
import { AmPm, Hours12, Min } from '@/core/constants/timeLists';
import { translations } from '@/localization/translations';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';

import { DEFAULT_WHEEL_TIME } from './wheelTime';
import type { WheelTime } from './wheelTime';

type Props = {
  time?: WheelTime;
  /** Receives the whole time after each pick. */
  setTime: (time: WheelTime) => void;
  /** What each wheel offers. */
  hours?: readonly string[];
  minutes?: readonly string[];
  ampm?: readonly WheelTime['ampm'][];
  wheelWrapperStyle?: StyleProp<ViewStyle>;
  wheelStyle?: StyleProp<ViewStyle>;
};

export const TimePicker = ({
  time = DEFAULT_WHEEL_TIME,
  setTime,
  hours = Hours12,
  minutes = Min,
  ampm = AmPm,
  wheelWrapperStyle,
  wheelStyle,
}: Props) => {
  const look = {
    itemTextSize: 18,
    selectedItemTextSize: 20,
    indicatorWidth: 0.5,
    style: [styles.wheel, wheelStyle],
  };
  return (
    <View style={[styles.wheels, wheelWrapperStyle]}>
      <ValueWheel
        {...look}
        accessibilityLabel={translations.hr}
        isCyclic={hours.length > 1}
        list={hours}
        value={time.hr}
        onPick={(hr) => setTime({ ...time, hr })}
      />
      <ValueWheel
        {...look}
        accessibilityLabel={translations.minutes}
        isCyclic={minutes.length > 1}
        list={minutes}
        value={time.min}
        onPick={(min) => setTime({ ...time, min })}
      />
      <ValueWheel
        {...look}
        accessibilityLabel={AmPm.join('/')}
        list={ampm}
        value={time.ampm}
        onPick={(half) => setTime({ ...time, ampm: half })}
      />
    </View>
  );
};

const styles = ScaledSheet.create({
  wheels: { flexDirection: 'row', justifyContent: 'center', gap: '20@ms' },
  wheel: { flexShrink: 1, width: moderateScale(Platform.OS === 'ios' ? 86 : 73), height: '200@ms' },
});
