import { StyleSheet } from 'react-native';

import { ClockWheels } from '@/components/wheels/ClockWheels';
import type { WheelTime } from '@/components/wheels/wheelTime';
import { am, AmPm, MINUTE_FORMATS, pm } from '@/core/constants/timeLists';

const halvesOfDay = { AMPM: AmPm, AM: [am], PM: [pm] } as const;

type Props = {
  rollingTime: WheelTime;
  setRollingTime: (time: WheelTime) => void;
  format?: keyof typeof halvesOfDay;
  minuteFormat?: 'DEFAULT' | '10_MINUTE_FORMAT';
};

export const CustomTimePicker = ({
  rollingTime,
  setRollingTime,
  format = 'AMPM',
  minuteFormat = 'DEFAULT',
}: Props) => (
  <ClockWheels
    time={rollingTime}
    setTime={setRollingTime}
    minutes={MINUTE_FORMATS[minuteFormat]}
    ampm={halvesOfDay[format]}
    look={{ itemTextSize: 20, selectedItemTextSize: 22, style: styles.wheel }}
    style={styles.row}
  />
);

const styles = StyleSheet.create({
  row: { gap: 16 },
  wheel: { width: 72 },
});
