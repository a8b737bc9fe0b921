import type { HomeRoutes } from '@/core/navigation/params/home';

import { toCome, walk } from '../walk';

export const home = walk<HomeRoutes>({
  NewHome: toCome,
  Notifications: toCome,
  Surveys: toCome,
});
