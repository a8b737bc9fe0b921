export type StaffRoutes = {
  Patients: undefined;
  PatientPhotos: undefined;
  TreatmentDetails: undefined;
  PictureViewer: undefined;
};
