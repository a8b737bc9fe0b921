import { navigateTo } from '@/core/navigation/navigationService';
import type { StatusPageParams, StatusPageType } from '@/core/navigation/params/journey';
import type { PreferredSlot } from '@/core/records/PreferredSlot';
import { heldVisit } from '@/core/requests/leadRequests';

export const navigateToStatusPage = (type: StatusPageType) =>
  navigateTo('AlignerStatusScreen', { type });

export const navigateToScheduleCallScreen = (subType: StatusPageParams['subType']) =>
  navigateTo('AlignerStatusScreen', { type: 'schedule_call', subType });

export const navigateToReviewProgressScreen = () =>
  navigateToStatusPage('onboarding_review_progress');

export const navigateToCouncilRejectedScreen = () => navigateToStatusPage('rejected');

export const navigateToSurveyThankYouScreen = () => navigateTo('ThankYouScreenHome');

export const navigateToSlotSummary = (slots?: readonly PreferredSlot[]) =>
  navigateTo('SlotSummaryHome', {
    type: 'ZUZ',
    slots,
    isEditAllowed: slots !== undefined,
    source: 'AlignerAcquisition',
    visit: heldVisit(),
  });

const bookedCallPages = {
  lumCal: 'booking_done_lumcal',
  wow_lumCal_with_slots: 'wow_booking_done_lumCal_with_slots',
  wow_lumCal_without_slots: 'wow_booking_done_lumCal_without_slots',
} as const;

export type BookingKind = keyof typeof bookedCallPages;

/** Without a kind, what was booked is a new time for the visit. */
export const navigateToBookingDoneScreen = (kind?: BookingKind) =>
  navigateToStatusPage(kind ? bookedCallPages[kind] : 'booking_done');
