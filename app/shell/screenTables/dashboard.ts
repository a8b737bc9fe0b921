import type { DashboardRoutes } from '@/core/navigation/params/dashboard';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { lazyScreen } from '../lazyScreen';

export const dashboardScreens: ScreenTable<DashboardRoutes> = {
  TMHome: lazyScreen(() => import('@/treatment/dashboard/TMHome'), 'TMHome'),
  SetReminders: lazyScreen(() => import('@/treatment/dashboard/start/SetReminders'), 'SetReminders'),
  PickDateAndTime: lazyScreen(() => import('@/treatment/dashboard/start/PickDateAndTime'), 'PickDateAndTime'),
  TMFaq: lazyScreen(() => import('@/treatment/progress/steps/TMFaq'), 'TMFaq'),
  TMRefinementPlan: lazyScreen(() => import('@/treatment/progress/plan/TMRefinementPlan'), 'TMRefinementPlan'),
};
