import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ScrollViewInstance } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { Page } from '@/components/layout/Page';
import { LoadFailure } from '@/components/loading/LoadFailure';
import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import { logEvent } from '@/core/analytics/analytics';
import { appointmentTypes } from '@/core/constants/kinds';
import { navigateAndReset, navigateTo } from '@/core/navigation/navigationService';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import type { PreferredSlot } from '@/core/records/PreferredSlot';
import { useLoad } from '@/core/requests/useLoad';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';
import { bugReports } from '@/platform/outside/bugReports/bugReports';

import { dateLine } from '../card/cardTexts';
import { displaySuccessToast } from '../displaySuccessToast';
import { MultiDateTimePicker } from '../slotPicker/MultiDateTimePicker';
import type { ShownMonth } from '../slotPicker/MultiDateTimePicker';
import type { SaveMode } from '../slotPicker/slotDraft';
import { fetchDoctorAppointments, fetchDoctorLeaves, leavesQuery } from '../slots/doctorRequests';
import { weekAround } from '../slots/doctorWeek';
import { slotPickerConfig, slotTextsOf } from '../slots/slotPickerConfig';
import { slotsStillAhead, storePickedSlots } from '../slots/storedSlots';
import { visitProperties } from '../visitProperties';
import { DoctorHours } from './DoctorHours';

type Props = ScreenProps<'TMRescheduleAppointment'> | ScreenProps<'RescheduleAppointment'>;

const tell = (key: TextKey | undefined) => key && displaySuccessToast(translations[key], 1500);

/** Where slots are picked. The next screen sends them. */
export const AppointmentReschedule = ({ route: { params = {} } }: Props) => {
  const { type = 'ZUZ', appointmentId = '', appointmentType = '', comingFrom } = params;
  const isTMA = type === 'TMA';
  const config = slotPickerConfig[type];
  const treatment = useAppSelector(({ auth }) => auth.treatment);
  const visit = visitProperties(params, treatment);
  const scrollView = useRef<ScrollViewInstance>(null);
  const [picked, setSlots] = useState<unknown>(params.selectedSlots);
  const slots = slotsStillAhead(picked);
  useFocusEffect(useCallback(() => bugReports.setScreen('Appointment Reschedule'), []));

  const hasDoctor = appointmentId !== '' && comingFrom !== 'AlignerAcquisition';
  const [month, setCalendarMonth] = useState<ShownMonth>();
  const week = useLoad(fetchDoctorAppointments, hasDoctor ? [appointmentId] : null);
  const leaves = useLoad(
    fetchDoctorLeaves,
    hasDoctor && month ? [appointmentId, leavesQuery(month.dateString)] : null,
  );
  const failed = [week, leaves].find(({ status }) => status === 'failed');

  const onSaveSlot = (slot: PreferredSlot, index: number, mode: SaveMode) => {
    setSlots([...slots.slice(0, index), slot, ...slots.slice(index + 1)]);
    tell(mode === 'add' ? config.addSuccessToast : config.editSuccessToast);
  };

  const onDeleteSlot = (index: number) => {
    setSlots(slots.filter((_, position) => position !== index));
    tell(config.deleteSuccessToast);
  };

  const submit = () => {
    const total_slots_filled = slots.length;
    if (isTMA) logEvent('preferred_slots_initiated', { ...visit, total_slots_filled });
    else {
      // Only these: the journey before the treatment takes whatever is stored for its own.
      void storePickedSlots(slots, params.visit);
      const booking_type = appointmentTypes.ZUZ;
      logEvent('appointment_slot_submitted', { booking_type, total_slots_filled });
    }
    const next = params.submitNavigation ?? (isTMA ? 'AppointmentBooking' : 'SlotSummaryHome');
    navigateTo(next, {
      comingFrom,
      type,
      slots,
      isEditAllowed: true,
      appointmentId,
      appointmentType,
      source: params.source,
      visit: params.visit,
    });
    scrollView.current?.scrollTo({ y: 0 });
  };

  return (
    <Page
      title={translations[config.title]}
      scrollView={scrollView}
      onBack={
        params.source === 'AlignerAcquisition' ? () => navigateAndReset('NewHome') : undefined
      }
      footer={
        <ActionButton
          text={translations.submit}
          disabled={slots.length < config.minSlots}
          onPress={submit}
        />
      }
    >
      <View style={[look.page, styles.close]}>
        <Text style={typography.small}>{translations[config.description]}</Text>
        {isTMA && (
          <View>
            {params.expectedDate ? (
              <Text style={typography.smallStrong}>{dateLine('NONE', params.expectedDate)}</Text>
            ) : null}
            <DoctorHours
              days={week.body && month ? weekAround(month.dateString, week.body) : []}
              onOpen={() => logEvent('appointment_slots_clinic_hours_expanded', visit)}
            />
          </View>
        )}
        {failed && (
          <LoadFailure
            message={translations.something_went_wrong}
            onTryAgain={failed.reload}
            style={look.card}
          />
        )}
        <MultiDateTimePicker
          type={type}
          preferredSlots={slots}
          onSaveSlot={onSaveSlot}
          onDeleteSlot={onDeleteSlot}
          maxSlots={config.maxSlots}
          texts={slotTextsOf(type)}
          minuteFormat={isTMA ? 'DEFAULT' : '30_MINUTE_FORMAT'}
          // Nor is any day open while it is not known whether the doctor is away.
          doctorsAvailability={leaves.body && week.body}
          doctorLeaves={leaves.body}
          isDoctorLoading={week.status === 'loading' || leaves.status === 'loading'}
          setCalendarMonth={setCalendarMonth}
          appointmentId={appointmentId}
          appointmentType={appointmentType}
          expectedDate={params.expectedDate}
          treatment={treatment}
        />
      </View>
    </Page>
  );
};

const styles = StyleSheet.create({ close: { gap: 12, marginBottom: -24 } });
