import type { PickedSlotsParams, SlotSelectionParams } from './appointments';

export type JourneyRoutes = {
  AlignerAcquisition: { source?: string } | undefined;
  AlignerRegisterScreen: undefined;
  AlignerOTPVerification: undefined;
  AlignerStatusScreen: { type?: string; primaryButtonHandler?: () => unknown } | undefined;
  AppointmentWelcomeScreen: undefined;
  AppointmentDetailsScreen: undefined;
  SlotSummaryHome: Partial<PickedSlotsParams> | undefined;
  ClinicCheckIn: undefined;
  RescheduleAppointment: SlotSelectionParams | undefined;
  ThankYouScreenHome: undefined;
};
