import { Platform, View } from 'react-native';

import { ValueWheel } from '@/components/wheels/ValueWheel';
import { AmPm, AMPM, Hours12, MINUTE_FORMATS } from '@/core/constants/timeLists';
import type { MinuteFormat } from '@/core/constants/timeLists';
import type { SlotTime } from '@/core/records/PreferredSlot';
import { translations } from '@/localization/translations';
import { ScaledSheet, verticalScale } from '@/platform/screen/scaledSizes';

export type WheelLists = { hoursList?: readonly string[]; minuteFormat?: MinuteFormat };

type Props = WheelLists & {
  /** How the two halves of the day are written. */
  format?: 'AMPM' | 'ampm';
  rollingTime: SlotTime;
  setRollingTime: (time: SlotTime) => void;
};

type WheelProps = {
  label: string;
  items: readonly string[];
  value: string;
  onPick: (item: string) => void;
};

export const WHEELS_HEIGHT = verticalScale(150);

const Wheel = ({ label, items, value, onPick }: WheelProps) => {
  const isIos = Platform.OS === 'ios';
  return (
    <ValueWheel
      accessibilityLabel={label}
      list={items}
      value={value}
      onPick={onPick}
      isCyclic={isIos}
      itemTextSize={20}
      selectedItemTextSize={isIos ? 22 : 20}
      indicatorWidth={isIos ? 0.5 : 1}
      style={styles.wheel}
    />
  );
};

/** Hour, minute and half of the day. */
export const SlotTimePicker = ({
  format = 'ampm',
  hoursList = Hours12,
  minuteFormat = 'DEFAULT',
  rollingTime,
  setRollingTime,
}: Props) => {
  const minutes = MINUTE_FORMATS[minuteFormat];
  const halves = format === 'AMPM' ? AMPM : AmPm;
  const [morning, afternoon] = halves;
  return (
    <View style={styles.row}>
      <Wheel
        label={translations.hr}
        items={hoursList}
        value={rollingTime.hr}
        onPick={(hr) => setRollingTime({ ...rollingTime, hr })}
      />
      <Wheel
        label={translations.minutes}
        items={minutes}
        value={rollingTime.min}
        onPick={(min) => setRollingTime({ ...rollingTime, min })}
      />
      <Wheel
        label={halves.join(' / ')}
        items={halves}
        value={rollingTime.ampm === 'am' ? morning : afternoon}
        onPick={(half) => setRollingTime({ ...rollingTime, ampm: half === morning ? 'am' : 'pm' })}
      />
    </View>
  );
};

const styles = ScaledSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', marginTop: 4 },
  wheel: { width: '20%', height: WHEELS_HEIGHT },
});
