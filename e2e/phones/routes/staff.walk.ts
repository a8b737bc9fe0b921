import type { StaffRoutes } from '@/core/navigation/params/staff';

import { toCome, walk } from '../walk';

export const staff = walk<StaffRoutes>({
  Patients: toCome,
  PatientPhotos: toCome,
  TreatmentDetails: toCome,
  PictureViewer: toCome,
});
