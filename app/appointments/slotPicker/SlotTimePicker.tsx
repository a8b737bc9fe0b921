import { Platform, View } from 'react-native';

import { WheelPicker } from '@/components/wheels/WheelPicker';
import { getWheelPickerKey, useStableWheelSelection } from '@/components/wheels/wheelSelection';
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
  const { selectedItem, handleItemSelected } = useStableWheelSelection(value, items);
  const isIos = Platform.OS === 'ios';
  return (
    <WheelPicker
      accessibilityLabel={label}
      data={items}
      selectedItem={selectedItem}
      onItemSelected={(index) =>
        handleItemSelected(index, (picked) => onPick(items[picked] ?? value))
      }
      isCyclic={isIos && items.length > 2}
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
        key={getWheelPickerKey('timePicker-hr', hoursList)}
        label={translations.hr}
        items={hoursList}
        value={rollingTime.hr}
        onPick={(hr) => setRollingTime({ ...rollingTime, hr })}
      />
      <Wheel
        key={getWheelPickerKey('timePicker-min', minutes)}
        label={translations.minutes}
        items={minutes}
        value={rollingTime.min}
        onPick={(min) => setRollingTime({ ...rollingTime, min })}
      />
      <Wheel
        key={getWheelPickerKey('timePicker-ampm', halves)}
        label={halves.join(' / ')}
        items={halves}
        value={rollingTime.ampm === 'am' ? morning : afternoon}
        onPick={(half) => setRollingTime({ ...rollingTime, ampm: half === morning ? 'am' : 'pm' })}
      />
    </View>
  );
};

const styles = ScaledSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  wheel: { width: '20%', height: WHEELS_HEIGHT },
});
