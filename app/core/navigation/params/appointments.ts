import type { Appointment, PreferredSlotSent } from '@/core/records/Appointment';
import type { Id } from '@/core/records/Id';
import type { PreferredSlot, SlotType } from '@/core/records/PreferredSlot';
import type { Treatment } from '@/core/records/Treatment';

import type { ProgressRoutes } from './progress';

/** "1" for those to come, "2" for those that are over. */
export type AppointmentTab = '1' | '2';

/** The appointment that a push message is about. */
export type NotifiedAppointment = {
  notificationType: string | null;
  comingFrom: 'Notifications';
  appointmentData: Appointment;
  appointmentId: Id;
  currentAppointmentTab: AppointmentTab;
} & SlotSelectionParams;

export type SlotSelectionParams = {
  type?: SlotType;
  expectedDate?: string | null;
  appointmentId?: Id;
  appointmentType?: string;
  selectedSlots?: readonly PreferredSlot[];
  submitNavigation?: 'AppointmentBooking' | 'SlotSummaryHome';
  comingFrom?: 'AlignerAcquisition' | 'Notifications';
  source?: string;
  visit?: string;
};

/** What the selection hands to the screen that sends the slots. */
export type PickedSlotsParams = {
  slots: readonly PreferredSlot[];
  type?: SlotType;
  isEditAllowed?: boolean;
  appointmentId?: Id;
  appointmentType?: string;
  comingFrom?: 'AlignerAcquisition' | 'Notifications';
  /** Handed back to the selection, whose way back depends on it. */
  source?: string;
  /** The first visit that they take the place of, as `heldVisit` names it. */
  visit?: string;
};

export type AppointmentsRoutes = {
  TMAppointments:
    | (Partial<Omit<NotifiedAppointment, 'comingFrom'>> & {
        comingFrom?: 'Notifications' | 'AlignersOrdered';
        surveyId?: Id;
        surveyType?: string;
        submitSuccess?: boolean;
        showSurvey?: false;
        /** The status page to return to, when coming from "AlignersOrdered". */
        alignerData?: ProgressRoutes['StatusScreen'];
      })
    | undefined;
  TMAppointmentDetails: Partial<NotifiedAppointment> & { appointmentId: Id };
  TMRescheduleAppointment: SlotSelectionParams | undefined;
  AppointmentAttendance: { treatment?: Treatment } | undefined;
  AppointmentBooking:
    | (PickedSlotsParams & { preferredSlotSubmitted?: false })
    | (Omit<PickedSlotsParams, 'slots'> & {
        slots: readonly PreferredSlotSent[];
        preferredSlotSubmitted: true;
      });
  TMRating: { comingFrom?: 'deeplink' } | undefined;
  ThankYouScreen: { comingFrom?: 'AppointmentAttendanceSurvey' } | undefined;
};
