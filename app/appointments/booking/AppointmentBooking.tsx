import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { NextStep } from '@/components/layout/NextStep';
import { Page } from '@/components/layout/Page';
import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import { logEvent } from '@/core/analytics/analytics';
import { navigateTo } from '@/core/navigation/navigationService';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import type { PreferredSlot } from '@/core/records/PreferredSlot';
import { getAppointment, setAppointment } from '@/core/requests/appointmentRequests';
import { useReloadOnReturn } from '@/core/requests/useReloadOnReturn';
import { useSend } from '@/core/requests/useSend';
import { takesSlots } from '@/core/requests/visitAsSeen';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';

import { displaySuccessToast } from '../displaySuccessToast';
import { slotLine, slotToSend } from '../slots/sentSlots';
import { visitProperties } from '../visitProperties';
import { SlotCards } from './SlotCards';

/** The slots of an appointment: to be confirmed, or as they were sent. */
export const AppointmentBooking = ({ route: { params } }: ScreenProps<'AppointmentBooking'>) => {
  const treatment = useAppSelector(({ auth }) => auth.treatment);
  const { send, isSending } = useSend();
  const { appointmentId = '', comingFrom, preferredSlotSubmitted: isSent } = params;

  useReloadOnReturn(useCallback(() => getAppointment(appointmentId), [appointmentId]));
  const isBooked = useAppSelector((state) => !takesSlots(appointmentId, state));
  useFocusEffect(
    useCallback(() => {
      if (isBooked) navigateTo('TMAppointments');
    }, [isBooked]),
  );

  const handleSubmitClick = (slots: readonly PreferredSlot[]) =>
    send(
      (onFoundMade) => {
        logEvent('preferred_slots_confirmed', {
          total_slots: slots.length,
          ...visitProperties(params, treatment),
        });
        const data = {
          appointment_status: 'PREFERRED_SLOTS_SUBMITTED',
          patient_preferred_slots_date_time: slots.map(slotToSend),
        } as const;
        return setAppointment(appointmentId, data, onFoundMade);
      },
      {
        leadOn: () =>
          navigateTo('TMAppointments', {
            submitSuccess: true,
            // The way back from there then leads home.
            comingFrom: comingFrom === 'Notifications' ? comingFrom : undefined,
          }),
        tellElsewhere: () => displaySuccessToast(translations.Appointment_Booking_we_have_received),
      },
    );

  return (
    <Page
      title={
        isSent ? translations.appointment_booking : translations.ZUZ_RescheduleConfirmSlots_title
      }
      isLoading={isSending}
      footer={
        !params.preferredSlotSubmitted && (
          <NextStep>
            <ActionButton
              text={translations.confirm}
              onPress={() => handleSubmitClick(params.slots)}
            />
          </NextStep>
        )
      }
    >
      <View style={look.page}>
        <View style={look.group}>
          {isSent && <Text style={typography.strong}>{translations.here_are_preferred_slots}</Text>}
          <Text style={typography.small}>
            {isSent
              ? translations.Appointment_Booking_we_will_mark_appointment
              : translations.Appointment_Booking_you_have_selected}
          </Text>
        </View>
        <SlotCards lines={params.slots.map(slotLine)} />
      </View>
    </Page>
  );
};
