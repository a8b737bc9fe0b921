import type { HomeRoutes } from '@/core/navigation/params/home';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { ScreenToCome } from '../ScreenToCome';

export const homeScreens: ScreenTable<HomeRoutes> = {
  NewHome: ScreenToCome,
  Notifications: ScreenToCome,
  Surveys: ScreenToCome,
};
