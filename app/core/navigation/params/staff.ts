export type StaffRoutes = {
  Patients: { comefrom?: 'notifications' } | undefined;
  PatientPhotos: undefined;
  TreatmentDetails: undefined;
  PictureViewer: undefined;
};
