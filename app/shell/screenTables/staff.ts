import type { StaffRoutes } from '@/core/navigation/params/staff';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { lazyScreen } from '../lazyScreen';

export const staffScreens: ScreenTable<StaffRoutes> = {
  Patients: lazyScreen(() => import('@/staff/list/Patients'), 'Patients'),
  Filter: lazyScreen(() => import('@/staff/filter/Filter'), 'Filter'),
  PatientPhotos: lazyScreen(() => import('@/staff/photos/PatientPhotos'), 'PatientPhotos'),
  TreatmentDetails: lazyScreen(() => import('@/staff/plan/TreatmentDetails'), 'TreatmentDetails'),
  PictureViewer: lazyScreen(() => import('@/staff/photos/PictureView'), 'PictureView'),
};
