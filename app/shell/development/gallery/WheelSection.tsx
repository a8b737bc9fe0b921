import { useState } from 'react';
import { View } from 'react-native';

import { DateWheelPicker } from '@/components/wheels/DateWheelPicker';
import { WheelPicker } from '@/components/wheels/WheelPicker';
import { useStableWheelSelection } from '@/components/wheels/wheelSelection';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { Note, Sample, Section } from './Section';

const twoDigits = (count: number) =>
  Array.from({ length: count }, (_, index) => String(index).padStart(2, '0'));
const hours = twoDigits(24);
const minutes = twoDigits(60);
const halves = ['am', 'pm'];

export const WheelSection = () => {
  const [hour, setHour] = useState('08');
  const [minute, setMinute] = useState('30');
  const [half, setHalf] = useState('am');
  const [date, setDate] = useState(() => new Date(2025, 0, 31));
  const hourWheel = useStableWheelSelection(hour, hours);
  const minuteWheel = useStableWheelSelection(minute, minutes);

  return (
    <Section title="Wheels">
      <Sample label="Turned by finger, mouse, mouse wheel and arrow keys">
        <View style={styles.row}>
          <WheelPicker
            isCyclic
            data={hours}
            selectedItem={hourWheel.selectedItem}
            onItemSelected={(index) =>
              hourWheel.handleItemSelected(index, (to) => setHour(hours[to] ?? hour))
            }
            itemTextSize={22}
            indicatorWidth={0.5}
            accessibilityLabel={translations.hr}
            style={styles.wheel}
          />
          <WheelPicker
            isCyclic
            data={minutes}
            selectedItem={minuteWheel.selectedItem}
            onItemSelected={(index) =>
              minuteWheel.handleItemSelected(index, (to) => setMinute(minutes[to] ?? minute))
            }
            itemTextSize={22}
            indicatorWidth={0.5}
            accessibilityLabel={translations.minutes}
            style={styles.wheel}
          />
          <WheelPicker
            data={halves}
            selectedItem={halves.indexOf(half)}
            onItemSelected={(index) => setHalf(halves[index] ?? half)}
            itemTextSize={18}
            selectedItemTextSize={20}
            indicatorWidth={0.5}
            accessibilityLabel="am, pm"
            style={styles.wheel}
          />
        </View>
        <Note>{`Picked ${hour}:${minute} ${half}`}</Note>
      </Sample>
      <Sample label="Days from 20 November 2024 to 5 March 2025">
        <DateWheelPicker
          date={date}
          onDateChange={setDate}
          earliest={new Date(2024, 10, 20)}
          latest={new Date(2025, 2, 5)}
        />
        <Note>{date.toDateString()}</Note>
      </Sample>
    </Section>
  );
};

const styles = ScaledSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: '16@ms' },
  wheel: { width: '80@ms', height: '170@mvs' },
});
