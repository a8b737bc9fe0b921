import { readStoredSlots } from '@/appointments/slots/storedSlots';
import { navigateAndReset, navigateTo } from '@/core/navigation/navigationService';
import type { PreferredLeadSlot } from '@/core/records/Lead';
import type { PreferredSlot } from '@/core/records/PreferredSlot';
import { store } from '@/core/store/store';
import { externalUrlGenerator, WEBVIEW_TYPES } from '@/core/website/externalUrls';
import { setBlogWebView } from '@/core/website/webViewActions';
import dayjs from '@/localization/dayjs';

import { loadCallOwner } from '../outsidePages/handleLumcal';
import {
  navigateToBookingDoneScreen,
  navigateToCouncilRejectedScreen,
  navigateToReviewProgressScreen,
  navigateToScheduleCallScreen,
  navigateToSlotSummary,
  navigateToStatusPage,
  navigateToSurveyThankYouScreen,
} from './journeyNavigation';
import { mayBookCall, stepOf } from './leadRules';
import type { LeadStep } from './leadRules';

export const openAssessmentPage = async () =>
  store.dispatch(
    setBlogWebView({
      url: await externalUrlGenerator(WEBVIEW_TYPES.OBT),
      visible: true,
      toWebsite: WEBVIEW_TYPES.OBT,
      androidHardwareAccelerationDisabled: false,
    }),
  );

type Slots = { stored: readonly PreferredSlot[]; requested: readonly PreferredLeadSlot[] | null };

const openers: Record<LeadStep, (slots: Slots) => unknown> = {
  home: () => navigateAndReset('NewHome'),
  assessment: openAssessmentPage,
  underReview: navigateToReviewProgressScreen,
  retakePhotos: () => navigateToStatusPage('resubmission_required'),
  callAboutPhotos: () => navigateToScheduleCallScreen('pending_sales'),
  callAboutCase: () => navigateToScheduleCallScreen('others'),
  rejected: navigateToCouncilRejectedScreen,
  bookCall: () => navigateToStatusPage('contact_us'),
  chooseClinic: () => navigateToStatusPage('book_appointment'),
  lumCal: () => navigateToBookingDoneScreen('lumCal'),
  wow_lumCal_with_slots: () => navigateToBookingDoneScreen('wow_lumCal_with_slots'),
  wow_lumCal_without_slots: () => navigateToBookingDoneScreen('wow_lumCal_without_slots'),
  slotsRequested: ({ requested }) =>
    navigateTo('SlotSummaryHome', { type: 'ZUZAppointmentBooking', slots: requested }),
  visitAhead: () => navigateTo('AppointmentDetailsScreen'),
  checkIn: () => navigateTo('ClinicCheckIn'),
  confirmSlots: ({ stored }) => navigateToSlotSummary(stored),
  rescheduled: () => navigateToBookingDoneScreen(),
  thanks: navigateToSurveyThankYouScreen,
};

/** Opens the screen that fits the lead in the store, unless the person has left meanwhile. */
export const openStep = async (source: string | undefined, isWanted: () => boolean) => {
  const lead = store.getState().alignerAcquisition;
  if (mayBookCall(lead)) await loadCallOwner();
  const stored = await readStoredSlots();
  if (!isWanted()) return;
  const step = stepOf(lead, { now: dayjs(), source, hasStoredSlots: stored.length > 0 });
  await openers[step]({ stored, requested: lead.appointmentSlots });
};
