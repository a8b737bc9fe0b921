export type JourneyRoutes = {
  AlignerAcquisition: { source?: string } | undefined;
  AlignerRegisterScreen: undefined;
  AlignerOTPVerification: undefined;
  AlignerStatusScreen: undefined;
  AppointmentWelcomeScreen: undefined;
  AppointmentDetailsScreen: undefined;
  SlotSummaryHome: undefined;
  ClinicCheckIn: undefined;
  RescheduleAppointment: undefined;
  ThankYouScreenHome: undefined;
};
