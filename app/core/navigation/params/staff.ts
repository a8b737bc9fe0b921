import type { MediaItem, PatientFilter } from '@/core/records/Patient';

export type StaffRoutes = {
  Patients: { comefrom?: 'notifications' } | undefined;
  Filter: PatientFilter | undefined;
  PatientPhotos: undefined;
  TreatmentDetails: undefined;
  PictureViewer: { images: readonly MediaItem[]; selectedImageIndex: number };
};
