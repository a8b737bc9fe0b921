import type { DashboardRoutes } from '@/core/navigation/params/dashboard';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { ScreenToCome } from '../ScreenToCome';

export const dashboardScreens: ScreenTable<DashboardRoutes> = {
  TMHome: ScreenToCome,
  SetReminders: ScreenToCome,
  PickDateAndTime: ScreenToCome,
  TMFaq: ScreenToCome,
  TMRefinementPlan: ScreenToCome,
};
