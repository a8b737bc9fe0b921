import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { NextArrowIcon } from '@/components/icons/NextArrowIcon';
import { typography } from '@/components/text/typography';
import type { WheelTime } from '@/components/wheels/wheelTime';
import { Colors } from '@/core/constants/Colors';
import { navigateTo } from '@/core/navigation/navigationService';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useSend } from '@/core/requests/useSend';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';

import { readStoredTime, timeValueOf, todayAt } from '../reminders/timeValues';
import { fetchHabits } from '../requests';
import { RowButton } from '../RowButton';
import { SetUpFrame } from '../SetUpFrame';
import { ReminderTimeField } from './ReminderTimeField';
import { saveReminders } from './saveReminders';

/** The time from the profile, until the person confirms another. */
const useReminderTime = (stored: string | null | undefined) => {
  const [chosen, setChosen] = useState<WheelTime>();
  const date = readStoredTime(stored);
  return [chosen ?? (date && timeValueOf(date)), setChosen] as const;
};

/** The last step of setting habits up, and where the two times are changed later. */
export const HabitReminder = ({ navigation, route: { params } }: ScreenProps<'HabitReminder'>) => {
  const user = useAppSelector((state) => state.auth.user);
  const [morning, setMorning] = useReminderTime(user.habitReminderTimeAM);
  const [evening, setEvening] = useReminderTime(user.habitReminderTimePM);
  const { send, isSending } = useSend();
  const hasBoth = Boolean(morning && evening);

  const save = () => {
    if (!morning || !evening) return;
    const id = user.sentId ?? user.id ?? '';
    void send(() => saveReminders(id, params, todayAt(morning), todayAt(evening)), {
      leadOn: () => navigateTo('MyHabits', { comingFrom: params.comingFrom, reminderData: false }),
      // Back there already, they would still see the habits of before.
      tellElsewhere: () => fetchHabits(),
    });
  };

  return (
    <SetUpFrame title={translations.get_started} isLoading={isSending}>
      <Text accessibilityRole="header" style={typography.heading}>
        {translations.choose_when_to_be_reminded}
      </Text>
      <ReminderTimeField part="morning" confirmed={morning} onConfirm={setMorning} />
      <ReminderTimeField part="evening" confirmed={evening} onConfirm={setEvening} />
      <View style={styles.buttons}>
        <RowButton text={translations.big_back} onPress={() => navigation.goBack()} />
        <RowButton
          accessibilityLabel={translations.next}
          svgIcon={<NextArrowIcon color={hasBoth ? Colors.WHITE : Colors.GRAY_40} />}
          isBlue={hasBoth}
          disabled={!hasBoth}
          onPress={save}
        />
      </View>
    </SetUpFrame>
  );
};

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', gap: 12, marginTop: 'auto' } });
