import type { WearTimeRoutes } from '@/core/navigation/params/wearTime';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { ScreenToCome } from '../ScreenToCome';

export const wearTimeScreens: ScreenTable<WearTimeRoutes> = {
  WearLogSummary: ScreenToCome,
};
