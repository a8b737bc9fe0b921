import { callMyTreatmentAPI } from '@/accounts/authentication/afterSignIn/callMyTreatmentAPI';
import { navigateToRegisterScreen } from '@/assessment/waysOut';
import { logEvent } from '@/core/analytics/analytics';
import { navigateTo } from '@/core/navigation/navigationService';
import { notePlace } from '@/core/navigation/place';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { getUnreadNotificationCount } from '@/core/notifications/inboxRequests';
import { useSend } from '@/core/requests/useSend';
import { useAppSelector } from '@/core/store/hooks';
import { externalUrlGenerator, WEBVIEW_TYPES } from '@/core/website/externalUrls';
import { onPressJourneyTile } from '@/home/screen/treatmentTaps';

import { clinicSelectionAddress } from '../outsidePages/addresses';
import { handleLumcal } from '../outsidePages/handleLumcal';
import { showOutsidePage, useReturnToRouter } from '../outsidePages/outsidePage';
import { FROM_CLINIC_SELECTION } from '../router/leadRules';
import { callBookingOf } from './callBooking';
import type { StatusAction } from './statusPages';

/** What the buttons of the status pages do. */
export const useStatusActions = ({
  navigation,
  route: { params },
}: ScreenProps<'AlignerStatusScreen'>) => {
  const slots = useAppSelector(({ alignerAcquisition }) => alignerAcquisition.appointmentSlots);
  const identifier = useAppSelector(({ alignerAcquisition }) => alignerAcquisition.wowIdentifier);
  const countryCode = useAppSelector(({ auth }) => auth.countryDetails.countryCode);
  const user = useAppSelector(({ auth }) => auth.user);
  const returnAfterPage = useReturnToRouter();
  const { send, isSending } = useSend();

  const home = () => navigation.popTo('NewHome');

  /** Gives what opens the next page, unless it has been opened already. */
  const startTreatment = async () => {
    if (params.openedBy === 'NewHome') return onPressJourneyTile();
    if (params.openedBy !== 'signUp') return home;
    void getUnreadNotificationCount();
    // The code's screen is gone by now: there is no code left to clear.
    const context = { source: params.source, isWanted: notePlace() };
    await callMyTreatmentAPI(user, () => {}, context);
    return undefined;
  };

  const actions: Record<StatusAction, () => unknown> = {
    home,
    register: navigateToRegisterScreen,
    smileProfile: () => navigateTo('SmileProfile'),
    startTreatment: () => send(startTreatment, { leadOn: (open) => open() }),
    bookCall: () => {
      const { event, source, page } = callBookingOf(params, countryCode);
      logEvent(event);
      handleLumcal(source, page, returnAfterPage);
    },
    slotSummary: () => {
      logEvent('pw_view_preferred_slots_clicked');
      navigateTo('SlotSummaryHome', { type: 'ZUZAppointmentBooking', slots });
    },
    chooseClinic: async () => {
      logEvent(
        params.type === 'book_appointment'
          ? 'pw_book_my_appointment_clicked'
          : 'pw_book_clinic_appointment_myself_clicked',
      );
      const page = await externalUrlGenerator(WEBVIEW_TYPES.Wow);
      returnAfterPage(FROM_CLINIC_SELECTION);
      await showOutsidePage(clinicSelectionAddress(page, identifier));
    },
  };
  return { actions, isBusy: isSending };
};
