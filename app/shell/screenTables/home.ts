import type { HomeRoutes } from '@/core/navigation/params/home';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { lazyScreen } from '../lazyScreen';

export const homeScreens: ScreenTable<HomeRoutes> = {
  NewHome: lazyScreen(() => import('@/home/NewHome'), 'NewHome'),
  Notifications: lazyScreen(() => import('@/home/inbox/Notifications'), 'Notifications'),
  Surveys: lazyScreen(() => import('@/home/inbox/Surveys'), 'Surveys'),
};
