import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { CustomCalendar } from '@/components/calendar/CustomCalendar';
import { Page } from '@/components/layout/Page';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Colors } from '@/core/constants/Colors';
import { dateFormatWithMonthName } from '@/core/constants/dateFormats';
import { showToast } from '@/core/messages/showToast';
import { navigateTo, resetRoot } from '@/core/navigation/navigationService';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { getMyTreatment } from '@/core/requests/CoreApi';
import { useSend } from '@/core/requests/useSend';
import { useAppSelector } from '@/core/store/hooks';
import { dayOf } from '@/core/time/days';
import { useNow } from '@/core/time/useNow';
import { formatDate } from '@/localization/dates';
import dayjs from '@/localization/dayjs';
import type { Dayjs } from '@/localization/dayjs';
import { translations } from '@/localization/translations';
import { bugReports } from '@/platform/outside/bugReports/bugReports';
import { verticalScale } from '@/platform/screen/scaledSizes';
import { formatTime, wheelTimeOf } from '@/components/wheels/wheelTime';
import { streamsOf } from '@/core/treatment/rules/aligners';

import { TimePicker } from '../pickers/TimePicker';
import { sendStart } from './sendStart';
import { StartChecklist } from './StartChecklist';
import { startLook } from './startLook';
import { notInFuture, startInstantOf, wheelListsFor } from './startTime';
import type { StartChoice } from './startTime';
import { getStartTypeForTracking, treatmentToStart } from './treatmentToStart';
import { useLeaveOnceStarted } from './useLeaveOnceStarted';

const selected = { selected: true, selectedColor: Colors.LIGHT_BLUE, textColor: Colors.WHITE };

const nextMidnight = (now: Dayjs) => [now.startOf('day').add(1, 'day')];

const openNextStep = (treatmentType: string, isLumSmartStream2: boolean) => {
  if (treatmentType !== 'SET')
    navigateTo('TMCapturePhoto', {
      treatmentType,
      subHeading: translations.we_have_latest_pictures,
      imageCaption: translations.from_previous_treatment,
    });
  else if (isLumSmartStream2)
    navigateTo('LumSmartCameraGuide', { comingFrom: 'lumSmartOnBoarding', treatmentType });
  else navigateTo('SetReminders');
};

const congratulate = () =>
  showToast(
    {
      type: 'success',
      position: 'top',
      content: translations.Appointments_started_treatment,
      toastStyle: { top: verticalScale(56) },
    },
    1500,
  );

/** The question about the fitting has been answered: there is nothing to go back to. */
const backToProfileMenu = () => {
  resetRoot([{ name: 'NewHome' }]);
  navigateTo('MyProfile');
};

type RowProps = { label: string; value: string; isOpen: boolean; onPress: () => void };

const Row = ({ label, value, isOpen, onPress }: RowProps) => (
  <Pressable
    role="button"
    aria-expanded={isOpen}
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && startLook.pressed]}
  >
    <Text style={[typography.body, styles.rowLabel]}>{label}</Text>
    <Text style={[typography.strong, typography.accent]}>{value}</Text>
  </Pressable>
);

/** The first step of a start: when the patient began to wear the aligners. */
export const PickDateAndTime = ({ route }: ScreenProps<'PickDateAndTime'>) => {
  const { treatmentType, comingFrom } = route.params;
  const treatment = useAppSelector(({ auth }) => auth.treatment);
  const target = treatmentToStart(treatment, treatmentType);
  // A start that was sent but not confirmed stands in its place by then, and can still be an earlier one.
  const [earliest] = useState(target?.start_date);

  const [opening, setOpening] = useState(() => dayjs());
  const midnight = useNow(nextMidnight);
  // What can be picked ends at the moment when the calendar or the wheels were opened, or a new day began.
  const latest = opening.isBefore(midnight) ? midnight : opening;
  const [choice, setChoice] = useState<StartChoice>({ time: wheelTimeOf(latest) });
  const [open, setOpen] = useState<'calendar' | 'wheels'>();
  const [isTimeChosen, setIsTimeChosen] = useState(false);
  const [isConfirming, setIsConfirming] = useState(false);
  const { send, isSending } = useSend();
  useLeaveOnceStarted(isSending ? undefined : treatmentType);
  useFocusEffect(
    useCallback(() => {
      if (!isSending) bugReports.setScreen('Onboarding date and time');
    }, [isSending]),
  );

  const { day, time } = choice;
  const today = dayOf(latest);
  const choose = (change: Partial<StartChoice>) =>
    setChoice(notInFuture({ ...choice, ...change }, latest));

  const openPicker = (picker: 'calendar' | 'wheels') => {
    setOpening(dayjs());
    setOpen(picker);
  };

  const handleSetStartDate = () => {
    choose({ day: day ?? today });
    openPicker('calendar');
  };

  const handleSetTime = () => {
    setIsTimeChosen(true);
    openPicker('wheels');
  };

  const onClickStartNow = () => {
    const tracked = { treatment_type: getStartTypeForTracking(treatmentType) };
    logEvent(events.treatment_start_date_selected.id, tracked);
    logEvent(events.treatment_start_time_selected.id, tracked);
    return send(() => sendStart(target?.id ?? '', startInstantOf(day ?? today, time)), {
      onSuccess: () => comingFrom === 'AppointmentAttendance' && congratulate(),
      leadOn: () => openNextStep(treatmentType, streamsOf(treatment).isLumSmartStream2),
      // The start goes on with the step after this.
      tellElsewhere: getMyTreatment,
    });
  };

  return (
    <Page
      title={translations.set_a_date_and_time}
      onBack={comingFrom === 'AppointmentAttendance' ? backToProfileMenu : undefined}
      isLoading={isSending}
      footer={
        day !== undefined &&
        isTimeChosen && (
          <ActionButton text={translations.next} onPress={() => setIsConfirming(true)} />
        )
      }
    >
      <View style={startLook.body}>
        <Text style={[typography.body, typography.quiet]}>
          {translations.we_will_begin_tracking_your_treatment}
        </Text>
        <View style={startLook.panel}>
          <Row
            label={translations.start_date_small}
            value={formatDate(day, dateFormatWithMonthName) || translations.select_start_date}
            isOpen={open === 'calendar'}
            onPress={handleSetStartDate}
          />
          {open === 'calendar' && (
            <CustomCalendar
              current={day}
              markedDates={{ [day ?? today]: selected }}
              hasYear
              minDate={earliest ? dayOf(earliest) : ''}
              maxDate={today}
              monthTextColor={Colors.EAST_BAY}
              dayTextColor={Colors.JAGUAR}
              arrowColor={Colors.ARROW_BLUE}
              onDayPress={({ dateString }) => choose({ day: dateString })}
              customStyle={styles.picker}
            />
          )}
          <View style={styles.line} />
          <Row
            label={translations.time}
            value={isTimeChosen ? formatTime(time) : translations.select_time}
            isOpen={open === 'wheels'}
            onPress={handleSetTime}
          />
          {open === 'wheels' && (
            <TimePicker
              {...wheelListsFor(choice, latest)}
              time={time}
              setTime={(picked) => choose({ time: picked })}
              wheelWrapperStyle={styles.picker}
            />
          )}
        </View>
      </View>
      <StartChecklist
        isVisible={isConfirming}
        onClose={() => setIsConfirming(false)}
        onStart={() => void onClickStartNow()}
      />
    </Page>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  rowLabel: { flex: 1 },
  line: { height: 1, marginHorizontal: 16, backgroundColor: Colors.GRAY_92 },
  picker: { paddingHorizontal: 8, paddingBottom: 8 },
});
