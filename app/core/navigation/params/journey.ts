import type { PreferredLeadSlot } from '@/core/records/Lead';

import type { PickedSlotsParams, SlotSelectionParams } from './appointments';

export type StatusPageType =
  | 'good_to_see_you_again'
  | 'contact_us'
  | 'onboarding_review_progress'
  | 'rejected'
  | 'resubmission_required'
  | 'schedule_call'
  | 'booking_done'
  | 'booking_done_lumcal'
  | 'wow_booking_done_lumCal_with_slots'
  | 'wow_booking_done_lumCal_without_slots'
  | 'start_treatment'
  | 'book_appointment';

export type StatusPageParams = {
  type: StatusPageType;
  /** Why a call is asked for. */
  subType?: 'pending_sales' | 'others';
  /** How long the review of the photos takes. */
  status?: { days?: number };
  backTo?: 'NewHome' | 'MyProfile';
  /** The button of "start_treatment" leads where this opener's own way to the treatment does. */
  openedBy?: 'NewHome' | 'signUp';
  /** Where the sign-up began. */
  source?: string;
};

export type VisitTopic =
  'prepare_for_your_dental_visit' | 'what_to_expect_on_your_first_dental_visit' | 'whats_next';

export type JourneyRoutes = {
  AlignerAcquisition: { source?: string } | undefined;
  AlignerStatusScreen: StatusPageParams;
  AppointmentWelcomeScreen: { title: VisitTopic };
  AppointmentDetailsScreen: undefined;
  SlotSummaryHome:
    | Partial<PickedSlotsParams>
    | { type: 'ZUZAppointmentBooking'; slots: readonly PreferredLeadSlot[] | null }
    | undefined;
  BehindTheScenes: undefined;
  ClinicCheckIn: undefined;
  RescheduleAppointment: SlotSelectionParams | undefined;
  ThankYouScreenHome: undefined;
};
