import { Platform, Text, View } from 'react-native';

import { ValueWheel } from '@/components/wheels/ValueWheel';
import { Hours24, Min, MinForZeroHr } from '@/core/constants/timeLists';
import { translations } from '@/localization/translations';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';

import { sheetLook } from './sheetLook';

/** Hours and minutes, each of two digits. */
export type Duration = { hr: string; min: string };

type WheelProps = {
  caption: string;
  list: readonly string[];
  value: string;
  onPick: (value: string) => void;
};

const Wheel = ({ caption, ...wheel }: WheelProps) => (
  <View style={styles.column}>
    <Text style={sheetLook.subHeading}>{caption}</Text>
    <ValueWheel
      {...wheel}
      accessibilityLabel={caption}
      isCyclic
      itemTextSize={22}
      style={styles.wheel}
    />
  </View>
);

type Props = { duration: Duration; setDuration: (duration: Duration) => void };

/** How long to wait: a minute at least. */
export const DurationPicker = ({ duration: { hr, min }, setDuration }: Props) => (
  <View style={styles.wheels}>
    <Wheel
      caption={translations.hr}
      list={Hours24}
      value={hr}
      onPick={(hours) =>
        setDuration({ hr: hours, min: hours === '00' && min === '00' ? '01' : min })
      }
    />
    <Wheel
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
