import { Platform, Text, View } from 'react-native';

import { WheelPicker } from '@/components/wheels/WheelPicker';
import { getWheelPickerKey, useStableWheelSelection } from '@/components/wheels/wheelSelection';
import { Hours24, Min, MinForZeroHr } from '@/core/constants/timeLists';
import { translations } from '@/localization/translations';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';

import { sheetLook } from './sheetLook';

/** Hours and minutes, each of two digits. */
export type Duration = { hr: string; min: string };

type WheelProps = {
  name: string;
  caption: string;
  list: readonly string[];
  value: string;
  onPick: (value: string) => void;
};

const Wheel = ({ name, caption, list, value, onPick }: WheelProps) => {
  const { selectedItem, handleItemSelected } = useStableWheelSelection(value, list);
  return (
    <View style={styles.column}>
      <Text style={sheetLook.subHeading}>{caption}</Text>
      <WheelPicker
        key={getWheelPickerKey(name, list)}
        accessibilityLabel={caption}
        data={list}
        selectedItem={selectedItem}
        onItemSelected={(index) => handleItemSelected(index, (at) => onPick(list[at] ?? value))}
        isCyclic
        itemTextSize={22}
        style={styles.wheel}
      />
    </View>
  );
};

type Props = { duration: Duration; setDuration: (duration: Duration) => void };

/** How long to wait: a minute at least. */
export const DurationPicker = ({ duration: { hr, min }, setDuration }: Props) => (
  <View style={styles.wheels}>
    <Wheel
      name="durationHr"
      caption={translations.hr}
      list={Hours24}
      value={hr}
      onPick={(hours) =>
        setDuration({ hr: hours, min: hours === '00' && min === '00' ? '01' : min })
      }
    />
    <Wheel
      name="durationMin"
      caption={translations.minutes}
      list={hr === '00' ? MinForZeroHr : Min}
      value={min}
      onPick={(minutes) => setDuration({ hr, min: minutes })}
    />
  </View>
);

const styles = ScaledSheet.create({
  wheels: { flexDirection: 'row', justifyContent: 'center', gap: 32 },
  column: { alignItems: 'center' },
  wheel: { width: moderateScale(Platform.OS === 'ios' ? 86 : 75), height: 224 },
});
