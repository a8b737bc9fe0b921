import type { StaffRoutes } from '@/core/navigation/params/staff';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { ScreenToCome } from '../ScreenToCome';

export const staffScreens: ScreenTable<StaffRoutes> = {
  Patients: ScreenToCome,
  PatientPhotos: ScreenToCome,
  TreatmentDetails: ScreenToCome,
  PictureViewer: ScreenToCome,
};
