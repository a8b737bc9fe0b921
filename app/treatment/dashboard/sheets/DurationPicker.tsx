import { Platform, View } from 'react-native';

import { DurationWheel } from '@/components/wheels/DurationWheel';
import { Hours24, Min, MinForZeroHr } from '@/core/constants/timeLists';
import { translations } from '@/localization/translations';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';

/** Hours and minutes, each of two digits. */
export type Duration = { hr: string; min: string };

type Props = { duration: Duration; setDuration: (duration: Duration) => void };

/** How long to wait: a minute at least. */
export const DurationPicker = ({ duration: { hr, min }, setDuration }: Props) => (
  <View style={styles.wheels}>
    <DurationWheel
      caption={translations.hr}
      list={Hours24}
      value={hr}
      onPick={(hours) =>
        setDuration({ hr: hours, min: hours === '00' && min === '00' ? '01' : min })
      }
      style={styles.wheel}
    />
    <DurationWheel
      caption={translations.minutes}
      list={hr === '00' ? MinForZeroHr : Min}
      value={min}
      onPick={(minutes) => setDuration({ hr, min: minutes })}
      style={styles.wheel}
    />
  </View>
);

const styles = ScaledSheet.create({
  wheels: { flexDirection: 'row', justifyContent: 'center', gap: 32 },
  wheel: { width: moderateScale(Platform.OS === 'ios' ? 86 : 75), height: 224 },
});
