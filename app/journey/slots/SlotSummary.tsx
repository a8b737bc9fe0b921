import { useIsFocused } from '@react-navigation/native';
import { Text, View } from 'react-native';

import { SlotCards } from '@/appointments/booking/SlotCards';
import { displaySuccessToast } from '@/appointments/displaySuccessToast';
import { slotsStillAhead } from '@/appointments/slots/storedSlots';
import { ActionButton } from '@/components/buttons/ActionButton';
import { LocationIcon } from '@/components/icons/LocationIcon';
import { HeaderBar } from '@/components/layout/HeaderBar';
import { NextStep } from '@/components/layout/NextStep';
import { Page } from '@/components/layout/Page';
import { CustomText } from '@/components/text/CustomText';
import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import { logEvent } from '@/core/analytics/analytics';
import { appointmentTypes } from '@/core/constants/kinds';
import { navigateAndReset, navigateTo } from '@/core/navigation/navigationService';
import type { PickedSlotsParams } from '@/core/navigation/params/appointments';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import type { PreferredLeadSlot } from '@/core/records/Lead';
import { heldVisit, rescheduleAppointment } from '@/core/requests/leadRequests';
import { useSend } from '@/core/requests/useSend';
import { Storage } from '@/core/storage/Storage';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';
import { moderateScale } from '@/platform/screen/scaledSizes';

import { handleLumcal } from '../outsidePages/handleLumcal';
import { useReturnToRouter } from '../outsidePages/outsidePage';
import { navigateToBookingDoneScreen } from '../router/journeyNavigation';
import { useLeadOnFrom, useLeadOnReturn } from '../router/useLeadOnReturn';
import { withOpportunity } from '../router/withOpportunity';
import { getFormattedSlots, getRescheduleData, pickedSlotLines } from './slotTexts';

const goHome = () => navigateAndReset('NewHome');

/** The times that a prospect would like for the first visit. */
export const SlotSummary = ({ route: { params } }: ScreenProps<'SlotSummaryHome'>) =>
  params?.type === 'ZUZAppointmentBooking' ? (
    <RequestedSlots slots={params.slots ?? []} />
  ) : (
    <PickedSlots {...params} />
  );

const PickedSlots = ({ slots = [], isEditAllowed, source, visit }: Partial<PickedSlotsParams>) => {
  const { send, isSending } = useSend();
  const isFocused = useIsFocused();
  const held = useAppSelector(heldVisit);
  // The clinic has booked another, or none, which these are not for. Sent, they change the visit themselves.
  useLeadOnFrom(visit && held ? !isSending && held !== visit : undefined);

  const confirm = () => {
    // The page may have stayed open for days.
    const ahead = slotsStillAhead(slots);
    if (ahead.length === 0) return edit();
    return send(
      (onFoundMade) =>
        withOpportunity((id) =>
          rescheduleAppointment(getRescheduleData(ahead), id, visit, onFoundMade),
        ),
      {
        onSuccess: () => {
          logEvent('appointment_slot_confirmed_clicked', { booking_type: appointmentTypes.ZUZ });
          return Storage.storeApptSlots('');
        },
        leadOn: () => navigateToBookingDoneScreen(),
        tellElsewhere: () => displaySuccessToast(translations.ZUZ_RescheduleHoldingScreen_title),
      },
    );
  };

  const edit = () => {
    navigateTo('RescheduleAppointment', {
      submitNavigation: 'SlotSummaryHome',
      selectedSlots: slots,
      source,
      visit,
    });
  };

  return (
    <Page
      title={translations.ZUZ_RescheduleConfirmSlots_title}
      // Slots that are on their way cannot be edited any more.
      onBack={isEditAllowed && !isSending ? edit : goHome}
      footer={
        <NextStep step={String(isFocused)}>
          <ActionButton
            text={translations.confirm}
            isLoading={isSending}
            onPress={isEditAllowed ? confirm : goHome}
          />
        </NextStep>
      }
    >
      <View style={look.page}>
        <Text style={typography.small}>{translations.ZUZ_RescheduleConfirmSlots_description}</Text>
        <SlotCards lines={pickedSlotLines(slots)} />
      </View>
    </Page>
  );
};

const RequestedSlots = ({ slots }: { slots: readonly PreferredLeadSlot[] }) => {
  const street = useAppSelector(({ alignerAcquisition }) => alignerAcquisition.clinicStreet);
  const returnAfterPage = useReturnToRouter();
  useLeadOnReturn();
  const askForCall = () => handleLumcal('WOWPostSlotsSubmitted', undefined, returnAfterPage);

  return (
    <Page
      title={translations.ZUZ_AppointmentBookingConfirmSlots_title}
      header={<HeaderBar arrow={null} />}
      onBack={goHome}
      footer={
        <View style={look.group}>
          <View style={look.divider} />
          <Text style={[typography.body, typography.centred]}>
            <CustomText
              text={translations.ZUZ_need_any_help}
              textStyles={{ 1: [typography.link] }}
              onPressHandlers={{ 1: askForCall }}
            />
          </Text>
        </View>
      }
    >
      <View style={look.page}>
        <View style={look.group}>
          {street ? (
            <View style={look.row}>
              <LocationIcon width={moderateScale(20)} />
              <Text style={[typography.smallStrong, look.shrinks]}>{street}</Text>
            </View>
          ) : null}
          <Text style={typography.small}>
            {translations.ZUZ_AppointmentBookingConfirmSlots_description}
          </Text>
        </View>
        <SlotCards lines={getFormattedSlots(slots)} />
      </View>
    </Page>
  );
};
