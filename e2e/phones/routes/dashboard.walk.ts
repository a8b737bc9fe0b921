import type { DashboardRoutes } from '@/core/navigation/params/dashboard';

import { toCome, walk } from '../walk';

export const dashboard = walk<DashboardRoutes>({
  TMHome: toCome,
  SetReminders: toCome,
  PickDateAndTime: toCome,
  TMFaq: toCome,
  TMRefinementPlan: toCome,
});
