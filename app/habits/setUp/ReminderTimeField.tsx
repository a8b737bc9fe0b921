import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CustomBottomSheet } from '@/components/dialogs/CustomBottomSheet';
import { sheetFrame } from '@/components/dialogs/Sheet';
import { SheetHandle } from '@/components/dialogs/SheetHandle';
import { SheetHeader } from '@/components/dialogs/SheetHeader';
import { typography } from '@/components/text/typography';
import type { WheelTime } from '@/components/wheels/wheelTime';
import { formatTime } from '@/components/wheels/wheelTime';
import { am, pm } from '@/core/constants/timeLists';
import { useBack } from '@/core/navigation/useBack';
import { translations } from '@/localization/translations';

import type { DayPart } from '../reminders/reminderPlan';
import { RowButton } from '../RowButton';
import { CustomTimePicker } from './CustomTimePicker';

const parts = {
  morning: {
    title: 'set_am_alarm',
    question: 'tell_us_morning',
    format: 'AM',
    suggestion: { hr: '07', min: '00', ampm: am },
  },
  evening: {
    title: 'set_pm_alarm',
    question: 'tell_us_evening',
    format: 'PM',
    suggestion: { hr: '08', min: '00', ampm: pm },
  },
} as const;

type Props = { part: DayPart; confirmed?: WheelTime; onConfirm: (time: WheelTime) => void };

/** Going back closes the sheet as its handle does, although the backdrop does not. */
const Handle = ({ onClose }: { onClose: () => void }) => {
  useBack(onClose);
  return <SheetHandle onPress={onClose} />;
};

/** One reminder's button and sheet. The wheels stay where they were left, saved or not. */
export const ReminderTimeField = ({ part, confirmed, onConfirm }: Props) => {
  const { bottom } = useSafeAreaInsets();
  const { title, question, format, suggestion } = parts[part];
  const [isOpen, setIsOpen] = useState(false);
  const [turnedTo, setTurnedTo] = useState<WheelTime>();
  const rollingTime = turnedTo ?? confirmed ?? suggestion;
  const label = confirmed ? formatTime(confirmed) : translations.set_alarm;

  const save = () => {
    onConfirm(rollingTime);
    setIsOpen(false);
  };

  return (
    <View>
      <Text style={typography.body}>{translations[title]}</Text>
      <View style={styles.button}>
        <RowButton
          text={label}
          accessibilityLabel={`${translations[title]}: ${label}`}
          isBlue={confirmed !== undefined}
          onPress={() => setIsOpen(true)}
        />
      </View>
      <CustomBottomSheet
        isVisible={isOpen}
        swipeDirection={null}
        customStyle={[styles.sheet, { paddingBottom: bottom + 24 }]}
      >
        <Handle onClose={() => setIsOpen(false)} />
        <SheetHeader title={translations[title]} onSave={save} />
        <Text style={[typography.small, typography.centred]}>{translations[question]}</Text>
        <CustomTimePicker format={format} rollingTime={rollingTime} setRollingTime={setTurnedTo} />
      </CustomBottomSheet>
    </View>
  );
};

const styles = StyleSheet.create({
  button: { flexDirection: 'row', marginTop: 8 },
  sheet: { ...sheetFrame, minHeight: '40%', justifyContent: 'space-evenly', paddingHorizontal: 20 },
});
