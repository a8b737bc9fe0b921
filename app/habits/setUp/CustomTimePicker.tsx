import { StyleSheet, View } from 'react-native';

import { ValueWheel } from '@/components/wheels/ValueWheel';
import { am, AmPm, Hours12, MINUTE_FORMATS, pm } from '@/core/constants/timeLists';
import { translations } from '@/localization/translations';

import type { TimeValue } from '../reminders/timeValues';

const halvesOfDay = { AMPM: AmPm, AM: [am], PM: [pm] } as const;

type Props = {
  rollingTime: TimeValue;
  setRollingTime: (time: TimeValue) => void;
  format?: keyof typeof halvesOfDay;
  minuteFormat?: 'DEFAULT' | '10_MINUTE_FORMAT';
};

export const CustomTimePicker = ({
  rollingTime,
  setRollingTime,
  format = 'AMPM',
  minuteFormat = 'DEFAULT',
}: Props) => {
  const look = {
    itemTextSize: 20,
    selectedItemTextSize: 22,
    indicatorWidth: 0.5,
    style: styles.wheel,
  };
  return (
    <View style={styles.row}>
      <ValueWheel
        {...look}
        isCyclic
        accessibilityLabel={translations.hr}
        list={Hours12}
        value={rollingTime.hr}
        onPick={(hr) => setRollingTime({ ...rollingTime, hr })}
      />
      <ValueWheel
        {...look}
        isCyclic
        accessibilityLabel={translations.minutes}
        list={MINUTE_FORMATS[minuteFormat]}
        value={rollingTime.min}
        onPick={(min) => setRollingTime({ ...rollingTime, min })}
      />
      <ValueWheel<TimeValue['ampm']>
        {...look}
        accessibilityLabel={AmPm.join('/')}
        list={halvesOfDay[format]}
        value={rollingTime.ampm}
        onPick={(ampm) => setRollingTime({ ...rollingTime, ampm })}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
  wheel: { width: 72 },
});
