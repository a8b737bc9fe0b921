import type { ComponentProps } from 'react';
import { Platform } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { ClockWheels } from '@/components/wheels/ClockWheels';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';
import { DEFAULT_WHEEL_TIME } from '@/components/wheels/wheelTime';
import type { WheelTime } from '@/components/wheels/wheelTime';

type Props = Omit<ComponentProps<typeof ClockWheels>, 'time' | 'look' | 'style'> & {
  time?: WheelTime;
  wheelWrapperStyle?: StyleProp<ViewStyle>;
  wheelStyle?: StyleProp<ViewStyle>;
};

export const TimePicker = ({
  time = DEFAULT_WHEEL_TIME,
  wheelWrapperStyle,
  wheelStyle,
  ...wheels
}: Props) => (
  <ClockWheels
    {...wheels}
    time={time}
    look={{ itemTextSize: 18, selectedItemTextSize: 20, style: [styles.wheel, wheelStyle] }}
    style={[styles.wheels, wheelWrapperStyle]}
  />
);

const styles = ScaledSheet.create({
  wheels: { gap: '20@ms' },
  wheel: { flexShrink: 1, width: moderateScale(Platform.OS === 'ios' ? 86 : 73), height: '200@ms' },
});
