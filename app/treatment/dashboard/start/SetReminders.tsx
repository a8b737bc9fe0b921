import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { cardOutline } from '@/components/layout/cardOutline';
import { Page } from '@/components/layout/Page';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Colors } from '@/core/constants/Colors';
import { reminderDaysOptions } from '@/core/constants/kinds';
import { navigateTo } from '@/core/navigation/navigationService';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import type { Id } from '@/core/records/Id';
import { getMyTreatment } from '@/core/requests/CoreApi';
import { useSend } from '@/core/requests/useSend';
import { useAppSelector } from '@/core/store/hooks';
import { today } from '@/core/time/days';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { clockTextOf, DEFAULT_WHEEL_TIME, readWheelText } from '@/components/wheels/wheelTime';
import type { WheelTime } from '@/components/wheels/wheelTime';

import { TimePicker } from '../pickers/TimePicker';
import { startLook } from './startLook';
import { setSwitchReminder } from './startRequests';
import type { ReminderDay } from './startRequests';
import { useLeaveOnceStarted } from './useLeaveOnceStarted';

const { sameDay, dayBefore } = reminderDaysOptions;

const daysOf = (setting: string | undefined) =>
  [sameDay, dayBefore].filter((day) => setting === day || setting === 'BOTH');

const saveReminder = (treatmentId: Id, days: readonly ReminderDay[], time: WheelTime) => {
  logEvent(events.switch_reminder_set.id, {
    day: days.length === 2 ? 'same and before' : (days[0]?.toLowerCase() ?? ''),
    hour_set: time.hr,
    min_set: time.min,
    am_pm: time.ampm,
  });
  // Despite its "Z" this is the time on the patient's own clock, and the inbox reads it back so.
  const written = `${today()}T${clockTextOf(time)}:00Z`;
  return setSwitchReminder({ days, time: written, treatmentId });
};

const openFirstPhoto = () =>
  navigateTo('TMCapturePhoto', {
    subHeading: translations.take_photo_to_mark_start,
    comingFrom: 'onBoarding',
    imageCaption: translations.use_the_guide,
  });

/** When the server reminds of a switch: set at the start, and changed from the inbox. */
export const SetReminders = ({ route }: ScreenProps<'SetReminders'>) => {
  const { comingFrom, reminderDay, reminderTime } = route.params ?? {};
  const treatmentId = useAppSelector(({ auth }) => auth.treatment?.id) ?? '';
  const [days, setDays] = useState(() => daysOf(reminderDay));
  const [time, setTime] = useState(() => readWheelText(reminderTime) ?? DEFAULT_WHEEL_TIME);
  const { send, isSending } = useSend();
  useLeaveOnceStarted(isSending || comingFrom === 'Notifications' ? undefined : 'SET');

  const handleNext = () =>
    send(() => saveReminder(treatmentId, days, time), {
      leadOn: comingFrom === 'Notifications' ? () => navigateTo(comingFrom) : openFirstPhoto,
      // The start goes on with the step after this.
      tellElsewhere: getMyTreatment,
    });

  const chip = (day: ReminderDay, label: string) => {
    const isOn = days.includes(day);
    const toggle = () => setDays(isOn ? days.filter((each) => each !== day) : [...days, day]);
    return (
      <Pressable
        role="checkbox"
        aria-checked={isOn}
        onPress={toggle}
        style={({ pressed }) => [styles.chip, isOn && styles.chipOn, pressed && startLook.pressed]}
      >
        <Text style={[typography.body, typography.centred, isOn && typography.onDark]}>
          {label}
        </Text>
      </Pressable>
    );
  };

  return (
    <Page
      title={translations.set_reminder_to_switch}
      isLoading={isSending}
      footer={
        <ActionButton
          text={translations.next}
          disabled={days.length === 0}
          onPress={() => void handleNext()}
        />
      }
    >
      <View style={startLook.body}>
        <Text style={[typography.body, typography.quiet]}>
          {translations.choose_time_to_be_reminded}
        </Text>
        <View style={styles.group}>
          <Text style={typography.strong}>{translations.which_day}</Text>
          <View style={styles.chips}>
            {chip(sameDay, translations.same_day)}
            {chip(dayBefore, translations.day_before)}
          </View>
        </View>
        <View style={styles.group}>
          <Text style={typography.strong}>{translations.what_time}</Text>
          <TimePicker
            time={time}
            setTime={setTime}
            wheelWrapperStyle={[startLook.panel, styles.wheels]}
            wheelStyle={styles.wheel}
          />
        </View>
      </View>
    </Page>
  );
};

const styles = ScaledSheet.create({
  group: { gap: 12 },
  chips: { flexDirection: 'row', gap: 12 },
  chip: {
    ...cardOutline,
    flex: 1,
    minHeight: '48@ms',
    justifyContent: 'center',
    padding: 8,
    backgroundColor: Colors.SNOW,
  },
  chipOn: { borderColor: Colors.LIGHT_BLUE, backgroundColor: Colors.LIGHT_BLUE },
  wheels: { paddingHorizontal: 8 },
  wheel: { height: '220@ms' },
});
